import { APIErrorMessage } from '@/config/apiErrors';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { UnreadableFile } from '@/platform/UnreadableFile';
import { isApiGatewayError, isRefused, wasOffline } from '@/services/gateway/gatewayError';
import { getOwnerId } from '@/services/session/sessionSlice';
import { useIsOpen } from '@/services/tasks/useIsOpen';
import { useTask } from '@/services/tasks/useTask';
import { store } from '@/store/handle';
import { useNoWayBack } from './useNoWayBack';
import { useSignInAgain } from './useSignInAgain';

/** Forms that may have arrived although their customers do not know it. */
const unsure = new Set<string>();

/** For tests, each of which begins like a new run of the app. */
export const forgetSentForms = () => unsure.clear();

const mayHaveArrived = (failure: unknown) =>
  !(isRefused(failure) || wasOffline(failure) || failure instanceof UnreadableFile);

/** Only a failure without any answer is a lost connection. */
const findFailureCode = (failure: unknown): string =>
  isApiGatewayError(failure) && !failure.response
    ? APIErrorMessage.NETWORK_FAIL
    : APIErrorMessage.UNKNOWN;

interface FailureTexts {
  readonly title: string;
  readonly text: string;
}

interface SentForm<Answer> {
  /** Tells the form from others: "faultReport". */
  readonly form: string;
  readonly send: () => Promise<Answer>;
  /** Leads to a screen from which no way leads back to the form. */
  readonly onSent: (answer: Answer) => unknown;
  /** For a form with refusals of its own: gives the end of the message id that begins with "api.error." */
  readonly getFailureCode?: (failure: unknown) => string;
  /** In place of that, for a form that has other texts. */
  readonly getFailureTexts?: (failure: unknown) => FailureTexts;
  /** Whether files follow once the answer has come: without it they stay behind. */
  readonly hasFiles?: boolean;
  /** Whether there is no earlier step, so that the customer may go back meanwhile. */
  readonly isSingleStep?: boolean;
}

/**
 * Sends a form of which the back end keeps every copy, and nothing tells whether one has arrived: after an
 * unknown outcome the customer decides whether to send it again. Who closes the form meanwhile hears what became of it.
 *
 *   const { submit, isSending } = useSendForm({ form: 'faultReport', send, onSent });
 */
export const useSendForm = <Answer>({
  form,
  send,
  onSent,
  getFailureCode = findFailureCode,
  getFailureTexts,
  hasFiles = false,
  isSingleStep = false,
}: SentForm<Answer>) => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  const signInAgain = useSignInAgain();
  const isOpen = useIsOpen();
  const getKey = () => `${form} ${getOwnerId(store.getState())}`;

  const { run, isRunning: isSending } = useTask(
    async () => {
      const key = getKey();
      const wasUnsure = unsure.has(key);
      unsure.add(key);
      try {
        return { answer: await send(), key };
      } catch (failure) {
        if (!wasUnsure && !mayHaveArrived(failure)) {
          unsure.delete(key);
        }
        throw failure;
      }
    },
    {
      onDone: ({ answer, key }) => {
        unsure.delete(key);
        return isOpen() ? onSent(answer) : showSystemAlert(formatMessage('forms.closed.sent'));
      },
      onFailed: async (failure) => {
        if (isOpen() && (await signInAgain(failure))) {
          return;
        }
        const { title, text } = getFailureTexts?.(failure) ?? {
          title: formatMessage('api.error.title'),
          text: getFailureText(getFailureCode(failure)),
        };
        const explanation = mayHaveArrived(failure) ? `${text}\n\n${warning}` : text;
        if (!isOpen()) {
          askToSendAgain(formatMessage('forms.closed.failed'), explanation);
        } else if (mayHaveArrived(failure)) {
          askToSendAgain(title, explanation);
        } else {
          showSystemAlert(title, text);
        }
      },
      isAlwaysTold: true,
    },
  );

  const warning = formatMessage(hasFiles ? 'forms.sendAgain.withoutFiles' : 'forms.sendAgain.text');
  const askToSendAgain = (title: string, text: string): void =>
    showSystemAlert(title, text, [
      { text: formatMessage('forms.sendAgain.no'), isCancel: true },
      { text: formatMessage('forms.uploads.sendAgain'), onPress: run },
    ]);
  const submit = () =>
    unsure.has(getKey()) ? askToSendAgain(formatMessage('forms.sendAgain.title'), warning) : run();

  useNoWayBack(isSending && !isSingleStep);

  return { submit, isSending };
};
