import type { RouteProp } from '@react-navigation/native';
import { Screen } from '@/components/layout/Screen';
import { PageLink } from '@/components/modals/PageLink';
import { BaseText } from '@/components/text/BaseText';
import { PayAsYouGoUrls } from '@/config/payAsYouGo';
import type { Routes } from '@/config/routes';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { QuestionCircle, Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { Terms } from './conditionsLayout';
import { PayAsYouGoComparison } from './PayAsYouGoComparison';

const contactlessBenefits = [1, 2, 3, 4] as const;
const oysterBenefits = [1, 2, 3, 4, 5] as const;

interface PlanOysterInfoProps {
  route: Pick<RouteProp<PlanParameters, typeof Routes.PLAN_OYSTER_INFO>, 'params'>;
}

/** Explains pay as you go, with its price if that is lower than the tickets'. */
export const PlanOysterInfo = ({ route }: PlanOysterInfoProps) => {
  const { oysterPrice, ticketPrice, isSeason } = route.params ?? {};
  const formatMessage = useFormatMessage();

  return (
    <Screen
      title={formatMessage('planScreen.results.oyster.title')}
      titleSRLabel={formatMessage('planScreen.results.oyster.title.sr')}
      rightSection={<BasketButton />}
      gap="sm"
    >
      <Terms>{formatMessage('planScreen.results.oyster.description')}</Terms>
      {Boolean(oysterPrice) && Boolean(ticketPrice) && !isSeason && (
        <PayAsYouGoComparison oysterPrice={oysterPrice} ticketPrice={ticketPrice} />
      )}
      <Heading>{formatMessage('planScreen.results.oyster.contactless')}</Heading>
      <PageLink
        label={formatMessage('planScreen.results.oyster.contactless.sub').trim()}
        url={PayAsYouGoUrls.CONTACTLESS}
        icon={<QuestionCircle width={17} height={17} />}
      />
      {contactlessBenefits.map((number) => (
        <Benefit key={number}>
          <Tick width={20} height={20} />
          <BenefitText>
            {formatMessage(`planScreen.results.oyster.benefits.contactless.${number}`)}
            {number === 4 && (
              <SideNote>
                {formatMessage('planScreen.results.oyster.benefits.contactless.4.sidenote')}
              </SideNote>
            )}
          </BenefitText>
        </Benefit>
      ))}
      <Heading>{formatMessage('planScreen.results.oyster.oyster')}</Heading>
      <PageLink
        label={formatMessage('planScreen.results.oyster.oyster.sub').trim()}
        url={PayAsYouGoUrls.OYSTER}
        icon={<QuestionCircle width={17} height={17} />}
      />
      {oysterBenefits.map((number) => (
        <Benefit key={number}>
          <Tick width={20} height={20} />
          <BenefitText>
            {formatMessage(`planScreen.results.oyster.benefits.oyster.${number}`)}
          </BenefitText>
        </Benefit>
      ))}
    </Screen>
  );
};

const Heading = styled(BaseText).attrs(() => ({ role: 'heading' as const }))(({ theme }) => ({
  marginTop: theme.margins.sm,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));

const Benefit = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'flex-start',
  gap: theme.margins.xs3,
}));

const BenefitText = styled(Terms)({ flex: 1 });

const SideNote = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
}));
