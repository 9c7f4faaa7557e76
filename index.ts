import { createApp } from './src/app/createApp';

createApp();
