import { useNavigation } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { useDispatch } from '@/store/hooks';
import { setRailcardToRenewInfo } from '../digitalRailcardsSlice';
import { needsAgeCheck } from '../orderPayload';
import type { CustomerDRC, DRCToBuy } from '../railcardRecords';
import { useDRCFromAPI } from '../useDRCFromAPI';
import { useStoringCustomerDRC } from '../useStoringCustomerDRC';

const toRenewalInfo = (old: CustomerDRC, railcard: DRCToBuy) => ({
  railcard,
  years: old.railcardExpirationLength,
  cardholderInfo: {
    primaryTitle: old.primaryTitle ?? '',
    primaryFirstName: old.primaryFirstName ?? '',
    primaryLastName: old.primaryLastName ?? '',
    firstCardholderBirthDate: old.dateOfBirth,
    secondaryTitle: old.secondaryTitle ?? '',
    secondaryFirstName: old.secondaryFirstName ?? '',
    secondaryLastName: old.secondaryLastName ?? '',
  },
  document: needsAgeCheck(old.railcardCode)
    ? undefined
    : { documentType: old.documentType ?? '', documentNumber: old.documentNumber ?? '' },
  primaryPhotoUri: old.primaryPhotoUUID,
  secondaryPhotoUri: old.secondaryPhotoUUID ?? '',
  oldRailcardId: `${old.id}`,
  oldValidUntil: old.validUntil,
  oldRenewalNotification: Boolean(old.sendRenewalNotification),
});

/** Opens the form for the next railcard of the same kind. */
export const useRenewal = (railcard: CustomerDRC) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { drcFromAPI, fetchDRC } = useDRCFromAPI();
  const { customerDRCsRead, updateCustomerDRC } = useStoringCustomerDRC(useSession().customerId);

  const findParts = async () => {
    // What was kept from an earlier run lacks the number of the holder's document.
    const own = customerDRCsRead ?? (await updateCustomerDRC());
    const onSale = drcFromAPI.length > 0 ? drcFromAPI : await fetchDRC();
    const old = own?.find(({ id }) => id === railcard.id);
    const next = onSale?.find(({ railcardCode }) => railcardCode === railcard.railcardCode);
    if (!old || !next) {
      throw new Error('What is renewed, or what with, could not be read.');
    }
    return toRenewalInfo(old, next);
  };

  const { run, isRunning } = useTask(findParts, {
    onDone: (renewal) => {
      dispatch(setRailcardToRenewInfo(renewal));
      navigation.navigate(Routes.DRC_FORM, { screen: Routes.DRC_PHOTO });
    },
    onFailed: () =>
      showSystemAlert(formatMessage('api.error.title'), formatMessage('api.error.unknown')),
    isStep: true,
  });
  return { renew: run, isRenewing: isRunning };
};
