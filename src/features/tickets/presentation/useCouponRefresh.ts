import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { APIErrorMessage } from '@/config/apiErrors';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import type { CouponRecord } from '../CouponRecord';
import { findTicketPlace } from './findTicketPlace';

/** For a coupon that a gate does not read: asks for a new one, unless another phone holds the ticket now. */
export const useCouponRefresh = (
  coupon: CouponRecord | undefined,
  renew: () => Promise<boolean>,
) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const showFailure = useFailureAlert();
  const [isChecking, setIsChecking] = useState(false);

  const leave = () => {
    if (navigation.isFocused()) {
      navigation.goBack();
    }
  };

  const refresh = async () => {
    if (!coupon) {
      return;
    }
    setIsChecking(true);
    const place = await findTicketPlace(coupon.ticketId, coupon.customerId);
    setIsChecking(false);
    // What is nowhere closes by itself.
    if (!navigation.isFocused() || place === 'nowhere') {
      return;
    }
    const ok = formatMessage('forms.alert.ok');
    if (place === 'notConnected') {
      showSystemAlert(formatMessage('qorbs.networkError'), '', [{ text: ok }]);
    } else if (place === 'onAnotherPhone') {
      showSystemAlert(
        formatMessage('qorbs.assignedToAnotherDeviceError.title'),
        formatMessage('qorbs.assignedToAnotherDeviceError'),
        [{ text: ok, onPress: leave }],
      );
    } else if (place === 'unknown' || !(await renew())) {
      showFailure(APIErrorMessage.UNKNOWN);
    }
  };

  return { refresh, isChecking };
};
