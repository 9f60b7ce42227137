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

/** Every screen has them. The browser fetches any other weight once a text uses it. */
const usual = ['400', '500'];

const register = (weight: string, address: unknown) => {
  // A text is shown in the browser's own font until its weight is there.
  const font = new FontFace('Roboto', `url(${JSON.stringify(address)})`, {
    weight,
    display: 'swap',
  });
  document.fonts.add(font);
  if (usual.includes(weight)) {
    font.load().catch(() => {});
  }
};

// The page that tests run in has no fonts.
if (document.fonts) {
  for (const [weight, address] of Object.entries(addresses)) {
    register(weight, address);
  }
}

export const fontFamily: FontFamily = 'Roboto, sans-serif';
