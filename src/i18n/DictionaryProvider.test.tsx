import { render, screen } from '@testing-library/react';
import { Config } from '@/config/Config';
import { withDictionaryProvider } from './DictionaryProvider';
import { Message } from './Message';
import { useFailureText } from './useFailureText';

const Greeting = ({ brand, failure }: { brand: string; failure: string }) => (
  <>
    <p>
      <Message id="homeScreen.sr.logo" values={{ brand }} />
    </p>
    <p>{useFailureText()(failure)}</p>
  </>
);

it.each([
  ['network-fail', 'There was an error with the network'],
  ['no-order-id', 'There was an unknown error'],
])('gives the views below it the texts; the failure "%s" reads "%s"', (failure, text) => {
  const View = withDictionaryProvider(Greeting);
  render(<View brand={Config.appDisplayName} failure={failure} />);
  expect(screen.getByText(`${Config.appDisplayName} app, image`)).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
});
