import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { ChoiceTile, ChoiceTiles } from '@/components/forms/ChoiceTile';
import { FaultCategory } from '@/config/faultReporting';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Other, Station } from '@/theme/icons/places';
import { Train } from '@/theme/icons/travel';
import { useTheme } from '@/theme/ThemeProvider';
import { FaultFormScreen } from '../FaultFormScreen';
import { createFaultReportForm } from '../FaultReportForm';
import { faultProgress, type ReportFaultParameters } from '../reportFaultParameters';

type CategoryProps = NativeStackScreenProps<
  ReportFaultParameters,
  typeof Routes.REPORT_FAULT_CATEGORY
>;

const categories = {
  [FaultCategory.TRAIN]: { Icon: Train, next: Routes.REPORT_FAULT_JOURNEY },
  [FaultCategory.STATION]: { Icon: Station, next: Routes.REPORT_FAULT_STATION },
  [FaultCategory.OTHER]: { Icon: Other, next: Routes.REPORT_FAULT_DESCRIPTION },
} as const satisfies Record<FaultCategory, { Icon: ComponentType<never>; next: Routes }>;

/** Asks where the fault is. Another answer than before leads through all steps again. */
export const Category = ({ navigation, route }: CategoryProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { mode, category: reviewed, faultReport, journey } = route.params ?? {};
  const earlier = mode === 'edit' ? faultReport : undefined;

  const backToReview =
    earlier && reviewed
      ? () =>
          navigation.navigate(
            Routes.REPORT_FAULT_REVIEW,
            { category: reviewed, faultReport: earlier, journey },
            { pop: true },
          )
      : undefined;

  const choose = (category: FaultCategory) => {
    const params = { category, faultReport: earlier ?? createFaultReportForm() };
    // The steps of the earlier answer go. Who comes back here still finds the report.
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        routes: [
          ...state.routes.slice(0, 1).map((first) => ({ ...first, params: route.params })),
          { name: categories[category].next, params },
        ],
        index: 1,
      }),
    );
  };

  return (
    <FaultFormScreen
      title={formatMessage('faultCategoryScreen.screenTitle')}
      progress={faultProgress[route.name]}
      onGoBack={backToReview}
    >
      <ChoiceTiles>
        {Object.values(FaultCategory).map((category) => {
          const { Icon } = categories[category];
          return (
            <ChoiceTile
              key={category}
              label={formatMessage(`faultCategoryScreen.${category}`)}
              spokenLabel={formatMessage(`faultCategoryScreen.${category}.a11y`)}
              onPress={() => choose(category)}
            >
              <Icon width={64} height={64} color={icon.secondary} />
            </ChoiceTile>
          );
        })}
      </ChoiceTiles>
    </FaultFormScreen>
  );
};
