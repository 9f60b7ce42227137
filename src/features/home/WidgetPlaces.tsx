import { HomeWidgets } from '@/config/home';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { getDashboard } from './dashboardSlice';
import { homeWidgets } from './homeWidgets';
import { getMessagesWidgetHiddenMessages } from './messagesWidgetSlice';

/** Empty cards about where the widgets will be. */
export const WidgetPlaces = () => {
  const features = useFeatureFlags();
  const dashboard = useSelector(getDashboard);
  const hiddenMessages = useSelector(getMessagesWidgetHiddenMessages);
  return dashboard.widgetsOrder.map((key) => {
    const { feature, choice, height } = homeWidgets[key] ?? {};
    if (key === HomeWidgets.Banners && hiddenMessages.length > 0) {
      return null;
    }
    const isShown = (!feature || features[feature]) && (!choice || dashboard[choice]);
    return height && isShown ? <Place key={key} style={{ height }} /> : null;
  });
};

const Place = styled.View(({ theme }) => ({
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
