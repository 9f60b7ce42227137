const channelsOf = (colour?: string) =>
  (colour?.match(/\w\w/g) ?? []).slice(0, 3).map((byte) => Number.parseInt(byte, 16));

/** Mixes two "#rrggbb" colours; `ratio` is the share of the second. */
export const blendColors = (from: string | undefined, to: string | undefined, ratio: number) => {
  const start = channelsOf(from);
  const end = channelsOf(to);
  if (!start.length || !end.length) return '#000';
  const blended = start.map((channel, index) =>
    Math.round(channel + ((end[index] ?? channel) - channel) * ratio)
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${blended.join('')}`;
};
