/*
 * Shows a line for each reason that keeps a service from being chosen. The three conditions are
 * independent, so several lines can appear together, and without any of them nothing is drawn. The
 * flags arrive ready-made from the departure and the parent; no times are compared here.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { MajorDisruption, Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { useDeparture } from './useDeparture';

interface CardNoticesProps {
  departure: ReturnType<typeof useDeparture>;
  isLaterOutward: boolean;
}

/** Says why the service cannot be chosen. */
export const CardNotices = ({ departure, isLaterOutward }: CardNoticesProps) => {
  const formatMessage = useFormatMessage();
  const { notice, negative } = useTheme().semantic.icon;
  // Used in two rows: a React element is only a description, so each place gets an icon of its
  // own.
  const warning = <Warning width={18} height={18} color={notice} />;
  return (
    <>
      {departure.isHistoric && (
        <Row>
          <MajorDisruption width={18} height={18} color={negative} />
          <Text>{formatMessage('planScreen.booking.journey.serviceInThePast')}</Text>
        </Row>
      )}
      {departure.isTooLateToCollect && (
        <Row>
          {warning}
          <Text>
            {formatMessage('planScreen.booking.journey.serviceNotCollectable', {
              minTodOffset: departure.collectionMinutes,
            })}
          </Text>
        </Row>
      )}
      {isLaterOutward && (
        <Row>
          {warning}
          <Text>{formatMessage('planScreen.booking.journey.returnServiceLaterThanOutward')}</Text>
        </Row>
      )}
    </>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs1,
  marginTop: theme.margins.xs3,
}));

/**
 * Takes the width left beside the icon, so a long notice wraps instead of running out of the row.
 */
const Text = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm3,
}));
