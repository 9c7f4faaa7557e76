import { TurboModuleRegistry } from 'react-native';
import { captureScreen } from '.';

/** What Android's module reads without asking whether it is there. */
const EXPECTED = ['format', 'quality', 'result', 'snapshotContentContainer'];

it('tells the module all that it wants to know', async () => {
  const shell = {
    async captureScreen(options: object) {
      const missing = EXPECTED.filter((name) => !(name in options));
      if (missing.length) throw new Error(`no value for ${missing}`);
      return 'cGljdHVyZQ==';
    },
  };
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(shell as never);
  expect(await captureScreen()).toBe('cGljdHVyZQ==');
});
