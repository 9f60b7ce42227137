import { BadgePill } from '@/components/layout/BadgePill';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTheme } from '@/theme/ThemeProvider';

/** Placed in the top right corner of its card. */
export const CheapestBadge = () => {
  const formatMessage = useFormatMessage();
  const { background, icon } = useTheme().semantic;
  return (
    <BadgePill
      label={formatMessage('planScreen.results.cheapest')}
      size={20}
      fontSize={11}
      backgroundColor={background.badge.cheap}
      // The badge has the same light colour in dark mode.
      color={icon.black}
      style={{ position: 'absolute', top: -10, right: 10, paddingHorizontal: 8 }}
    />
  );
};
