// Older browsers need it before any other code runs.
import './src/platform/olderBrowsers';
import { createApp } from './src/app/createApp';

// Only a build made for looking at the components carries them all: `npm run gallery`.
if (process.env.EXPO_PUBLIC_GALLERY) void import('./src/app/gallery/startGallery');
else createApp();
