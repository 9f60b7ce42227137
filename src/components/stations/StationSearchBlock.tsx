/*
 * Lays out the search field and, below it, the optional toggle. The text and the choice belong to
 * the parent, which gets each change through a callback and passes the new value back. While the
 * toggle is shown, the field's spoken label names the current choice; otherwise it is left to the
 * field.
 */
import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { ToggleButton } from '@/components/buttons/ToggleButton';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { StationSearchField } from './StationSearchField';

/** Lets the customer choose between travelling via the station and avoiding it. */
export interface ViaAvoidToggle {
  readonly showViaAvoidToggle?: boolean;
  /**
   * The left side stands for travelling via the station, the right one for avoiding it, so
   * choosing the right one has to reach `onToggle` as true.
   */
  readonly viaAvoidToggleLabelLeft?: string;
  readonly viaAvoidToggleLabelRight?: string;
}

type StationSearchBlockProps = ViaAvoidToggle & {
  text: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  placeholder: string;
  isSearching: boolean;
  /**
   * Feeds just the field's spoken label. The toggle is not given it, but reports its changes
   * through `onToggle`.
   */
  isAvoided: boolean;
  onToggle: (isAvoided: boolean) => void;
  /**
   * The text input itself, so that the parent can put the focus on it.
   */
  ref?: Ref<TextInput>;
};

/**
 * The toggle's labels are texts, but it takes message ids; an id without a text is shown as it is.
 */
const asKey = (text?: string) => (text ? asMessageId(text) : undefined);

/** The search field and, if asked for, the via/avoid toggle. */
export const StationSearchBlock = ({
  showViaAvoidToggle = false,
  viaAvoidToggleLabelLeft,
  viaAvoidToggleLabelRight,
  text,
  onChangeText,
  onSubmit,
  placeholder,
  isSearching,
  isAvoided,
  onToggle,
  ref,
}: StationSearchBlockProps) => {
  const formatMessage = useFormatMessage();
  // Comes from the dictionary and not from the toggle's labels, so a caller who words those
  // differently does not change what is spoken for the field.
  const viaAvoid = formatMessage(isAvoided ? 'stationSelector.avoid' : 'stationSelector.via');

  return (
    <Block>
      <StationSearchField
        ref={ref}
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        placeholder={placeholder}
        accessibilityLabel={
          showViaAvoidToggle
            ? formatMessage('planScreen.widget.viaAvoidButtonInput.sr', { viaAvoid })
            : undefined
        }
        isSearching={isSearching}
      />
      {showViaAvoidToggle && (
        <ToggleButton
          labelLeft={viaAvoidToggleLabelLeft}
          labelRight={viaAvoidToggleLabelRight}
          accessibilityLabelLeftKey={asKey(viaAvoidToggleLabelLeft)}
          accessibilityLabelRightKey={asKey(viaAvoidToggleLabelRight)}
          onToggle={onToggle}
        />
      )}
    </Block>
  );
};

/**
 * The bottom border parts the search from the list that scrolls below it.
 */
const Block = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  paddingHorizontal: theme.paddings.md,
  paddingBottom: theme.paddings.md,
  borderBottomWidth: 1,
  borderColor: theme.semantic.border.primary,
}));
