/*
 * Draws one station as a button: the name, with the part that matches the search set apart, and
 * the station's code if it has one. The button's label replaces all of this for screen readers
 * with a single message that includes the place in the list. It keeps no state, and a press hands
 * the whole station to the caller.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';
import { Pressable } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { splitAroundMatch } from './splitAroundMatch';
import type { ListedStation } from './stationRequests';

export type StationListProps = {
  /** Highlighted in the station's name. */
  searchText: string;
  /** What a screen reader says for a row; gets `stationName`, `index` and `count`. */
  stationItemSRKey: MessageId;
  onPress: (station: ListedStation) => void;
};

type StationRowProps = StationListProps & {
  station: ListedStation;
  /** Starts at 0, within the list of `count` stations. */
  index: number;
  /**
   * Goes into the spoken text along with the index plus 1, so index 0 of 5 is read as '1 of 5'.
   * Pass the length of the same list that `index` counts in.
   */
  count: number;
  /**
   * Draws the line above the row. On by default, so the first row under a heading has one too; the
   * list of found stations turns it off for its first row.
   */
  hasLine?: boolean;
  ref?: Ref<View>;
};

export const StationRow = ({
  station,
  searchText,
  index,
  count,
  stationItemSRKey,
  hasLine = true,
  onPress,
  ref,
}: StationRowProps) => {
  const formatMessage = useFormatMessage();
  // A station may come without a name; the empty string keeps the split and the label working.
  const { name = '', crs } = station;
  // The three parts are rendered one after the other, so together they have to give back the whole
  // name.
  const { before, match, after } = splitAroundMatch(name, searchText);

  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={formatMessage(stationItemSRKey, { stationName: name, index: index + 1, count })}
      onPress={() => onPress(station)}
    >
      {({ pressed }) => (
        <Content $hasLine={hasLine} $pressed={pressed}>
          <Name>
            {before}
            <Match>{match}</Match>
            {after}
          </Name>
          {crs ? <SecondaryText>{crs}</SecondaryText> : null}
        </Content>
      )}
    </Pressable>
  );
};

/**
 * The minimum height keeps rows easy to hit even with a single short line, and the lower opacity
 * shows that a press has registered.
 */
const Content = styled.View<{ $hasLine: boolean; $pressed: boolean }>(
  ({ theme, $hasLine, $pressed }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.margins.md,
    minHeight: 48,
    marginHorizontal: theme.margins.md,
    paddingVertical: theme.paddings.sm,
    borderTopWidth: $hasLine ? 1 : 0,
    borderColor: theme.semantic.border.primary,
    opacity: $pressed ? 0.5 : 1,
  }),
);

/**
 * Lets a long name wrap instead of pushing the code out of the row.
 */
const Name = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  fontWeight: 400,
}));

/**
 * Has the same size as `Name`, so that the match stands out by colour and weight without shifting
 * the line.
 */
const Match = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));
