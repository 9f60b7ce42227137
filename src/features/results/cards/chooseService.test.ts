import { createAppStore } from '@/app/store';
import { aFare, aService } from '@/model/journeyPlan/journeyPlanFixtures';
import { chooseService } from './chooseService';

test('a double tap on an outward service does not order the return service that appears under it', () => {
  createAppStore();
  jest.useFakeTimers();
  const sent: string[] = [];
  const context: { outboundService?: never } = {};
  const search = {
    getSnapshot: () => ({ context, hasTag: () => false, matches: () => true }),
    send: ({ type, outboundService }: { type: string; outboundService: never }) => {
      sent.push(type);
      context.outboundService ??= outboundService;
    },
  };
  const tap = () =>
    chooseService(search as never, {
      service: aService(),
      fare: aFare(),
      isCheapest: true,
      serviceNumber: 1,
      ...context,
    });

  tap();
  tap();
  expect(sent).toEqual(['OUTBOUND_SERVICE_SELECTED']);
  jest.advanceTimersByTime(300);
  tap();
  expect(sent).toEqual(['OUTBOUND_SERVICE_SELECTED', 'RETURN_SERVICE_ORDERED']);
});
