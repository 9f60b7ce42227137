import { useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import { ColorSchemas } from '@/config/appearance';

const known = (scheme: string | null | undefined) =>
  Object.values(ColorSchemas).find((one) => one === scheme);

/**
 * The phone's colour scheme. It changes only after `delay` milliseconds, because phones switch to
 * the other scheme and back while they take the picture for the list of open apps.
 */
export const useColorScheme = (delay = 500) => {
  const [scheme, setScheme] = useState(() => known(Appearance.getColorScheme()));

  useEffect(() => {
    let latest: ColorSchemas | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = Appearance.addChangeListener(({ colorScheme }) => {
      latest = known(colorScheme);
      timer ??= setTimeout(() => {
        timer = undefined;
        setScheme(latest);
      }, delay);
    });
    return () => {
      subscription.remove();
      clearTimeout(timer);
    };
  }, [delay]);

  return scheme;
};
