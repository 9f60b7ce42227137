import { type Animated, View } from 'react-native';
import {
  ScanningCardAndroid,
  ScanningCardIOS,
  ScanningLoadingPhoneAndroid,
  ScanningLoadingPhoneIOS,
  ScanningViewingPhoneAndroid,
  ScanningViewingPhoneIOS,
} from '@/theme/pictures/pictures';

export interface PhoneCardImagesProps {
  /** Whether the card is held to the top of the phone, as with iPhones. */
  readonly isCardOnTop?: boolean;
  readonly isLoadingProducts?: boolean;
  /** How far the card is moved to the right. */
  readonly value: number | Animated.Value;
}

const phones = {
  loading: { top: ScanningLoadingPhoneIOS, back: ScanningLoadingPhoneAndroid },
  viewing: { top: ScanningViewingPhoneIOS, back: ScanningViewingPhoneAndroid },
};

/** Shows how to hold the card to the phone. */
export const PhoneCardImages = ({
  isCardOnTop = false,
  isLoadingProducts = false,
  value,
}: PhoneCardImagesProps) => {
  const Phone = phones[isLoadingProducts ? 'loading' : 'viewing'][isCardOnTop ? 'top' : 'back'];
  const Card = isCardOnTop ? ScanningCardIOS : ScanningCardAndroid;
  const place = isCardOnTop ? { height: 120, top: 10 } : { height: 100, top: 80 };
  return (
    <View aria-hidden>
      <Phone style={{ width: '100%', height: 280 }} resizeMode="contain" />
      <Card
        isAnimated
        resizeMode="contain"
        style={{
          position: 'absolute',
          right: -60,
          width: '100%',
          ...place,
          transform: [{ translateX: value }],
        }}
      />
    </View>
  );
};
