import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Edit, Hide, Plus, Show } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';
import { CVV } from './CVV';
import { FieldButton } from './FieldButton';

type FormTextInputButtonsProps = {
  label: string;
  isHidden: boolean;
  onHide?: (isHidden: boolean) => void;
  hasCvv: boolean;
  onEdit?: () => void;
  onAdd?: () => void;
  testID?: string;
};

export const FormTextInputButtons = ({
  label,
  isHidden,
  onHide,
  hasCvv,
  onEdit,
  onAdd,
  testID,
}: FormTextInputButtonsProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  return (
    <>
      {onHide && (
        <FieldButton
          aria-label={formatMessage(isHidden ? 'forms.input.sr.show' : 'forms.input.sr.hide', {
            label,
          })}
          onPress={() => onHide(!isHidden)}
        >
          {isHidden ? (
            <Hide width={30} height={30} color={icon.secondary} />
          ) : (
            <Show width={30} height={30} color={icon.primary} />
          )}
        </FieldButton>
      )}
      {hasCvv && <CVV style={{ width: 38, height: 25 }} />}
      {onEdit && (
        <FieldButton
          aria-label={formatMessage('forms.input.sr.edit', { label })}
          onPress={onEdit}
          testID={testID && `${testID}_editButton`}
        >
          <Edit width={24} height={24} color={icon.primary} pointerEvents="none" />
        </FieldButton>
      )}
      {onAdd && (
        <FieldButton aria-label={formatMessage('forms.input.sr.add', { label })} onPress={onAdd}>
          <Plus width={24} height={24} color={icon.primary} pointerEvents="none" />
        </FieldButton>
      )}
    </>
  );
};
