import { act, renderHook } from '@testing-library/react';
import { emptySaver, type SaverDraft } from './saverForm';
import { useSaverForm } from './useSaverForm';

test('the form keeps the typed text until its parent resets it', () => {
  const storeRailcard = jest.fn<void, [SaverDraft]>();
  const { result, rerender } = renderHook(
    (initialValues: SaverDraft) =>
      useSaverForm({ initialValues, storeRailcard, onSaveDetails: jest.fn() }),
    { initialProps: emptySaver },
  );
  const surname = () => result.current.form.getValues('surname');
  const type = (text: string) => act(() => result.current.form.setValue('surname', text));

  type('Y');
  type('Yo');
  rerender(storeRailcard.mock.calls[0]?.[0] ?? emptySaver);
  expect(surname()).toBe('Yo');
  rerender(emptySaver);
  expect(surname()).toBe('');
});
