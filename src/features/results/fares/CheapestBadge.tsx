import { BadgePill } from '@/components/layout/BadgePill';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTheme } from '@/theme/ThemeProvider';

/** Sits on the top right corner of the card that it stands in. */
export const CheapestBadge = () => {
  const formatMessage = useFormatMessage();
  const { background, icon } = useTheme().semantic;
  return (
    <BadgePill
      label={formatMessage('planScreen.results.cheapest')}
      size={20}
      fontSize={11}
      backgroundColor={background.badge.cheap}
      // The badge is as light in the dark scheme.
      color={icon.black}
      style={{ position: 'absolute', top: -10, right: 10, paddingHorizontal: 8 }}
    />
  );
};
