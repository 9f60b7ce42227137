import { BodyText } from '@/components/text/presets';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { styled } from '@/theme/styled';

interface AddressItemProps<Address> {
  address: Address;
  onPress: (address: Address) => void;
}

export const getAddressLines = ({ line1, line2, line3, town, postCode }: CustomerAddress) =>
  [line1, line2, line3, town, postCode, 'United Kingdom'].filter(Boolean);

/** An address to choose. */
export const AddressItem = <Address extends CustomerAddress>({
  address,
  onPress,
}: AddressItemProps<Address>) => {
  const lines = getAddressLines(address);
  return (
    <Card role="button" aria-label={lines.join(', ')} onPress={() => onPress(address)}>
      <BodyText>{lines.join('\n')}</BodyText>
    </Card>
  );
};

const Card = styled.Pressable(({ theme: { semantic, paddings } }) => ({
  padding: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));
