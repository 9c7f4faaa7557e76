/**
 * Builds the phone settings from each row and counts the warnings they cause. Environment and
 * console mock are shared, so both are put back after every row.
 */
const SITE = '{"code":"jy88","s":"c4a1f07e"}';
const said = jest.spyOn(console, 'warn').mockImplementation();
const env = { ...process.env };
afterEach(() => {
  process.env = { ...env };
  said.mockClear();
});

test.each([
  ['all', { HOSTS: 'one.example', SITE_CONFIG: SITE }, 0],
  ['the hosts of one data centre', { HOSTS_T: 'one.example', SITE_CONFIG: SITE }, 0],
  ['no hosts', { SITE_CONFIG: SITE }, 1],
  ['no site', { HOSTS: 'one.example' }, 1],
  ['half a site', { HOSTS: 'one.example', SITE_CONFIG: '{"code":"jy88","s":""}' }, 1],
  ['a broken site', { HOSTS: 'one.example', SITE_CONFIG: '{code:jy88}' }, 1],
  ['a line to debug', { HOSTS: 'one.example', SITE_CONFIG: '{"isLocalhost":"true"}' }, 0],
])(
  'a phone build with %s is told what it lacks',
  (_what, { HOSTS, HOSTS_T, SITE_CONFIG }: Record<string, string>, warnings) => {
    // A setting that the row leaves out becomes an empty string, which also hides one set in the
    // surrounding environment.
    Object.assign(process.env, {
      EXPO_PUBLIC_CIPHER_PASSPHRASE: 'any',
      EXPO_PUBLIC_LINE_LIST_HOSTS: HOSTS ?? '',
      EXPO_PUBLIC_LINE_LIST_HOSTS_T: HOSTS_T ?? '',
      EXPO_PUBLIC_SITE_CONFIG: SITE_CONFIG ?? '',
    });
    // Each row loads the module afresh, so nothing it kept from an earlier row's settings can
    // count.
    jest.isolateModules(() => require('./warnOfSettings').warnOfSettings('android'));
    expect(said).toHaveBeenCalledTimes(warnings);
  },
);
