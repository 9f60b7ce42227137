/*
 * Tells the customer that no season tickets were found and offers a button for changing the
 * search.
 */
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { NoServices } from '../NoServices';

export const NoSeasonResults = ({ onAmend }: { onAmend: () => void }) => (
  <>
    <NoServices />
    <PrimaryButton onPress={onAmend}>
      {useFormatMessage()('planScreen.results.noResultsAmend')}
    </PrimaryButton>
  </>
);
