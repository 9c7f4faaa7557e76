import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';
import questions from './src/i18n/phoneQuestions.json';
import paymentApps from './src/platform/openApp/paymentApps.json';

const name = process.env.APP_NAME ?? 'Member App';
const id = process.env.APP_ID ?? 'com.example.member';

/** What the update check compares with the site's newest build, and the stores with the last upload. */
const build = Number(process.env.APP_BUILD || 1);
if (!Number.isInteger(build) || build < 1) throw new Error('APP_BUILD must be a whole number from 1 on.');

/** Scripts run as the app itself: nobody on the way may change them. */
const updatesUrl = process.env.APP_UPDATES_URL;
if (updatesUrl && !updatesUrl.startsWith('https://'))
  throw new Error('APP_UPDATES_URL must begin with https://.');

/** What an iPhone asks before it lets the app have pictures or sound. Android's questions are its own. */
const inWords = ({ camera, save, pick, record }: (typeof questions)['en']) => ({
  NSCameraUsageDescription: camera,
  NSPhotoLibraryAddUsageDescription: save,
  NSPhotoLibraryUsageDescription: pick,
  NSMicrophoneUsageDescription: record,
});
/** Without a reason for one of them, the phone would end the app there. */
const asked = questions['zh-Hans'];

const schemes = Object.values(paymentApps).map(({ scheme }) => scheme.replace('://', ''));

const config: ExpoConfig = {
  name,
  slug: 'member-app',
  version: process.env.APP_VERSION ?? '1.0.0',
  icon: './assets/icon.png',
  // The app looks for newer scripts itself, once it knows that the site has no newer build.
  updates: updatesUrl ? { url: updatesUrl, checkAutomatically: 'NEVER' } : { enabled: false },
  // Version and build, "1.0.0(1)": scripts may need what only the build that they are made for has.
  runtimeVersion: { policy: 'nativeVersion' },
  ios: {
    bundleIdentifier: id,
    buildNumber: String(build),
    infoPlist: {
      // Server lines are bare addresses, which no certificate names.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: true },
      // An app not named here counts as not installed.
      LSApplicationQueriesSchemes: [...new Set(schemes)],
      // Pages such as customer service let members send pictures; without a reason iOS ends the app at the camera.
      NSCameraUsageDescription: asked.camera,
    },
  },
  locales: Object.fromEntries(
    Object.entries(questions).map(([language, texts]) => [language, { ios: inWords(texts) }]),
  ),
  android: {
    package: id,
    versionCode: build,
    // What the app keeps, a remembered password among it, stays on the phone.
    allowBackup: false,
    // Expo's project asks to draw over other apps, for tools that only developers see.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#0f1629' },
  },
  web: { bundler: 'metro', output: 'single', lang: 'zh-CN', favicon: './assets/favicon.png' },
  // What several screens share is a chunk for those; else the page would load all of it at once.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    ['expo-font', { fonts: ['./public/fonts/Oswald.ttf'] }],
    ['expo-splash-screen', { image: './assets/splash.png', backgroundColor: '#0f1629', imageWidth: 200 }],
    // No language of the app runs from right to left. The phone's own menus over its fields follow the list.
    ['expo-localization', { supportsRTL: false, supportedLocales: { ios: Object.keys(questions) } }],
    // Sizes are worked out at the start, for a phone held upright. Games turn it later.
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    // The app only adds pictures: stores refuse apps that may read them all without need.
    [
      'expo-media-library',
      {
        savePhotosPermission: asked.save,
        photosPermission: asked.pick,
        granularPermissions: [],
      },
    ],
    // Short sounds need no right to play on behind other apps. The microphone is for videos sent from a page.
    [
      'expo-audio',
      {
        microphonePermission: asked.record,
        recordAudioAndroid: false,
        enableBackgroundPlayback: false,
      },
    ],
  ],
};

export default withAndroidManifest(config, (android) => {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
  // As for iOS: many lines answer over plain http only.
  application.$['android:usesCleartextTraffic'] = 'true';
  const activity = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
  activity.$['android:screenOrientation'] = 'portrait';
  // Android would begin the app's window anew, and the member with it, for a gamepad, a text size or a language.
  const changes = String(activity.$['android:configChanges'] ?? '').split('|');
  const own = ['navigation', 'fontScale', 'locale', 'layoutDirection'];
  activity.$['android:configChanges'] = [...new Set([...changes, ...own])].filter(Boolean).join('|');
  // Without it Android 16 turns the app on tablets and foldables all the same.
  const property = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
  Object.assign(application, { property: [{ $: { 'android:name': property, 'android:value': 'true' } }] });
  return android;
});
