import { screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { showElement } from '@/app/testing/openScreen';
import { press, user } from '@/app/testing/user';
import { InfoModal } from './InfoModal';

test.each([
  ['a press beside it', () => screen.getByTestId('MODAL_BACKDROP'), ['close']],
  ['its dismiss button', () => screen.getByRole('button', { name: 'Back to the days' }), []],
  [
    'an extra button',
    () => screen.getByRole('button', { name: 'Save the days' }),
    ['save', 'close'],
  ],
  ['a main button', () => screen.getByRole('button', { name: 'Forget' }), ['forget', 'close']],
])('%s closes the sheet', async (_way, target, expected) => {
  const calls: string[] = [];
  await showElement(
    <InfoModal
      content={<Text>Five days</Text>}
      dismissModalText="Back"
      dismissModalSRText="Back to the days"
      additionalBtns={[
        {
          title: 'Save',
          sr: 'Save the days',
          type: 'transparent',
          onPress: () => calls.push('save'),
        },
        { title: 'Forget', type: 'primary', onPress: () => calls.push('forget') },
      ]}
      onClose={() => calls.push('close')}
    >
      <Text>Travel days</Text>
    </InfoModal>,
  );
  expect(screen.queryByText('Five days')).toBeNull();
  await press('Travel days');
  expect(screen.getByText('Five days')).toBeTruthy();
  await user.click(target());
  await waitFor(() => expect(screen.queryByText('Five days')).toBeNull());
  expect(calls).toEqual(expected);
  await waitFor(() =>
    expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Travel days' })),
  );
});
