/*
 * Renders a row that offers to use the phone's location. It keeps no state: the parent starts the
 * lookup in `onPress` and reports its progress through `isLocating`. Meanwhile a spinner replaces
 * the icon, screen readers hear that the row is busy, and a second press does nothing.
 */
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Geolocation } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const UseMyLocation = ({
  isLocating,
  onPress,
}: {
  isLocating: boolean;
  onPress: () => void;
}) => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  return (
    <Row
      role="button"
      aria-label={formatMessage('stationSelector.nearest.useLocation.sr.label')}
      aria-busy={isLocating}
      disabled={isLocating}
      onPress={onPress}
    >
      {isLocating ? (
        <LoadingIndicator showMargin={false} />
      ) : (
        <Geolocation width={14} height={14} color={semantic.icon.primary} />
      )}
      <Label>{formatMessage('stationSelector.nearest.useLocation.label')}</Label>
    </Row>
  );
};

/**
 * A minimum instead of a fixed height, so that the row can grow when the label wraps or the font
 * is large.
 */
const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 48,
  paddingHorizontal: theme.paddings.md,
  paddingVertical: theme.paddings.sm,
}));

/**
 * Text does not shrink by default in a native row; this makes a long label wrap instead of running
 * past the edge.
 */
const Label = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 'bold',
}));
