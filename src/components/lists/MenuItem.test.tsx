/*
 * Presses a rendered row and checks what follows: an ordinary row sends its analytics event before
 * it runs `onPress`, while a section title stays inert even with a handler.
 */
import { screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { user } from '@/app/testing/user';
import * as productAnalytics from '@/services/telemetry/useMixpanel';
import { MenuItem } from './MenuItem';

test('a row records the option by its visible label, then acts', async () => {
  const track = jest.spyOn(productAnalytics, 'mixpanelTrackEvent').mockReturnValue();
  // The check runs at the moment `onPress` is called, so it is about the order and not merely
  // about the event being sent.
  const act = jest.fn(() => expect(track).toHaveBeenCalledWith('Seats - Menu Option - Clicked'));
  await showElement(<MenuItem label="Seats" srLabel="Your seats" isNewFeature onPress={act} />);
  screen.getByText('New');
  await user.click(screen.getByRole('link', { name: 'Your seats, new option' }));
  expect(act).toHaveBeenCalledTimes(1);
});

test('a section title cannot be pressed', async () => {
  const act = jest.fn();
  await showElement(<MenuItem label="Seats" isSectionTitle onPress={act} />);
  await user.click(screen.getByText('Seats'));
  expect(act).not.toHaveBeenCalled();
});
