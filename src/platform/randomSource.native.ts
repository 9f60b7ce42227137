import { getRandomValues, randomUUID } from 'expo-crypto';

/** Libraries look for the phone's strong random numbers where a browser has its own. */
Object.assign(globalThis, { crypto: { ...globalThis.crypto, getRandomValues, randomUUID } });
