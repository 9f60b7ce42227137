import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormCounter } from '@/components/forms/FormCounter';
import { InfoModal } from '@/components/modals/InfoModal';
import { DEFAULT_FLEXI_SEASON_DAYS_PER_WEEK } from '@/config/seasonTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { QuestionCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { SeasonCard, SeasonLine, SeasonRow, SeasonTitle, Text } from './seasonElements';

interface TravelDaysSelectProps {
  daysPerWeek?: number;
  onUpdate: (daysPerWeek: number) => void;
}

/** How many days a week the customer travels. The prices per day depend on it. */
export const TravelDaysSelect = ({
  daysPerWeek = DEFAULT_FLEXI_SEASON_DAYS_PER_WEEK,
  onUpdate,
}: TravelDaysSelectProps) => {
  const formatMessage = useFormatMessage();
  const [days, setDays] = useState(daysPerWeek);
  const update = formatMessage('planScreen.results.travelDaysSelect.update');
  const explanation = formatMessage('planScreen.results.travelDaysSelect.bestValueModal.header');

  return (
    <SeasonCard>
      <InfoModal
        label={explanation}
        content={
          <Sheet>
            <SeasonTitle>{explanation}</SeasonTitle>
            <Text>
              {formatMessage('planScreen.results.travelDaysSelect.bestValueModal.description')}
            </Text>
          </Sheet>
        }
      >
        <Explanation>
          <Text>{formatMessage('planScreen.results.travelDaysSelect.body', { daysPerWeek })}</Text>
          <QuestionCircle width={22} height={22} />
        </Explanation>
      </InfoModal>
      <InfoModal
        triggerLabel={update}
        label={update}
        additionalBtns={[
          {
            title: formatMessage('saveButton.label'),
            sr: formatMessage('saveButton.label.sr'),
            type: 'primary',
            onPress: () => onUpdate(days),
          },
        ]}
        content={
          <Sheet>
            <Text $isStrong>{formatMessage('planScreen.results.travelDaysSelect.label')}</Text>
            <SeasonLine />
            <SeasonRow>
              <Text $isStrong>
                {formatMessage('planScreen.results.travelDaysSelect.daysCounter.label')}
              </Text>
              <FormCounter
                value={days}
                onCount={setDays}
                minValue={1}
                maxValue={7}
                decrementAccessibilityLabelKey="planScreen.results.travelDaysSelect.daysCounter.sr.decreaseButton"
                incrementAccessibilityLabelKey="planScreen.results.travelDaysSelect.daysCounter.sr.increaseButton"
              />
            </SeasonRow>
          </Sheet>
        }
      >
        <PrimaryButton>{update}</PrimaryButton>
      </InfoModal>
    </SeasonCard>
  );
};

const Sheet = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Explanation = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));
