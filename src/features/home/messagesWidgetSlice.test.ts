import {
  cleanseHiddenMessages,
  hideMessages,
  messagesWidgetSlice,
  toggleMessage,
} from './messagesWidgetSlice';

const { reducer } = messagesWidgetSlice;
const message = (id: number, time: string) => ({ id, lastUpdated: `2027-03-01T${time}Z` });

test('a hidden message comes back once it was updated or is no longer published', () => {
  const hidden = {
    hiddenMessages: [
      message(1, '09:00:00'),
      { id: 2, lastUpdated: new Date('2027-03-01T09:00:00Z') },
      message(3, '09:00:00'),
    ],
  };
  const published = [message(1, '09:00:01'), message(2, '09:00:00')];
  expect(reducer(hidden, cleanseHiddenMessages(published)).hiddenMessages).toEqual([
    hidden.hiddenMessages[1],
  ]);
});

test('showing a message again shows it however often it was hidden', () => {
  const notice = message(1, '09:00:00');
  const hidden = reducer(undefined, hideMessages([notice, notice]));
  expect(reducer(hidden, toggleMessage(notice)).hiddenMessages).toEqual([]);
});
