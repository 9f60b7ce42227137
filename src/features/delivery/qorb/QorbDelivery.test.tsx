import { screen, waitFor } from '@testing-library/react';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { Delivery } from '../Delivery';

jest.mock('../createAlerts', () => ({ createAlerts: jest.fn() }));
// jsdom cannot resize pictures.
jest.mock('@/platform/fitPicture', () => ({ fitPicture: async (picture: unknown) => picture }));

const backend = startBackend();
const checkout = /^Proceed to checkout/;

const open = async (email?: string) => {
  if (email) {
    await signIn(email);
  }
  await orderToPay('station');
  await openScreen(Routes.PLAN_DELIVERY, Delivery, undefined, { around: PlanStack });
  await screen.findByRole('radio', { name: 'qorb', checked: true });
};

const photo = new File([], 'me.jpg', { type: 'image/jpeg' });
const brokenPhoto = new File([], 'broken.jpg', { type: 'image/jpeg' });

const pickPhoto = async (file: File) => {
  await press(/^Upload/);
  await press('Use photo library');
  const input = await waitFor(() => {
    const found = document.querySelector<HTMLInputElement>('input[type=file]');
    if (!found) throw new Error('There is no file dialog.');
    return found;
  });
  await user.upload(input, file);
};

beforeAll(() => {
  // The first bytes of a JPEG picture.
  URL.createObjectURL = (file) => `data:image/jpeg;base64,/9j/#${(file as File).name}`;
  // jsdom never loads pictures, so their size is made up.
  Object.defineProperties(Image.prototype, {
    naturalWidth: { value: 600 },
    naturalHeight: { value: 800 },
    src: {
      set(this: HTMLImageElement, address: string) {
        const event = address.endsWith(brokenPhoto.name) ? 'error' : 'load';
        queueMicrotask(() => this[`on${event}`]?.(new Event(event)));
      },
    },
  });
});

const enterHolder = async () => {
  await press(/^Title/, 'radiogroup');
  await press('Ms', 'radio');
  await press('Or enter address manually', 'link');
  await fillIn(/Address line 1;/, '1 Mill Lane');
  await fillIn(/Town/, 'York');
  await fillIn(/Enter Postcode;/, 'YO24 1AB');
};

const getPutHolders = () =>
  backend
    .received(/^PUT \/orders/)
    .map(({ body }) => (body as { passengers: object[] }).passengers[0]);

test('the first mobile ticket takes a photo and its holder, who are kept', async () => {
  const { id } = await signIn('new@passenger.example');
  await open();
  await press(checkout);
  expect((await screen.findByRole('alertdialog')).textContent).toBe('Please, upload a photo.OK');
  await press('OK');

  await pickPhoto(photo);
  await waitFor(() => expect(backend.world.holderPhotos.of(id)).toBeTruthy());
  await enterHolder();
  await press(checkout);
  await waitForScreen(Routes.PLAN_PAYMENT);
  const photocardNumber = `QUAVKV${id}`;
  expect(getPutHolders()).toMatchObject([
    { photocardDetails: { photocardNumber, linkCard: true, cardHolder: { lastName: 'Newell' } } },
    { photocardDetails: { photocardNumber, linkCard: false } },
  ]);
  expect(backend.world.photocards.find(id, photocardNumber)?.cardHolder.firstName).toBe('Nora');
});

test.each([
  ['of another kind', new File([], 'me.gif', { type: 'image/gif' }), /JPEG or PNG/],
  ['broken', brokenPhoto, /cannot be read/],
  ['refused as too large', photo, /too large/],
])('a photo that is %s gets a clear answer', async (_fault, file, answer) => {
  backend.faults.add({ method: 'POST', path: /^\/qorbs/, status: 413 });
  await open('new@passenger.example');
  await pickPhoto(file);
  expect((await findAlert('Error')).textContent).toMatch(answer);
});

test('a photo in use that cannot be read keeps nobody from paying', async () => {
  backend.faults.add({ method: 'GET', path: /^\/qorbs\/\d+\/image/, drop: true });
  await open('tickets@passenger.example');
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Upload/ })).toBeNull());
  await press(checkout);
  await waitForScreen(Routes.PLAN_PAYMENT);
});

describe('a customer with a photocard', () => {
  beforeEach(() => open('tickets@passenger.example'));

  test('goes straight on', async () => {
    expect(screen.getByDisplayValue('Mr Tom Tickner')).toBeTruthy();
    expect(screen.getByDisplayValue('14 Station Road, Ashford, TN23 1PP')).toBeTruthy();
    expect(screen.queryByRole('button', { name: /press to remove/ })).toBeNull();
    await press(checkout);
    await waitForScreen(Routes.PLAN_PAYMENT);
    expect(getPutHolders()).toMatchObject([{ photocardDetails: { linkCard: false } }]);
    expect(backend.received(/^PATCH/)).toEqual([]);
  });

  test('can change it, and keeps what was entered when that fails', async () => {
    await press('Edit', 'link');
    await fillIn(/Surname/, 'Tanner');
    backend.faults.add({ method: 'PATCH', path: /photocard/, drop: true, times: 1 });
    await press('Save', 'link');
    expect((await findAlert('Error')).textContent).toContain('error with the network');
    await press('OK');
    await press('Save', 'link');
    expect(await screen.findByDisplayValue('Mr Tom Tanner')).toBeTruthy();
  });

  test('is told why a photo in use stays', async () => {
    // With a season ticket on the phone, the photo cannot even be removed.
    backend.faults.add({ path: /^\/qorbs\/\d+\/tickets$/, body: [] });
    await open('tickets@passenger.example');
    await press('Edit', 'link');
    await press(/press to remove/);
    await pickPhoto(photo);
    expect((await screen.findByRole('alertdialog')).textContent).toMatch(/My Preferences/);
  });
});
