import { ActivityIndicator } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openShareSheet } from '@/platform/shareSheet';
import { showSystemAlert } from '@/platform/systemAlert';
import { useTask } from '@/services/tasks/useTask';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Caret, Share } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { Ride } from '../callingPoints/trainHalves';
import { createShareLink } from './createShareLink';

interface ShareJourneyProps {
  ride: Ride;
  shareLinkMixpanelProperties: {
    readonly originName: string;
    readonly destinationName: string;
    readonly outboundDateTime: string;
    readonly journeyState: string;
  };
}

/** Hands a link to the train to the phone's share sheet. */
export const ShareJourney = ({ ride, shareLinkMixpanelProperties }: ShareJourneyProps) => {
  const formatMessage = useFormatMessage();
  const { appDisplayName: brand } = useConfig();
  const { mixpanelTrackEvent } = useMixpanel();
  const { icon } = useTheme().semantic;
  const label = formatMessage('trackMyJourney.journeyInfo.share.title');

  const share = async () => {
    const url = await createShareLink({
      ...ride,
      title: formatMessage('trackMyJourney.journeyInfo.share.link.title', { brand }),
      description: formatMessage('trackMyJourney.journeyInfo.share.link.description', {
        stationToCRS: ride.to,
      }),
    });
    await openShareSheet(
      formatMessage('shareJourney.subject.title', { brand }),
      formatMessage('shareJourney.message', { brand, url }),
    );
  };
  const { run, isRunning: isSharing } = useTask(share, {
    onFailed: () =>
      showSystemAlert('Error', formatMessage('trackMyJourney.journeyInfo.share.error.message')),
  });
  const press = () => {
    const { originName, destinationName, outboundDateTime, journeyState } =
      shareLinkMixpanelProperties;
    mixpanelTrackEvent(MIXPANEL_PROPERTY.JOURNEY_LINK_SHARED, {
      origin: originName,
      destination: destinationName,
      outbound_datetime: outboundDateTime,
      journey_state: journeyState,
    });
    run();
  };

  return (
    <Button
      role="button"
      aria-label={label}
      aria-busy={isSharing}
      disabled={isSharing}
      onPress={press}
      testID="SHARE_JOURNEY_BUTTON"
    >
      {isSharing ? (
        <Busy color={icon.secondary} testID="SHARE_JOURNEY_LOADING" />
      ) : (
        <>
          <Share width={19} height={15} />
          <Label>{label}</Label>
          <Caret width={24} height={24} color={icon.secondary} />
        </>
      )}
    </Button>
  );
};

const Button = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  minHeight: 48,
  paddingHorizontal: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Busy = styled(ActivityIndicator)({ flex: 1 });

const Label = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md1,
}));
