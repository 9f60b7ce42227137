import { useEffect, useEffectEvent, useRef } from 'react';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onReturnToForeground } from '@/platform/appState';
import { subscribeToNetworkState } from '@/platform/networkState';
import { showSystemAlert } from '@/platform/systemAlert';
import { getOwnerId } from '@/services/session/sessionSlice';
import { captureException } from '@/services/telemetry/crashReporting';
import { store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { readUploads, subscribeToUploads, type Upload } from './uploadRecords';
import { leaveOut, resumeUploads, sendMissing } from './uploads';

/** What did not arrive of one form, for one reason; nothing while some of its files may still arrive. */
const findMissing = (uploads: readonly Upload[], ownerId: number | null) => {
  const isOf = (one: Upload) => (other: Upload) =>
    other.kind === one.kind && other.caseId === one.caseId && other.ownerId === one.ownerId;
  const first = uploads.find(
    (one) =>
      one.ownerId === ownerId &&
      uploads.filter(isOf(one)).every(({ state }) => state !== 'waiting'),
  );
  return first ? uploads.filter(isOf(first)).filter(({ state }) => state === first.state) : [];
};

/** Keeps the uploads of `sendLater` going, and asks the customer who sent them about missing files. */
export const useUploads = () => {
  const formatMessage = useFormatMessage();
  const ownerId = useSelector(getOwnerId);
  const isAsking = useRef(false);

  useEffect(() => {
    const stops = [
      subscribeToNetworkState(({ isConnected }) => {
        if (isConnected !== false) {
          resumeUploads();
        }
      }),
      onReturnToForeground(resumeUploads),
    ];
    return () => {
      for (const stop of stops) {
        stop();
      }
    };
  }, []);

  const ask = useEffectEvent(async () => {
    const missing = findMissing(await readUploads(), ownerId);
    const [first] = missing;
    const isStillTheirs = getOwnerId(store.getState()) === ownerId;
    if (!first || !isStillTheirs || isAsking.current) {
      return;
    }
    isAsking.current = true;
    const ids = missing.map(({ id }) => id);
    const files = missing
      .map(({ type, name, place }) =>
        type.startsWith('image/')
          ? formatMessage('forms.filePicker.imageItem', { index: place })
          : name,
      )
      .join(', ');
    const answerWith = (act: typeof leaveOut) => async () => {
      await act(ids).catch((failure) => captureException(failure));
      isAsking.current = false;
      ask();
    };
    const text = formatMessage(`forms.uploads.${first.kind}`, { files });
    const count = missing.length;
    const title = formatMessage('forms.uploads.title', { count });
    if (first.state !== 'waiting' && first.state !== 'missing') {
      const reason = formatMessage(`forms.uploads.${first.state}`, { count });
      const contact = formatMessage('forms.uploads.contact', {
        phone: Config.customerServicePhoneNumber,
      });
      showSystemAlert(title, `${text}\n\n${reason} ${contact}`, [
        { text: formatMessage('forms.alert.ok'), onPress: answerWith(leaveOut) },
      ]);
      return;
    }
    showSystemAlert(title, text, [
      {
        text: formatMessage('forms.uploads.leaveOut'),
        onPress: answerWith(leaveOut),
        isCancel: true,
      },
      { text: formatMessage('forms.uploads.sendAgain'), onPress: answerWith(sendMissing) },
    ]);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: somebody else may have files missing
  useEffect(() => {
    ask();
    return subscribeToUploads(ask);
  }, [ownerId]);
};
