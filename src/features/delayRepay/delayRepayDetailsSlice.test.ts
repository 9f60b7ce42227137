import { createAppStore } from '@/app/store';
import { getNowDate } from '@/model/londonTime';
import { apiGateway } from '@/services/gateway/apiGateway';
import { resetSessionState, setSession } from '@/services/session/sessionSlice';
import {
  addClaim,
  dropTicketType,
  fetchLastUsedCustomerClaimAddress,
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

test('choosing another kind of ticket keeps only the claimant and the day', () => {
  const { dispatch, getState } = withDrafts('A');
  const delayedDate = getNowDate();
  dispatch(setDelayRepayDetails({ delayedDate, id: 7 }));
  dispatch(dropTicketType());
  expect(getDelayRepayDetailsItem(getState())).toMatchObject({
    delayedDate,
    delay: { reason: '' },
  });
  expect(getDelayRepayDetailsItem(getState())).not.toHaveProperty('id');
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
