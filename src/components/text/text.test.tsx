import { render, renderHook, screen } from '@testing-library/react';
import { Dimensions, PixelRatio } from 'react-native';
import { getTheme } from '@/theme/theme';
import { BaseText } from './BaseText';
import { getTypographyToken, TypeScaleKey } from './typesScale';
import { useFontScale } from './useFontScale';
import { useIsCramped } from './useIsCramped';
import { VariantText } from './VariantText';

const { colors } = getTheme('kelvora', 'light');
const look = (text: string) => getComputedStyle(screen.getByText(text));

test('a variant sets size, weight and colour; a link keeps its own unless styled', () => {
  const { bodyMedium, bodySmall, linkMedium, titleSmall } = TypeScaleKey;
  render(
    <>
      <VariantText variant={bodyMedium}>body</VariantText>
      <VariantText variant={titleSmall} color="#123456">
        title
      </VariantText>
      <VariantText variant={bodySmall}>plain</VariantText>
      <BaseText>base</BaseText>
      <VariantText variant={linkMedium} color="#123456">
        link
      </VariantText>
      <VariantText variant={linkMedium} style={{ color: '#123456' }}>
        styled link
      </VariantText>
    </>,
  );
  expect(look('body')).toMatchObject({ fontSize: '16px', lineHeight: '20px', fontWeight: '400' });
  expect(look('title')).toMatchObject({ fontSize: '20px', fontWeight: '600' });
  expect(look('title').color).toBe('rgb(18, 52, 86)');
  expect(look('plain').fontSize).toBe(look('base').fontSize);
  expect(look('styled link').color).toBe('rgb(18, 52, 86)');
  expect(look('link').color).not.toBe('rgb(18, 52, 86)');
  expect(look('link').textDecoration).toBe('underline');
  expect(colors.link).not.toBe(colors.text);
  expect(getTypographyToken('lineHeight')(titleSmall)).toBe(24);
  expect(getTypographyToken('fontSize')(bodySmall)).toBeUndefined();
});

test.each([
  [1.15, false],
  [1.2, true],
])('a font scale of %p is large: %p', (fontScale, isLargeFont) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  expect(renderHook(useFontScale).result.current).toEqual({ fontScale, isLargeFont });
});

test.each([
  [414, 1, false],
  [320, 1, false],
  [320, 1.2, true],
  [414, 2, true],
])(
  'on a screen %p wide with a font scale of %p texts stand one below the other: %p',
  (width, fontScale, isCramped) => {
    jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 896, scale: 1, fontScale });
    expect(renderHook(() => useIsCramped()).result.current).toBe(isCramped);
  },
);
