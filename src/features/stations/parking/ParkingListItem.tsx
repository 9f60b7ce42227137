/*
 * Shows one car park as a card, from its name down to a button for buying parking. The props are
 * the fields of `CarPark` spread out; those that the card does not take by name are gathered and
 * handed to the charges table. The button asks `useStationCarParking` whether and where parking is
 * sold, and opens that page once the customer agrees in a modal.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { CompactCard } from '../CompactCard';
import type { CarPark } from '../information/CarPark';
import { Title } from '../texts';
import { ChargesTable } from './ChargesTable';
import { HoursTable } from './HoursTable';
import { ParkingListItemTableValue, ParkingRow } from './ParkingTable';
import { useStationCarParking } from './useStationCarParking';

/**
 * A `CarPark` can be spread straight into these props, so its fields must not take the names added
 * here.
 */
interface ParkingListItemProps extends CarPark {
  stationName: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A car park with its hours and charges. */
export const ParkingListItem = ({
  style,
  testID,
  stationName,
  name,
  operator,
  spaces,
  availability,
  contactDetailsNote,
  ...charges
}: ParkingListItemProps) => {
  // `charges` holds whatever was not taken out by name above, not just costs. `ChargesTable` picks
  // its own names from it, so a cost that is destructured in the parameters would lose its amount
  // in the table.
  const formatMessage = useFormatMessage();
  const { appLocale } = useConfig();
  const { fontSizes, semantic } = useTheme();
  // Spaces that are missing or not a number count as 0, and the locale groups the digits: `1250`
  // shows as 1,250 in British English. The result is text, so even `0` is shown and not replaced
  // by the placeholder.
  return (
    <CompactCard style={style} testID={testID}>
      <Name testID="PARKING_NAME">{name}</Name>
      <ParkingRow label={formatMessage('stationDetailsScreen.tab.parking.listItem.label.operator')}>
        <ParkingListItemTableValue testID="PARKING_OPERATOR">{operator}</ParkingListItemTableValue>
      </ParkingRow>
      <ParkingRow label={formatMessage('stationDetailsScreen.tab.parking.listItem.label.spaces')}>
        <ParkingListItemTableValue testID="PARKING_SPACES">
          {(Number(spaces) || 0).toLocaleString(appLocale)}
        </ParkingListItemTableValue>
      </ParkingRow>
      {availability && <HoursTable availability={availability} />}
      {Boolean(contactDetailsNote) && (
        <Note>
          <Title>{formatMessage('stationDetailsScreen.tab.parking.listItem.label.note')}</Title>
          <HTMLRenderer
            source={contactDetailsNote}
            baseFontStyle={{ fontSize: fontSizes.md, color: semantic.text.primary }}
          />
        </Note>
      )}
      <ChargesTable charges={charges} />
      <BuyParkingButton operator={operator} stationName={stationName} />
    </CompactCard>
  );
};

const BuyParkingButton = ({
  operator,
  stationName,
}: Pick<ParkingListItemProps, 'operator' | 'stationName'>) => {
  const formatMessage = useFormatMessage();
  const { isBuyParkingAvailable, getBuyParkingUrl } = useStationCarParking(operator);
  // Stands after the hooks, which React needs in the same order at each render.
  if (!isBuyParkingAvailable) {
    return null;
  }
  const label = formatMessage('stationDetailsScreen.tab.parking.listItem.cta.buyParking');
  // Null for an empty station name or a setting that is not a whole address, while the button
  // depends on the operator alone. The hint below takes undefined in place of null.
  const url = getBuyParkingUrl(stationName);
  const handleRedirectToParkingWebsiteAgreement = () => openUrl(url);
  return (
    <Buy>
      <ActionModal
        accessibilityLabel={label}
        accessibilityHintDestination={formatMessage(
          'stationDetailsScreen.tab.parking.listItem.cta.buyParking.linkHintDestination',
          { operator },
        )}
        accessibilityHintUrl={url ?? undefined}
        pressableTestId="PARKING_BUY_CTA"
        agreeBtnTestId="PARKING_BUY_AGREE_BTN"
        onAgree={handleRedirectToParkingWebsiteAgreement}
      >
        <PrimaryButton>{label}</PrimaryButton>
      </ActionModal>
    </Buy>
  );
};

const Name = styled(BaseText)(({ theme }) => ({
  marginBottom: theme.margins.sm,
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));

const Note = styled.View(({ theme }) => ({ marginTop: theme.margins.sm }));

const Buy = styled.View(({ theme }) => ({ marginTop: theme.margins.md }));
