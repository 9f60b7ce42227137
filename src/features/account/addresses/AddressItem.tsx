import { Pressable } from 'react-native';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { Delete, Edit } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface AddressItemProps {
  address: CustomerAddress;
  onEdit: () => void;
  onDelete: () => void;
}

/** A saved address. The smartcard's can only be changed, every other one only be deleted. */
export const AddressItem = ({ address, onEdit, onDelete }: AddressItemProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { line1, line2, line3, town, postCode } = address;
  const name = address.name || formatMessage('account.address.noName');

  return (
    <Card testID="ADDRESS_ITEM">
      <Header>
        <Name>{name}</Name>
        {address.isSmartcard ? (
          <Pressable
            role="button"
            aria-label={formatMessage('forms.input.sr.edit', { label: name })}
            hitSlop={15}
            onPress={onEdit}
          >
            <Edit width={24} height={24} color={icon.primary} />
          </Pressable>
        ) : (
          <ActionModal
            modalType="deleteAddress"
            text={formatMessage(
              address.default
                ? 'account.address.deleteDefault.modal.title'
                : 'account.address.delete.modal.title',
            )}
            accessibilityRole="button"
            accessibilityLabel={formatMessage('account.address.delete.sr', { name })}
            onAgree={onDelete}
          >
            <Delete width={24} height={24} color={icon.primary} />
          </ActionModal>
        )}
      </Header>
      {[line1, line2, line3].map((line, index) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no other identity.
        line ? <BodyText key={index}>{line}</BodyText> : null,
      )}
      <BodyText>{town}</BodyText>
      <BodyText>{postCode}</BodyText>
    </Card>
  );
};

const Card = styled.View(({ theme: { semantic, paddings } }) => ({
  padding: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Header = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  marginBottom: theme.margins.xs,
}));

const Name = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 'bold',
}));
