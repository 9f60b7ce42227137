import { act, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press } from '@/app/testing/user';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Routes } from '@/config/routes';
import { crashReporting } from '@/platform/vendors/crashReporting';
import { navigate, navigationReference } from '@/services/navigation';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch } from '@/store/handle';
import { useTask } from './useTask';

startBackend();
const save = jest.fn<Promise<string>, []>();
const onDone = jest.fn();
const onFailed = jest.fn();
let answer: Record<'resolve' | 'reject', (outcome: string) => void>;

beforeEach(() => {
  jest.resetAllMocks();
  save.mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answer = { resolve, reject };
      }),
  );
});

const SaveButton = (follow: Parameters<typeof useTask<[], string>>[1]) => {
  const { run, isRunning } = useTask(save, follow);
  return (
    <>
      <PrimaryButton onPress={() => run()}>Save</PrimaryButton>
      {isRunning && <Text>Busy</Text>}
    </>
  );
};

const settle = (end: () => void) => act(async () => end());

test('a press counts once until the task and what follows have ended', async () => {
  await showElement(<SaveButton onDone={onDone} onFailed={onFailed} />);
  await press('Save');
  await press('Save');
  expect(save).toHaveBeenCalledTimes(1);
  screen.getByText('Busy');
  await settle(() => answer.resolve('saved'));
  expect(onDone).toHaveBeenCalledWith('saved', []);
  expect(screen.queryByText('Busy')).toBeNull();
  await press('Save');
  expect(save).toHaveBeenCalledTimes(2);
});

test('a failure ends the task, and whoever handles it is told', async () => {
  await showElement(<SaveButton onDone={onDone} onFailed={onFailed} />);
  await press('Save');
  await settle(() => answer.reject('failure'));
  expect(onFailed).toHaveBeenCalledWith('failure', []);
  expect(onDone).not.toHaveBeenCalled();
  expect(screen.queryByText('Busy')).toBeNull();
});

test('what nobody handles is reported: a failure, and a fault in what follows', async () => {
  const report = jest.spyOn(crashReporting, 'captureException').mockImplementation();
  await showElement(<SaveButton />);
  await press('Save');
  await settle(() => answer.reject('failure'));
  expect(report).toHaveBeenLastCalledWith('failure', undefined);

  onDone.mockRejectedValue('fault');
  await showElement(<SaveButton onDone={onDone} onFailed={onFailed} />);
  await press('Save');
  await settle(() => answer.resolve('saved'));
  expect(report).toHaveBeenLastCalledWith('fault', undefined);
  expect(onFailed).not.toHaveBeenCalled();
  expect(screen.queryByText('Busy')).toBeNull();
});

test.each([
  ['the sign-in has expired', () => dispatch(resetSessionState({ isUnasked: true })), false, 1],
  ['the customer has signed out', () => dispatch(resetSessionState()), false, 0],
  ['its screen has been closed', () => navigationReference.goBack(), false, 0],
  ['another screen is in front', () => navigate(Routes.LOGIN), false, 1],
  ['another screen is in front of a step', () => navigate(Routes.LOGIN), true, 0, 1],
])(
  'when %s, what follows is dropped unless it still matters',
  async (_, leave, isStep, calls, failures = calls) => {
    for (const end of ['resolve', 'reject'] as const) {
      await signIn('new@passenger.example');
      await showElement(<SaveButton onDone={onDone} onFailed={onFailed} isStep={isStep} />, {
        below: [Routes.WELCOME],
      });
      await press('Save');
      await act(async () => leave());
      await settle(() => answer[end]('outcome'));
    }
    expect(onDone).toHaveBeenCalledTimes(calls);
    expect(onFailed).toHaveBeenCalledTimes(failures);
  },
);

test('what was begun after the sign-in had expired is not told to another customer', async () => {
  await signIn('new@passenger.example');
  await act(async () => dispatch(resetSessionState({ isUnasked: true })));
  await showElement(<SaveButton onDone={onDone} />);
  await press('Save');
  await signIn('claims@passenger.example');
  await settle(() => answer.resolve('saved'));
  expect(onDone).not.toHaveBeenCalled();
});

/** Its button goes as soon as the task has begun. */
const Passing = () => {
  const [isLeft, setIsLeft] = useState(true);
  return isLeft ? (
    <View onPointerUp={() => setTimeout(() => setIsLeft(false))}>
      <SaveButton onDone={onDone} />
    </View>
  ) : (
    <Text>Saved</Text>
  );
};

test('what was done may take its own button away', async () => {
  await showElement(<Passing />);
  await press('Save');
  await screen.findByText('Saved');
  await settle(() => answer.resolve('saved'));
  expect(onDone).toHaveBeenCalledTimes(1);
});
