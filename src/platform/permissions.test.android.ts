/*
 * Checks which permission is requested for each photo source and Android version, and how the
 * reply is translated.
 */
import { PermissionsAndroid, Platform } from 'react-native';
import { requestPhotoPermission } from './permissions';

const CAMERA = 'android.permission.CAMERA';
const FILES = 'android.permission.WRITE_EXTERNAL_STORAGE';

afterEach(() => jest.restoreAllMocks());

// API 33 is the boundary: there the library is granted without a request, even though the reply
// would be "denied", while 32 still asks for the files.
test.each([
  ['library', 33, [], 'denied', 'granted'],
  ['library', 32, [FILES], 'granted', 'granted'],
  ['library', 32, [FILES], 'denied', 'refused'],
  ['camera', 36, [CAMERA], 'never_ask_again', 'blocked'],
] as const)(
  'the %s on Android API %i asks for %j: %s',
  async (source, version, asked, reply, answer) => {
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(reply);
    expect(await requestPhotoPermission(source)).toBe(answer);
    expect(request.mock.calls).toEqual(asked.map((name) => [name]));
  },
);
