import { LayoutAnimation } from 'react-native';
import { ToggleBar } from '@/components/buttons/ToggleBar';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveService, TimeText } from '@/model/live/records';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { styled } from '@/theme/styled';
import type { CommonJourney } from '../CommonJourney';
import { CommonJourneyCollapsibleItem } from '../CommonJourneyCollapsibleItem';
import { PagingButtons } from './PagingButtons';

interface CommonJourneyCollapsibleProps {
  /** Missing while no answer has come. */
  services?: readonly LiveService[];
  /** When the back end made the list. */
  generatedTime?: TimeText;
  realtimeJourney: CommonJourney;
  disableEarlier?: boolean;
  /** Whether later services are for the journey planner. */
  limitReached?: boolean;
  stayOpen: boolean;
  setStayOpen: (isOpen: boolean) => void;
  onEarlier: () => void;
  onLater: () => void;
  onServiceSelect: (service: LiveService, itemKey: number) => void;
}

/** The next service of a journey or, opened, the next ones. */
export const CommonJourneyCollapsible = ({
  services,
  generatedTime,
  realtimeJourney,
  disableEarlier = false,
  limitReached = false,
  stayOpen: isOpen,
  setStayOpen,
  onEarlier,
  onLater,
  onServiceSelect,
}: CommonJourneyCollapsibleProps) => {
  const formatMessage = useFormatMessage();
  const { collapsibleAnimationDuration } = useConfig();
  const { mixpanelTrackEvent } = useMixpanel();
  if (!services) {
    return (
      <Box $isPadded>
        <BodyText>{formatMessage('common.errors.alert.network.text')}</BodyText>
      </Box>
    );
  }
  if (services.length === 0) {
    return (
      <Box $isPadded>
        <BodyText aria-label={formatMessage('commonJourney.sr.noServiceFoundMessage')}>
          {formatMessage('commonJourney.noServiceFoundMessage')}
        </BodyText>
      </Box>
    );
  }

  const toggle = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.COMMON_JOURNEY_SHOW_MORE);
    LayoutAnimation.configureNext(
      LayoutAnimation.create(collapsibleAnimationDuration, 'easeInEaseOut', 'opacity'),
    );
    setStayOpen(!isOpen);
  };
  const listed = isOpen ? services : services.slice(0, 1);
  return (
    <>
      <Box>
        {listed.map((service, index) => (
          <CommonJourneyCollapsibleItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a cancelled service may be listed twice
            key={`${service.id}-${index}`}
            service={service}
            realtimeJourney={realtimeJourney}
            generatedTime={generatedTime}
            itemKey={index}
            totalItems={services.length}
            showBottomBorder={index < listed.length - 1}
            onServiceSelect={() => onServiceSelect(service, index)}
          />
        ))}
      </Box>
      <LiveDataAge readAt={generatedTime} />
      {isOpen && (
        <PagingButtons
          disableEarlier={disableEarlier}
          limitReached={limitReached}
          onEarlier={onEarlier}
          onLater={onLater}
        />
      )}
      <ToggleBar
        label={formatMessage('commonJourneyCollapsible.toggleCollapsibleButton', {
          toggled: isOpen,
        })}
        isOpen={isOpen}
        onPress={toggle}
      />
    </>
  );
};

const Box = styled.View<{ $isPadded?: boolean }>(({ theme, $isPadded }) => ({
  padding: $isPadded ? theme.paddings.sm : 0,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  overflow: 'hidden',
}));
