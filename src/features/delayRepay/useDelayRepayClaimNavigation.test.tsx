import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import { openScreen, Placeholder } from '@/app/testing/openScreen';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { setSession } from '@/services/session/sessionSlice';
import { dispatch } from '@/store/handle';
import { setLastUsedCustomerClaimAddress } from './delayRepayDetailsSlice';
import { navigateToDRClaim } from './useDelayRepayClaimNavigation';

const {
  TABS_NAVIGATION,
  DELAY_REPAY_CLAIM_NAVIGATION,
  DELAY_REPAY_CLAIMS,
  DELAY_REPAY_CLAIM_CUSTOMER_DETAILS,
  DELAY_REPAY_CLAIM_MANUALLY_ADDRESS,
  DELAY_REPAY_CLAIM_ADDRESS_SELECTION,
  DELAY_REPAY_CLAIM_DATE_SELECTION,
} = Routes;

const Claim = createNativeStackNavigator();
const claimScreens = [
  DELAY_REPAY_CLAIM_CUSTOMER_DETAILS,
  DELAY_REPAY_CLAIM_MANUALLY_ADDRESS,
  DELAY_REPAY_CLAIM_ADDRESS_SELECTION,
  DELAY_REPAY_CLAIM_DATE_SELECTION,
  DELAY_REPAY_CLAIMS,
];
const ClaimNavigation = () => (
  <Claim.Navigator>
    {claimScreens.map((name) => (
      <Claim.Screen key={name} name={name} component={Placeholder} />
    ))}
  </Claim.Navigator>
);

const address = { line1: '1 High St', line2: '', line3: '', town: '', postcode: 'E1', country: '' };
const getClaimScreens = () =>
  navigationReference
    .getRootState()
    ?.routes.at(-1)
    ?.state?.routes.map(({ name }) => name);

it.each([
  ['a guest', undefined, [DELAY_REPAY_CLAIM_CUSTOMER_DETAILS]],
  ['a customer without an address', [], [DELAY_REPAY_CLAIM_MANUALLY_ADDRESS]],
  [
    'a customer who has claimed before',
    [{ id: '1' }],
    [DELAY_REPAY_CLAIM_ADDRESS_SELECTION, DELAY_REPAY_CLAIM_DATE_SELECTION],
  ],
])('starts at the first screen that %s needs', async (_who, addresses, screens) => {
  if (addresses) {
    dispatch(setSession({ id: 7, addresses }));
  }
  dispatch(setLastUsedCustomerClaimAddress(address));
  await openScreen(TABS_NAVIGATION, Placeholder, undefined, {
    below: [],
    screens: { [DELAY_REPAY_CLAIM_NAVIGATION]: ClaimNavigation },
  });
  await act(async () => navigateToDRClaim());
  expect(getClaimScreens()).toEqual(screens);

  await act(async () =>
    navigationReference.navigate(DELAY_REPAY_CLAIM_NAVIGATION, { screen: DELAY_REPAY_CLAIMS }),
  );
  await act(async () => navigateToDRClaim());
  expect(getClaimScreens()).toEqual(screens);
  expect(navigationReference.getRootState()?.routes).toHaveLength(2);
});
