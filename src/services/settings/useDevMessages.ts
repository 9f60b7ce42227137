import { Config } from '@/config/Config';
import { dispatch } from '@/store/handle';
import { addDevMessage, deleteAllDevMessages } from './settingsSlice';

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
