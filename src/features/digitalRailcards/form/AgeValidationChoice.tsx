import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { DRC_AGE_VALIDATION_TYPE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { getDRC, setSelectedAgeValidationType } from '../digitalRailcardsSlice';
import type { RailcardFormParameters } from '../railcardsParameters';
import { getDocumentName } from './identityDocuments';
import { RailcardStep } from './RailcardStep';

type AgeValidationChoiceProps = NativeStackScreenProps<
  RailcardFormParameters,
  typeof Routes.DRC_AGE_VALIDATION_CHOICE
>;

/** Asks which document proves the holder's age. */
export const AgeValidationChoice = ({ navigation }: AgeValidationChoiceProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { selectedAgeValidationType } = useSelector(getDRC).orderDRCDetails;
  const question = formatMessage('drc.ageValidationChoice.subTitle');
  return (
    <RailcardStep
      question={question}
      onNext={() => navigation.navigate(Routes.DRC_AGE_VALIDATION_DOCUMENT)}
    >
      <Options role="radiogroup" aria-label={question}>
        {Object.values(DRC_AGE_VALIDATION_TYPE).map((type) => {
          const selected = type === selectedAgeValidationType;
          const label = formatMessage(`drc.ageValidationChoice.option.${getDocumentName(type)}`);
          const choose = () => dispatch(setSelectedAgeValidationType(type));
          return (
            <Option
              key={type}
              role="radio"
              aria-checked={selected}
              aria-label={formatMessage('drc.ageValidationChoice.option.sr', { label, selected })}
              hitSlop={10}
              onPress={choose}
              {...pressOnSpace(choose)}
            >
              <RadioInputItem label={label} selected={selected} marginBottom={false} />
            </Option>
          );
        })}
      </Options>
    </RailcardStep>
  );
};

const Options = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Option = styled.Pressable({ justifyContent: 'center', minHeight: 44 });
