import { startBackend } from '@/app/testing/startBackend';
import { createTestClient } from './testClient';
import { readyPhoto } from './world/holderPhotos';

const backend = startBackend();
const CUSTOMER = 100006;
const RAILCARDS = `/digital-railcards/${CUSTOMER}/railcards`;

const signIn = () => {
  const { accessToken } = backend.world.tokens.issue(CUSTOMER);
  const client = createTestClient(backend.url, accessToken);
  const hosted = (step: string, id: number) =>
    client.post(
      `/payments/railcards/pay360/hosted/${step}/ref-rc-${id}/${id}?X-Brand-ID=kelvora&X-Customer-Token=${accessToken}`,
    );
  const find = async (id: number) => {
    const { data } = await client.get(RAILCARDS);
    return data.find((railcard: { id: number }) => railcard.id === id);
  };
  return { client, hosted, find };
};

const fillForm = (texts: Record<string, string>, ...photos: string[]) => {
  const form = new FormData();
  const all = {
    channel: 'app',
    railcardExpirationLength: '1Y',
    primaryTitle: 'Mx',
    primaryFirstName: 'Robin',
    primaryLastName: 'Railton',
    ...texts,
  };
  for (const [name, text] of Object.entries(all)) {
    form.append(name, text);
  }
  for (const photo of photos) {
    form.append(photo, new Blob([readyPhoto.bytes], { type: readyPhoto.type }), `${photo}.jpg`);
  }
  return form;
};

test('a new railcard is there some reads after its card payment', async () => {
  const { client, hosted, find } = signIn();
  const proof = { dateOfBirth: '2003-09-21', documentType: 'Passport', documentNumber: '123' };
  const discount = { railcardCode: 'YNG', discountId: '501' };
  const path = `/digital-railcards/${CUSTOMER}`;
  expect((await client.post(path, fillForm(discount, 'primaryPhoto'))).status).toBe(400);
  const { data } = await client.post(path, fillForm({ ...discount, ...proof }, 'primaryPhoto'));
  expect((await find(data.id)).state).toBe('Pending');

  expect((await hosted('validate', data.id)).status).toBe(204);
  expect((await hosted('fulfil', data.id)).status).toBe(400);
  backend.world.payments.charge(`ref-rc-${data.id}`, 3150, {});
  expect((await hosted('validate', data.id)).status).toBe(201);
  expect((await hosted('fulfil', data.id)).status).toBe(201);
  expect((await find(data.id)).state).toBe('Pending');
  expect(await find(data.id)).toMatchObject({ state: 'Active', isFavourite: false });
});

test('a renewal keeps the second holder, and the old railcard cannot be renewed again', async () => {
  const { client, find } = signIn();
  const renew = () =>
    client.post(`${RAILCARDS}/7104/renew`, fillForm({ railcardCode: 'FAM' }, 'primaryPhoto'));
  const { data } = await renew();
  const checkout = () =>
    client.post(
      '/payments/railcards/paypal/checkout',
      { railcardId: data.id, payment: { amount: data.totalPrice, nonce: 'n', deviceData: '' } },
      { headers: { 'x-customer-device': backend.world.tokens.issue(CUSTOMER).accessToken } },
    );
  expect((await checkout()).data).toEqual({ payment: { success: true } });
  expect((await checkout()).status).toBe(400);
  await find(data.id);
  expect(await find(data.id)).toMatchObject({
    state: 'Active',
    secondaryFirstName: 'Ada',
    secondaryPhotoUUID: expect.stringContaining(`/${data.id}/secondary`),
  });
  expect((await find(7104)).isRenewable).toBe(false);
  expect((await renew()).status).toBe(400);
});

test('there is one favourite at most, and none is for ever', async () => {
  const { client, find } = signIn();
  await client.put(`${RAILCARDS}/7102/favourite`, {});
  expect([(await find(7101)).isFavourite, (await find(7102)).isFavourite]).toEqual([false, true]);
  backend.world.clock.shift(366 * 24 * 60 * 60 * 1000);
  const again = signIn();
  expect(await again.find(7101)).toMatchObject({ state: 'Expired', isRenewable: true });
});
