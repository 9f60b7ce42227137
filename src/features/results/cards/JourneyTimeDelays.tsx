/*
 * Shows one warning line for a service: its cancellation if there is one, otherwise its delay, and
 * nothing at all when the text is empty. The wording of the delay is shared with the card's
 * accessibility label.
 */
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import type { FormatMessage } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Service } from '@/model/journeyPlan/Service';
import { styled } from '@/theme/styled';

/**
 * Called only for a cancelled service. The first match wins, so a full or partial cancellation
 * takes precedence over one at a single end, and the general text is the fallback.
 */
const getCancellation = (service: Service): MessageId => {
  if (service.isFullyCancelled()) return 'planScreen.results.service.cancelled';
  if (service.isPartiallyCancelled()) return 'planScreen.results.service.cancelled.partially';
  if (service.isCancelledAtDestination()) {
    return 'planScreen.results.service.cancelled.destination';
  }
  return service.isCancelledAtOrigin()
    ? 'planScreen.results.service.cancelled.origin'
    : 'planScreen.results.service.cancelled';
};

/** Says how late or early the train leaves; undefined if it is on time. */
export const getDelay = (service: Service, formatMessage: FormatMessage) => {
  // Negative when the train leaves early: -3 becomes 3 in the message for early trains.
  // isDelayed() decides first, and if it is false the result is an empty string, which callers
  // treat as no delay.
  const mins = service.getDepartureDelayInMinutes();
  if (!service.isDelayed()) return '';
  return mins < 0
    ? formatMessage('planScreen.results.service.earlier', { mins: -mins })
    : formatMessage('planScreen.results.service.delayed', { mins });
};

export const JourneyTimeDelays = ({ service }: { service: Service }) => {
  const formatMessage = useFormatMessage();
  const isCancelled = service.isCancelled();
  const text = isCancelled
    ? `${formatMessage(getCancellation(service))}, `
    : getDelay(service, formatMessage);
  return text ? (
    <Text testID="SERVICE_TIME_WARNING_TEXT" $isSevere={isCancelled || service.isSeverelyDelayed()}>
      {text}
    </Text>
  ) : null;
};

const Text = styled(BaseText)<{ $isSevere: boolean }>(({ theme, $isSevere }) => ({
  color: $isSevere ? theme.semantic.text.negative : theme.semantic.text.notice,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 600,
}));
