/*
 * Connects a search to the railcard sheet: it drops empty values, turns the code that the sheet
 * reports into a full selection from the config, and turns the error flag into a translated text.
 */
import { Railcards } from '@/config/railcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { RailcardSelection } from '../plannerChoices';
import { RailcardSelectModal } from './RailcardSelectModal';

type RailcardAddProps = {
  values: readonly (RailcardSelection | null | undefined)[];
  onSelect: (railcard: RailcardSelection) => void;
  /** Set when there are more railcards than passengers. */
  showError?: boolean;
  defaultItemQuantity?: number;
  disableItemIncrement?: boolean;
};

/** The railcards of a single or return search. */
export const RailcardAdd = ({
  values,
  onSelect,
  showError = false,
  defaultItemQuantity = 1,
  disableItemIncrement = false,
}: RailcardAddProps) => {
  const formatMessage = useFormatMessage();

  // A code that is not in the config is ignored. Only a first selection passes through here; later
  // changes of quantity are dispatched to the store by the counter in the list.
  const select = (chosen: string) => {
    const railcard = Railcards.find(({ code }) => code === chosen);
    if (railcard) onSelect({ ...railcard, isSeason: false, quantity: defaultItemQuantity });
  };

  return (
    <RailcardSelectModal
      values={values.filter((railcard) => railcard != null)}
      onSelect={select}
      disableItemIncrement={disableItemIncrement}
      error={showError ? formatMessage('planScreen.widget.tooManyRailcardsError.text') : undefined}
    />
  );
};
