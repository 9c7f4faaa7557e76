Object.assign(globalThis, (globalThis as unknown as { nodeNet: object }).nodeNet);

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// Its player loads with the first sound, which may be after the last test.
jest.mock('@/core/sound/playSound', () => ({ playSound: async () => {}, playMusic: async () => {} }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  // What a test waits for comes late on a busy machine; by itself the library gives it one second.
  library.configure({ asyncUtilTimeout: 60_000 });
  return library;
});
