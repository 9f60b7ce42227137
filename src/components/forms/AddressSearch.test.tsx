import { screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, press } from '@/app/testing/user';
import { BaseText } from '@/components/text/BaseText';
import { AddressSearch } from './AddressSearch';

const backend = startBackend();

test('a lookup ends when its postcode is corrected, or the address entered by hand', async () => {
  const onChange = jest.fn();
  await showElement(
    <AddressSearch
      hasAddress
      postcodeLabel="Postcode"
      spokenPostcodeLabel="Your postcode"
      addressLabel="Address"
      onChange={onChange}
    >
      <BaseText>The fields</BaseText>
    </AddressSearch>,
  );
  const path = '/customers/address/postcode-lookup';
  const SEARCH = 'Look up entered postcode';
  backend.faults.add({ path, delayMs: 300, times: 1 });
  await fillIn('Your postcode', 'TN23 1PP');
  await press(SEARCH);
  await fillIn('Your postcode', 'YO24 1AB');
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(screen.getByText('The fields')).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();

  backend.faults.add({ path, delayMs: 300, times: 1 });
  await press(SEARCH);
  await press('Or enter address manually', 'link');
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(onChange).not.toHaveBeenCalled();

  await press(SEARCH);
  await press(/^1 Station Road.*YO24 1AB/, 'radio');
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ postCode: 'YO24 1AB' }));
});
