import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { readyPhoto } from '../../../../../backend/world/holderPhotos';
import { changeQorbsImage } from './requests';

const backend = startBackend();

test('a new photo counts as sent although the answer was lost', async () => {
  const { id } = await signIn('tickets@passenger.example');
  const uri = `data:image/png;base64,${Buffer.from(readyPhoto.bytes).toString('base64')}`;
  backend.faults.add({ path: /image\/change$/, loseAnswer: true, times: 1 });
  await changeQorbsImage(id, { name: 'photo.png', type: 'image/png', uri });
  expect(backend.world.holderPhotos.pendingOf(id)).toEqual(readyPhoto);
  expect(backend.received(/^POST .*image\/change$/)).toHaveLength(1);
});
