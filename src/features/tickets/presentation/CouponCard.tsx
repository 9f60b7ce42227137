import type { ReactNode } from 'react';
import { LogoRailwayNotTransparent } from '@/theme/icons/networks';
import { styled } from '@/theme/styled';
import { BarcodeBox } from './BarcodeBox';
import { CouponFields, type CouponFieldsProps, formatCouponDate } from './CouponFields';
import { scaled, TicketRow, TicketText } from './ticketFace';

interface CouponCardProps extends CouponFieldsProps {
  color: string;
  isFramed?: boolean;
  /** Formatted. */
  price?: string;
  above?: ReactNode;
  below?: ReactNode;
}

export const CouponCard = ({
  color,
  isFramed = false,
  price,
  above,
  below,
  ...fields
}: CouponCardProps) => {
  const { barcode, utn, createdDate } = fields.coupon;
  return (
    <Card $color={color} $isFramed={isFramed}>
      {above}
      <BarcodeBox isFramed barcode={barcode} utn={utn} />
      <TicketRow>
        <Side>
          <LogoRailwayNotTransparent width={scaled(34)} height={scaled(34)} />
        </Side>
        <TicketText>{formatCouponDate(createdDate)}</TicketText>
        <Side $isRight>{price && <TicketText>{price}</TicketText>}</Side>
      </TicketRow>
      <CouponFields {...fields} />
      {below}
    </Card>
  );
};

const Card = styled.View<{ $color: string; $isFramed: boolean }>(({ $color, $isFramed }) => ({
  flex: 1,
  justifyContent: 'space-between',
  padding: scaled(12),
  borderWidth: $isFramed ? 2 : 0,
  borderColor: '#000',
  borderRadius: scaled(12),
  backgroundColor: $color,
}));

const Side = styled.View<{ $isRight?: boolean }>(({ $isRight }) => ({
  flex: 1,
  alignItems: $isRight ? 'flex-end' : 'flex-start',
}));
