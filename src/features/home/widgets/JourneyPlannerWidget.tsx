import { WidgetCard } from '@/components/layout/WidgetCard';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { StationTypes } from '@/config/stations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSelector } from '@/store/hooks';
import { ArrowShort } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { getDashboard } from '../dashboardSlice';

const openPlanner = (journeyPlannerStationType: StationTypes) => () =>
  navigate(Routes.PLAN, {
    screen: Routes.PLAN_JOURNEY_PLANNER,
    params: { journeyPlannerStationType },
  });

/** Begins a search for tickets. */
export const JourneyPlannerWidget = () => {
  const formatMessage = useFormatMessage();
  const { showJourneyPlannerWidget } = useSelector(getDashboard);
  if (!showJourneyPlannerWidget) {
    return null;
  }
  return (
    <WidgetCard
      title={formatMessage('homeScreen.widgets.journeyPlanner.title')}
      srTitle={formatMessage('homeScreen.widgets.journeyPlanner.title.sr')}
      isDivided={false}
      testId="JourneyPlannerWidget"
    >
      <Row>
        <Field role="button" onPress={openPlanner(StationTypes.ORIGIN)}>
          <SecondaryText>{formatMessage('homeScreen.widgets.journeyPlanner.from')}</SecondaryText>
        </Field>
        <ArrowShort width={20} height={20} />
        <Field role="button" onPress={openPlanner(StationTypes.DESTINATION)}>
          <SecondaryText>{formatMessage('homeScreen.widgets.journeyPlanner.to')}</SecondaryText>
        </Field>
      </Row>
    </WidgetCard>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Field = styled.Pressable(({ theme }) => ({
  flex: 1,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.textField.primary,
}));
