import { getRandomValues, randomUUID } from 'expo-crypto';

/** Libraries expect secure random numbers in `crypto`, as in a browser. */
Object.assign(globalThis, { crypto: { ...globalThis.crypto, getRandomValues, randomUUID } });
