import { ColorSchemas } from '@/config/appearance';
import { customerScreens } from './sections/customerScreens';
import { elements } from './sections/elements';
import * as scales from './sections/scales';
import { semantic } from './sections/semantic';
import { travelScreens } from './sections/travelScreens';

/** The light theme of all tenants, with the names of brand colours where a tenant's own belong. */
export const defaultTheme = {
  colorSchema: ColorSchemas.LIGHT,
  logo: { width: 240, height: 50 },
  semantic,
  ...scales,
  ...elements,
  ...travelScreens,
  ...customerScreens,
};

export default defaultTheme;
