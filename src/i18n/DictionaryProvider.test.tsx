/*
 * Renders a component that uses both text hooks inside the provider, and checks that a label with
 * a value and the text for a failure come out.
 */
import { render, screen } from '@testing-library/react';
import { Config } from '@/config/Config';
import { withDictionaryProvider } from './DictionaryProvider';
import { useFailureText } from './useFailureText';
import { useFormatMessage } from './useFormatMessage';

const Greeting = ({ brand, failure }: { brand: string; failure: string }) => (
  <>
    <p>{useFormatMessage()('homeScreen.sr.logo', { brand })}</p>
    <p>{useFailureText()(failure)}</p>
  </>
);

it.each([
  ['network-fail', 'There was an error with the network'],
  ['no-order-id', 'There was an unknown error'],
])('provides the texts; the error "%s" is shown as "%s"', (failure, text) => {
  const View = withDictionaryProvider(Greeting);
  render(<View brand={Config.appDisplayName} failure={failure} />);
  // The brand is taken from the configuration for both the value and the expected text, so the two
  // agree in every build.
  expect(screen.getByText(`${Config.appDisplayName} app, image`)).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
});
