/*
 * Renders two rows in a small stateful host against a fake back end, and checks what a live
 * service row shows, speaks and hands on when pressed. The host swaps a pressed row's train for a
 * later one while the row keeps its key, so the tests can see whether anything of the old train
 * stays behind. The clock is mocked where the spoken countdown matters.
 */
import { screen } from '@testing-library/react';
import { useState } from 'react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press } from '@/app/testing/user';
import { aLiveLeg, aLiveService, at, momentAt } from '@/model/live/liveFixtures';
import { CommonJourneyCollapsibleItem, type SelectedService } from './CommonJourneyCollapsibleItem';

const backend = startBackend();
const outlookPath = '/departure-boards/service-outlook';

/**
 * The same id goes to the service and its single leg. Two calls with one departure time thus give
 * trains that differ by id alone.
 */
const leaving = (departure: string, id: string) =>
  aLiveService({ id }, [
    aLiveLeg({ id, scheduledTime: { departure: at(departure), arrival: at('11:00') } }),
  ]);
const select = jest.fn<void, [SelectedService]>();

/** A press on a row puts the next train there. */
const Rows = () => {
  const [services, setServices] = useState([leaving('10:00', '1'), leaving('10:00', '2')]);
  return services.map((service, index) => (
    <CommonJourneyCollapsibleItem
      // biome-ignore lint/suspicious/noArrayIndexKey: the row stays while its train changes
      key={index}
      service={service}
      realtimeJourney={{ from: { name: 'Guildford' }, to: { name: 'London Waterloo' } }}
      generatedTime={at('09:30')}
      itemKey={index}
      totalItems={services.length}
      onServiceSelect={(selected) => {
        select(selected);
        // `with` returns a copy, so React sees a new array and draws again.
        setServices((shown) => shown.with(index, leaving('10:30', '3')));
      }}
    />
  ));
};

// The success is registered for one use over a lasting 500. Both rows showing 8 coaches after one
// request proves that they share the answer, and the 10:30 train then meets the 500.
test('trains with the same stations and times share one outlook, the next has its own', async () => {
  const outlook = { serviceId: 'T1', avgLoading: 45, length: 8 };
  backend.faults.add({ path: outlookPath, status: 500 });
  backend.faults.add({ path: outlookPath, body: { services: [outlook] }, times: 1 });
  await showElement(<Rows />);
  expect(await screen.findAllByText(/8 coaches/)).toHaveLength(2);
  expect(backend.received(`POST ${outlookPath}`)).toHaveLength(1);

  await press(/^Service 2of2: .*Usually plenty of seats available/, 'link');
  expect(select).toHaveBeenCalledWith({ ...leaving('10:00', '2'), departure: outlook });
  expect(screen.getByRole('link', { name: /^Service 2of2/ }).textContent).not.toContain('coaches');
});

test.each([
  ['09:55', /, in 6 mins, Scheduled/],
  ['10:05', /, departed, Scheduled/],
])('at %s the train at 10:00 is spoken of as it is', async (now, words) => {
  // The clock is fixed before the first render, while `generatedTime` stays 09:30 in both cases,
  // so the change in wording comes from the clock.
  jest.spyOn(Date, 'now').mockReturnValue(momentAt(now).getTime());
  await showElement(<Rows />);
  expect(await screen.findAllByRole('link', { name: words })).toHaveLength(2);
});
