import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ChangeoversParameters } from '../changeoverParameters';
import { NoResults } from './NoResults';

type ErrorCannotBeFilledProps = NativeStackScreenProps<
  ChangeoversParameters,
  typeof Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED
>;

/** Says that there is no barcode ticket between the stations. */
export const ErrorCannotBeFilled = ({ route }: ErrorCannotBeFilledProps) => {
  const formatMessage = useFormatMessage();
  const { origin = '', destination = '' } = route.params ?? {};
  const to = formatMessage('changeover.shared.text.to');
  const text = formatMessage('changeover.results.cannotBeFilled.message.couldNotFind');
  return (
    <NoResults
      reason={`${text}${origin}${to}${destination}`}
      help={[
        'changeover.results.cannotBeFilled.message.tryAnotherSearch.beforeLink',
        'changeover.results.cannotBeFilled.message.tryAnotherSearch.link',
        'changeover.results.cannotBeFilled.message.tryAnotherSearch.afterLink',
      ]}
    />
  );
};
