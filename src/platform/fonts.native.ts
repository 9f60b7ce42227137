import type { FontFamily } from './fonts';

/** The font is built into the app with all its weights; see the plugin in `app.config.js`. */
export const fontFamily: FontFamily = 'Roboto';
