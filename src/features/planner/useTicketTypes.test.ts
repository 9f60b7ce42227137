import { renderHook, waitFor } from '@testing-library/react';
import { apiGateway } from '@/services/gateway/apiGateway';
import { useTicketTypes } from './useTicketTypes';

const get = jest.spyOn(apiGateway, 'get').mockImplementation(async (path) => ({
  status: 200,
  headers: {},
  data: { result: { code: path.slice(-3) } },
}));

it.each([
  [undefined, undefined, 0],
  [[], [], 0],
  [['SDS', 'SDR', 'SDS'], [{ code: 'SDS' }, { code: 'SDR' }], 2],
])('reads each ticket type of %j once', async (codes, expected, requests) => {
  get.mockClear();
  const { result } = renderHook(() => useTicketTypes(codes));
  await waitFor(() => expect(result.current.ticketTypes).toEqual(expected));
  expect(get).toHaveBeenCalledTimes(requests);
});
