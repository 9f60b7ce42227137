import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_600SemiBold } from '@expo-google-fonts/roboto/600SemiBold';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';

/** The value for a style's `fontFamily`. */
export type FontFamily = string;

/** In browsers, importing a font file returns its address. */
const addresses = {
  400: Roboto_400Regular,
  500: Roboto_500Medium,
  600: Roboto_600SemiBold,
  700: Roboto_700Bold,
};

/** The weights that every screen uses. The browser loads any other when a text needs it. */
const usual = ['400', '500'];

/** Makes a family known to the browser, from the address of each weight's file. */
export const registerFont = (
  family: string,
  weights: Readonly<Record<string, unknown>>,
  loadedAtOnce: readonly string[] = [],
) => {
  // jsdom has no `document.fonts`.
  for (const [weight, address] of Object.entries(document.fonts ? weights : {})) {
    // Text shows in the browser's default font until its weight has loaded.
    const font = new FontFace(family, `url(${JSON.stringify(address)})`, {
      weight,
      display: 'swap',
    });
    document.fonts.add(font);
    if (loadedAtOnce.includes(weight)) {
      font.load().catch(() => {});
    }
  }
};

registerFont('Roboto', addresses, usual);

export const fontFamily: FontFamily = 'Roboto, sans-serif';
