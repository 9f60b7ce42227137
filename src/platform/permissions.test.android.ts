import { PermissionsAndroid, Platform } from 'react-native';
import { requestPhotoPermission } from './permissions';

const ALL = 'android.permission.READ_MEDIA_IMAGES';
const SELECTED = 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED';
const FILES = 'android.permission.WRITE_EXTERNAL_STORAGE';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['all photos', 34, [], { [ALL]: 'granted', [SELECTED]: 'granted' }, 'granted'],
  ['selected photos', 34, [], { [ALL]: 'denied', [SELECTED]: 'granted' }, 'granted'],
  ['selected photos before', 34, [SELECTED], {}, 'granted'],
  ['no photos', 34, [], { [ALL]: 'denied', [SELECTED]: 'denied' }, 'refused'],
  ['no photos for good', 34, [], { [ALL]: 'never_ask_again', [SELECTED]: 'denied' }, 'blocked'],
  ['photos', 33, [], { [ALL]: 'granted' }, 'granted'],
  ['files', 32, [], { [FILES]: 'granted' }, 'granted'],
])(
  'a customer who allowed %s (Android API %i)',
  async (_, version, held: string[], answers, answer) => {
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => held.includes(name));
    const request = jest
      .spyOn(PermissionsAndroid, 'requestMultiple')
      .mockResolvedValue(answers as never);
    expect(await requestPhotoPermission('library')).toBe(answer);
    expect(request.mock.calls).toEqual(held.length ? [] : [[Object.keys(answers)]]);
  },
);
