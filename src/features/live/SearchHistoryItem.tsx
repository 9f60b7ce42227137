/*
 * Shows an earlier search as a card of one or two lines that runs it again when pressed. The
 * station of the board comes first: the origin for departures, the destination for arrivals.
 */
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { LiveTabs } from '@/config/liveBoards';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Chevron } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { LiveBoardSearch } from './liveDepartureBoardsSlice';

interface SearchHistoryItemProps {
  item: LiveBoardSearch;
  onLDBHistoryItemPress: (search: LiveBoardSearch) => void;
}

/**
 * With Tonbridge as the origin of a departures search and no destination, the first line is
 * labelled `liveTab.results.departingFrom` and the second has no name. With London Charing Cross
 * as the destination, the labels are `liveTab.results.from` and `liveTab.results.to`.
 */
type Line = readonly [label: MessageId, name: string | undefined];

/** The second line is left out without a name. */
const getLines = ({ searchTab, origin, destination }: LiveBoardSearch): readonly Line[] =>
  searchTab === LiveTabs.DEPARTURES
    ? [
        [
          destination?.name ? 'liveTab.results.from' : 'liveTab.results.departingFrom',
          origin?.name,
        ],
        ['liveTab.results.to', destination?.name],
      ]
    : [
        [
          origin?.name ? 'liveTab.arrivals.atPrefix' : 'liveTab.results.arrivingAt',
          destination?.name,
        ],
        ['liveTab.results.from', origin?.name],
      ];

/**
 * The whole search is handed back on a press, tab included, so the caller can restore it without
 * looking it up.
 */
export const SearchHistoryItem = ({ item, onLDBHistoryItemPress }: SearchHistoryItemProps) => {
  const formatMessage = useFormatMessage();
  // The first line is drawn even without a name, the second just with one. Labels are trimmed and
  // given one space, so spaces around them in the dictionary do not matter. They serve as keys
  // because the two labels of a search differ in each case of `getLines`.
  return (
    <Card role="button" onPress={() => onLDBHistoryItemPress(item)}>
      <Lines>
        {getLines(item).map(
          ([label, name], place) =>
            (place === 0 || Boolean(name)) && (
              <SecondaryText key={label}>
                {`${formatMessage(label).trim()} `}
                <Name>{name}</Name>
              </SecondaryText>
            ),
        )}
      </Lines>
      <Chevron width={24} height={24} />
    </Card>
  );
};

const Card = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 68,
  paddingVertical: theme.paddings.sm,
  paddingLeft: theme.paddings.md,
  paddingRight: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

/**
 * Pushes the chevron to the end of the card, however short the names are.
 */
const Lines = styled.View({ flex: 1 });

const Name = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontWeight: 700,
}));
