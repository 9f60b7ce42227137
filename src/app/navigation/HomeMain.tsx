import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { lazyScreen } from './lazyScreen';
import { NotThereYetPage } from './NotThereYet';

const CommonJourneysWidget = lazyScreen((code) => code.CommonJourneysWidget);

/** Stands in for the dashboard, with the widget that is there already. */
export const HomeMain = () => {
  const { enableCommonJourneysWidget } = useFeatureFlags();
  return (
    <NotThereYetPage hasHeader>
      {enableCommonJourneysWidget && <CommonJourneysWidget />}
    </NotThereYetPage>
  );
};
