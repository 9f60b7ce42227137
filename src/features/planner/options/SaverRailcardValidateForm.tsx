import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { isDayOver } from '../tabs/londonDates';
import { OptionText } from './OptionField';
import { SavedSaverRailcards } from './SavedSaverRailcards';
import { SaverDetailsFields } from './SaverDetailsFields';
import { emptySaver, type SaverDraft } from './saverForm';
import type { SavedSeasonRailcard, SaverDetails } from './seasonRailcards';
import { useSaverForm } from './useSaverForm';
import { useSeasonRailcards } from './useSeasonRailcards';

type SaverRailcardValidateFormProps = {
  initialValues?: SaverDraft;
  /** Called with the details each time they change. */
  storeRailcard: (details: SaverDraft) => void;
  confirmLoading?: boolean;
  confirmButtonContent: string;
  confirmButtonA11yLabel?: string;
  /** Called with complete details, which still have to be saved or checked. */
  onSaveDetails: (details: SaverDetails) => void;
  onSelectRailcard: (railcard: SavedSeasonRailcard) => void;
};

/** Lets the customer choose a 16-17 Saver from their account or type the details of another. */
export const SaverRailcardValidateForm = ({
  initialValues = emptySaver,
  storeRailcard,
  confirmLoading = false,
  confirmButtonContent,
  confirmButtonA11yLabel,
  onSaveDetails,
  onSelectRailcard,
}: SaverRailcardValidateFormProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, customerId } = useSession();
  const { savedSeasonRailcards } = useSeasonRailcards(customerId, true);
  const saved = ((isAuthenticated && savedSeasonRailcards) || []).filter(
    ({ expiryDate }) => !isDayOver(expiryDate),
  );
  const [chosenNumber, setChosenNumber] = useState<string>();
  const chosen = saved.find(
    ({ railcardNumber }) => railcardNumber && railcardNumber === chosenNumber,
  );
  const { form, confirm } = useSaverForm({ initialValues, storeRailcard, onSaveDetails });

  const buttonState = {
    'aria-label': confirmButtonA11yLabel,
    loading: confirmLoading,
    disabled: confirmLoading,
  };

  return (
    <Fields role="form">
      <OptionText>
        {formatMessage('planScreen.widget.flexiSeasonRailcardModal.form.description')}
      </OptionText>
      {saved.length > 0 && (
        <SavedSaverRailcards
          railcards={saved}
          chosen={chosen}
          onChoose={(railcard) => setChosenNumber(railcard?.railcardNumber)}
        />
      )}
      {chosen ? (
        <PrimaryButton {...buttonState} onPress={() => onSelectRailcard(chosen)}>
          {formatMessage('planScreen.widget.flexiSeasonRailcardModal.form.savedCardsAdd')}
        </PrimaryButton>
      ) : (
        <>
          <SaverDetailsFields form={form} />
          <Footer>
            {formatMessage('planScreen.widget.flexiSeasonRailcardModal.form.footerText')}
          </Footer>
          <PrimaryButton {...buttonState} onPress={() => confirm()}>
            {confirmButtonContent}
          </PrimaryButton>
        </>
      )}
    </Fields>
  );
};

const Fields = styled.View(({ theme }) => ({ gap: theme.margins.lg }));

const Footer = styled(OptionText)(({ theme }) => ({ color: theme.semantic.text.secondary }));
