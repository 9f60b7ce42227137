/*
 * Shows either the chosen season railcard or a row for adding one, depending on the store.
 * Pressing a chosen railcard removes it, which brings back the add row; adding one through the
 * modal stores it and swaps the rows again. As the add row is drawn only when no railcard is set,
 * a second one can't be added beside the first.
 */
import { Pressable } from 'react-native';
import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { Cross, PlusNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { removeSeasonFlexiRailcard, setSeasonFlexiRailcard } from '../journeyPlannerOperations';
import { getJourneyPlanner } from '../journeyPlannerSelectors';
import { FlexiSeasonRailcardModal } from '../options/FlexiSeasonRailcardModal';
import { OptionField, OptionRow, OptionText } from '../options/OptionField';
import type { SaverDraft } from '../options/saverForm';

type SeasonRailcardFieldProps = {
  /** The details of a 16-17 Saver typed so far. */
  storedRailcard: SaverDraft;
  /**
   * Belongs to the parent, so the typed details outlive this field and its modal. They are passed
   * on to the modal unchanged.
   */
  storeRailcard: (details: SaverDraft) => void;
};

/** A season search takes one railcard at most. */
export const SeasonRailcardField = ({
  storedRailcard,
  storeRailcard,
}: SeasonRailcardFieldProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { icon } = useTheme().semantic;
  const { railcard } = useSelector(getJourneyPlanner).seasonFlexiTicket;
  const title = formatMessage('planScreen.widget.railcardRow.label');

  // The code decides, not the object: a railcard without a code counts as none and leads to the
  // add row.
  if (railcard?.code) {
    // The whole row is the remove button, not just the cross, so its spoken label names the
    // railcard that the press will act on.
    return (
      <OptionField>
        <Caption>{title}</Caption>
        <Pressable
          role="button"
          aria-label={formatMessage('planScreen.widget.sr.seasonRailcardRow.label', {
            railcard: railcard.label,
          })}
          onPress={() => dispatch(removeSeasonFlexiRailcard())}
        >
          <OptionRow>
            <RailcardIcon railcard={railcard} />
            <Name>{railcard.label}</Name>
            <Cross width={20} height={20} color={icon.secondary} />
          </OptionRow>
        </Pressable>
      </OptionField>
    );
  }
  // The modal wraps the row as its child and hands back the finished choice through onRailcardAdd;
  // only then does the store change.
  return (
    <OptionField>
      <FlexiSeasonRailcardModal
        storedRailcard={storedRailcard}
        storeRailcard={storeRailcard}
        onRailcardAdd={(chosen) => dispatch(setSeasonFlexiRailcard(chosen))}
      >
        <OptionRow>
          <Title>{title}</Title>
          <PlusNew width={24} height={24} color={icon.primary} />
        </OptionRow>
      </FlexiSeasonRailcardModal>
    </OptionField>
  );
};

/**
 * Has its own padding because it stands above the option row and not inside it.
 */
const Caption = styled(BoldText)(({ theme }) => ({
  paddingTop: theme.paddings.sm,
  paddingHorizontal: theme.paddings.sm2,
}));

/**
 * Takes the width left by the icons, which keeps the cross at the end of the row.
 */
const Name = styled(OptionText)({ flex: 1 });
const Title = styled(BoldText)({ flex: 1 });
