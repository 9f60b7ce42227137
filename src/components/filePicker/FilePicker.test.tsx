import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ComponentProps, useEffect, useState } from 'react';
import { savePhoto } from '@/platform/photoCollection';
import { FilePicker } from './FilePicker';
import { addFile, type FileRecord, removeFile, shortenDocumentName } from './fileRecords';

// jsdom cannot resize pictures.
jest.mock('@/platform/fitPicture', () => ({ fitPicture: async (picture: unknown) => picture }));
jest.mock('@/platform/photoCollection', () => ({ savePhoto: jest.fn() }));

const picture = new File(['picture'], 'ticket.png', { type: 'image/png' });
const pdf = new File(['pdf'], 'letter.pdf', { type: 'application/pdf' });

beforeAll(() => {
  let count = 0;
  URL.createObjectURL = () => {
    count += 1;
    return `blob:${count}`;
  };
  // jsdom never loads pictures, so their size is made up.
  Object.defineProperty(Image.prototype, 'src', {
    set(this: HTMLImageElement) {
      queueMicrotask(() => this.onload?.(new Event('load')));
    },
  });
});

type Props = Partial<ComponentProps<typeof FilePicker>>;

const Form = ({ note, ...props }: Props & { note: (files: readonly FileRecord[]) => void }) => {
  const [value, setValue] = useState<readonly FileRecord[]>([]);
  useEffect(() => note(value), [note, value]);
  return (
    <FilePicker
      value={value}
      onFileAdd={(file) => setValue(addFile(value, file))}
      onFileRemove={(file) => setValue((before) => removeFile(before, file))}
      {...props}
    />
  );
};

const renderForm = (props: Props = {}) => {
  const user = userEvent.setup();
  const note = jest.fn<void, [readonly FileRecord[]]>();
  render(<Form note={note} {...props} />);
  const trigger = () => screen.getByRole('button', { name: /^Upload/ });
  /** Answers the browser's file dialog with the file; without one, the dialog is cancelled. */
  const pick = async (source: string, file?: File) => {
    await user.click(trigger());
    await user.click(await screen.findByRole('button', { name: source }));
    const input = await waitFor(() => {
      const found = document.querySelector<HTMLInputElement>('input[type=file]');
      if (!found) throw new Error('No file dialog');
      return found;
    });
    if (file) await user.upload(input, file);
    else act(() => void input.dispatchEvent(new Event('cancel')));
  };
  return { user, trigger, pick, getFiles: () => note.mock.lastCall?.[0] ?? [] };
};
const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

test('by default the picker takes one picture, and another after that is removed', async () => {
  const { user, trigger, pick, getFiles } = renderForm();
  await pick('Use photo library', picture);
  await isClosed();
  expect(getFiles()).toEqual([
    { name: 'ticket.png', type: 'image/png', uri: expect.stringMatching(/^blob:/) },
  ]);
  expect(trigger().getAttribute('aria-label')).toMatch(/maximum images reached.*1 image selected/);
  expect(trigger().getAttribute('aria-disabled')).toBe('true');

  await user.click(screen.getByRole('button', { name: 'Image 1, press to remove' }));
  expect(getFiles()).toEqual([]);
  expect(trigger().getAttribute('aria-disabled')).not.toBe('true');
});

test('a cropped picture includes its data', async () => {
  const { pick, getFiles } = renderForm({ cropEnabled: true, cropWidth: 182, cropHeight: 225 });
  await pick('Use camera', picture);
  await isClosed();
  expect(getFiles()[0]).toMatchObject({ name: 'ticket.png', data: btoa('picture') });
});

test.each([
  [true, 0],
  [false, 1],
])(
  'with isPrivate %s a photo goes %d times into the phone’s collection',
  async (isPrivate, times) => {
    jest.mocked(savePhoto).mockClear();
    const { pick, getFiles } = renderForm({ isPrivate });
    await pick('Use camera', picture);
    await isClosed();
    expect(getFiles()).toHaveLength(1);
    expect(savePhoto).toHaveBeenCalledTimes(times);
  },
);

test('a photo that takes a while joins what was picked meanwhile', async () => {
  const { user, trigger, getFiles } = renderForm({ max: 5 });
  await user.click(trigger());
  await user.click(await screen.findByRole('button', { name: 'Use photo library' }));
  await user.click(screen.getByRole('button', { name: 'PDF document' }));
  const getInputs = () => document.querySelectorAll<HTMLInputElement>('input[type=file]');
  await waitFor(() => expect(getInputs()).toHaveLength(2));
  const [slow, fast] = getInputs();
  await user.upload(fast as HTMLInputElement, pdf);
  await screen.findByText('letter.pdf');
  await user.upload(slow as HTMLInputElement, picture);
  await waitFor(() => expect(getFiles()).toHaveLength(2));
});

test('a document shows its name', async () => {
  const { pick, getFiles } = renderForm({ max: 5 });
  expect(screen.getByText('Upload images')).toBeTruthy();
  await pick('PDF document', pdf);
  expect(await screen.findByText('letter.pdf')).toBeTruthy();
  expect(getFiles()[0]).toMatchObject({ name: 'letter.pdf', type: 'application/pdf' });
});

test.each([
  ['Use camera', {}, false],
  ['PDF document', {}, true],
  ['Use camera', { cropEnabled: true, cropWidth: 182, cropHeight: 225 }, true],
])('"%s" cancelled with %j: sources stay open %s', async (source, props, staysOpen) => {
  const { pick, getFiles } = renderForm(props);
  await pick(source);
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(!!screen.queryByRole('dialog')).toBe(staysOpen);
  expect(getFiles()).toEqual([]);
});

test('a full picker without onFileRemove stays enabled', () => {
  const value = [{ name: 'a.png', type: 'image/png', uri: 'a' }];
  const { trigger } = renderForm({ value, onFileRemove: undefined });
  expect(trigger().getAttribute('aria-disabled')).not.toBe('true');
  expect(screen.queryByRole('button', { name: /press to remove/ })).toBeNull();
});

test('removing a file leaves another of the same name', () => {
  const [one, two, other] = ['a', 'a', 'b'].map((name, at) => ({ name, type: '', uri: `${at}` }));
  const files = [one, two, other] as FileRecord[];
  expect(removeFile(files, files[0] as FileRecord)).toEqual([two, other]);
});

test.each([
  ['Thirty characters, not one more', 'Thirty characters, not one more'],
  [
    'Letter from the doctor about my knees and other things.pdf',
    'Letter from the doctor about my.pdf',
  ],
  [`${'x'.repeat(37)} letter.pdf`, `${'x'.repeat(35)}.pdf`],
])('the name "%s" is shown as "%s"', (name, shown) => {
  expect(shortenDocumentName(name)).toBe(shown);
});
