import type { RouteProp } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Screen } from '@/components/layout/Screen';
import { PageLink } from '@/components/modals/PageLink';
import { useConfig } from '@/config/Config';
import type { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { BoldTerms, MutedTerms, PriceRow, Section, Terms } from './conditionsLayout';
import { FareMoreInfoDetails } from './FareMoreInfoDetails';
import { getRestrictionsPage, isFirstClassFare } from './fareConditions';
import type { DescribedFare } from './fareParameters';
import { ValidDates } from './ValidDates';

const getRefundMessage = ({ ticketType }: DescribedFare) => {
  if (ticketType?.isSeason) return 'tickettype.refundInfo.season';
  return ticketType?.isAdvance ? 'tickettype.refundInfo.day.advanced' : 'tickettype.refundInfo.day';
};

interface TitledProps extends PropsWithChildren {
  title: string;
}

const Titled = ({ title, children }: TitledProps) => (
  <Section>
    <BoldTerms>{title}</BoldTerms>
    {children}
  </Section>
);

interface FareMoreInfoProps {
  route: Pick<RouteProp<PlanParameters, typeof Routes.FARE_MORE_INFO>, 'params'>;
}

export const FareMoreInfo = ({ route }: FareMoreInfoProps) => {
  const { fare, returnFare, overallPrice } = route.params;
  const formatMessage = useFormatMessage();
  const config = useConfig();

  const { ticketType, outwardValidity, returnValidity, alternateOrigins, alternateDestinations } =
    fare;
  const classMessage = isFirstClassFare(fare)
    ? 'moreInfoScreen.firstClass'
    : 'moreInfoScreen.standard';
  const className = ticketType?.isSeason ? '' : formatMessage(classMessage);
  const fareName = `${className}${ticketType?.name ?? ''}`;
  const description = formatMessage(asMessageId(`tickettype.${ticketType?.code}`), undefined, '');
  const restrictions = getRestrictionsPage(fare);
  const isKnown = (mayBreak?: boolean | null) => typeof mayBreak === 'boolean';
  const describeBreak = (isAllowed?: boolean | null) =>
    formatMessage('moreInfoScreen.journeyBreak', { isAllowed });

  return (
    <Screen
      title={formatMessage('moreInfoScreen.title')}
      titleSRLabel={formatMessage('moreInfoScreen.title.sr')}
    >
      <Card>
        <PriceRow>
          <Name>{fareName}</Name>
          <Name>{getFormattedPrice(overallPrice ?? fare.totalPrice)}</Name>
        </PriceRow>
        {description !== '' && <Terms>{description}</Terms>}
        <MutedTerms>
          {formatMessage(getRefundMessage(fare), {
            adminFee: config.refundAdvancedTicketAdminFee,
            maxAdminFee: config.refundTicketMaximumAdminFee,
          })}
        </MutedTerms>
        <FareMoreInfoDetails fare={fare} />
        {returnFare && <FareMoreInfoDetails fare={returnFare} isReturnJourney />}
        <Titled title={formatMessage('moreInfoScreen.validDatesTitle')}>
          <ValidDates outward={outwardValidity} back={returnValidity} />
        </Titled>
        {isKnown(outwardValidity?.break) && (
          <Titled title={formatMessage('moreInfoScreen.journeyBreak.title')}>
            <Terms>{formatMessage('moreInfoScreen.outward')}</Terms>
            <MutedTerms>{describeBreak(outwardValidity?.break)}</MutedTerms>
            {isKnown(returnValidity?.break) && (
              <>
                <Terms>{formatMessage('moreInfoScreen.return')}</Terms>
                <MutedTerms>{describeBreak(returnValidity?.break)}</MutedTerms>
              </>
            )}
          </Titled>
        )}
        {(
          [
            ['moreInfoScreen.validFrom.title', alternateOrigins],
            ['moreInfoScreen.validTo.title', alternateDestinations],
          ] as const
        ).map(
          ([title, stations]) =>
            Boolean(stations?.length) && (
              <Titled key={title} title={formatMessage(title)}>
                <Terms>{formatMessage('moreInfoScreen.ticketValidity.title')}</Terms>
                {stations?.map(({ name }) => (
                  <MutedTerms key={name}>{name}</MutedTerms>
                ))}
              </Titled>
            ),
        )}
        {restrictions && (
          <Section>
            <PageLink label={formatMessage('moreInfoScreen.showRestrictions')} url={restrictions} />
          </Section>
        )}
      </Card>
    </Screen>
  );
};

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.sm2,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Name = styled(BoldTerms)(({ theme }) => ({ fontSize: theme.fontSizes.md1 }));
