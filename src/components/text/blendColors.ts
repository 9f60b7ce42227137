const channelsOf = (colour?: string) =>
  (colour?.match(/\w\w/g) ?? []).slice(0, 3).map((byte) => Number.parseInt(byte, 16));

/** The colour that lies `ratio` of the way between two, each "#" and six digits. */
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
