import { createAppStore } from '@/app/store';
import { apiGateway } from '@/services/gateway/apiGateway';
import { resetSessionState, setSession } from '@/services/session/sessionSlice';
import { toDelayedDate } from './claimDay';
import { createBlankDraft } from './claimDraft';
import {
  addClaim,
  beginEdit,
  cancelEdit,
  dropTicketType,
  fetchLastUsedCustomerClaimAddress,
  finishEdit,
  getDelayRepayDetailsItem,
  removeClaim,
  setCustomerTickets,
  setDelayRepayDetails,
} from './delayRepayDetailsSlice';

const withDrafts = (...reasons: string[]) => {
  const store = createAppStore();
  reasons.forEach((reason, index) => {
    if (index > 0) {
      store.dispatch(addClaim());
    }
    const delay = { additionalInformation: '', length: null, lengthTitle: '', reason };
    store.dispatch(setDelayRepayDetails({ delay }));
  });
  return store;
};

test.each([
  { removed: 0, editItemNum: 1, shown: 'C' },
  { removed: 2, editItemNum: -1, shown: 'A' },
])(
  'after removing draft $removed, draft $shown is the current one',
  ({ removed, editItemNum, shown }) => {
    const { dispatch, getState } = withDrafts('A', 'B', 'C');
    dispatch(removeClaim(removed));
    expect(getState().delayRepayDetails.editItemNum).toBe(editItemNum);
    expect(getDelayRepayDetailsItem(getState())?.delay.reason).toBe(shown);

    dispatch(setDelayRepayDetails({ id: 'changed' }));
    expect(getState().delayRepayDetails.delayRepayDetails[editItemNum]?.id).toBe(
      editItemNum === -1 ? undefined : 'changed',
    );
  },
);

test('the last draft makes room for a blank one', () => {
  const { dispatch, getState } = withDrafts('A');
  dispatch(removeClaim(0));
  dispatch(setDelayRepayDetails({ claimType: 'delay-repay' }));
  const { delayRepayDetails } = getState().delayRepayDetails;
  expect(delayRepayDetails).toMatchObject([{ claimType: 'delay-repay', delay: { reason: '' } }]);
});

test('who claims is the same for all claims', () => {
  const { dispatch, getState } = withDrafts('A', 'B');
  const customer = { ...createBlankDraft().customer, email: 'ann@passenger.example' };
  dispatch(setDelayRepayDetails({ customer }));
  const { delayRepayDetails } = getState().delayRepayDetails;
  expect(delayRepayDetails.map((draft) => draft.customer)).toEqual([customer, customer]);
});

test('another kind of ticket leaves the claimant, the day, and which claim is edited', () => {
  const { dispatch, getState } = withDrafts('A');
  const edited = {
    delayedDate: toDelayedDate('2026-07-01'),
    id: 'DR-7',
    claimType: 'auto-delay-repay',
    state: 'new',
  } as const;
  dispatch(setDelayRepayDetails({ ...edited, filesAttached: [] }));
  dispatch(dropTicketType());
  const { customer } = createBlankDraft();
  expect(getDelayRepayDetailsItem(getState())).toEqual({
    ...createBlankDraft(),
    ...edited,
    customer,
  });
});

describe('a change that the customer leaves half way', () => {
  test('is undone', () => {
    const { dispatch, getState } = withDrafts('A', 'B');
    const before = getState().delayRepayDetails.delayRepayDetails;
    dispatch(finishEdit());
    dispatch(beginEdit());
    dispatch(dropTicketType());
    dispatch(cancelEdit());
    expect(getState().delayRepayDetails.delayRepayDetails).toEqual(before);
  });

  test('takes the claim with it that was being added', () => {
    const { dispatch, getState } = withDrafts('A', 'B');
    dispatch(finishEdit());
    dispatch(cancelEdit());
    expect(getState().delayRepayDetails.delayRepayDetails).toHaveLength(2);
    dispatch(addClaim());
    dispatch(cancelEdit());
    expect(getState().delayRepayDetails.delayRepayDetails).toHaveLength(2);
  });
});

test('failed requests leave no tickets and no address', async () => {
  const get = jest.spyOn(apiGateway, 'get').mockRejectedValue({ message: 'Network Error' });
  const { dispatch, getState } = createAppStore();
  dispatch(setSession({ id: 12 }));
  await dispatch(setCustomerTickets(12));
  await dispatch(fetchLastUsedCustomerClaimAddress({ customerId: 12 }));
  expect(getState().delayRepayDetails).toMatchObject({
    customerTickets: [],
    customerTicketsLoading: false,
    lastUsedCustomerClaimAddress: null,
    lastUsedCustomerClaimAddressLoading: false,
  });
  expect(get.mock.calls.map(([path]) => path)).toEqual([
    '/delay-repay/fast-track/customer/12/tickets',
    '/delay-repay/claims/customer?customerId=12&oneClickDelayRepay=true&status=new&status=pending&status=approved&status=awaiting-information&status=rejected&claimType=delay-repay&claimType=auto-delay-repay&limit=1&offset=0&sortBy=date&order=desc',
  ]);
});

test('an address that arrives after the sign-out is not kept for the next customer', async () => {
  const address = { postcode: 'BN1 1AA' };
  jest.spyOn(apiGateway, 'get').mockResolvedValue({
    status: 200,
    headers: {},
    data: { result: [{ customer: { address } }] },
  });
  const { dispatch, getState } = createAppStore();
  const held = () => getState().delayRepayDetails.lastUsedCustomerClaimAddress;

  dispatch(setSession({ id: 12 }));
  await dispatch(fetchLastUsedCustomerClaimAddress({ customerId: 12 }));
  expect(held()).toEqual(address);

  const late = dispatch(fetchLastUsedCustomerClaimAddress({ customerId: 12 }));
  dispatch(resetSessionState());
  await late;
  expect(held()).toBeNull();
});
