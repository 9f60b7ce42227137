/*
 * Lists the car parks of a station, or says that there are none, and can add a link to the parking
 * FAQ. A feature flag decides about the link in both cases. What the link says and does is put
 * together once and spread into the component that shows it: `NoResultsMessage` for an empty list,
 * `MoreInfo` below a filled one.
 */
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { styled } from '@/theme/styled';
import type { CarPark } from '../information/CarPark';
import { MoreInfo } from './MoreInfo';
import { NoResultsMessage } from './NoResultsMessage';
import { ParkingListItem } from './ParkingListItem';

interface ParkingTabProps {
  carParks: readonly CarPark[];
  stationName: string;
}

export const ParkingTab = ({ carParks, stationName }: ParkingTabProps) => {
  const formatMessage = useFormatMessage();
  const { carParkingFaqUrl } = useConfig();
  const { enableStationCarParkingMoreInfoLink } = useFeatureFlags();
  // An unset flag counts as off. The value also goes into the messages for an empty list, so that
  // their wording can fit a sentence with or without a link.
  const withLink = Boolean(enableStationCarParkingMoreInfoLink);
  const linkText = formatMessage('stationDetailsScreen.tab.parking.alertInfo.textLink');
  // Leaves out the link text, which is what decides whether there is something to press. An empty
  // list therefore passes it separately, and only with the flag on.
  const link = {
    accessibilityLabel: formatMessage('stationDetailsScreen.tab.parking.alertInfo.textLink.sr'),
    accessibilityHintDestination: formatMessage(
      'stationDetailsScreen.tab.parking.alertInfo.linkHintDestination',
    ),
    accessibilityHintUrl: carParkingFaqUrl,
    onActionAgree: () => openUrl(carParkingFaqUrl),
  };
  // The key of a car park joins its name and telephone number, so two with the same name stay
  // apart as long as their numbers differ.
  return (
    <List testID="PARKING_CONTENT_CONTAINER">
      {carParks.length === 0 && (
        <NoResultsMessage
          {...link}
          title={formatMessage('stationDetailsScreen.tab.parking.error.noResults.title')}
          titleAccessibility={formatMessage(
            'stationDetailsScreen.tab.parking.error.noResults.title.sr',
          )}
          infoText={formatMessage('stationDetailsScreen.tab.parking.error.noResults.infoText', {
            withLink,
          })}
          infoTextAccessibility={formatMessage(
            'stationDetailsScreen.tab.parking.error.noResults.infoText.sr',
            { withLink },
          )}
          infoLinkText={withLink ? linkText : undefined}
          testID="PARKING_CONTENT_NO_RESULTS"
        />
      )}
      {carParks.map((carPark) => (
        <ParkingListItem
          {...carPark}
          key={`${carPark.name}-${carPark.telephoneNumber}`}
          stationName={stationName}
          testID="PARKING_CONTENT_LIST_ITEM"
        />
      ))}
      {carParks.length > 0 && withLink && (
        <MoreInfo
          {...link}
          text={formatMessage('stationDetailsScreen.tab.parking.alertInfo.text')}
          linkText={linkText}
          pressableTestId="PARKING_ALERT_INFO"
          agreeBtnTestId="PARKING_ALERT_INFO_AGREE_BTN"
        />
      )}
    </List>
  );
};

const List = styled.View(({ theme }) => ({ gap: theme.margins.md }));
