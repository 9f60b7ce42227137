import { type PropsWithChildren, type ReactElement, useId } from 'react';
import Svg, { ClipPath, Defs, G, Path, type PathProps, type SvgProps } from 'react-native-svg';

/** What an .svg file gives. Its parts take the `fill` unless they have one. */
export type SvgComponent = (props: SvgProps) => ReactElement<SvgProps>;

/** The size is in pixels. */
export type Drawing = { Content: SvgComponent; width: number; height: number };

type Part = string | PathProps;

/** A drawing of our own, its paths in the same units as its size. */
export type Artwork = {
  width?: number;
  height?: number;
  parts: readonly Part[];
  /** What it covers of the parts is left out. */
  hole?: PathProps;
  /** Drawn over the parts and the hole. */
  above?: readonly Part[];
};

const toPath = (part: Part) => {
  const path = typeof part === 'string' ? { d: part } : part;
  return <Path key={path.d} {...path} />;
};

const AroundHole = ({ hole, children }: PropsWithChildren<{ hole: PathProps }>) => {
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Path {...hole} d={`M-99-99h240v240h-240z${hole.d}`} clipRule="evenodd" />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`} clipRule="evenodd">
        {children}
      </G>
    </>
  );
};

/** An .svg file's component, a single path or a whole drawing: 24 pixels square unless told. */
export const toDrawing = (artwork: SvgComponent | string | Artwork, size = 24): Drawing => {
  if (typeof artwork === 'function') return { Content: artwork, width: size, height: size };
  if (typeof artwork === 'string') return toDrawing({ parts: [artwork] }, size);

  const { width = size, height = size, parts, hole, above = [] } = artwork;
  return {
    width,
    height,
    // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is loaded.
    Content: (props) => (
      <Svg viewBox={`0 0 ${width} ${height}`} {...props}>
        {hole ? <AroundHole hole={hole}>{parts.map(toPath)}</AroundHole> : parts.map(toPath)}
        {above.map(toPath)}
      </Svg>
    ),
  };
};

/** A line in the icon's colour. */
export const line = (d: string, strokeWidth = 2): PathProps => ({
  d,
  fill: 'none',
  stroke: 'currentColor',
  strokeWidth,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});

/** A sign on a coloured square, the same whatever colour the icon is given. */
export const tile = (colour: string, sign: string | PathProps) => ({
  parts: [
    { d: 'M4 0h16a4 4 0 0 1 4 4v16a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z', fill: colour },
    { fill: '#fff', ...(typeof sign === 'string' ? { d: sign } : sign) },
  ],
});
