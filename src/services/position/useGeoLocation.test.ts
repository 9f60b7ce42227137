import { useGeoLocation } from './useGeoLocation';

const PERMISSION_DENIED = 1;
const TIMEOUT = 3;
const york = { latitude: 53.958, longitude: -1.093, accuracy: 12 };
const fallback = { latitude: 51.493184, longitude: -0.117678, accuracy: 10 };

type OnPosition = (position: { coords: object }) => void;
type OnError = (error: { code: number; message: string }) => void;

/** Mocks the browser's geolocation: it fails with the code or, without one, returns York. */
const setGeolocation = (code?: number) => {
  const answer = (onPosition: OnPosition, onError: OnError) =>
    code ? onError({ code, message: 'No position' }) : onPosition({ coords: york });
  const clearWatch = jest.fn();
  const watchPosition = jest.fn((onPosition: OnPosition, onError: OnError) => {
    answer(onPosition, onError);
    return 7;
  });
  Object.defineProperty(navigator, 'geolocation', {
    configurable: true,
    value: { getCurrentPosition: answer, watchPosition, clearWatch },
  });
  return { clearWatch };
};

test.each([
  ['had', undefined, { ...york, isGranted: true }, { ...york, isGranted: true }],
  [
    'refused',
    PERMISSION_DENIED,
    { ...fallback, isGranted: true },
    { ...fallback, isGranted: false },
  ],
  [
    'late',
    TIMEOUT,
    {
      ...fallback,
      isGranted: true,
      isError: true,
      error: { code: 'TIMEOUT', message: 'No position' },
    },
    {
      ...fallback,
      isGranted: false,
      isError: true,
      error: { code: 'TIMEOUT', message: 'No position' },
    },
  ],
])('a position that is %s', async (_what, code, silent, reporting) => {
  setGeolocation(code);
  expect(await useGeoLocation().getLocation()).toEqual(silent);
  expect(await useGeoLocation({ withGrantedError: true }).getLocation()).toEqual(reporting);
});

test('a watch reports positions until it is cleared', async () => {
  const { clearWatch } = setGeolocation();
  const { watchLocation, clearWatchLocation } = useGeoLocation();
  const onUpdate = jest.fn();
  const id = await watchLocation(onUpdate);
  expect(onUpdate).toHaveBeenCalledWith({ ...york, isGranted: true });
  clearWatchLocation(null);
  clearWatchLocation('7');
  expect(clearWatch).not.toHaveBeenCalled();
  clearWatchLocation(id);
  expect(clearWatch).toHaveBeenCalledWith(7);
});

test('a refused watch gives the fallback once', async () => {
  setGeolocation(PERMISSION_DENIED);
  const onUpdate = jest.fn();
  expect(await useGeoLocation({ withGrantedError: true }).watchLocation(onUpdate)).toBeNull();
  expect(onUpdate.mock.calls).toEqual([[{ ...fallback, isGranted: true }]]);
});
