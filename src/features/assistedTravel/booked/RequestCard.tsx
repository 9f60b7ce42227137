/*
 * Puts together all that is known of a booking: its number, journey references, status, journeys
 * and the person to be helped. For that last part the card depends on the customer's profile: if
 * isBookingWithProfile says that the booking goes with it, a link to the profile is enough,
 * otherwise CustomerDetails lists what the booking holds.
 */
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { Card } from '@/components/layout/Card';
import { LabeledValue } from '@/components/layout/LabeledValue';
import { BodyText, BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AccessibilityCircleFilled } from '@/theme/icons/accessibility';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { isBookingWithProfile } from '../conversions';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { CustomerDetails } from './CustomerDetails';
import { JourneyOverview } from './JourneyOverview';
import { getPassengerAssistStatusColor, getRequestStatus } from './requestStatus';

interface RequestCardProps {
  booking: AssistedTravelRequest;
  onOpenProfile: () => void;
}

/** All about one booking. */
export const RequestCard = ({ booking, onOpenProfile }: RequestCardProps) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const { profile } = useAccessibilityProfile();
  const { journeyDetails } = booking;
  const { outwardJourneyPaReference: outward, returnJourneyPaReference: inward } = journeyDetails;
  // Null, undefined and an empty return journey all count as having none.
  const hasReturn = Boolean(journeyDetails.returnJourney?.length);
  // Worked out once, because the same status gives both the text and its colour.
  const status = getRequestStatus(booking);

  // The direction is named only when there is an inward reference to tell apart: a single journey
  // shows the bare reference, a return shows one row for each way.
  const renderReference = (direction: 'out' | 'rtn', reference?: string) => (
    <Reference>
      {inward && <Direction>{formatMessage(`assistRequestScreen.${direction}`)}</Direction>}
      {reference}
    </Reference>
  );
  // The second reference has an empty label because it continues the row above, and so it needs
  // the outward one to be there. Without a return the outward heading is left undefined and
  // JourneyOverview uses its default; the return overview draws nothing without legs. While no
  // profile is at hand, the details from the booking are shown.
  return (
    <Card>
      <LabeledValue
        label={formatMessage('assistRequestScreen.bookingReference')}
        value={booking.number}
      />
      {outward && (
        <LabeledValue
          label={formatMessage('assistRequestScreen.journeyReference')}
          value={renderReference('out', outward)}
        />
      )}
      {outward && inward && <LabeledValue label="" value={renderReference('rtn', inward)} />}
      <LabeledValue
        label={formatMessage('assistRequestScreen.requestStatus')}
        value={<Status $color={getPassengerAssistStatusColor(theme, status)}>{status}</Status>}
      />
      <Divider />
      <JourneyOverview
        journey={journeyDetails.outwardJourney}
        heading={hasReturn ? formatMessage('assistRequestScreen.outwardJourney') : undefined}
      />
      <JourneyOverview
        journey={journeyDetails.returnJourney}
        heading={formatMessage('assistRequestScreen.returnJourney')}
      />
      <Divider />
      {profile && isBookingWithProfile(profile, booking) ? (
        <Centre>
          <AccessibilityCircleFilled width={40} height={40} color={theme.semantic.icon.primary} />
          <Note>{formatMessage('assistRequestScreen.bookedWithProfile')}</Note>
          <TransparentButton onPress={onOpenProfile}>
            {formatMessage('assistRequestScreen.viewProfile')}
          </TransparentButton>
        </Centre>
      ) : (
        <CustomerDetails booking={booking} />
      )}
    </Card>
  );
};

/**
 * May shrink, so that a long reference wraps instead of pushing past the edge of the card.
 */
const Reference = styled(BodyText)(({ theme }) => ({
  flexShrink: 1,
  fontSize: theme.fontSizes.md2,
}));

/**
 * Built on Reference, within which it is nested, so both have the same size and differ only in
 * weight.
 */
const Direction = styled(Reference)({ fontWeight: 700 });

const Status = styled(BoldText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.md2,
}));

const Divider = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));

const Centre = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.sm }));

const Note = styled(BoldText)({ textAlign: 'center' });
