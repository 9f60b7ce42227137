import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { DOCUMENT_NUMBER_LENGTH } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openInMenu } from '@/services/openInMenu';
import { useDispatch, useSelector } from '@/store/hooks';
import { DrivingCard, IdCard, PassportCard } from '@/theme/pictures/pictures';
import { getDRC, setDocumentInfo } from '../digitalRailcardsSlice';
import { validateDocumentNumber } from '../documentNumber';
import type { RailcardFormParameters } from '../railcardsParameters';
import { getDocumentName } from './identityDocuments';
import { RailcardStep } from './RailcardStep';

const examples = { passport: PassportCard, driverlicense: DrivingCard, identitycard: IdCard };

type AgeValidationDocumentProps = NativeStackScreenProps<
  RailcardFormParameters,
  typeof Routes.DRC_AGE_VALIDATION_DOCUMENT
>;

/** Asks for the document's number, which tells the holder's date of birth. */
export const AgeValidationDocument = ({ navigation }: AgeValidationDocumentProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const order = useSelector(getDRC).orderDRCDetails;
  const { selectedAgeValidationType: documentType, selectedRailcard, cardholderInfo } = order;
  const [documentNumber, setDocumentNumber] = useState('');
  const [error, setError] = useState<MessageId>();
  const name = getDocumentName(documentType);
  const Example = examples[name];

  const type = (text: string) => {
    setError(undefined);
    // Cut only now: a pasted number may have blanks between its groups. Passports and identity cards fill
    // short numbers and countries up with "<".
    const cleaned = text.replace(name === 'driverlicense' ? /[^a-z\d]/gi : /[^a-z\d<]/gi, '');
    setDocumentNumber(cleaned.slice(0, DOCUMENT_NUMBER_LENGTH[name]));
  };

  const goOn = () => {
    const check = validateDocumentNumber(documentNumber, documentType);
    const isHolders =
      !selectedRailcard.dobRequired || cardholderInfo.firstCardholderBirthDate === check.dobParsed;
    if (!check.isLengthValid) {
      setError(`drc.ageValidationDocument.${name}.documentFormatError`);
    } else if (!check.isDocumentValid || !isHolders) {
      setError('drc.ageValidationDocument.documentValidationError');
    } else {
      dispatch(setDocumentInfo({ documentType, documentNumber }));
      navigation.navigate(Routes.DRC_PHOTO);
    }
  };

  return (
    <RailcardStep
      question={formatMessage(`drc.ageValidationDocument.${name}.subTitle`)}
      onNext={goOn}
      onClosed={openInMenu(Routes.MENU_MAIN)}
    >
      <Example aria-hidden resizeMode="contain" style={{ width: '100%', height: 232 }} />
      <FormTextInput
        value={documentNumber}
        onChangeText={type}
        label={formatMessage(`drc.ageValidationDocument.${name}.inputTitle`)}
        accessibilityLabel={formatMessage(`drc.ageValidationDocument.${name}.inputTitle.sr`)}
        errorMessage={error && formatMessage(error)}
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="off"
        testID="DOCUMENT_NUMBER_INPUT"
      />
    </RailcardStep>
  );
};
