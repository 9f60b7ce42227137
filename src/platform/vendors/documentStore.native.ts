import { getApp } from '@react-native-firebase/app';
import { doc, getDoc, initializeFirestore, setDoc } from '@react-native-firebase/firestore';
import type { DocumentStore } from './documentStore';
import { hasModule } from './hasModule';
import { localDocumentStore } from './local/documentStore';

const createDocumentStore = (): DocumentStore => {
  const store = initializeFirestore(getApp(), { ignoreUndefinedProperties: true });
  return {
    get: async (collection, id) => {
      const found = await getDoc(doc(await store, collection, id));
      return found.data() ?? null;
    },
    set: async (collection, id, content) => setDoc(doc(await store, collection, id), content),
  };
};

export const documentStore = hasModule('NativeRNFBTurboFirestore')
  ? createDocumentStore()
  : localDocumentStore;
