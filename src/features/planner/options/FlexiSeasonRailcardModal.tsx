/*
 * Wraps its children in a pressable and offers two railcards on a modal page: the jobcentre one,
 * added with a single press, and the saver one, which needs a form first. Both end in
 * onRailcardAdd. Typed details go out through storeRailcard and come back as storedRailcard, so
 * the parent owns the draft, while this component keeps only whether the modal and the form
 * section are open. The confirmation hook tells whether it is busy, which locks the saver row, or
 * has failed, which lets the draft be cleared once the modal is hidden.
 */
import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { FormPage } from '@/components/forms/FormPage';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ModalPage } from '@/components/modals/ModalPage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { PlusNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { RailcardSelection } from '../plannerChoices';
import { IconBox } from './IconBox';
import { OptionField, OptionRow, OptionText } from './OptionField';
import { SaverRailcardValidateForm } from './SaverRailcardValidateForm';
import { emptySaver, type SaverDraft } from './saverForm';
import { createSaver, jobcentreRailcard } from './seasonRailcards';
import { useSaverConfirmation } from './useSaverConfirmation';

type FlexiSeasonRailcardModalProps = {
  /** A press on them opens the modal. */
  children: ReactNode;
  /** The details typed so far. The parent keeps them while this component is unmounted. */
  storedRailcard: SaverDraft;
  storeRailcard: (details: SaverDraft) => void;
  onRailcardAdd: (railcard: RailcardSelection) => void;
};

/** Adds one of the two railcards that are valid for season tickets. */
export const FlexiSeasonRailcardModal = ({
  children,
  storedRailcard,
  storeRailcard,
  onRailcardAdd,
}: FlexiSeasonRailcardModalProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const trigger = useAccessibilityFocus();
  const [isShown, setIsShown] = useState(false);
  // Kept apart from isShown. Closing the modal does not reset it, so a saver form that was left
  // open is open again the next time.
  const [isSaverOpen, setIsSaverOpen] = useState(false);
  const { confirm, isConfirming, hasFailed } = useSaverConfirmation(onRailcardAdd);
  const title = formatMessage('planScreen.widget.flexiSeasonRailcardModal.form.title');

  // Focus goes back to the trigger, so that screen reader users continue where they opened the
  // modal.
  const close = () => {
    setIsShown(false);
    trigger.setFocus();
  };
  // Runs from onHidden and not from close. A draft whose confirmation has not failed is kept, so
  // unfinished input survives closing the modal.
  const forgetFailedDetails = () => {
    if (hasFailed && storedRailcard.railcardNumber) storeRailcard(emptySaver);
  };
  // This railcard is a ready-made selection that needs no details and no confirmation, so the
  // modal can close at once.
  const addJobcentreRailcard = () => {
    onRailcardAdd(jobcentreRailcard);
    close();
    setIsSaverOpen(false);
  };

  // The options exclude each other: the jobcentre row is disabled while the saver form is open.
  // During a confirmation the saver row is locked as well, so the form cannot be folded and the
  // jobcentre row stays disabled with it. In the form, onSaveDetails starts the confirmation,
  // whereas onSelectRailcard adds a saver built by createSaver directly.
  return (
    <>
      <Pressable
        ref={trigger.ref}
        role="link"
        aria-label={title}
        onPress={() => (isShown ? close() : setIsShown(true))}
      >
        {children}
      </Pressable>
      <ModalPage isVisible={isShown} onClose={close} onHidden={forgetFailedDetails} label={title}>
        <NavigationHeader
          title={title}
          goBackSRLabel={formatMessage(
            'planScreen.widget.flexiSeasonRailcardModal.form.sr.defaultClose',
          )}
          onGoBackPressed={close}
        />
        <FormPage>
          <OptionField>
            <Pressable role="link" disabled={isSaverOpen} onPress={addJobcentreRailcard}>
              <OptionRow>
                <Name>{formatMessage('planScreen.flexiSeasonRailcardModal.jobCenterLabel')}</Name>
                <IconBox icon={PlusNew} disabled={isSaverOpen} />
              </OptionRow>
            </Pressable>
          </OptionField>
          <OptionField>
            <Pressable
              role="button"
              aria-expanded={isSaverOpen}
              // The railcard being confirmed would replace any other choice.
              disabled={isConfirming}
              onPress={() => setIsSaverOpen(!isSaverOpen)}
            >
              <OptionRow>
                <Name>
                  {formatMessage('planScreen.flexiSeasonRailcardModal.sixteenSeventeenLabel')}
                </Name>
                <IconBox icon={PlusNew} />
              </OptionRow>
            </Pressable>
          </OptionField>
          {isSaverOpen && (
            <SaverRailcardValidateForm
              initialValues={storedRailcard}
              storeRailcard={storeRailcard}
              confirmLoading={isConfirming}
              confirmButtonContent={formatMessage(
                'planScreen.flexiSeasonRailcardModal.validateButton',
                { isAuthenticated },
              )}
              onSaveDetails={confirm}
              onSelectRailcard={(railcard) => onRailcardAdd(createSaver(railcard))}
            />
          )}
        </FormPage>
      </ModalPage>
    </>
  );
};

const Name = styled(OptionText)({ flex: 1 });
