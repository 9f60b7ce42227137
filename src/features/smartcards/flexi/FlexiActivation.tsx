import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NFCModes } from '@/config/nfc';
import { Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import type { NFCEvent } from '@/platform/nfc';
import { useDispatch, useSelector } from '@/store/hooks';
import { getIsFlexiActivated, getProductIdentifier } from '../productRules';
import { ScanLayout } from '../scanning/ScanLayout';
import { ScanningAnimation } from '../scanning/ScanningAnimation';
import { useIsCardDetected } from '../scanning/useIsCardDetected';
import { useNFC } from '../scanning/useNFC';
import { getSmartcard, setIsCardUnread, setProducts } from '../smartcardSlice';

const useSlidingCard = () => {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(value, { toValue: -50, duration: 2000, useNativeDriver });
    const sliding = Animated.loop(slide);
    sliding.start();
    return () => sliding.stop();
  }, [value]);
  return value;
};

/** Writes the activation of a flexi pass onto the smartcard that is held to the phone. */
export const FlexiActivation = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<TicketsParameters>>();
  const { lastActivatedProduct } = useSelector(getSmartcard);
  const { isCardDetected, onCardDetected } = useIsCardDetected();
  const cardPlace = useSlidingCard();

  const showError = () => {
    // A scan that ends because the customer has gone elsewhere begins again on their return.
    if (navigation.isFocused()) navigation.navigate(Routes.FLEXI_ERROR);
  };

  const onFlexiComplete = ({ products, lastError }: NFCEvent) => {
    dispatch(setIsCardUnread(false));
    const chosen = products?.find(
      (product) => getProductIdentifier(product) === lastActivatedProduct?.productIdentifier,
    );
    const hasFailed = Boolean(lastError) || lastActivatedProduct?.hasFailed;
    if (hasFailed && !getIsFlexiActivated(chosen)) {
      showError();
      return;
    }
    dispatch(setProducts({ products }));
    navigation.navigate(Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS, undefined, { pop: true });
  };

  useNFC({
    mode: NFCModes.FLEXI_ACTIVATION,
    onCardDetected: () => {
      dispatch(setIsCardUnread(true));
      onCardDetected();
    },
    onFlexiComplete,
    onReadError: showError,
  });

  return (
    <ScanLayout
      title={formatMessage('ticketsScreen.flexi.title')}
      instructions={formatMessage('ticketsScreen.flexi.subtitle', { isUpperBack: false })}
      areInstructionsLast
      loadingText={formatMessage('ticketsScreen.activate.loading')}
      isCardDetected={isCardDetected}
    >
      <ScanningAnimation value={cardPlace} />
    </ScanLayout>
  );
};
