import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { SavedSeasonRailcard } from './seasonRailcards';

type SavedSaverRailcardsProps = {
  railcards: readonly SavedSeasonRailcard[];
  chosen?: SavedSeasonRailcard;
  onChoose: (railcard?: SavedSeasonRailcard) => void;
};

/** The railcards in the customer's account. A press on the selected one deselects it. */
export const SavedSaverRailcards = ({ railcards, chosen, onChoose }: SavedSaverRailcardsProps) => {
  const heading = useFormatMessage()(
    'planScreen.widget.flexiSeasonRailcardModal.form.savedCardsHeading',
  );
  return (
    <Choices role="radiogroup" aria-label={heading}>
      <BoldText role="heading">{heading}</BoldText>
      {railcards.map((railcard) => {
        const { firstName, lastName, railcardNumber } = railcard;
        const isChosen = railcardNumber === chosen?.railcardNumber;
        const press = () => onChoose(isChosen ? undefined : railcard);
        return (
          <Choice
            key={railcardNumber}
            role="radio"
            aria-checked={isChosen}
            onPress={press}
            {...pressOnSpace(press)}
          >
            <RadioInputItem
              selected={isChosen}
              label={`${firstName} ${lastName} `}
              subTitle={railcardNumber}
              marginBottom={false}
            />
          </Choice>
        );
      })}
    </Choices>
  );
};

const Choices = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Choice = styled.Pressable(({ theme: { semantic, paddings } }) => ({
  padding: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.secondary,
  borderRadius: semantic.radius.m,
}));
