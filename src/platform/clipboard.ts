import { setStringAsync } from 'expo-clipboard';

/** Rejects if the browser does not allow it. */
export const copyText = async (text: string) => {
  if (!(await setStringAsync(text))) {
    throw new Error('The text was not copied.');
  }
};
