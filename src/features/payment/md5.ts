/** For each round: which word a step reads, how it mixes the state, and by how much it rotates. */
const rounds = [
  {
    wordOf: (step: number) => step,
    mix: (b: number, c: number, d: number) => (b & c) | (~b & d),
    rotations: [7, 12, 17, 22],
  },
  {
    wordOf: (step: number) => 5 * step + 1,
    mix: (b: number, c: number, d: number) => (d & b) | (~d & c),
    rotations: [5, 9, 14, 20],
  },
  {
    wordOf: (step: number) => 3 * step + 5,
    mix: (b: number, c: number, d: number) => b ^ c ^ d,
    rotations: [4, 11, 16, 23],
  },
  {
    wordOf: (step: number) => 7 * step,
    mix: (b: number, c: number, d: number) => c ^ (b | ~d),
    rotations: [6, 10, 15, 21],
  },
];

const steps = rounds.flatMap(({ wordOf, mix, rotations }, round) =>
  Array.from({ length: 16 }, (_, index) => {
    const step = round * 16 + index;
    const rotation = rotations[index % 4] ?? 0;
    const sine = Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32);
    return { offset: (wordOf(step) % 16) * 4, mix, rotation, sine };
  }),
);

const BLOCK_BYTES = 64;

/** Fills the last block with a one bit, zeros, and the text's length in bits. */
const toBlocks = (text: string) => {
  const bytes = new TextEncoder().encode(text);
  const size = Math.ceil((bytes.length + 9) / BLOCK_BYTES) * BLOCK_BYTES;
  const padded = new Uint8Array(size);
  padded.set(bytes);
  padded[bytes.length] = 0x80;
  const blocks = new DataView(padded.buffer);
  blocks.setUint32(size - 8, bytes.length * 8, true);
  return blocks;
};

/**
 * The MD5 digest in hexadecimal digits, for references only: it protects nothing. The phones' own
 * digests take time to answer, and browsers have no MD5.
 */
export const md5 = (text: string) => {
  const blocks = toBlocks(text);
  let state: readonly [number, number, number, number] = [
    0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476,
  ];
  for (let start = 0; start < blocks.byteLength; start += BLOCK_BYTES) {
    let [a, b, c, d] = state;
    for (const { offset, mix, rotation, sine } of steps) {
      const sum = (a + mix(b, c, d) + sine + blocks.getInt32(start + offset, true)) | 0;
      [a, d, c, b] = [d, c, b, b + ((sum << rotation) | (sum >>> (32 - rotation)))];
    }
    state = [(state[0] + a) | 0, (state[1] + b) | 0, (state[2] + c) | 0, (state[3] + d) | 0];
  }
  const digest = new DataView(new ArrayBuffer(16));
  state.forEach((word, index) => {
    digest.setInt32(index * 4, word, true);
  });
  return Array.from(new Uint8Array(digest.buffer), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
};
