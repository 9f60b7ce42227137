import { CommonActions, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { Plus } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import {
  addClaim,
  getDelayRepayDetailsClaimsArr,
  getDelayRepayDetailsEditItemNum,
  getDelayRepayDetailsReimbursement,
  removeClaim,
  setEditItemNum,
} from '../drafts/delayRepayDetailsSlice';
import type { ClaimParameters } from '../wizard/claimParameters';
import { ClaimCollapsed } from './ClaimCollapsed';
import { ClaimDetailsItem } from './ClaimDetailsItem';
import { type ClaimDetailsSection, type EditScreen, useClaimDetails } from './useClaimDetails';

interface ClaimListProps {
  /** An automatic claim is changed by itself. */
  isEdit: boolean;
  /** Without it the claims must stay as they are. */
  onChange?: (step: EditScreen) => void;
  /** It will change the expanded claim, which must stay expanded until then. */
  openingStep?: EditScreen;
}

/** All claims, one of them with its answers, and how they are paid. */
export const ClaimList = ({ isEdit, onChange, openingStep }: ClaimListProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  const claims = useSelector(getDelayRepayDetailsClaimsArr);
  const expanded = useSelector(getDelayRepayDetailsEditItemNum);
  const { claimsDetailsArr, repaymentObject } = useClaimDetails(
    claims,
    useSelector(getDelayRepayDetailsReimbursement),
  );

  const isOpening = openingStep !== undefined;
  const onAddClaimPress = () => {
    dispatch(addClaim());
    navigation.navigate(Routes.DELAY_REPAY_CLAIM_DATE_SELECTION, {
      backNavigateScreen: Routes.DELAY_REPAY_CLAIM_DETAILS,
    });
  };
  const remove = (index: number) => {
    dispatch(removeClaim(index));
    if (index === 0) {
      // The steps below the review were this claim's.
      navigation.dispatch((state) =>
        CommonActions.reset({ ...state, routes: state.routes.slice(-1), index: 0 }),
      );
    }
  };
  const renderSection = (item: ClaimDetailsSection) => {
    const { title, editScreen } = item;
    return (
      <ClaimDetailsItem
        key={title}
        item={item}
        onEdit={onChange && editScreen && (() => onChange(editScreen))}
        isOpening={editScreen === openingStep}
      />
    );
  };

  return (
    <>
      {claims.map((claim, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a claim that is being typed has no id
        <Claim key={index}>
          <ClaimCollapsed
            claim={claim}
            isExpanded={index === expanded}
            isDeleteAvailable={claims.length > 1 && onChange !== undefined && !isOpening}
            onCaretPress={() =>
              !isOpening && dispatch(setEditItemNum(index === expanded ? -1 : index))
            }
            onItemDelete={() => remove(index)}
          />
          {index === expanded && claimsDetailsArr[index]?.map(renderSection)}
        </Claim>
      ))}
      {!isEdit && onChange && (
        <SecondaryButton icon={Plus} disabled={isOpening} onPress={onAddClaimPress}>
          {formatMessage('drClaim.claimDetails.addAnotherClaim')}
        </SecondaryButton>
      )}
      {renderSection(repaymentObject)}
    </>
  );
};

const Claim = styled.View(({ theme }) => ({ gap: theme.margins.md }));
