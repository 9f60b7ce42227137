/* Sizes by name, in layout units. */

export const margins = {
  xxs: 2,
  xxs1: 3,
  xxs2: 4,
  xs: 5,
  xs1: 6,
  xs2: 7,
  xs3: 8,
  xs4: 9,
  sm: 10,
  sm2: 12,
  sm3: 13,
  sm4: 14,
  md: 15,
  md2: 18,
  lg: 20,
  xl: 25,
  xl9: 34,
  xxl: 40,
  xxxl: 50,
};

export const paddings = {
  xxs: 2,
  xxs1: 3,
  xxs2: 4,
  xs: 5,
  xs1: 6,
  xs2: 7,
  xs3: 8,
  xs4: 9,
  sm: 10,
  sm1: 11,
  sm2: 12,
  md: 15,
  md1: 16,
  md3: 18,
  lg: 20,
  lg3: 23,
  xl: 25,
  xl2: 34,
  xxl: 40,
  xxxl: 50,
  xxxl2: 70,
};

export const spacing = paddings;

export const radius = {
  xs: 2,
  xs1: 3,
  sm: 5,
  md: 8,
  lg: 10,
  lg5: 15,
  lg6: 16,
  xl: 20,
};

export const fontSizes = {
  xs: 5,
  sm: 10,
  sm1: 11,
  sm2: 12,
  sm3: 13,
  sm4: 14,
  sm5: 15,
  md: 16,
  md1: 17,
  md2: 18,
  md3: 19,
  md4: 20,
  md5: 21,
  lg: 22,
  lg5: 24,
  xl: 25,
  xl2: 26,
  xl4: 29,
  xl5: 30,
  xxl: 32,
  xxl1: 36,
  xxl2: 40,
  xxxxl: 70,
};

export const logo = { width: 240, height: 50 };

export const navigation = {
  header: {
    height: 60,
  },
};

export const bottomNavigation = {
  iconSectionSize: 36,
  iconSize: 28,
  labelSectionSize: 30,
  labelFontSize: 14,
};

export const shadow = {
  shadowColor: '#c2c2c2',
  shadowOffset: { width: 1, height: 1 },
  shadowOpacity: 0.3,
  shadowRadius: 3,
  elevation: 2,
};
