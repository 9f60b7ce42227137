/*
 * Turns the state of a live board into what is shown around its trains: a pressable banner for
 * disruptions, at most one warning, and the age of the data. The three are decided separately, so
 * a board that went offline with trains still listed shows both the warning and the age.
 */
import { BulletinsModal } from '@/components/bulletins/BulletinsModal';
import { BannerComponent } from '@/components/status/BannerComponent';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { BannerState } from '@/config/home';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { useDepartures } from './useLiveBoard';

interface BoardNoticesProps {
  board: ReturnType<typeof useDepartures>;
  /** Nothing was asked for, as no train goes from a station to itself. */
  isSameStation: boolean;
}

/** What the customer should know about a board: disruptions, its age, why it is empty. */
export const BoardNotices = ({ board, isSameStation }: BoardNoticesProps) => {
  const formatMessage = useFormatMessage();
  const { departuresResponse, isLoading, isOffline, hasFailed, readAt } = board;
  // An answer without `bulletins` counts as one with none, so the length can be read below.
  const { departures, bulletins = [] } = departuresResponse;
  const isEmpty = departures.length === 0;

  // The order matters, as the first match wins. A failed board with no trains gets the error text
  // and not the one for no results, since an empty list proves nothing then. While loading, or
  // with the same station twice, emptiness is expected and gives no warning.
  const findWarning = (): MessageId | undefined => {
    if (isOffline) return 'liveTab.noResults.offlineWarning';
    if (hasFailed) return 'errorScreen.defaultMessage';
    return isEmpty && !isLoading && !isSameStation ? 'liveTab.noResults.warning' : undefined;
  };
  const warning = findWarning();

  return (
    <>
      {bulletins.length > 0 && (
        <BulletinsModal bulletins={bulletins}>
          <BannerComponent
            state={BannerState.ATTENTION}
            title={formatMessage('liveTab.bulletins.warning')}
            withIconCaret
            isIconCentered
            withoutMarginBottom
          />
        </BulletinsModal>
      )}
      {warning && (
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage(warning)}
          isIconCentered
          withoutMarginBottom
        />
      )}
      {!isEmpty && <LiveDataAge readAt={readAt} />}
    </>
  );
};
