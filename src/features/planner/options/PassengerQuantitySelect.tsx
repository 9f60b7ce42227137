/*
 * Shows a row with the passenger counts and opens a sheet to change them. Two sets of counts exist
 * side by side: the props, which the row and its spoken label show, and the working counts, which
 * the two counters read and change. Confirm hands the working pair to onCount, after which the
 * parent is expected to pass it back as props. Closing the sheet without confirming keeps the
 * working counts, but a change of the props overwrites them.
 */
import { useState } from 'react';
import { InfoModal } from '@/components/modals/InfoModal';
import { BaseText } from '@/components/text/BaseText';
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { maxTotalPassengers } from '@/model/journeyPlan/passengers';
import { CaretNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { GeneralTicket } from '../plannerChoices';
import { OptionField, OptionRow, OptionText } from './OptionField';
import { PassengerCounter } from './PassengerCounter';

type Counts = Pick<GeneralTicket, 'adults' | 'children'>;

type PassengerQuantitySelectProps = {
  /**
   * A missing count, or no value at all, is taken as 0.
   */
  value?: Partial<Counts>;
  title: string;
  error?: string;
  disableIncrement?: boolean;
  onCount: (adults: number, children: number) => void;
};

/** Counts passengers on a sheet; the search gets the counts when they are confirmed. */
export const PassengerQuantitySelect = ({
  value: { adults = 0, children = 0 } = {},
  title,
  error,
  disableIncrement = false,
  onCount,
}: PassengerQuantitySelectProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const [counts, setCounts] = useWorkingCounts(adults, children);

  // A count of 0 turns its entry into false, which the filter drops. With 1 adult and no children
  // only the adult text is left, and with no passengers the list is empty.
  const summary = [
    adults > 0 && formatMessage('planScreen.favourites.adults', { count: adults }),
    children > 0 && formatMessage('planScreen.favourites.children', { count: children }),
  ].filter((text) => text !== false);
  // The trigger is read as one phrase, such as "Passengers 1 x Adult Tap to edit", while the
  // visible summary is joined with commas.
  const spoken = [title, ...summary, formatMessage('planScreen.widget.sr.tapToEdit')];

  // The maximum of each counter is what the other group leaves of the total. With a total of 9, 5
  // adults let the children reach 4. Counts of 8 and 3 give maxima of 6 and 1, which are below the
  // counts themselves.
  return (
    <OptionField error={error}>
      <InfoModal
        triggerLabel={spoken.join(' ')}
        label={title}
        additionalBtns={[
          {
            title: formatMessage('forms.select.confirm'),
            type: 'primary',
            // Sends the pair even when both are 0. Whether that is an error is up to the parent.
            onPress: () => onCount(counts.adults, counts.children),
          },
        ]}
        content={
          <Content>
            <Header role="heading">{formatMessage('planScreen.widget.passengers.label')}</Header>
            <Line />
            <PassengerCounter
              kind="Adult"
              title={formatMessage('planScreen.widget.adultRow.label')}
              age={formatMessage('planScreen.widget.age.adults')}
              count={counts.adults}
              maxValue={maxTotalPassengers - counts.children}
              disableIncrement={disableIncrement}
              onCount={(count) => setCounts({ ...counts, adults: count })}
            />
            <Line />
            <PassengerCounter
              kind="Child"
              title={formatMessage('planScreen.widget.childRow.label')}
              age={formatMessage('planScreen.widget.age.children')}
              note={formatMessage('planScreen.widget.kidsUnderFive.Text')}
              count={counts.children}
              maxValue={maxTotalPassengers - counts.adults}
              disableIncrement={disableIncrement}
              onCount={(count) => setCounts({ ...counts, children: count })}
            />
          </Content>
        }
      >
        <OptionRow>
          <BoldText>{title}</BoldText>
          <Summary>{summary.join(', ')}</Summary>
          <CaretNew width={24} height={24} color={icon.secondary} />
        </OptionRow>
      </InfoModal>
    </OptionField>
  );
};

/** Keeps unconfirmed counts until the search's own counts change. */
const useWorkingCounts = (adults: number, children: number) => {
  // The sheet edits counts, while start remembers the props they were last taken from.
  const [counts, setCounts] = useState<Counts>({ adults, children });
  const [start, setStart] = useState(counts);
  // Setting state while rendering makes React render again at once, so the counters never show
  // outdated counts, as they would for a moment with an effect. Updating start is what ends this:
  // without it the condition would stay true and the component would render forever. The numbers
  // are compared and not the value object, so a parent that passes a new object with the same
  // counts does not wipe unconfirmed changes.
  if (start.adults !== adults || start.children !== children) {
    setStart({ adults, children });
    setCounts({ adults, children });
  }
  return [counts, setCounts] as const;
};

/**
 * Fills the space between the title and the caret, with the text at its right end.
 */
const Summary = styled(OptionText)({ flexGrow: 1, textAlign: 'right' });

const Content = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Header = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: 19,
  textAlign: 'center',
}));

const Line = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));
