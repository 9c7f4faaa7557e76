import { PermissionsAndroid, Platform } from 'react-native';
import { requestStorage } from '.';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['asks', 32, 1],
  ['does not ask', 33, 0],
])('%s for the storage on Android’s level %d', async (_, level, times) => {
  jest.replaceProperty(Platform, 'OS', 'android' as typeof Platform.OS);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  expect(await requestStorage({ title: '', message: '', button: '' })).toBe(true);
  expect(request).toHaveBeenCalledTimes(times);
});
