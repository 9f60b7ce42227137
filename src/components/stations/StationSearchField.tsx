/*
 * Draws a text field for stations with an icon over its left end and, during a slow search, a
 * spinner over its right end. The parent owns the text: its value and handlers pass straight
 * through to the input. `isSearching` does not show the spinner itself, but starts a timer that
 * sets the local `isSlow` flag when it runs out.
 */
import { type Ref, useEffect, useState } from 'react';
import type { TextInput } from 'react-native';
import { InputText } from '@/components/forms/InputText';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { Plan } from '@/theme/icons/tabs';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Keeps the spinner from flashing at every key press. */
const SPINNER_DELAY_MS = 400;

type StationSearchFieldProps = {
  value: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  placeholder: string;
  accessibilityLabel?: string;
  isSearching: boolean;
  ref?: Ref<TextInput>;
};

export const StationSearchField = ({ isSearching, ...field }: StationSearchFieldProps) => {
  const { semantic, stationsAutocomplete } = useTheme();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isSearching) return;
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY_MS);
    // Runs when `isSearching` changes or the field unmounts. A search of 300 ms cancels the timer
    // in time and shows no spinner; one of 900 ms shows it for about 500 ms.
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isSearching]);

  return (
    <Frame>
      <Start>
        <Plan width={15} height={15} color={semantic.icon.secondary} />
      </Start>
      <Field
        {...field}
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="search"
        placeholderTextColor={stationsAutocomplete.searchInput.textColor}
      />
      {isSlow && (
        <End>
          <LoadingIndicator showMargin={false} />
        </End>
      )}
    </Frame>
  );
};

const Frame = styled.View({ justifyContent: 'center' });

/**
 * Without `pointerEvents: 'none'` a press on the icon would not reach the input beneath it.
 */
const Start = styled.View({ position: 'absolute', left: 12, zIndex: 1, pointerEvents: 'none' });

const End = styled.View({ position: 'absolute', right: 10, pointerEvents: 'none' });

/**
 * The icon spans 12 to 27 from the left edge, so a padding of 35 keeps the text clear of it.
 */
const Field = styled(InputText)(({ theme }) => ({
  paddingLeft: 35,
  paddingRight: 35,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: 6,
  backgroundColor: theme.semantic.background.picker.primary,
}));
