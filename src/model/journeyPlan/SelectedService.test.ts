/*
 * Checks that a selected service comes out equal whether built from models or from their JSON, and
 * that seat reservation depends on the legs of its journey.
 */
import { Fare } from './Fare';
import { Journey } from './Journey';
import { aFare, aJourney, aLeg } from './journeyPlanFixtures';
import { SelectedService } from './SelectedService';

it('can be built from models as well as from raw records', () => {
  const [journey, fare] = [aJourney(), aFare()];
  const chosen = new SelectedService({ journey, fare, isCheapest: true });
  // The JSON round trip turns the models into plain records, which the constructor must build back
  // to an equal object.
  expect(chosen).toEqual(new SelectedService(JSON.parse(JSON.stringify(chosen))));
  expect([chosen.journey, chosen.fare]).toEqual([journey, fare]);
  expect([chosen.journey, chosen.fare]).toEqual([expect.any(Journey), expect.any(Fare)]);
});

// One leg must meet all conditions itself: in the third row the train refuses reservations and the
// bus is no train, so the result is false.
it.each([
  ['a train that says nothing', [{ mode: 'Train' }], true],
  ['a train with compulsory reservation', [{ mode: 'Train', reservable: 'Compulsory' }], true],
  [
    'a train without reservation and a bus with it',
    [
      { mode: 'Train', reservable: 'No' },
      { mode: 'Bus', reservable: 'Possible' },
    ],
    false,
  ],
  [
    'a train with counted places',
    [{ mode: 'Train', reservable: 'Compulsory', isCountedPlace: true }],
    false,
  ],
])('offers seats on %s: %#', (_, services, isPossible) => {
  const legs = services.map((serviceDetails) => aLeg({ serviceDetails }));
  const chosen = new SelectedService({ journey: aJourney({ legs }) });
  expect(chosen.checkIsSeatReservationPossible()).toBe(isPossible);
});

it('has no seat reservation without a journey', () => {
  expect(
    new SelectedService({ fare: { id: 'fare' } }).checkIsSeatReservationPossible(),
  ).toBeFalsy();
});
