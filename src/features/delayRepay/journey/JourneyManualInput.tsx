import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { TextFormInputError } from '@/components/forms/TextFormInputError';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useDispatch, useSelector } from '@/store/hooks';
import { parseCustomLegsToDRJourney } from '../drafts/claimJourney';
import { getDelayRepayDetailsItem, setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { StationField, TimeField } from './journeyFields';
import { type DRManualLeg, isOwnService, isWayBack } from './journeyLegs';
import { LegServices } from './LegServices';
import { LegSummary, ManualLegItem } from './ManualLegItem';
import { useJourneyLegs } from './useJourneyLegs';

type JourneyManualInputProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT>;

/** Asks for the journey, train by train. */
export const JourneyManualInput = ({ navigation }: JourneyManualInputProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { drLegsLimit } = useConfig();
  const { delayedDate } = useSelector(getDelayRepayDetailsItem);
  const { finished, form, services, isLoading, chosen, choose, addLeg, removeLeg } =
    useJourneyLegs();
  const [isPickerShown, setIsPickerShown] = useState(false);
  const showInvalidFields = useInvalidFieldsAlert(form);

  const isReturn = isWayBack(finished, form.watch('goingTo'));
  const isLast = finished.length + 1 >= drLegsLimit;
  const canAddLeg = chosen !== undefined && !isReturn && !isLast;

  /** Does something with the leg in the form, once its train is known. */
  const withLeg = (act: (leg: DRManualLeg) => void) =>
    form.handleSubmit(
      ({ leavingFrom, goingTo, departingAround }) =>
        chosen && act({ from: leavingFrom, to: goingTo, departingAround, service: chosen }),
      showInvalidFields,
    );

  const confirm = (leg: DRManualLeg) => {
    const legs = [...finished, leg];
    if (!legs.some(({ service }) => isOwnService(service))) {
      showSystemAlert('', formatMessage('drClaim.journeyManualInput.servicePresentError'), [
        { text: 'OK', onPress: () => !isLast && addLeg(leg) },
      ]);
    } else if (delayedDate) {
      dispatch(setDelayRepayDetails({ journey: parseCustomLegsToDRJourney(legs, delayedDate) }));
      navigation.navigate(Routes.DELAY_REPAY_DELAY_REASON);
    }
  };

  const describe = () =>
    navigation.navigate(Routes.DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT, {
      legs: [...finished, form.getValues()],
    });

  const confirmLabel = formatMessage('drClaim.journeyManualInput.nextButton');
  return (
    <FormProvider {...form}>
      <ClaimStep
        title={formatMessage('drClaim.journeyManualInput.title')}
        heading={formatMessage('drClaim.journeyManualInput.subtitle')}
        button={
          !isPickerShown && (
            <PrimaryButton
              accessibilityLabel={confirmLabel}
              disabled={isReturn || isLoading || services?.length === 0}
              loading={isLoading}
              onPress={withLeg(confirm)}
            >
              {confirmLabel}
            </PrimaryButton>
          )
        }
      >
        {finished.map((leg, legNum) => (
          <ManualLegItem
            key={leg.service.uid}
            legNum={legNum}
            onRemoveItem={() => removeLeg(legNum)}
          >
            <LegSummary {...leg} />
          </ManualLegItem>
        ))}
        <ManualLegItem
          legNum={finished.length}
          onRemoveItem={finished.length > 0 ? () => removeLeg(finished.length) : undefined}
        >
          <StationField name="leavingFrom" />
          <StationField name="goingTo" />
          {isReturn && (
            <TextFormInputError role="alert">
              {formatMessage('drClaim.journeyManualInput.form.returnJourneyError')}
            </TextFormInputError>
          )}
          <TimeField name="departingAround" onPickerShown={setIsPickerShown} />
          {!isReturn && (
            <LegServices
              services={services}
              isLoading={isLoading}
              chosen={chosen}
              onChoose={choose}
              onManualJourneyDetailsPress={describe}
            />
          )}
          {canAddLeg && (
            <TransparentButton onPress={withLeg(addLeg)}>
              {formatMessage('drClaim.journeyManualInput.form.addLeg')}
            </TransparentButton>
          )}
        </ManualLegItem>
      </ClaimStep>
    </FormProvider>
  );
};
