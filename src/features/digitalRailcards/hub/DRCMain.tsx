import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { Screen } from '@/components/layout/Screen';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BodyText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import type { RailcardsParameters } from '../railcardsParameters';
import { sortDRCsList } from '../sortRailcards';
import { useCustomerDRC } from '../useCustomerDRC';
import { useStoringCustomerDRC } from '../useStoringCustomerDRC';
import { CustomerRailcard } from './CustomerRailcard';
import { FAQSection } from './FAQSection';
import { NoDRCPromo } from './NoDRCPromo';

type DRCMainProps = NativeStackScreenProps<RailcardsParameters, typeof Routes.DRC_MAIN>;

/** The customer's railcards, and the way to a new one. */
export const DRCMain = ({ navigation, route }: DRCMainProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { deviceInfo } = useDeviceInfo();
  const { updateCustomerDRC, isLoading, hasFailed } = useStoringCustomerDRC(customerId);
  const { customerDRCs, isActiveDRCPresent, isExpiredBlockedDRCsPresent } = useCustomerDRC();
  const scroll = useRef<ScrollView>(null);
  const railcards = sortDRCsList(customerDRCs, deviceInfo);
  const isUnknown = customerDRCs.length === 0 && (isLoading || hasFailed);
  const isWithout = !isUnknown && !isActiveDRCPresent && !isExpiredBlockedDRCsPresent;
  const asked = route.params?.assignToDeviceRailcardId;

  const showNewOrder = async () => {
    await updateCustomerDRC();
    scroll.current?.scrollTo({ y: 0, animated: true });
  };

  return (
    <Screen
      title={formatMessage(
        railcards.length > 0 ? 'drc.main.railcardPresentTitle' : 'drc.main.title',
      )}
      refresh={customerId ? updateCustomerDRC : undefined}
      scrollRef={scroll}
    >
      {isUnknown && isLoading && <LoadingIndicator />}
      {isUnknown && hasFailed && (
        <>
          <BodyText role="alert">{formatMessage('errorScreen.defaultMessage')}</BodyText>
          <SecondaryButton fullWidth onPress={updateCustomerDRC}>
            {formatMessage('drc.main.tryAgain')}
          </SecondaryButton>
        </>
      )}
      {isWithout && <NoDRCPromo />}
      {railcards.length > 0 && (
        <BodyText testID="DRC_MAIN_SUBHEADING_TITLE">
          {formatMessage('drc.main.RailcardPresentSubTitle')}
        </BodyText>
      )}
      {railcards.map((railcard) => (
        <CustomerRailcard
          key={railcard.id}
          railcard={railcard}
          isAskedFor={Boolean(asked) && `${asked}` === `${railcard.id}`}
          onAnswered={() => navigation.setParams({ assignToDeviceRailcardId: 0 })}
          onFavouriteChanged={showNewOrder}
        />
      ))}
      <CaretButton
        isCentered
        variant={CaretButtonVariants.PRIMARY}
        label={formatMessage('drc.main.buyBtn')}
        onPress={() => navigation.navigate(Routes.DRC_ORDERING)}
      />
      {isWithout && <FAQSection />}
    </Screen>
  );
};
