import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isSameId } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import type { RootState } from '@/store/state';
import { type HiddenMessage, isMessageHidden, type ServiceMessage } from './serviceMessages';

type HideableMessage = Pick<ServiceMessage, 'id' | 'lastUpdated'>;

export interface MessagesWidgetState {
  readonly hiddenMessages: readonly HiddenMessage[];
}

const initialState: MessagesWidgetState = { hiddenMessages: [] };

const toHidden = ({ id, lastUpdated }: HideableMessage): HiddenMessage => ({ id, lastUpdated });

/** False when either time is invalid. */
const isLater = (time: HiddenMessage['lastUpdated'], than: HiddenMessage['lastUpdated']) =>
  new ServiceTime(time).getTimestamp() > new ServiceTime(than).getTimestamp();

export const messagesWidgetSlice = createSlice({
  name: 'messages-widget',
  initialState,
  reducers: {
    toggleMessageAction: (
      { hiddenMessages },
      { payload: { message } }: PayloadAction<{ message: HideableMessage }>,
    ) => ({
      hiddenMessages: isMessageHidden(message.id, hiddenMessages)
        ? hiddenMessages.filter(({ id }) => !isSameId(id, message.id))
        : [...hiddenMessages, toHidden(message)],
    }),
    hideMessagesAction: (
      { hiddenMessages },
      { payload }: PayloadAction<{ messages: readonly HideableMessage[] }>,
    ) => ({ hiddenMessages: [...hiddenMessages, ...payload.messages.map(toHidden)] }),
    toggleMessagesAction: (
      { hiddenMessages },
      { payload }: PayloadAction<{ messages: readonly HideableMessage[] }>,
    ) => ({ hiddenMessages: hiddenMessages.length > 0 ? [] : payload.messages.map(toHidden) }),
    cleanseHiddenMessagesAction: (
      state,
      { payload: { messages } }: PayloadAction<{ messages: readonly HideableMessage[] }>,
    ) => {
      const left = state.hiddenMessages.filter((hidden) =>
        messages.some(
          ({ id, lastUpdated }) =>
            isSameId(id, hidden.id) && !isLater(lastUpdated, hidden.lastUpdated),
        ),
      );
      // The same list stays, so that nothing seems changed.
      return left.length === state.hiddenMessages.length ? state : { hiddenMessages: left };
    },
    setStateAction: (state, { payload }: PayloadAction<Partial<MessagesWidgetState>>) => ({
      hiddenMessages: payload.hiddenMessages ?? state.hiddenMessages,
    }),
  },
});

export const {
  toggleMessageAction,
  hideMessagesAction,
  toggleMessagesAction,
  cleanseHiddenMessagesAction,
  setStateAction,
} = messagesWidgetSlice.actions;

export const toggleMessage = (message: HideableMessage) => toggleMessageAction({ message });
export const hideMessages = (messages: readonly HideableMessage[]) =>
  hideMessagesAction({ messages });
export const toggleMessages = (messages: readonly HideableMessage[]) =>
  toggleMessagesAction({ messages });
export const cleanseHiddenMessages = (messages: readonly HideableMessage[]) =>
  cleanseHiddenMessagesAction({ messages });
export const setMessagesState = (state: Partial<MessagesWidgetState>) => setStateAction(state);

export const getMessagesWidgetHiddenMessages = (state: RootState) =>
  state.messagesWidget.hiddenMessages;

export const getMessagesIsMessageHidden = createSelector(
  [getMessagesWidgetHiddenMessages, (_state: RootState, id: ServiceMessage['id']) => id],
  (hiddenMessages, id) => isMessageHidden(id, hiddenMessages),
);
