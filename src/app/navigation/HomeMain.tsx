import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useLaterCode } from '../useLaterCode';
import { NotThereYetPage } from './NotThereYet';

/** Stands in for the dashboard, with the widget that is there already. */
export const HomeMain = () => {
  const { enableCommonJourneysWidget } = useFeatureFlags();
  // Does not ask for the code, which would hold up the first screen: `AppInitializer` does, afterwards.
  const CommonJourneysWidget = useLaterCode()?.CommonJourneysWidget;
  return (
    <NotThereYetPage hasHeader>
      {enableCommonJourneysWidget && CommonJourneysWidget && <CommonJourneysWidget />}
    </NotThereYetPage>
  );
};
