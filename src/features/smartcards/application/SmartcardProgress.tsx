import type { ComponentType } from 'react';
import { View } from 'react-native';
import { BodyText } from '@/components/text/presets';
import {
  SmartcardProgressItems,
  SmartcardProgressValue,
  SmartcardStatus,
} from '@/config/smartcards';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Clear, TickCircle } from '@/theme/icons/alerts';
import { Clock } from '@/theme/icons/time';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const { COMPLETED, IN_PROGRESS, NOT_STARTED } = SmartcardProgressValue;

const steps = Object.values(SmartcardProgressItems);

/** How many steps the back end's status says are done. */
const doneSteps: Readonly<Partial<Record<SmartcardStatus, number>>> = {
  [SmartcardStatus.ACKNOWLEDGED]: 1,
  [SmartcardStatus.ACCEPTED]: 2,
};

interface Look {
  readonly text: MessageId;
  readonly icon: ComponentType<{ width: number; height: number; color: string }>;
}

const looks: Readonly<Record<SmartcardProgressValue, Look>> = {
  [COMPLETED]: { text: 'menuScreen.vexoCardInProgress.status.completed', icon: TickCircle },
  [IN_PROGRESS]: { text: 'menuScreen.vexoCardInProgress.status.progress', icon: Clock },
  [NOT_STARTED]: { text: 'menuScreen.vexoCardInProgress.status.pending', icon: Clear },
};

/** How far the application for a smartcard is. */
export const SmartcardProgress = ({
  smartcardStatus = SmartcardStatus.UNKNOWN,
}: {
  smartcardStatus?: SmartcardStatus;
}) => {
  const formatMessage = useFormatMessage();
  const done = doneSteps[smartcardStatus] ?? 0;
  const getState = (index: number) => {
    if (index < done) {
      return COMPLETED;
    }
    return index === done ? IN_PROGRESS : NOT_STARTED;
  };
  return (
    <Block>
      <BodyText>{formatMessage('menuScreen.vexoCardInProgress.subTitle')}</BodyText>
      <Title role="heading">{formatMessage('menuScreen.vexoCardInProgress.title')}</Title>
      <View>
        {steps.map((step, index) => (
          <Step key={step} step={step} state={getState(index)} />
        ))}
      </View>
    </Block>
  );
};

const Step = ({ step, state }: { step: SmartcardProgressItems; state: SmartcardProgressValue }) => {
  const formatMessage = useFormatMessage();
  const { positive, negative } = useTheme().semantic.icon;
  const color = state === COMPLETED ? positive : negative;
  const { text, icon: StateIcon } = looks[state];
  return (
    <Row accessible>
      <StepTitle>{formatMessage(`menuScreen.vexoCardInProgress.${step}.title`)}</StepTitle>
      <BodyText style={{ color }}>{formatMessage(text)}</BodyText>
      <StateIcon width={24} height={24} color={color} />
    </Row>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.md, padding: theme.paddings.md }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.md,
  borderBottomWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const StepTitle = styled(BodyText)({ flex: 1 });

const Title = styled(BodyText)(({ theme }) => ({ fontSize: theme.fontSizes.md4, fontWeight: 700 }));
