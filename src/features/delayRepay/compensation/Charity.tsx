import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { CompensationMethod } from '@/config/delayRepay';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import {
  getDelayRepayDetailsItem,
  getDelayRepayDetailsReimbursement,
  setReimbursement,
} from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { RadioGroup } from '../wizard/RadioGroup';
import { useOpenReview } from '../wizard/useOpenReview';
import { CharityItem } from './CharityItem';
import { RepaymentButton } from './RepaymentButton';
import { useCharity } from './useCharity';

type CharityProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CHARITY>;

/** Asks who gets the compensation that the customer gives away. */
export const Charity = ({ navigation, route }: CharityProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const openReview = useOpenReview();
  const { email } = useSession();
  const { customer } = useSelector(getDelayRepayDetailsItem);
  const { charity: present } = useSelector(getDelayRepayDetailsReimbursement);
  const [chosen, setChosen] = useState<string>();
  const [isAnswered, setIsAnswered] = useState(false);
  const { charityArr = [], charityLoading, readAgain } = useCharity();
  const selected = charityArr.find(({ name }) => name === (chosen ?? present)) ?? charityArr[0];

  useFocusEffect(
    useCallback(() => {
      const { method } = getDelayRepayDetailsReimbursement(store.getState());
      // The customer has decided at the review to keep the money.
      if (isAnswered && method !== CompensationMethod.CHARITY) {
        navigation.goBack();
      }
    }, [isAnswered, navigation]),
  );

  const keep = () => {
    if (selected) {
      const quavEmail = email || customer.email;
      const method = CompensationMethod.CHARITY;
      dispatch(setReimbursement({ method, quavEmail, charity: selected.name }));
      // From now on the review may change it.
      setChosen(undefined);
      setIsAnswered(true);
      openReview();
    }
  };

  const title = formatMessage('drClaim.compensation.charity.title');
  return (
    <ClaimStep
      title={title}
      heading={formatMessage('drClaim.compensation.charity.subtitle')}
      button={<RepaymentButton isEdit={route.params?.isEdit} disabled={!selected} onPress={keep} />}
    >
      {charityLoading && <LoadingIndicator />}
      {!charityLoading && !selected && (
        <ScreenError errorMsg="api.error.network-fail" onRetry={readAgain} />
      )}
      <RadioGroup label={title}>
        {charityArr.map((charity) => (
          <CharityItem
            key={charity.name}
            charity={charity}
            isSelected={charity === selected}
            onPress={() => setChosen(charity.name)}
          />
        ))}
      </RadioGroup>
    </ClaimStep>
  );
};
