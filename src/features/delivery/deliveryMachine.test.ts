import { createActor } from 'xstate';
import { Config } from '@/config/Config';
import { apiGateway } from '@/services/gateway/apiGateway';
import { deliveryMachine } from './deliveryMachine';

const get = jest.spyOn(apiGateway, 'get');
const answer = (data: unknown) => ({ status: 200, headers: {}, data });
const options = (...kinds: string[]) =>
  answer({ result: kinds.map((internalName) => ({ internalName })) });

const details = { type: 'ORDER_DETAILS_SET', orderId: '12', deviceToken: 'phone' } as const;
const again = { ...details, type: 'FETCH_DELIVERY_OPTIONS' } as const;
const settle = () => new Promise((resolve) => setTimeout(resolve));

const start = () => {
  const actor = createActor(deliveryMachine).start();
  const read = () => {
    const { value, context } = actor.getSnapshot();
    return [value, context.deliveryOptions.map(({ internalName }) => internalName)];
  };
  return { actor, read };
};

beforeEach(() => get.mockReset().mockResolvedValue(options('e-ticket', 'collect-from-station')));

it('keeps the last list until the next one arrives', async () => {
  const { actor, read } = start();
  actor.send(again);
  expect(read()).toEqual(['awaitingOrderDetails', []]);

  actor.send(details);
  expect(actor.getSnapshot().hasTag('loading')).toBe(true);
  await settle();
  expect(read()).toEqual(['deliveryOptionsReady', ['e-ticket', 'collect-from-station']]);

  get.mockResolvedValue(options('qorb'));
  actor.send({ ...again, orderId: '13' });
  expect(read()).toEqual(['deliveryOptionsPending', ['e-ticket', 'collect-from-station']]);
  // Dropped, as a request is running.
  actor.send({ ...details, orderId: '14' });
  await settle();
  expect(read()).toEqual(['deliveryOptionsReady', ['qorb']]);
  expect(get.mock.calls.map(([path]) => path)).toEqual(
    Array(2).fill(expect.stringMatching(/\/12\b/)),
  );
});

it.each([
  ['without a list', () => get.mockResolvedValue(answer({})), false],
  ['that does not come', () => get.mockRejectedValue({ message: 'Network Error' }), true],
])('has no options after an answer %s', async (_what, prepare, hasFailed) => {
  const { actor, read } = start();
  actor.send(details);
  await settle();
  prepare();
  actor.send(again);
  await settle();
  expect(read()).toEqual(['deliveryOptionsReady', []]);
  expect(actor.getSnapshot().context.hasFailed).toBe(hasFailed);
});

it.each([
  [true, '/delivery/options/12?isEnforcementApplicable=true'],
  [false, '/delivery/options/12'],
])('with enforcement %s it asks for %s', (enableSmartcardEnforcement, path) => {
  jest.replaceProperty(Config, 'enableSmartcardEnforcement', enableSmartcardEnforcement);
  start().actor.send(details);
  expect(get).toHaveBeenCalledWith(path, { headers: { 'x-customer-device': 'phone' } });
});
