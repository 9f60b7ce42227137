import { Image, type TextStyle, View } from 'react-native';
import { QorbsClassType } from '@/config/qorbs';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { ArrowBothSides } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { CouponRecord } from '../CouponRecord';
import { StationCodes } from './StationCodes';
import { scaled, TicketRow, TicketText } from './ticketFace';

export const formatCouponDate = (time?: string | Date) =>
  time ? new ServiceTime(time).customFormatLongDate('dd MMM y') : '';

export interface CouponFieldsProps {
  ticket: QorbRecord;
  ticketTypeName: string;
  coupon: CouponRecord;
  /** The holder's, as a data address. */
  photo?: string;
}

/** The part of a coupon that staff read, in the order of a printed ticket. */
export const CouponFields = ({ ticket, ticketTypeName, coupon, photo }: CouponFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { origin, destination, firstName = '', lastName = '' } = ticket;
  const { createdDate, railcardType } = coupon;
  const railcard = railcardType
    ? formatMessage(asMessageId(`railcard.${railcardType}`), undefined, railcardType)
    : '-';
  return (
    <>
      <TicketRow>
        <Station>{origin?.name}</Station>
        <Station $align="right">{destination?.name}</Station>
      </TicketRow>
      <StationCodes
        {...{ origin, destination }}
        size={36}
        arrow={<ArrowBothSides width={scaled(34)} height={scaled(34)} color="#000" />}
      />
      <Top>
        <Half>
          <TicketText>
            {formatMessage('qorbs.coupon.ticketType', {
              ticketType: ticketTypeName,
              ticketClass: ticket.ticketClass === QorbsClassType.STANDARD,
            })}
          </TicketText>
        </Half>
        <Half>
          <RightText>{formatMessage('qorbs.coupon.route', { route: ticket.route })}</RightText>
        </Half>
      </Top>
      <Top>
        <Column>
          <TicketText>
            {formatMessage('qorbs.coupon.ticketValidFrom', {
              date: formatCouponDate(ticket.validFromDate),
            })}
          </TicketText>
          <TicketText>
            {formatMessage('qorbs.coupon.ticketValidUntil', {
              date: formatCouponDate(ticket.validToDate),
            })}
          </TicketText>
        </Column>
        {photo ? <Photo source={{ uri: photo }} resizeMode="cover" /> : <NoPhoto />}
        <Column>
          <RightText>
            {formatMessage('tickets.coupon.ageType', {
              ageType: formatMessage(ticket.isAdult ? 'qorbs.coupon.adult' : 'qorbs.coupon.child'),
              trainType: `${firstName}\n${lastName}`,
            })}
          </RightText>
          <RightText>{formatMessage('qorbs.coupon.railcard', { railcard })}</RightText>
        </Column>
      </Top>
      <TicketRow>
        <TicketText $size={12}>{formatMessage('qorbs.coupon.couponCreated')}</TicketText>
        <TicketText $size={12}>
          {new ServiceTime(createdDate).customFormatLongDate('HH:mm dd MMM y')}
        </TicketText>
      </TicketRow>
    </>
  );
};

const photoSize = { width: scaled(117), height: scaled(143) };

const Photo = styled(Image)(photoSize);

const NoPhoto = styled(View)(photoSize);

const Station = styled(TicketText).attrs(() => ({ numberOfLines: 2 }))<{
  $align?: TextStyle['textAlign'];
}>(({ $align }) => ({ flex: 1, textAlign: $align }));

const RightText = styled(TicketText)({ textAlign: 'right' });

const Top = styled(TicketRow)({ alignItems: 'flex-start' });

const Half = styled.View({ flex: 1 });

const Column = styled.View({ flex: 1, gap: scaled(8) });
