/*
 * Runs one scan and then replaces itself with the screen that shows the outcome. useNFC reports
 * the events: a detected card switches the layout to loading, a finished scan stores the tickets
 * and opens the results, and an error or a cancellation leads to the fallback screen, or to the
 * tickets if there is none. All three endings go through navigateToNextScreen, which rebuilds the
 * stack.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { NFC, NFCModes } from '@/config/nfc';
import { Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isIOS } from '@/platform/system';
import { useDispatch } from '@/store/hooks';
import { setProductsAndLoadedProducts } from '../smartcardSlice';
import { ScanLayout } from './ScanLayout';
import { ScanningAnimation } from './ScanningAnimation';
import { useIsCardDetected } from './useIsCardDetected';
import { useNFC } from './useNFC';
import type { ScanResult, ViewAndLoadParameters } from './viewAndLoadParameters';

/**
 * Dropped from the stack when a scan ends, so results of an earlier scan do not pile up below the
 * new ones.
 */
const scanScreens: readonly string[] = [
  Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS,
  Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS,
];

interface ViewAndLoadSmartCardProps {
  readonly route: { readonly params?: ViewAndLoadParameters };
}

/** Loads waiting tickets onto the smartcard that is held to the phone, and reads what is on it. */
export const ViewAndLoadSmartCard = ({ route }: ViewAndLoadSmartCardProps) => {
  const fallbackScreen = route.params?.fallbackScreen;
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<TicketsParameters>>();
  const { isCardDetected, onCardDetected } = useIsCardDetected();

  /** Takes this screen's place, so that there is no way back to a scan that is over. */
  const navigateToNextScreen = (destination?: Routes, params?: ScanResult) =>
    navigation.dispatch((state) => {
      // Parameters travel with a given destination; the tickets screen is opened without them.
      const next = destination ? { name: destination, params } : { name: Routes.TICKETS_MAIN };
      // From [TICKETS_MAIN, results, scan] to the results, TICKETS_MAIN alone stays below and the
      // new route gets index 1. Without a destination TICKETS_MAIN is filtered out too, as it is
      // added again on top.
      const below = state.routes.filter(
        ({ name }) => !scanScreens.includes(name) && (destination || name !== Routes.TICKETS_MAIN),
      );
      return CommonActions.reset({ ...state, routes: [...below, next], index: below.length });
    });

  useNFC({
    mode: NFCModes.VIEWING_AND_LOADING_PRODUCTS,
    onCardDetected,
    // The names shift here: the event's oldProducts become the slice's products, and its products
    // become loadedProducts. The store is filled first, so the results screen finds the tickets
    // when it opens.
    onViewAndLoad: ({ oldProducts = [], products = [] }) => {
      dispatch(setProductsAndLoadedProducts({ products: oldProducts, loadedProducts: products }));
      navigateToNextScreen(Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS);
    },
    // The event is missing when the scan has run out of time; a general message then stands in, as
    // the next screen needs a non-empty scanError to show its dialog.
    onReadError: (event) => {
      // A scan that ends because the customer has gone elsewhere begins again on their return.
      if (!navigation.isFocused()) return;
      navigateToNextScreen(fallbackScreen, {
        scanError: event?.error || formatMessage('errorScreen.defaultMessage'),
      });
    },
    onCancel: () => navigateToNextScreen(fallbackScreen),
  });

  return (
    <ScanLayout
      title={formatMessage('ticketsScreen.viewAndLoad.inProgress.title')}
      instructions={formatMessage('ticketsScreen.viewAndLoad.inProgress.subtitle', {
        isUpperBack: isIOS(),
      })}
      loadingText={formatMessage('ticketsScreen.viewAndLoad.inProgress.loading')}
      isCardDetected={isCardDetected}
      focusDelay={isIOS() ? NFC.A11Y_NFC_ALERT_DELAY : undefined}
    >
      <ScanningAnimation isLoadingProducts value={-50} />
    </ScanLayout>
  );
};
