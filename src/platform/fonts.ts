import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_600SemiBold } from '@expo-google-fonts/roboto/600SemiBold';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';

/** Goes into a style's `fontFamily`. */
export type FontFamily = string;

/** For a browser the bundler gives a file's address. */
const addresses = {
  400: Roboto_400Regular,
  500: Roboto_500Medium,
  600: Roboto_600SemiBold,
  700: Roboto_700Bold,
};

// The browser fetches a weight once a text uses it, and shows the text in its own font until then.
// The page that tests run in has no fonts.
for (const [weight, address] of Object.entries(addresses)) {
  document.fonts?.add(
    new FontFace('Roboto', `url(${JSON.stringify(address)})`, { weight, display: 'swap' }),
  );
}

export const fontFamily: FontFamily = 'Roboto, system-ui, sans-serif';
