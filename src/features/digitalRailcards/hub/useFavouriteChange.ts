import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { confirmChange } from '@/services/gateway/confirmChange';
import { createQueue } from '@/services/tasks/createQueue';
import { useTask } from '@/services/tasks/useTask';
import type { CustomerDRC } from '../railcardRecords';
import { deleteFavoriteDRC, getCustomerDRC, putFavoriteDRC } from '../requests';

/** The last railcard pressed is the favourite in the end. */
const inTurn = createQueue();

const changeFavourite = ({ customerId, id, isFavourite = false }: CustomerDRC) =>
  confirmChange(
    () => (isFavourite ? deleteFavoriteDRC(customerId, id) : putFavoriteDRC(customerId, id)),
    {
      read: () => getCustomerDRC(customerId),
      isDone: (found) =>
        found.some((one) => one.id === id && (one.isFavourite ?? false) !== isFavourite),
      key: ['favouriteDRC', customerId, id, isFavourite],
    },
  );

/** Makes the railcard the favourite, or takes the mark off. `refresh` reads the list again. */
export const useFavouriteChange = (railcard: CustomerDRC, refresh: () => Promise<unknown>) => {
  const formatMessage = useFormatMessage();
  const { run, isRunning } = useTask(() => inTurn(() => changeFavourite(railcard)), {
    onDone: refresh,
    onFailed: () =>
      showSystemAlert(formatMessage('api.error.title'), formatMessage('api.error.unknown')),
  });
  return { toggleFavourite: run, isChanging: isRunning };
};
