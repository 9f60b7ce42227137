import type { FontFamily } from './fonts';

/** Built into the app, one family with all its weights (see the plugin in `app.config.js`). */
export const fontFamily: FontFamily = 'Roboto';
