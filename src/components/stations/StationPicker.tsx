import type { StyleProp, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import { SelectStationModal, type SelectStationModalProps } from './SelectStationModal';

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
  inputStyle?: StyleProp<ViewStyle>;
};

/** A form field for a single station; groups of stations are not offered. */
export const StationPicker = ({
  label,
  value = '',
  placeholder,
  inputStyle,
  searchButtonSRLabel,
  searchButtonSRLabelKey,
  noStationFoundLabelKey = 'faultStationScreen.noStations',
  required = false,
  ...modal
}: StationPickerProps) => {
  const fieldAndStation = [label, value || placeholder].filter(Boolean).join(', ');
  return (
    <Field>
      <Label>{required ? `${label} *` : label}</Label>
      <SelectStationModal
        {...modal}
        noStationFoundLabelKey={noStationFoundLabelKey}
        required={required}
        excludeGroupStations
        searchButtonSRLabel={
          searchButtonSRLabel || (searchButtonSRLabelKey ? undefined : fieldAndStation)
        }
        searchButtonSRLabelKey={searchButtonSRLabelKey}
      >
        <Box style={inputStyle}>
          <Value $isEmpty={!value}>{value || placeholder}</Value>
        </Box>
      </SelectStationModal>
    </Field>
  );
};

const Field = styled.View(({ theme }) => ({ marginBottom: theme.margins.xl }));

const Label = styled(BaseText)(({ theme }) => ({
  marginBottom: theme.margins.xs,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

const Box = styled.View(({ theme }) => ({
  justifyContent: 'center',
  minHeight: 44,
  padding: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: 6,
  backgroundColor: theme.semantic.background.textField.primary,
}));

const Value = styled(BaseText)<{ $isEmpty: boolean }>(({ theme, $isEmpty }) => ({
  color: $isEmpty ? theme.semantic.text.secondary : theme.semantic.text.primary,
  fontSize: theme.fontSizes.md1,
}));
