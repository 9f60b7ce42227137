/*
 * Looks like a text field, but pressing it opens the station search: the box is the child, and so
 * the trigger, of `SelectStationModal`. It does not keep the selection. The station goes straight
 * to the parent's `onSelectStation`, and the parent has to pass its name back as `value` for the
 * field to show it. The spoken name is put together here, since the visible label lies outside the
 * trigger.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { TextFormInputError } from '@/components/forms/TextFormInputError';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { SelectStationModal, type SelectStationModalProps } from './SelectStationModal';

/**
 * Just the props a form may set; the rest of the modal's props are out of reach.
 * `excludeGroupStations` is missing because the field sets it itself.
 */
type StationPickerProps = Pick<
  SelectStationModalProps,
  | 'onSelectStation'
  | 'searchButtonSRLabel'
  | 'searchButtonSRLabelKey'
  | 'excludeOtherTOCs'
  | 'hardcodedStations'
  | 'previewHardcodedStations'
  | 'noStationFoundLabelKey'
  | 'required'
> & {
  label: string;
  /** The selected station's name. */
  value?: string;
  placeholder?: string;
  /**
   * If not empty, it is shown below the box and also colours the box's border.
   */
  errorMessage?: string;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
};

/** A form field for a single station; groups of stations are not offered. */
export const StationPicker = ({
  label,
  value = '',
  placeholder,
  errorMessage,
  style,
  inputStyle,
  searchButtonSRLabel,
  searchButtonSRLabelKey,
  noStationFoundLabelKey = 'faultStationScreen.noStations',
  required = false,
  ...modal
}: StationPickerProps) => {
  const formatMessage = useFormatMessage();
  // With a message key the label is left out: 'York' gives 'York. Tap to search for arrival
  // station'. Without one, 'Home station' and 'York' give 'Home station, York', and the
  // placeholder stands in for a missing value. Filtering drops empty parts, so no separator is
  // left over. A `searchButtonSRLabel` replaces either form.
  const spoken = searchButtonSRLabelKey
    ? [value, formatMessage(searchButtonSRLabelKey)].filter(Boolean).join('. ')
    : [label, value || placeholder].filter(Boolean).join(', ');
  return (
    <Field style={style}>
      <Label>{required ? `${label} *` : label}</Label>
      <SelectStationModal
        {...modal}
        noStationFoundLabelKey={noStationFoundLabelKey}
        required={required}
        excludeGroupStations
        searchButtonSRLabel={searchButtonSRLabel || spoken}
      >
        <Box style={inputStyle} $hasError={Boolean(errorMessage)}>
          {/* With a blank, an empty field is as high as the others, also in large text. */}
          <Value $isEmpty={!value}>{value || placeholder || ' '}</Value>
        </Box>
      </SelectStationModal>
      {errorMessage && <TextFormInputError>{errorMessage}</TextFormInputError>}
    </Field>
  );
};

const Field = styled.View(({ theme }) => ({ marginBottom: theme.margins.xl }));

const Label = styled(BaseText)(({ theme }) => ({
  marginBottom: theme.margins.xs,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

/**
 * A minimum and not a fixed height, so that the box can grow with large text.
 */
const Box = styled.View<{ $hasError: boolean }>(({ theme, $hasError }) => ({
  justifyContent: 'center',
  minHeight: 44,
  padding: theme.paddings.sm,
  borderWidth: 1,
  borderColor: $hasError ? theme.semantic.text.negative : theme.semantic.border.secondary,
  borderRadius: 6,
  backgroundColor: theme.semantic.background.textField.primary,
}));

/**
 * `$isEmpty` looks at the value, not at what is displayed, so a placeholder gets the paler role of
 * secondary text.
 */
const Value = styled(BaseText)<{ $isEmpty: boolean }>(({ theme, $isEmpty }) => ({
  color: $isEmpty ? theme.semantic.text.secondary : theme.semantic.text.primary,
  fontSize: theme.fontSizes.md1,
}));
