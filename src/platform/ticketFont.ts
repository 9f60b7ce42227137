import { Arimo_400Regular } from '@expo-google-fonts/arimo/400Regular';
import { Arimo_700Bold } from '@expo-google-fonts/arimo/700Bold';
import { type FontFamily, registerFont } from './fonts';

// The font of printed tickets is not free. Arimo looks much like it, and is as wide as Arial, which shows while
// it loads.
registerFont('ATOCRailAlphabet', { 400: Arimo_400Regular, 700: Arimo_700Bold });

export const ticketFont: FontFamily = 'ATOCRailAlphabet, Arial, sans-serif';
