import { render } from '@testing-library/react';
import { AztecCodeReader, BinaryBitmap, HybridBinarizer, RGBLuminanceSource } from '@zxing/library';
import { AztecCode } from './AztecCode';

const PIXELS_PER_CELL = 4;

/** Paints what the component drew, cell by cell, and reads it as a ticket gate would. */
const readCode = (text: string) => {
  const { container } = render(<AztecCode text={text} size={150} />);
  const width = Number(container.querySelector('svg')?.getAttribute('viewBox')?.split(' ')[2]);
  const side = width * PIXELS_PER_CELL;
  const pixels = new Uint8ClampedArray(side * side).fill(255);
  const path = container.querySelector('path')?.getAttribute('d') ?? '';
  for (const [, x, y] of path.matchAll(/M(\d+) (\d+)h1v1h-1z/g)) {
    for (let line = 0; line < PIXELS_PER_CELL; line += 1) {
      const start = (Number(y) * PIXELS_PER_CELL + line) * side + Number(x) * PIXELS_PER_CELL;
      pixels.fill(0, start, start + PIXELS_PER_CELL);
    }
  }
  const source = new RGBLuminanceSource(pixels, side, side);
  return new AztecCodeReader().decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
};

test.each([
  'KVQ00001234/SSS/1072/5143/2026-07-31',
  `06${'QKVELVORA0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ'.repeat(6)}`,
  'lower case, Digits 123 and £',
])('a reader finds the text %#', (text) => {
  expect(readCode(text)).toBe(text);
});

test('a text that cannot be encoded leaves the square blank', () => {
  const { container } = render(<AztecCode text="" size={150} />);
  expect(container.querySelector('path')?.getAttribute('d') ?? '').toBe('');
});
