import { type BackEndRecord, isRecord } from '@/model/build';

/** What a push message asks for. An unreadable text asks for nothing. */
export const parseAlertAction = (text: string): { type?: unknown; payload?: unknown } => {
  try {
    const { type, payload } = JSON.parse(text);
    return { type, payload };
  } catch {
    return { type: '', payload: '{}' };
  }
};

/** The details of an action, which come as JSON text; anything else counts as none. */
export const parseAlertPayload = (text: unknown): BackEndRecord => {
  try {
    const payload: unknown = typeof text === 'string' ? JSON.parse(text) : {};
    return isRecord(payload) ? payload : {};
  } catch {
    return {};
  }
};
