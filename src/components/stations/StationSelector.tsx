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

/** Tells besides whether to travel via the station or to avoid it. */
export type ChosenStation = ListedStation & { readonly via: boolean; readonly avoid: boolean };

export type StationSelectorProps = StationFilter &
  ViaAvoidToggle & {
    onSelectStation: (station: ChosenStation) => void;
    inputPlaceholderKey?: MessageId;
    /** Of each row's label, given `stationName`, `index` and `count`. */
    stationItemSRKey?: MessageId;
    /** Shown when nothing is found, given `brand`; null shows nothing. */
    noStationFoundLabelKey?: MessageId | null;
    /** Shown last while the text is empty. */
    initialContentComponent?: ReactNode;
  };

/** The station search: the nearest and the latest stations at first, then those that fit the text. */
export const StationSelector = ({
  inputPlaceholderKey = 'stationsAutocomplete.defaultInputPlaceholder',
  showViaAvoidToggle,
  viaAvoidToggleLabelLeft,
  viaAvoidToggleLabelRight,
  visible = true,
  ref,
  ...props
}: StationSelectorProps & {
  /** When it turns false, the text is cleared. */
  visible?: boolean;
  /** The search field. */
  ref?: Ref<TextInput>;
}) => {
  const formatMessage = useFormatMessage();
  const [text, setText] = useState('');
  const [isAvoided, setIsAvoided] = useState(false);
  const firstRow = useRef<View>(null);
  useEffect(() => {
    if (!visible) setText('');
  }, [visible]);

  // The field shows each key at once, however long the list takes to follow.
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
