import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/layout/Screen';
import { BodyText } from '@/components/text/presets';
import { Config } from '@/config/Config';
import { DRClaimSortBy, DRClaimStatus, DRClaimType } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import type { ClaimScreenProps, ClaimsFilter } from '../wizard/claimParameters';
import { ClaimsList } from './ClaimsList';
import type { ClaimsSelection } from './useClaims';

const getSelection = ({ claimTypes, statuses, sortBy }: ClaimsFilter): ClaimsSelection => ({
  claimTypes: Config.isHVL ? [] : (claimTypes ?? Object.values(DRClaimType)),
  statuses: statuses ?? Object.values(DRClaimStatus),
  sortBy: sortBy ?? DRClaimSortBy.NEWEST,
});

type DelayRepayClaimsProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIMS>;

/** How the customer's claims stand, and what is to be decided on automatic ones. */
export const DelayRepayClaims = ({ route }: DelayRepayClaimsProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, customerId } = useSession();
  const params: ClaimsFilter = route.params ?? {};
  const selection = getSelection(params);

  const onLoginPress = () =>
    navigate(Routes.AUTH_NAVIGATION, {
      screen: Routes.LOGIN,
      params: {
        redirectData: [
          Routes.DELAY_REPAY_CLAIM_NAVIGATION,
          { screen: Routes.DELAY_REPAY_CLAIMS, params: { ...params }, initial: true },
        ],
      },
    });

  return (
    <Screen
      title={formatMessage('drClaimsScreen.title')}
      titleSRLabel={formatMessage('drClaimsScreen.sr.title')}
      hasOwnScroll
    >
      {isAuthenticated && customerId ? (
        <ClaimsList
          key={JSON.stringify([customerId, selection])}
          customerId={customerId}
          selection={selection}
          isFiltered={params.statuses !== undefined}
        />
      ) : (
        <SignIn>
          <BodyText>{formatMessage('drClaimsScreen.loginToView')}</BodyText>
          <PrimaryButton onPress={onLoginPress}>
            {formatMessage('screens.login.loginButton.title')}
          </PrimaryButton>
        </SignIn>
      )}
    </Screen>
  );
};

const SignIn = styled.View(({ theme }) => ({ gap: theme.margins.lg, padding: theme.paddings.md }));
