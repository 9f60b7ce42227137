import { getApp } from '@react-native-firebase/app';
import { doc, getDoc, initializeFirestore, setDoc } from '@react-native-firebase/firestore';
import type { DocumentStore } from './documentStore';
import { hasModule } from './hasModule';
import { localDocumentStore } from './local/documentStore';

const createDocumentStore = (): DocumentStore => {
  const store = initializeFirestore(getApp(), { ignoreUndefinedProperties: true });
  return {
    get: async (collection, id) => (await getDoc(doc(store, collection, id))).data() ?? null,
    set: async (collection, id, content) => setDoc(doc(store, collection, id), content),
  };
};

export const documentStore = hasModule('NativeRNFBTurboFirestore')
  ? createDocumentStore()
  : localDocumentStore;
