import { type ReactNode, type Ref, useDeferredValue, useEffect, useRef, useState } from 'react';
import type { TextInput, View } from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { focusScreenReader } from '@/platform/screenReader';
import { styled } from '@/theme/styled';
import { StationChoices } from './StationChoices';
import { StationSearchBlock, type ViaAvoidToggle } from './StationSearchBlock';
import type { ListedStation } from './stationRequests';
import { useResultCount } from './useResultCount';
import { type StationFilter, useStationResults } from './useStationResults';

/** `via` and `avoid` tell the side of the toggle that was selected. */
export type ChosenStation = ListedStation & { readonly via: boolean; readonly avoid: boolean };

export type StationSelectorProps = StationFilter &
  ViaAvoidToggle & {
    onSelectStation: (station: ChosenStation) => void;
    inputPlaceholderKey?: MessageId;
    /** What a screen reader says for a row; gets `stationName`, `index` and `count`. */
    stationItemSRKey?: MessageId;
    /** Shown when nothing is found; gets `brand`. Null shows nothing. */
    noStationFoundLabelKey?: MessageId | null;
    /** Shown below the stations while the search field is empty. */
    initialContentComponent?: ReactNode;
  };

/** Offers the nearest and the recent stations, then those that match the text. */
export const StationSelector = ({
  inputPlaceholderKey = 'stationsAutocomplete.defaultInputPlaceholder',
  showViaAvoidToggle,
  viaAvoidToggleLabelLeft,
  viaAvoidToggleLabelRight,
  visible = true,
  ref,
  ...props
}: StationSelectorProps & {
  /** When it becomes false, the text is cleared. */
  visible?: boolean;
  ref?: Ref<TextInput>;
}) => {
  const formatMessage = useFormatMessage();
  const [text, setText] = useState('');
  const [isAvoided, setIsAvoided] = useState(false);
  const firstRow = useRef<View>(null);
  useEffect(() => {
    if (!visible) setText('');
  }, [visible]);

  // The list may lag behind, so that typing stays fast.
  const searchText = useDeferredValue(text);
  const { results, isSearching, error } = useStationResults(searchText, props);
  useResultCount(isSearching ? undefined : results);

  return (
    <Frame>
      {!(props.hardcodedStations && props.previewHardcodedStations) && (
        <StationSearchBlock
          showViaAvoidToggle={showViaAvoidToggle}
          viaAvoidToggleLabelLeft={viaAvoidToggleLabelLeft}
          viaAvoidToggleLabelRight={viaAvoidToggleLabelRight}
          ref={ref}
          text={text}
          onChangeText={setText}
          onSubmit={() => firstRow.current && focusScreenReader(firstRow.current)}
          placeholder={formatMessage(inputPlaceholderKey)}
          isSearching={isSearching}
          isAvoided={isAvoided}
          onToggle={setIsAvoided}
        />
      )}
      <StationChoices
        {...props}
        visible={visible}
        searchText={searchText}
        results={results}
        isSearching={isSearching}
        searchError={error}
        isAvoided={isAvoided}
        firstRow={firstRow}
      />
    </Frame>
  );
};

const Frame = styled.View({ flex: 1 });
