import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { useDispatch } from '@/store/hooks';
import { finishEdit } from '../drafts/delayRepayDetailsSlice';
import type { ClaimParameters } from './claimParameters';

/** How the last step of a claim, or of a change to it, leads to the review. */
export const useOpenReview = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  return (params?: ClaimParameters[typeof Routes.DELAY_REPAY_CLAIM_DETAILS]) => {
    dispatch(finishEdit());
    navigation.navigate(Routes.DELAY_REPAY_CLAIM_DETAILS, params, { pop: true });
  };
};
