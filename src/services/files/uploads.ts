import { deleteFile, type FormFile, readFile } from '@/platform/formFile';
import { createFileKey, sealedFiles } from '@/platform/storage/sealedFiles';
import { type GatewayError, isRefusedForGood } from '@/services/gateway/gatewayError';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { captureException } from '@/services/telemetry/crashReporting';
import { postDirectly } from './postDirectly';
import { changeUploads, readUploads, type Upload, type UploadKind } from './uploadRecords';

const paths: Readonly<Record<UploadKind, string>> = {
  faultReport: '/fault-report/upload-attachment/',
  prioritySeat: '/travel-assist/upload-attachment/',
};

/** How long to wait after each failure; after one more, the customer is asked. */
const PAUSES_MS = [3000, 15_000, 60_000];
const OFFLINE_PAUSE_MS = 60_000;

/** Whose files are still missing then has not come back to decide about them. */
const LONGEST_KEPT_MS = 30 * 24 * 60 * 60 * 1000;

/** By the status of the answer: why another try would be in vain. */
const finalRefusals: Readonly<Record<number, Upload['state']>> = {
  413: 'tooLarge',
  415: 'otherKind',
};

/** Also those that are still being copied. */
const sending = new Set<string>();
const pauses = new Map<string, ReturnType<typeof setTimeout>>();
/** Files of which the phone could not make a copy, as when it is full. */
const uncopied = new Map<string, FormFile>();

const change = (id: string, changes: Partial<Upload>) =>
  changeUploads((uploads) =>
    uploads.map((upload) => (upload.id === id ? { ...upload, ...changes } : upload)),
  );

const forget = async (ids: readonly string[]) => {
  for (const id of ids) {
    const file = uncopied.get(id);
    if (file) {
      deleteFile(file);
      uncopied.delete(id);
    }
    await sealedFiles.remove(id).catch(() => {});
  }
  await changeUploads((uploads) => uploads.filter(({ id }) => !ids.includes(id)));
};

const readCopy = async ({ id, key }: Upload) => {
  const file = uncopied.get(id);
  return (file ? readFile(file) : sealedFiles.read(id, key)).catch(() => undefined);
};

const pause = (id: string, duration: number) => {
  pauses.set(
    id,
    setTimeout(() => send(id), duration),
  );
};

const followFailure = async ({ id, failures }: Upload, failure: GatewayError) => {
  if (!failure.isNetworkReachable) {
    pause(id, OFFLINE_PAUSE_MS);
    return;
  }
  const duration = PAUSES_MS[failures];
  if (isRefusedForGood(failure) || duration === undefined) {
    await change(id, { state: finalRefusals[failure.status ?? 0] ?? 'missing' });
    return;
  }
  await change(id, { failures: failures + 1 });
  pause(id, duration);
};

const sendOnce = async (id: string) => {
  const upload = (await readUploads()).find((one) => one.id === id);
  if (upload?.state !== 'waiting') {
    return;
  }
  const bytes = await readCopy(upload);
  if (!bytes) {
    await change(id, { state: 'lost' });
    return;
  }
  try {
    const path = `${paths[upload.kind]}${toPathSegment(upload.caseId)}`;
    await postDirectly(path, bytes, { 'Content-Type': upload.type });
  } catch (failure) {
    await followFailure(upload, failure as GatewayError);
    return;
  }
  await forget([id]);
};

const send = async (id: string) => {
  clearTimeout(pauses.get(id));
  pauses.delete(id);
  if (sending.has(id)) {
    return;
  }
  sending.add(id);
  try {
    await sendOnce(id);
  } catch (failure) {
    captureException(failure);
  } finally {
    sending.delete(id);
  }
};

const resume = async () => {
  const uploads = await readUploads();
  const oldest = Date.now() - LONGEST_KEPT_MS;
  const left = uploads.filter(({ since }) => since < oldest).map(({ id }) => id);
  if (left.length > 0) {
    await forget(left);
  }
  await Promise.all(uploads.map(({ id }) => send(id)));
};

/** Goes on with all files at once, whatever they wait for. */
export const resumeUploads = () => resume().catch((failure) => captureException(failure));

const copy = async ({ id, key }: Upload, file: FormFile) => {
  try {
    await sealedFiles.write(id, await readFile(file), key);
    deleteFile(file);
  } catch {
    uncopied.set(id, file);
  }
};

interface Promised {
  readonly kind: UploadKind;
  /** The case that the back end has opened; without one the customer hears that the files are missing. */
  readonly caseId: string | number | null | undefined;
  /** Who pressed the button, as `getOwnerId` said then; null for a guest. */
  readonly ownerId: number | null;
  readonly files: readonly FormFile[];
}

/**
 * Sends the files of a form that was sent already, from now on without its screen: repeats what fails,
 * goes on when there is a connection again or the app starts anew, and asks the customer about what did
 * not arrive. Resolves as soon as the phone has copies, which only the app can read. Never rejects.
 */
export const sendLater = async ({ kind, caseId, ownerId, files }: Promised) => {
  try {
    const key = await createFileKey().catch(() => '');
    const uploads = files.map(
      ({ name, type }, index): Upload => ({
        id: crypto.randomUUID(),
        kind,
        caseId: String(caseId ?? ''),
        ownerId,
        name,
        type,
        place: index + 1,
        key,
        since: Date.now(),
        failures: 0,
        state: caseId ? 'waiting' : 'lost',
      }),
    );
    const ids = uploads.map(({ id }) => id);
    for (const id of ids) {
      sending.add(id);
    }
    await changeUploads((before) => [...before, ...uploads]);
    if (caseId) {
      await Promise.all(uploads.map((upload, index) => copy(upload, files[index] as FormFile)));
    }
    for (const id of ids) {
      sending.delete(id);
      send(id);
    }
  } catch (failure) {
    captureException(failure);
  }
};

/** The customer's answer to the question about missing files. */
export const sendMissing = async (ids: readonly string[]) => {
  await changeUploads((uploads) =>
    uploads.map((upload) =>
      ids.includes(upload.id) ? { ...upload, state: 'waiting', failures: 0 } : upload,
    ),
  );
  for (const id of ids) {
    send(id);
  }
};

export const leaveOut = forget;
