import { Config } from '@/config/Config';
import { addDevMessage, deleteAllDevMessages } from '@/services/settings/settingsSlice';
import { dispatch } from '@/store/handle';

export const devMessages = {
  sendDevMessage: (message: string) => {
    if (Config.environmentType === 'DEV') {
      dispatch(addDevMessage(message));
    }
  },
  deleteAllDevMessages: () => {
    dispatch(deleteAllDevMessages());
  },
};

/** The log on the settings screen of development builds. Other builds write nothing. */
export const useDevMessages = () => devMessages;
