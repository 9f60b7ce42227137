import { encodeAztec } from 'etiket/aztec';
import { useMemo } from 'react';
import { Path, Rect, Svg } from 'react-native-svg';

/** Clear cells on every side, so that readers find the code beside a dark frame. */
const QUIET_ZONE = 2;

/** Not of the theme: some readers fail on light cells on a dark ground. */
const DARK = '#000000';
const LIGHT = '#FFFFFF';

/** A text that no code can hold, such as an empty one, gives a blank square. */
const encode = (text: string) => {
  try {
    return encodeAztec(text);
  } catch {
    return [];
  }
};

/** One path for all cells: apart, neighbouring cells would show hairlines between them. */
const joinCells = (rows: readonly (readonly boolean[])[]) =>
  rows
    .flatMap((row, y) =>
      row.map((isDark, x) => (isDark ? `M${x + QUIET_ZONE} ${y + QUIET_ZONE}h1v1h-1z` : '')),
    )
    .join('');

interface AztecCodeProps {
  readonly text: string;
  /** Width and height, including the quiet zone. */
  readonly size: number;
  readonly color?: string;
  readonly backgroundColor?: string;
}

export const AztecCode = ({
  text,
  size,
  color = DARK,
  backgroundColor = LIGHT,
}: AztecCodeProps) => {
  const { cells, width } = useMemo(() => {
    const rows = encode(text);
    return { cells: joinCells(rows), width: rows.length + 2 * QUIET_ZONE };
  }, [text]);
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${width} ${width}`}>
      <Rect width={width} height={width} fill={backgroundColor} />
      <Path d={cells} fill={color} />
    </Svg>
  );
};
