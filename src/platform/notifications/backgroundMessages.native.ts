import { type NotificationTaskPayload, registerTaskAsync } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import type { SetBackgroundMessageHandler } from './backgroundMessages';
import type { PushMessage } from './push';

const TASK = 'background-messages';

export const setBackgroundMessageHandler: SetBackgroundMessageHandler = (handler) => {
  defineTask<NotificationTaskPayload>(TASK, async ({ data: payload }) => {
    // The phone runs the task for messages in the foreground as well, which have their own way.
    if (AppState.currentState !== 'active' && 'data' in payload) {
      await handler({ data: payload.data as PushMessage['data'] });
    }
  });
  registerTaskAsync(TASK).catch(() => {});
};
