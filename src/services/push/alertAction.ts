import { type BackEndRecord, isRecord } from '@/model/build';

/** Parses the action of a push message. Invalid JSON means no action. */
export const parseAlertAction = (text: string): { type?: unknown; payload?: unknown } => {
  try {
    const { type, payload } = JSON.parse(text);
    return { type, payload };
  } catch {
    return { type: '', payload: '{}' };
  }
};

/** Parses the payload of an action, which is JSON text. Anything else becomes an empty object. */
export const parseAlertPayload = (text: unknown): BackEndRecord => {
  try {
    const payload: unknown = typeof text === 'string' ? JSON.parse(text) : {};
    return isRecord(payload) ? payload : {};
  } catch {
    return {};
  }
};
