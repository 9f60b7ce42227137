import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { pressBackButton } from '@/platform/backButton';
import { FormStep, type FormStepProps } from './FormStep';
import { type FormFlow, useFormDraft } from './useFormDraft';

beforeEach(() => startStore());

const open = (props: Partial<FormStepProps>) =>
  openScreen(Routes.REPORT_FAULT_PHOTO, () => (
    <FormStep {...({ title: 'Photos', ...props } as FormStepProps)} />
  ));

test.each([
  ['its title', {}, 'Photos'],
  ['another text', { spokenTitle: 'Add photos' }, 'Add photos'],
  ['a text alone', { title: undefined, spokenTitle: 'Add photos' }, 'Add photos'],
])('a step speaks %s on arrival, once', async (_what, props, name) => {
  await open(props);
  await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('heading', { name })));
  expect(screen.getAllByRole('heading')).toHaveLength(1);
});

test('the arrow can ask first; cross and button are there when they have something to do', async () => {
  const onGoBack = jest.fn();
  const onClose = jest.fn();
  await open({ onGoBack, asksBeforeBack: true, onClose, closeQuestion: 'leave', progress: 0.5 });
  expect(screen.queryByRole('button', { name: /^(Next|Save)/ })).toBeNull();
  await press('Navigate back', 'link');
  expect(onGoBack).not.toHaveBeenCalled();
  await press('Yes, leave');
  await waitFor(() => expect(onGoBack).toHaveBeenCalledTimes(1));
  await act(async () => pressBackButton());
  await press('Yes, leave');
  await waitFor(() => expect(onGoBack).toHaveBeenCalledTimes(2));
  await press('Close form');
  await press('Yes, leave');
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
});

test('the phone’s back button can leave at once, although the arrow asks', async () => {
  const onGoBack = jest.fn();
  await open({ onGoBack, asksBeforeBack: 'arrow' });
  await act(async () => pressBackButton());
  expect(onGoBack).toHaveBeenCalledTimes(1);
});

interface Parameters {
  readonly step?: number;
  readonly mode?: string;
  readonly category: string;
  readonly report: { readonly station: string; readonly text?: string };
}
type Steps = Record<
  | typeof Routes.REPORT_FAULT_PHOTO
  | typeof Routes.REPORT_FAULT_CONTACT
  | typeof Routes.REPORT_FAULT_REVIEW,
  Parameters
>;
const flow = {
  draft: 'report',
  handedOn: ['category'],
  review: Routes.REPORT_FAULT_REVIEW,
  editMode: 'edit',
} as const satisfies FormFlow<Steps>;

const Photo = (props: NativeStackScreenProps<Steps, typeof Routes.REPORT_FAULT_PHOTO>) => {
  const { isEdit, goOn, goToFollowUp } = useFormDraft(props, flow);
  return (
    <FormStep
      title="Photos"
      isEdit={isEdit}
      onNext={() => goOn(Routes.REPORT_FAULT_CONTACT, { text: 'Broken' })}
      onClose={() => goToFollowUp(Routes.REPORT_FAULT_CONTACT)}
    />
  );
};
/** The same step, opened by a review that stays below it. */
const PhotoAboveReview: typeof Photo = (props) => {
  const { goOn } = useFormDraft(props, { ...flow, keepsReview: true });
  return <FormStep title="Photos" onNext={() => goOn(flow.review, { text: 'Broken' })} />;
};
const received = { step: 6 / 9, category: 'station', report: { station: 'York' } };
const handedOn = { category: 'station', report: { station: 'York', text: 'Broken' } };

test.each([
  ['goes on', undefined, /^Next/, Routes.REPORT_FAULT_CONTACT, handedOn],
  ['returns to the review', 'edit', /^Press to save|^Save/, Routes.REPORT_FAULT_REVIEW, handedOn],
])('a step writes its part of the draft and %s', async (_what, mode, button, next, parameters) => {
  await openScreen(Routes.REPORT_FAULT_PHOTO, Photo, { ...received, mode });
  await press(button);
  expect(await waitForScreen(next)).toEqual(parameters);
});

test('the steps below the review get what was changed, and what is handed on only if they have some', async () => {
  const below = [Routes.REPORT_FAULT_CONTACT, Routes.REPORT_FAULT_REVIEW];
  await openScreen(
    Routes.REPORT_FAULT_PHOTO,
    PhotoAboveReview,
    { ...received, mode: 'edit' },
    { below },
  );
  await press(/^Next/);
  expect(await waitForScreen(Routes.REPORT_FAULT_REVIEW)).toEqual(handedOn);
  await goBack();
  expect(await waitForScreen(Routes.REPORT_FAULT_CONTACT)).toEqual({ report: handedOn.report });
});

test('an edit goes on to what depends on the answer', async () => {
  await openScreen(Routes.REPORT_FAULT_PHOTO, Photo, { ...received, mode: 'edit' });
  await press('Close form');
  await press('Yes, close the form');
  const { step, ...others } = received;
  expect(await waitForScreen(Routes.REPORT_FAULT_CONTACT)).toEqual({ ...others, mode: 'edit' });
});
