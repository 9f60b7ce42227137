import { DRClaimSortBy, DRClaimStatus } from '@/config/delayRepay';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getPreviousClaims } from './requests';

const { PENDING, REJECTEd } = DRClaimStatus;

const cases: readonly { query: string; ask: () => Promise<unknown> }[] = [
  {
    query:
      'status=new&status=new&status=pending&status=approved&status=awaiting-information&status=rejected' +
      '&status=auto-rejected&status=auto-expired&claimType=delay-repay&claimType=auto-delay-repay' +
      '&sortBy=date&order=desc',
    ask: () => getPreviousClaims(7),
  },
  {
    query:
      'status=new&status=pending&status=rejected&status=auto-rejected&page=2&sortBy=refundAmount&order=asc',
    ask: () => getPreviousClaims(7, [], [PENDING, REJECTEd], DRClaimSortBy.LOWEST, 2),
  },
];

test.each(cases)('asks for earlier claims with $query', async ({ query, ask }) => {
  const get = jest
    .spyOn(apiGateway, 'get')
    .mockResolvedValue({ status: 200, headers: {}, data: { result: [] } });
  await ask();
  expect(get.mock.lastCall?.[0]).toBe(
    `/delay-repay/claims/customer?customerId=7&oneClickDelayRepay=true&${query}`,
  );
});
