/*
 * Shows the outcome of a scan: the card, the tickets just loaded, and everything on the card split
 * into an active and an expired tab. The tickets come from the smartcard slice, which the scan
 * fills before it navigates here, while the route parameters carry the starting tab and the error
 * of a failed scan. The chosen tab is local state, and both ticket lists go through the same
 * renderList. From here the customer can go back to the tickets, plan a journey or start another
 * scan, which names this screen as its fallback.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { View } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ToggleButton } from '@/components/buttons/ToggleButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { Screen } from '@/components/layout/Screen';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { SmartCardTicketsTab } from '@/config/smartcards';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { navigate } from '@/services/navigation';
import { useSelector } from '@/store/hooks';
import { VexoCircleColored } from '@/theme/icons/smartcard';
import { styled } from '@/theme/styled';
import { isProductActive, isProductExpired } from '../productRules';
import { ScanErrorModal } from '../scanning/ScanErrorModal';
import { getSmartcard } from '../smartcardSlice';
import { ResultProductItem } from './ResultProductItem';
import { SmartcardInfo } from './SmartcardInfo';

const { ACTIVE, EXPIRED } = SmartCardTicketsTab;

type ResultsProps = NativeStackScreenProps<
  TicketsParameters,
  typeof Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS
>;

/** What the last scan found on the smartcard, and what it has loaded. */
export const ViewAndLoadSmartCardResults = ({ navigation, route }: ResultsProps) => {
  // After a successful or cancelled scan there are no parameters at all, which means the active
  // tab and no error.
  const { tab: firstTab = ACTIVE, scanError } = route.params ?? {};
  const formatMessage = useFormatMessage();
  // The parameter is just the starting value: a later change of the route's tab does not switch a
  // mounted screen.
  const [tab, setTab] = useState(firstTab);
  const { isrn = '', products, loadedProducts } = useSelector(getSmartcard);
  // A pass ends while the list stays open, perhaps overnight.
  useRedrawAfterAMinute();
  // Worked out anew on each render, so that a redraw moves a ticket from one tab to the other once
  // the rules judge it differently.
  const lists = {
    active: products.filter(isProductActive),
    expired: products.filter(isProductExpired),
  };
  // Serves as the key into lists, as the React key of the tab's view and as a part of the id of
  // the message for an empty tab, so these must keep the same two words.
  const name = tab === EXPIRED ? 'expired' : 'active';

  // Used for the loaded tickets and for the open tab. A ticket may stand in both without a clash
  // of keys, since each list has a View of its own. With three items, index 2 equals 3 - 1, so the
  // third goes without bottom padding.
  const renderList = (items: readonly SmartcardProduct[]) =>
    items.map((product, index) => (
      <ResultProductItem
        key={`${product.isamSeqNum} ${product.originNlc} ${product.destinationNlc}`}
        index={index}
        isrn={isrn}
        navigation={navigation}
        product={product}
        withoutPaddingBottom={index === items.length - 1}
      />
    ));

  // Going back uses pop, which returns to the TICKETS_MAIN already in the stack instead of pushing
  // another. The error dialog is open as long as the scanError parameter is set, so dismissing it
  // means clearing the parameter; its value is not displayed. The toggle gets the starting tab as
  // its value and reports changes through onToggle. A count of zero becomes an empty string, so a
  // tab with no tickets shows no number.
  return (
    <Screen
      title={formatMessage('ticketsScreen.viewAndLoad.title')}
      titleSRLabel={formatMessage('ticketsScreen.viewAndLoad.sr.title')}
      onGoBack={() => navigation.navigate(Routes.TICKETS_MAIN, undefined, { pop: true })}
      rightSection={
        <TransparentButton onPress={() => navigation.navigate(Routes.PART_11_HELP)}>
          {formatMessage('ticketsScreen.help')}
        </TransparentButton>
      }
    >
      <ScanErrorModal
        isVisible={Boolean(scanError)}
        onDismiss={() => navigation.setParams({ scanError: null })}
      />
      <FramedInfo />
      <Message>
        {formatMessage(
          loadedProducts.length > 0
            ? 'ticketsScreen.viewAndLoad.message.newTicketsLoaded'
            : 'ticketsScreen.viewAndLoad.message.noNewTicketsLoaded',
        )}
      </Message>
      {loadedProducts.length > 0 && <View>{renderList(loadedProducts)}</View>}
      <ToggleButton
        marginHorizontal={16}
        value={firstTab === EXPIRED}
        labelLeft={formatMessage('ticketsScreen.viewAndLoad.tab.active', {
          count: lists.active.length || '',
        })}
        labelRight={formatMessage('ticketsScreen.viewAndLoad.tab.expired', {
          count: lists.expired.length || '',
        })}
        onToggle={(isRight) => setTab(isRight ? EXPIRED : ACTIVE)}
      />
      {/* A list of its own for each tab, whose cards fall into place. */}
      <View key={name}>
        {lists[name].length > 0 ? (
          renderList(lists[name])
        ) : (
          <EmptyText>{formatMessage(`ticketsScreen.viewAndLoad.tickets.${name}.noData`)}</EmptyText>
        )}
      </View>
      <BodyText>{formatMessage('ticketsScreen.viewAndLoad.info.tryAgain')}</BodyText>
      <BodyText>{formatMessage('ticketsScreen.viewAndLoad.info.limit')}</BodyText>
      <PrimaryButton onPress={() => navigate(Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER })}>
        {formatMessage('ticketsScreen.viewAndLoad.cta.buyTickets')}
      </PrimaryButton>
      <CaretButton
        isCenteredWithIcon
        caretIconVisible={false}
        icon={<VexoCircleColored width={22} height={22} />}
        label={formatMessage('ticketsScreen.viewAndLoad.cta.viewAndLoadTickets')}
        onPress={() =>
          navigation.navigate(Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS, {
            fallbackScreen: Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS,
          })
        }
      />
    </Screen>
  );
};

/**
 * Trades the shadow that the panel's frame takes from the theme for a border. Opacity switches it
 * off on iOS and elevation on Android. This works because SmartcardInfo hands its style to the
 * frame, after the frame's own styles.
 */
const FramedInfo = styled(SmartcardInfo)(({ theme }) => ({
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  shadowOpacity: 0,
  elevation: 0,
}));

const Message = styled(BodyText)({ fontWeight: 700, textAlign: 'center' });

const EmptyText = styled(BodyText)({ textAlign: 'center' });
