import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { aFare } from '@/model/journeyPlan/journeyPlanFixtures';
import { CarbonCarousel } from './CarbonCarousel';
import { CarbonInfo } from './CarbonInfo';
import { JourneyInfoCarbonCalculator } from './JourneyInfoCarbonCalculator';
import { PlanCarbonInfo } from './PlanCarbonInfo';

const Stack = createNativeStackNavigator<PlanParameters>();

const south = { name: 'South', latitude: 51, longitude: -1 };
const north = { name: 'North', latitude: 52, longitude: -1 };

test('the saving of a fare leads to how it is worked out', async () => {
  const fare = aFare({ origin: south, destination: north });
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={Routes.PLAN_RESULTS}>
          {() => <JourneyInfoCarbonCalculator fare={fare} />}
        </Stack.Screen>
        <Stack.Screen name={Routes.PLAN_CARBON_INFO} component={PlanCarbonInfo} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await userEvent.click(screen.getByRole('link', { name: /^10.65 kg CO2e saving/ }));
  expect(
    screen.getByText('CO2e emissions for this 69.50 mile journey between South and North:'),
  ).toBeTruthy();
  expect(screen.getByText('4.97 kg CO2e')).toBeTruthy();
  expect(screen.getByText('15.62 kg CO2e')).toBeTruthy();
  await userEvent.click(screen.getByRole('link', { name: 'EPA Carbon Calculator' }));
  expect(screen.getByRole('button', { name: 'Yes, open' })).toBeTruthy();
});

test('without a saving nothing is shown, unless one is given', () => {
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
