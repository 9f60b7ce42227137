import { FirebaseRemoteConfig } from '@/config/remoteConfig';

const magazine = {
  url: '{origin}/outside/operator-documents/Wayfold.pdf',
  title: 'Wayfold',
  srTitle: 'Wayfold, our magazine for passengers. Tap to read it',
  imageUrl: '{origin}/outside/pictures/Wayfold.png',
  description: 'Read the winter edition of Wayfold, our magazine for passengers.',
  screenToNavigate: '',
};

/**
 * All values are texts. Tests and developers may change the object directly. "{origin}" stands for the back
 * end's own address.
 */
export const createRemoteConfig = (): Record<string, string> => ({
  [FirebaseRemoteConfig.APPLE_PAY]: 'true',
  [FirebaseRemoteConfig.GOOGLE_PAY]: 'true',
  [FirebaseRemoteConfig.ENABLE_TMJ_FF]: 'true',
  [FirebaseRemoteConfig.OS_FLAG]: 'true',
  [FirebaseRemoteConfig.ENABLE_OVAL]: 'true',
  [FirebaseRemoteConfig.MAGAZINE]: JSON.stringify(magazine),
});
