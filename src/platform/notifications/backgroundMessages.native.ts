import { type NotificationTaskPayload, registerTaskAsync } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import type { SetBackgroundMessageHandler } from './backgroundMessages';
import type { PushMessage } from './push';

const TASK = 'background-messages';

export const setBackgroundMessageHandler: SetBackgroundMessageHandler = (handler) => {
  defineTask<NotificationTaskPayload>(TASK, async ({ data: payload }) => {
    // The task also runs for messages in the foreground, which `push` handles.
    if (AppState.currentState !== 'active' && 'data' in payload) {
      await handler({ data: payload.data as PushMessage['data'] });
    }
  });
  registerTaskAsync(TASK).catch(() => {});
};
