import { type Dimensions, PixelRatio } from 'react-native';
import { blendColors } from './blendColors';
import { getSizeWithFontScaleApplied } from './screenScale';

type ScreenScale = typeof import('./screenScale');

/** The module reads the window's size only once, when it is loaded. */
const onWindow = (width: number, height: number): ScreenScale => {
  let scale: ScreenScale | undefined;
  jest.isolateModules(() => {
    const native: { Dimensions: typeof Dimensions } = require('react-native');
    jest.spyOn(native.Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
    scale = require('./screenScale');
  });
  if (!scale) throw new Error('not loaded');
  return scale;
};

test('sizes follow the window, and font sizes follow its height', () => {
  const scale = onWindow(828, 450);
  expect(scale.getWidthWithScaleFactor(10)).toBe(20);
  expect(scale.getHeightWithScaleFactor(18)).toBe(9);
  expect(scale.getFontWithScaleFactor(18)).toBe(9);

  const own = onWindow(390, 854).generateCustomScaleObject(390, 854);
  expect([own.getWidthWithScaleFactor(17), own.getFontWithScaleFactor(23)]).toEqual([17, 23]);
});

test.each([
  [18, undefined, 1.3, 23.4],
  [38, 2, 1.5, 38],
  [38, 2, 2, 38],
  [38, 2, 3, 57],
])('%p with limit %p at font scale %p is %p', (size, limit, fontScale, expected) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  expect(getSizeWithFontScaleApplied(size, limit)).toBeCloseTo(expected);
});

test.each([
  ['#000000', '#ffffff', 0.5, '#808080'],
  ['#FF0000', '#0000FF', 0, '#ff0000'],
  ['#FF0000', '#0000FF', 1, '#0000ff'],
  ['#1a2b3c', '#1a2b3c', 0.4, '#1a2b3c'],
  [undefined, '#ffffff', 0.5, '#000'],
  ['#ffffff', '', 0.5, '#000'],
])('%p blended with %p by %p is %p', (from, to, ratio, expected) => {
  expect(blendColors(from, to, ratio)).toBe(expected);
});
