import { createMMKV } from 'react-native-mmkv';

/** For the few records that are read without waiting. Not encrypted. */
export const syncStore = createMMKV();
