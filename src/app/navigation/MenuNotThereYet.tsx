import { useState } from 'react';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { Routes } from '@/config/routes';
import { resetBasketState } from '@/features/order/basketSlice';
import { resetOrderState } from '@/features/order/orderSlice';
import { setDropPlanStack } from '@/features/planner/journeyPlannerOperations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { logout } from '@/services/session/logout';
import { useSession } from '@/services/session/useSession';
import { useDispatch } from '@/store/hooks';
import { NotThereYetPage } from './NotThereYet';

const openLogin = () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN });

/** Until there is a menu, customers sign in and out here. */
export const MenuNotThereYet = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { isAuthenticated } = useSession();
  const [isLoading, setIsLoading] = useState(false);

  const signOut = () => {
    setIsLoading(true);
    dispatch(setDropPlanStack(true));
    dispatch(resetBasketState());
    dispatch(resetOrderState());
    dispatch(logout(false, null, () => setIsLoading(false)));
  };

  return (
    <NotThereYetPage>
      {isAuthenticated ? (
        <ActionModal
          modalType="logout"
          accessibilityRole="button"
          accessibilityLabel={formatMessage('menuScreen.logoutButton.sr.text')}
          loading={isLoading}
          shouldWainUntilLoadingEnd
          onAgree={signOut}
        >
          <SecondaryButton>{formatMessage('menuScreen.logoutButton.text')}</SecondaryButton>
        </ActionModal>
      ) : (
        <SecondaryButton onPress={openLogin}>
          {formatMessage('welcomeScreen.login')}
        </SecondaryButton>
      )}
    </NotThereYetPage>
  );
};
