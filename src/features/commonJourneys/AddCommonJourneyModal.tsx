import { useNavigation } from '@react-navigation/native';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ModalPage } from '@/components/modals/ModalPage';
import { BannerComponent } from '@/components/status/BannerComponent';
import { useConfig } from '@/config/Config';
import { BannerState } from '@/config/home';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { navigate } from '@/services/navigation';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch } from '@/store/hooks';
import { Origin, OriginFilled } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { CommonJourney } from './CommonJourney';
import { addCommonJourney } from './commonJourneysWidgetSlice';
import { describeForAnalytics } from './describeForAnalytics';
import { StationBox } from './StationBox';

export interface AddCommonJourneyModalHandle {
  /**
   * Opens the modal with these stations. Groups of stations are left for the customer to choose from; if both
   * are groups, the modal opens only when forced.
   */
  readonly onActivateModalWithParameters: (
    from?: StationRecord,
    to?: StationRecord,
    isForced?: boolean,
  ) => void;
}

const ownOnly = (station?: StationRecord) => (station?.isGroupStation ? undefined : station);

interface AddCommonJourneyModalProps {
  ref?: Ref<AddCommonJourneyModalHandle>;
  /** Opens the modal when pressed. */
  children?: ReactNode;
  /** Whether the screen around it is the one that edits the pinned journeys. */
  editingJourneys?: boolean;
}

/** Asks for a journey and pins it to Home. */
export const AddCommonJourneyModal = ({
  ref,
  children,
  editingJourneys = false,
}: AddCommonJourneyModalProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { mixpanelTrackEvent, mixpanelSendIncrementProperty } = useMixpanel();
  const { appTenant } = useConfig();
  const { semantic } = useTheme();
  const [isVisible, setIsVisible] = useState(false);
  const [isVia, setIsVia] = useState(false);
  const [draft, setDraft] = useState<Partial<CommonJourney>>(
    appTenant === 'pemberlo' ? { pemberloOnly: true } : {},
  );
  const { from, to, via } = draft;
  const change = (part: Partial<CommonJourney>) => setDraft((held) => ({ ...held, ...part }));

  useImperativeHandle(ref, () => ({
    onActivateModalWithParameters: (origin, destination, isForced = false) => {
      if (isForced || !origin?.isGroupStation || !destination?.isGroupStation) {
        change({ from: ownOnly(origin), to: ownOnly(destination) });
        setIsVisible(true);
      }
    },
  }));

  const close = () => setIsVisible(false);
  const isSameStation = Boolean(from && to) && from?.name === to?.name;
  const pin = () => {
    if (!from || !to) {
      return;
    }
    const journey = { ...draft, from, to };
    mixpanelSendIncrementProperty(MIXPANEL_PROPERTY.COMMON_JOURNEYS, 1);
    mixpanelTrackEvent(MIXPANEL_PROPERTY.COMMON_JOURNEY_ADDED, describeForAnalytics(journey));
    dispatch(addCommonJourney(journey, false));
    close();
    if (editingJourneys && navigation.canGoBack()) {
      navigation.goBack();
    } else {
      navigate(Routes.HOME, {
        screen: Routes.HOME_MAIN,
        params: { commonJourneyAdded: true, scrollToCommonJourneys: true },
      });
    }
  };

  const getMarkerColour = (station?: StationRecord) =>
    station ? semantic.text.primary : semantic.icon.secondary;
  const title = formatMessage('homeScreen.widgets.commonJourneys.modal.title');
  return (
    <>
      {children && (
        <Pressable role="link" aria-label={title} onPress={() => setIsVisible(!isVisible)}>
          {children}
        </Pressable>
      )}
      <ModalPage isVisible={isVisible} onClose={close} label={title}>
        <NavigationHeader
          title={title}
          goBackSRLabel={formatMessage('addCommonJourneyModal.sr.defaultClose')}
          onGoBackPressed={close}
        />
        <Fields>
          <Ends>
            <Markers>
              <Origin width={14} height={14} color={getMarkerColour(from)} />
              <Line />
              <OriginFilled width={14} height={14} color={getMarkerColour(to)} />
            </Markers>
            <Stations>
              <StationBox
                end="leavingFrom"
                station={from}
                hasError={isSameStation}
                onSelect={(station) => change({ from: station })}
              />
              <StationBox
                end="goingTo"
                station={to}
                hasError={isSameStation}
                onSelect={(station) => change({ to: station })}
              />
            </Stations>
          </Ends>
          {isSameStation && (
            <BannerComponent
              state={BannerState.ATTENTION}
              title={formatMessage('planScreen.stations.errorMessage')}
            />
          )}
          <Via>
            <FormCheckboxInput
              value={isVia}
              label={isVia ? undefined : 'Via'}
              accessibilityLabel={formatMessage('addCommonJourneyModal.sr.goingVia.checkbox')}
              onValueChange={(isChecked) => {
                setIsVia(isChecked);
                change({ via: undefined });
              }}
            />
            {isVia && (
              <Stations>
                <StationBox
                  end="goingVia"
                  station={via}
                  onSelect={(station) => change({ via: station })}
                />
              </Stations>
            )}
          </Via>
          <FormCheckboxInput
            value={draft.directOnly}
            label={formatMessage('addCommonJourneyModal.directCheckbox.label')}
            onValueChange={(directOnly) => change({ directOnly })}
          />
          {appTenant !== 'quindle' && appTenant !== 'pemberlo' && (
            <FormCheckboxInput
              value={draft[`${appTenant}Only`]}
              label={formatMessage('addCommonJourneyModal.brandCheckbox.label')}
              subLabel={formatMessage('addCommonJourneyModal.brandCheckbox.subLabel')}
              onValueChange={(isOwnOnly) => change({ [`${appTenant}Only`]: isOwnOnly })}
            />
          )}
          <PrimaryButton disabled={!from || !to || isSameStation || (isVia && !via)} onPress={pin}>
            {formatMessage('commonJourneyModal.pinButtonText')}
          </PrimaryButton>
        </Fields>
      </ModalPage>
    </>
  );
};

const Fields = styled.ScrollView.attrs(({ theme }) => ({
  keyboardShouldPersistTaps: 'handled' as const,
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });

const Ends = styled.View(({ theme }) => ({ flexDirection: 'row', columnGap: theme.margins.sm }));

const Markers = styled.View({ alignItems: 'center', paddingVertical: 15 });

const Line = styled.View(({ theme }) => ({
  flex: 1,
  width: 2,
  backgroundColor: theme.semantic.icon.secondary,
}));

const Stations = styled.View(({ theme }) => ({ flex: 1, rowGap: theme.margins.sm }));

const Via = styled.View({ flexDirection: 'row', alignItems: 'center', minHeight: 44 });
