import { Children, type ReactElement } from 'react';
import type { PathProps } from 'react-native-svg';
import type { SvgComponent } from './drawing';

/*
 * Drawings put together from icons of the package. They stay plain paths: on phones, masks and
 * drawings within drawings have faults of their own.
 */

/** An icon of the package, or a path in the same square of 24 by 24. */
type Sign = SvgComponent | string;

/** Every icon of the package is one path. It may begin with a relative move, yet follow another path. */
export const pathOf = (sign: Sign) => {
  if (typeof sign === 'string') return sign;
  const [path] = Children.toArray(sign({}).props.children) as ReactElement<PathProps>[];
  return `M0 0${path?.props.d}`;
};

type Place = { x?: number; y?: number };

/** Scales the sign, and moves its middle to `x` and `y`. */
export const place = (
  sign: Sign,
  scale: number,
  { x = 12, y = 12, ...look }: Place & Omit<PathProps, 'd' | 'x' | 'y'> = {},
): PathProps => ({
  d: pathOf(sign),
  transform: `translate(${x - 12 * scale} ${y - 12 * scale}) scale(${scale})`,
  ...look,
});

export const box = (width: number, height: number, radius = 0, { x = 12, y = 12 }: Place = {}) => {
  const corner = `a${radius} ${radius} 0 0 1`;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return `M${x - across / 2} ${y - height / 2}h${across}${corner} ${radius} ${radius}v${down}${corner} ${-radius} ${radius}h${-across}${corner} ${-radius} ${-radius}v${-down}${corner} ${radius} ${-radius}z`;
};

export const disc = (radius: number, place?: Place) => box(2 * radius, 2 * radius, radius, place);

/** The outline of many round icons. */
export const ring: PathProps = { d: disc(10) + disc(8.2), fillRule: 'evenodd' };

type Ground = Place & { width?: number; height?: number; radius?: number };

/** What is left of a box, or of a disc unless told, when the sign is cut out of it. */
export const cutOut = (
  sign: Sign,
  scale: number,
  { x = 12, y = 12, width = 20, height = 20, radius = 10 }: Ground = {},
) => {
  const ground = box(width / scale, height / scale, radius / scale, {
    x: 12 + (12 - x) / scale,
    y: 12 + (12 - y) / scale,
  });
  return { parts: [place(ground + pathOf(sign), scale, { x, y, fillRule: 'evenodd' })] };
};
