/*
 * Lets the customer use a saved photocard or type in a new one, and hands the result to the parent
 * through a ref. With saved photocards there are two radio buttons, which switch between a select
 * list and a form; without them only the form shows. The parent calls getPhotocard on submitting,
 * and it reads from whichever of the two is in use. Typed values are also written to a holder
 * passed in from outside, so they can outlast this component.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable } from 'react-native';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { SelectModal } from '@/components/select/SelectModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { CardText, ExpandableSection } from '../deliveryCard';
import { PhotocardForm, type PhotocardFormHandle } from '../holder/PhotocardForm';
import type { Photocard } from '../Photocard';
import { isValidationError, type PhotocardDetails, type TypedPhotocard } from '../photocardDetails';
import { describePhotocard, toPhotocardDetails } from './savedPhotocard';
import { useMissingInputAlert } from './useMissingInputAlert';

export interface SeasonPhotocardHandle {
  /** Gives nothing if the photocard is not complete; the customer has then been told why. */
  readonly getPhotocard: () => PhotocardDetails | undefined;
}

interface SeasonPhotocardProps {
  photocards: readonly Photocard[];
  isOver16: boolean;
  /**
   * A mutable holder: writing to it causes no rendering, and its content is read again only when
   * the component mounts. If it is left out, typed values are lost on unmounting.
   */
  typedPhotocard?: TypedPhotocard;
  ref?: Ref<SeasonPhotocardHandle>;
}

/** Asks for the photocard that a season ticket needs. */
export const SeasonPhotocard = ({
  photocards,
  isOver16,
  typedPhotocard = {},
  ref,
}: SeasonPhotocardProps) => {
  const formatMessage = useFormatMessage();
  const showMissingInput = useMissingInputAlert();
  // Fixed at mount, so the form's initial values do not change while the customer types.
  const [typed] = useState(typedPhotocard.current);
  // What was typed, or a form that is shown already, stays if the saved ones are read later.
  const [isSavedWanted, setIsSavedWanted] = useState(photocards.length > 0 && !typed);
  const [chosenId, setChosenId] = useState<number>();
  const form = useRef<PhotocardFormHandle>(null);

  const only = photocards.length === 1 ? photocards[0] : undefined;
  // A single photocard counts as chosen without a press. With two or more, nothing is chosen until
  // the customer picks one, and an id that is no longer in the list counts as no choice.
  const chosen = photocards.find(({ id }) => id === chosenId) ?? only;
  // If the saved photocards disappear, the form comes back although the radio choice is still for
  // a saved one.
  const isSavedUsed = photocards.length > 0 && isSavedWanted;

  // There is no dependency list, so the handle is renewed on every render and getPhotocard sees
  // the current choice.
  useImperativeHandle(ref, () => ({
    getPhotocard: () => {
      if (isSavedUsed) {
        if (!chosen) {
          showMissingInput('plan.delivery.savedPhotocard');
        }
        return chosen && toPhotocardDetails(chosen);
      }
      // The form answers with either details or a validation error; the error is turned into
      // undefined, so the caller has a single sign for incomplete input.
      const answer = form.current?.handleSubmitPhotocardForm();
      return isValidationError(answer) ? undefined : answer;
    },
  }));

  // The outer Pressable carries the role, the state and the press, for touch as well as for the
  // space key.
  const showRadio = (label: string, selected: boolean, onPress: () => void) => (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={formatMessage('plan.delivery.radiobutton.sr', { label, selected })}
      onPress={onPress}
      {...pressOnSpace(onPress)}
    >
      <RadioInputItem label={label} selected={selected} marginBottom={false} />
    </Pressable>
  );

  return (
    <>
      <CardText>{formatMessage('delivery.station.needsPhotocard')}</CardText>
      <ExpandableSection title={formatMessage('delivery.moreInformation')}>
        <CardText>{formatMessage('plan.delivery.station.moreInfo')}</CardText>
      </ExpandableSection>
      {photocards.length > 0 && (
        <Radios role="radiogroup">
          {showRadio(formatMessage('plan.delivery.useSavedPhotocard'), isSavedWanted, () => {
            // Without this, the next mount would find the typed values and start with the form
            // instead of the saved photocard.
            typedPhotocard.current = undefined;
            setIsSavedWanted(true);
          })}
          {showRadio(formatMessage('plan.delivery.addAnotherPhotocard'), !isSavedWanted, () =>
            setIsSavedWanted(false),
          )}
        </Radios>
      )}
      {isSavedUsed ? (
        <SelectModal
          fieldLabel={formatMessage('delivery.station.selectPhotocard')}
          inputTriggerPlaceholder={formatMessage('delivery.station.noPhotocard')}
          options={photocards.map((photocard) => ({
            label: describePhotocard(photocard),
            value: photocard.id,
          }))}
          value={chosen?.id}
          onSelect={setChosenId}
        />
      ) : (
        <PhotocardForm
          ref={form}
          isQorb={false}
          isOver16={isOver16}
          initialValues={typed}
          onChange={(values) => {
            typedPhotocard.current = values;
          }}
        />
      )}
    </>
  );
};

const Radios = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  marginVertical: theme.margins.md,
}));
