/*
 * Follows the carbon saving from the press on its link to the screen that explains it, and checks
 * two parts on their own. The first test goes through the real calculation and the real target
 * screen, so its numbers depend on the configured coefficients. The other two hand in ready-made
 * strings and look only at what is shown.
 */
import { render, screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { press } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { aFare } from '@/model/journeyPlan/journeyPlanFixtures';
import { CarbonCarousel } from './CarbonCarousel';
import { CarbonInfo } from './CarbonInfo';
import { JourneyInfoCarbonCalculator } from './JourneyInfoCarbonCalculator';
import { PlanCarbonInfo } from './PlanCarbonInfo';

/**
 * One degree of latitude apart on the same meridian, which the calculation turns into 69.4968
 * miles, shown as 69.50.
 */
const south = { name: 'South', latitude: 51, longitude: -1 };
const north = { name: 'North', latitude: 52, longitude: -1 };

test('a press on the carbon saving opens its explanation', async () => {
  const fare = aFare({ origin: south, destination: north });
  const screens = { [Routes.PLAN_CARBON_INFO]: PlanCarbonInfo };
  await showElement(<JourneyInfoCarbonCalculator fare={fare} />, { screens });
  await press(/^10.65 kg CO2e saving/, 'link');
  expect(
    screen.getByText('CO2e emissions for this 69.50 mile journey between South and North:'),
  ).toBeTruthy();
  // The two amounts differ by the saving named in the link: 15.62 - 4.97 = 10.65.
  expect(screen.getByText('4.97 kg CO2e')).toBeTruthy();
  expect(screen.getByText('15.62 kg CO2e')).toBeTruthy();
  await press('EPA Carbon Calculator', 'link');
  expect(screen.getByRole('button', { name: 'Yes, open' })).toBeTruthy();
});

test('nothing is rendered without a saving, unless one is passed in', () => {
  const { container, rerender } = render(<CarbonInfo />);
  expect(container.textContent).toBe('');
  rerender(<CarbonInfo overrideSavedCO2e="3.20" />);
  expect(container.textContent).toContain('You will save 3.20kg CO2e');
});

test.each([
  [
    { phone: '24.40', washingMachine: '0.73', tv: '2.33', kettle: '4.26', bulb: '26.67' },
    ['24 smartphones', '2.33 hours of TV', '4.26 kettles', '27 hours'],
  ],
  [
    { phone: '10.00', washingMachine: '10.50', tv: '0.99', kettle: '1.00', bulb: '226.52' },
    ['10.00 smartphones', '11 times', '1.00 kettles', '227 hours'],
  ],
])('%o is shown as %o', (figures, subtitles) => {
  render(<CarbonCarousel {...figures} microwave="0.49" />);
  expect(
    screen
      .getAllByText(/^[\d.]+ (smartphones|times|hours|kettles)/)
      .map(({ textContent }) => textContent),
  ).toEqual(subtitles);
});
