import type { NavigationProp } from '@react-navigation/native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

export type SummaryNavigation = Pick<NavigationProp<PlanParameters>, 'navigate'>;

export const EmptyBasket = ({ navigation }: { navigation?: SummaryNavigation }) => {
  const formatMessage = useFormatMessage();
  return (
    <Block>
      <Text>{formatMessage('planScreen.results.basketEmpty')}</Text>
      <PrimaryButton
        onPress={() => navigation?.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true })}
      >
        {formatMessage('orderSummary.planJourney')}
      </PrimaryButton>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({
  gap: theme.margins.lg,
  paddingTop: theme.paddings.lg,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  textAlign: 'center',
}));
