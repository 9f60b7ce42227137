import { AztecCode } from '@/components/barcode/AztecCode';
import { styled } from '@/theme/styled';
import { scaled, TicketText } from './ticketFace';

/** Gates could not read a long code that a small screen makes smaller than in the design. */
const CODE_SIZE = Math.max(150, scaled(150));

interface BarcodeBoxProps {
  barcode?: string;
  /** The ticket's number. */
  utn?: string;
  isFramed?: boolean;
}

/** The code for the gate. Its white margin is what a scanner needs to find it. */
export const BarcodeBox = ({ barcode = '', utn, isFramed = false }: BarcodeBoxProps) => (
  <Box $isFramed={isFramed}>
    <AztecCode text={barcode} size={CODE_SIZE} />
    <TicketText>{utn}</TicketText>
  </Box>
);

const Box = styled.View<{ $isFramed: boolean }>(({ theme, $isFramed }) => ({
  alignSelf: 'center',
  alignItems: 'center',
  gap: scaled(8),
  padding: scaled(12),
  borderWidth: $isFramed ? 1 : 0,
  borderColor: '#000',
  backgroundColor: theme.colors.white,
}));
