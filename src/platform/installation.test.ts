import { applicationVersion, getDeviceUniqueId, getFirstInstallTime } from './installation';

test('the installation id never changes', async () => {
  expect(applicationVersion).toMatch(/^\d+\.\d+\.\d+$/);
  expect(await getDeviceUniqueId()).toMatch(/^[\da-f-]{36}$/);
  expect(await getDeviceUniqueId()).toBe(await getDeviceUniqueId());
  const time = await getFirstInstallTime();
  expect(Date.now() - time.getTime()).toBeLessThan(10_000);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(await getFirstInstallTime()).toEqual(time);
});
