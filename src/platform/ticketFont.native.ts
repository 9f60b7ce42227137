import type { FontFamily } from './fonts';
import { isIOS } from './system';

/** Built into the app; see the plugin in `app.config.js`. iOS knows a font only by the name in its file. */
export const ticketFont: FontFamily = isIOS() ? 'Arimo' : 'ATOCRailAlphabet';
