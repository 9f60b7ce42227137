import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { FormPage } from '@/components/forms/FormPage';
import { BodyText } from '@/components/text/presets';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LondonClockDate } from '@/model/londonTime';
import type { PickedFile } from '@/platform/imagePicker';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { VexoRegister } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import type { CardHolder, DeliveryAddress } from './applicationRules';
import { CardHolderFields } from './CardHolderFields';
import { DeliveryAddressFields } from './DeliveryAddressFields';
import { useApplicationForm } from './useApplicationForm';

/** In layout units. */
const photoSize = { width: 182, height: 225 };

const sendRegistrationEvent = (event: string) => sendEvent(AnalyticsContentTypes.REGISTER, event);

export interface SmartcardRequest {
  readonly addressValues: DeliveryAddress;
  readonly birthdate?: LondonClockDate;
  readonly profilePic?: PickedFile;
  readonly isOver16: boolean;
}

interface FormRequestSmartcardProps {
  requireSmartcard: boolean;
  isLoading: boolean;
  /** Called once the form is complete. */
  onSubmit: (request: SmartcardRequest) => unknown;
  /** Lets the customer go on without a card, unless that is required. */
  onSkip?: (isOver16: boolean) => void;
}

/** Asks where to send a new smartcard, and for whom it is. */
export const FormRequestSmartcard = ({
  requireSmartcard,
  isLoading,
  onSubmit,
  onSkip,
}: FormRequestSmartcardProps) => {
  const formatMessage = useFormatMessage();
  const { form, holder, changeHolder, submit } = useApplicationForm(
    (addressValues, { isOver16, dateOfBirth, photo }) =>
      onSubmit({ addressValues, birthdate: dateOfBirth, profilePic: photo, isOver16 }),
  );

  const updateHolder = (change: Partial<CardHolder>) => {
    const isBoxPressed = 'isOver16' in change && !('dateOfBirth' in change);
    if (isBoxPressed) {
      sendRegistrationEvent(EventsAnalytics.TAP_IM_16);
    }
    changeHolder(isBoxPressed && change.isOver16 ? { ...change, dateOfBirth: undefined } : change);
  };

  return (
    <FormPage>
      <Header>
        <Title role="heading">{formatMessage('screens.register2.header')}</Title>
        {!Config.isHVL && (
          <VexoRegister aria-hidden resizeMode="contain" style={{ width: 110, height: 90 }} />
        )}
      </Header>
      <BodyText>{formatMessage('screens.register2.smartcardExplanation')}</BodyText>
      <SectionTitle role="heading">{formatMessage('screens.register2.contentTitle')}</SectionTitle>
      <DeliveryAddressFields form={form} />
      <CardHolderFields
        holder={holder}
        onChange={updateHolder}
        isDateRequired={Config.enableExplicitBirthdateForRegistration}
        photoSize={photoSize}
      />
      <PrimaryButton
        loading={isLoading}
        disabled={isLoading}
        onPress={() => {
          sendRegistrationEvent(EventsAnalytics.TAP_GET_VEXO_SMARTCARD);
          submit();
        }}
      >
        {formatMessage('screens.register2.buttons.getVexoSmartcard')}
      </PrimaryButton>
      {!requireSmartcard && onSkip && (
        <TransparentButton onPress={() => onSkip(holder.isOver16)}>
          {formatMessage('screens.register2.buttons.continueWithout')}
        </TransparentButton>
      )}
    </FormPage>
  );
};

const Header = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.md,
}));

const SectionTitle = styled(BodyText)(({ theme }) => ({
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));

const Title = styled(BodyText)(({ theme }) => ({
  flex: 1,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));
