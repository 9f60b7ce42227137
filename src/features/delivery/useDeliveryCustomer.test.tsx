import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { SWRConfig } from 'swr';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { OrderDeliveryType } from '@/config/orders';
import { DeliveryOption } from './DeliveryOption';
import { useDeliveryCustomer } from './useDeliveryCustomer';

const backend = startBackend();

const options = [new DeliveryOption({ internalName: OrderDeliveryType.QORB })];
const Holder = () => (
  <Text>{useDeliveryCustomer(options).qorbPhotocard ? 'known' : 'not known'}</Text>
);

const wait = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

test.each([
  [503, 'known'],
  [400, 'not known'],
])(
  'after a %s the holder of the mobile tickets is %s once the back end answers',
  async (status, expected) => {
    await signIn('tickets@passenger.example');
    const path = /photocard\/number/;
    backend.faults.add({ path, status });
    await showElement(
      <SWRConfig value={{ errorRetryInterval: 50 }}>
        <Holder />
      </SWRConfig>,
    );
    await waitFor(() => expect(backend.received(path)).not.toHaveLength(0));
    await wait(50);
    backend.faults.clear();
    await wait(500);
    expect(screen.getByText(expected)).toBeTruthy();
  },
);
