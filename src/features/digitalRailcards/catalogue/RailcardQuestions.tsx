import { SelectModal } from '@/components/select/SelectModal';
import { DRC_AGE_OPTIONS, DRC_IS_KELVORA, DRC_TRAVEL_TYPE } from '@/config/digitalRailcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { RailcardAnswers } from './recommendRailcards';

interface RailcardQuestionsProps {
  answers: RailcardAnswers;
  onAnswer: (answer: RailcardAnswers) => void;
}

const travelTypes = [DRC_TRAVEL_TYPE.ALONE, DRC_TRAVEL_TYPE.WITH_PARTNER, DRC_TRAVEL_TYPE.CHILDREN];

/** Three questions that find the right railcard; none has to be answered. */
export const RailcardQuestions = ({ answers, onAnswer }: RailcardQuestionsProps) => {
  const formatMessage = useFormatMessage();
  const look = {
    inputTriggerPlaceholder: formatMessage('drc.ordering.filterPlaceholder'),
    fieldLabelStyle: { fontWeight: 700 },
  } as const;
  return (
    <>
      <SelectModal
        {...look}
        fieldLabel={formatMessage('drc.ordering.ageFilterTitle')}
        options={DRC_AGE_OPTIONS.map((age) => ({
          label: formatMessage(`drc.ordering.ageOption.${age.name}`),
          value: age,
        }))}
        value={answers.age}
        onSelect={(age) => onAnswer({ age })}
      />
      <SelectModal
        {...look}
        fieldLabel={formatMessage('drc.ordering.howTravelTitle')}
        options={travelTypes.map((travelType) => ({
          label: formatMessage(`drc.ordering.travelOption.${travelType}`),
          value: travelType,
        }))}
        value={answers.travelType}
        onSelect={(travelType) => onAnswer({ travelType })}
      />
      <SelectModal
        {...look}
        fieldLabel={formatMessage('drc.ordering.operatorFilterTitle')}
        options={Object.values(DRC_IS_KELVORA).map((isKelvora) => ({
          label: formatMessage(`drc.ordering.isKelvoraOption.${isKelvora}`),
          value: isKelvora,
        }))}
        value={answers.isKelvora}
        onSelect={(isKelvora) => onAnswer({ isKelvora })}
      />
    </>
  );
};
