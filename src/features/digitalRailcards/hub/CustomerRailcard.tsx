import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Routes } from '@/config/routes';
import { useDeviceInfo } from '@/services/useDeviceInfo';
import { ManageDevicesModal } from '../ManageDevicesModal';
import type { CustomerDRC } from '../railcardRecords';
import { useRailcardOnPhone } from '../useRailcardOnPhone';
import { DRCPreview } from './DRCPreview';
import { useFavouriteChange } from './useFavouriteChange';
import { useRenewal } from './useRenewal';

interface CustomerRailcardProps {
  railcard: CustomerDRC;
  /** The customer wants to see the railcard on this phone, and comes from another screen. */
  isAskedFor: boolean;
  onAnswered: () => void;
  onFavouriteChanged: () => Promise<unknown>;
}

/** A railcard in the list, and what the customer can do with it. */
export const CustomerRailcard = ({
  railcard,
  isAskedFor,
  onAnswered,
  onFavouriteChanged,
}: CustomerRailcardProps) => {
  const navigation = useNavigation();
  const { deviceInfo } = useDeviceInfo();
  const [isChoosing, setIsChoosing] = useState(false);
  const { show, isBusy, assignRailcardToDevice } = useRailcardOnPhone({
    chooseDevice: () => setIsChoosing(true),
  });
  const { toggleFavourite, isChanging } = useFavouriteChange(railcard, onFavouriteChanged);
  const { renew, isRenewing } = useRenewal(railcard);

  const answer = useEffectEvent(() => {
    onAnswered();
    show(railcard);
  });
  useEffect(() => {
    if (isAskedFor) {
      answer();
    }
  }, [isAskedFor]);

  return (
    <>
      <DRCPreview
        railcard={railcard}
        deviceInfo={deviceInfo}
        isFavoriteLoading={isChanging}
        isRenewLoading={isRenewing}
        isShowLoading={isBusy}
        onFavoritePress={toggleFavourite}
        onRenewPress={renew}
        onContactUsPress={() =>
          navigation.navigate(Routes.MENU, { screen: Routes.CUSTOMER_SERVICE })
        }
        onShowPress={() => show(railcard)}
      />
      <ManageDevicesModal
        railcard={railcard}
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        assignRailcardToDevice={assignRailcardToDevice}
      />
    </>
  );
};
