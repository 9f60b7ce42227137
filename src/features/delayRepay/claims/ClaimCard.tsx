import type { ReactNode } from 'react';
import { Card } from '@/components/layout/Card';
import { ViewRow } from '@/components/layout/ViewRow';
import { BaseText } from '@/components/text/BaseText';
import { BodyText, BoldText, SecondaryText } from '@/components/text/presets';
import { ColorSchemas } from '@/config/appearance';
import { CompensationMethod, DRClaimType } from '@/config/delayRepay';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPriceUtil } from '@/model/price';
import { ServiceTime } from '@/model/ServiceTime';
import { Exclamation } from '@/theme/icons/alerts';
import { ArrowShort } from '@/theme/icons/controls';
import { OcdrDark, OcdrLight } from '@/theme/icons/delayRepay';
import { Clock } from '@/theme/icons/time';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { toDelayedDate } from '../drafts/claimDay';
import type { DelayRepayClaim, DRJourney } from '../drafts/claimDraft';
import { getStateLook, isApproved } from './claimStates';
import type { StationNames } from './useClaimActions';

const describeDeparture = ({ departureDate, departureTime }: DRJourney) => {
  const day = new ServiceTime(toDelayedDate(departureDate.slice(0, 10))).format('do MMM');
  return `${day} at ${departureTime.slice(0, 5)}`;
};

const useRepaymentText = ({ reimbursement }: DelayRepayClaim) => {
  const formatMessage = useFormatMessage();
  const { method = '', charity } = reimbursement ?? {};
  return method === CompensationMethod.CHARITY
    ? formatMessage('drClaimsScreen.repaymentMethod.submissionDetailsCharity', {
        charity: formatMessage(
          asMessageId(`oneClickDR.home.charity.option.${charity}`),
          undefined,
          charity ?? '',
        ),
      })
    : formatMessage('drClaimsScreen.repaymentMethod.submissionDetails', {
        reimbursementMethod: formatMessage(
          asMessageId(`drClaimsScreen.repaymentMethod.${method}`),
          undefined,
          method,
        ),
      });
};

interface ClaimCardProps {
  claim: DelayRepayClaim;
  names: StationNames;
  /** At the end of the first row. */
  controls?: ReactNode;
  /** Below the rest. */
  children?: ReactNode;
}

/** How one claim stands. */
export const ClaimCard = ({ claim, names, controls, children }: ClaimCardProps) => {
  const formatMessage = useFormatMessage();
  const { colorSchema, semantic } = useTheme();
  const OneClick = colorSchema === ColorSchemas.LIGHT ? OcdrLight : OcdrDark;
  const { id, state, claimType, journey, delay, reimbursement } = claim;
  const look = getStateLook(state);
  const repayment = useRepaymentText(claim);

  return (
    <Card>
      {look && <Chip $color={semantic.text[look.color]}>{formatMessage(look.text)}</Chip>}
      <Row>
        {claimType === DRClaimType.AUTO_DELAY_REPAY && <OneClick width={28} height={28} />}
        <Departure>{journey && describeDeparture(journey)}</Departure>
        {controls}
      </Row>
      <Row>
        <BodyText>{names.origin}</BodyText>
        <ArrowShort width={18} height={18} color={semantic.icon.secondary} />
        <BodyText>{names.destination}</BodyText>
      </Row>
      <SecondaryText>{formatMessage('drClaimsScreen.claimRef', { id })}</SecondaryText>
      {isApproved(state) && (
        <BoldText>
          {formatMessage('drClaimsScreen.amountText', {
            amount: getPriceUtil(reimbursement?.refundAmount ?? 0),
          })}
        </BoldText>
      )}
      <Row>
        <Exclamation width={20} height={20} color={semantic.icon.secondary} />
        <Grown>{delay?.reason}</Grown>
      </Row>
      <Row>
        <Clock width={20} height={20} color={semantic.icon.secondary} />
        <Grown>
          {formatMessage('drClaimsScreen.delayLengthValue', { value: delay?.length ?? '' })}
        </Grown>
      </Row>
      <Divider />
      <BoldText>{formatMessage('drClaimsScreen.repaymentMethod')}</BoldText>
      <BodyText>{repayment}</BodyText>
      {children}
    </Card>
  );
};

export const Divider = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));

const Row = styled(ViewRow)(({ theme }) => ({
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Departure = styled(BoldText)({ flex: 1 });

const Grown = styled(BodyText)({ flex: 1 });

const Chip = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  alignSelf: 'flex-start',
  paddingHorizontal: theme.paddings.sm,
  paddingVertical: theme.paddings.xxs,
  borderWidth: 1,
  borderRadius: theme.semantic.radius.m,
  borderColor: $color,
  color: $color,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));
