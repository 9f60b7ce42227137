import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { CaretButton } from '@/components/buttons/CaretButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { FormText } from '@/components/forms/FormText';
import { getAddressLines } from '@/components/forms/person/addressDraft';
import {
  ContactNumberField,
  EmailField,
  FirstNamesField,
  SurnameField,
} from '@/components/forms/person/PersonFields';
import { TitleField } from '@/components/forms/person/TitleField';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { BoldText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { useConfig } from '@/config/Config';
import { ContinueDRFlow } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import type { LoginParameters } from '@/features/account/authParameters';
import { SignInOffer } from '@/features/account/SignInOffer';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useDispatch } from '@/store/hooks';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { ClaimAddressFields } from './ClaimAddressFields';
import { toClaimant } from './claimant';
import { type ClaimantDetails, claimantRules, noDetails } from './claimantDetails';
import { PhotocardHint } from './PhotocardHint';

const login: LoginParameters = {
  // The claim has its own registration.
  onRegister: (navigation) => navigation.goBack(),
  redirectData: [
    Routes.DELAY_REPAY_CLAIM_NAVIGATION,
    { screen: Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION },
  ],
};

type CustomerDetailsProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIM_CUSTOMER_DETAILS>;

/** Asks a customer who is not signed in who they are. */
export const CustomerDetails = ({ navigation }: CustomerDetailsProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { isHVL } = useConfig();
  const { isAuthenticated } = useSession();
  const form = useForm<ClaimantDetails>({
    defaultValues: noDetails,
    resolver: zodResolver(claimantRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { control } = form;
  const showInvalidFields = useInvalidFieldsAlert(form);

  const goOn = (details: ClaimantDetails, flow: ContinueDRFlow) => {
    if (flow === ContinueDRFlow.CREATE_ACCOUNT) {
      navigation.navigate(Routes.DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP, { details });
      return;
    }
    dispatch(setDelayRepayDetails({ customer: toClaimant(details) }));
    navigation.navigate(Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION, {
      address: { ...getAddressLines(details), country: 'GBR' },
    });
  };
  const submit = (flow: ContinueDRFlow) =>
    form.handleSubmit((details) => goOn(details, flow), showInvalidFields)();

  return (
    <ClaimStep
      title={formatMessage('drClaim.customerDetails.title')}
      spokenTitle={formatMessage('drClaim.customerDetails.title.sr')}
      hideBackButton
    >
      {!isAuthenticated && (
        <SignInOffer
          text={formatMessage('drClaim.customerDetails.loginPrompt')}
          label={formatMessage('drClaim.customerDetails.login')}
          login={login}
        />
      )}
      <BoldText role="heading">{formatMessage('drClaim.customerDetails.detailsTitle')}</BoldText>
      <TitleField control={control} name="title" />
      <FirstNamesField
        control={control}
        name="firstNames"
        label={formatMessage('drClaim.customerDetails.form.firstNames')}
      />
      <SurnameField control={control} name="surname" />
      <EmailField
        control={control}
        name="email"
        label={formatMessage('drClaim.customerDetails.form.email')}
      />
      <ContactNumberField
        control={control}
        name="contactNumber"
        label={formatMessage('drClaim.customerDetails.form.contactPhoneNumber')}
      />
      <FormText
        control={control}
        name="photocardNumber"
        label={formatMessage('drClaim.customerDetails.form.photocardNumber')}
        subtitleComponent={<PhotocardHint />}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <ClaimAddressFields
        form={form}
        addressLabel={formatMessage('drClaim.customerDetails.form.address')}
      />
      <CaretButton
        variant={CaretButtonVariants.PRIMARY}
        isCentered
        label={formatMessage('drClaim.customerDetails.form.createAccount')}
        onPress={() => submit(ContinueDRFlow.CREATE_ACCOUNT)}
      />
      {!isHVL && (
        <TransparentButton onPress={() => submit(ContinueDRFlow.WITHOUT_REGISTRATION)}>
          {formatMessage('drClaim.customerDetails.form.continueWithoutAccount')}
        </TransparentButton>
      )}
    </ClaimStep>
  );
};
