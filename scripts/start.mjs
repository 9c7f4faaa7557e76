// Opens the sandbox site with the browser app, built anew when its sources have changed: npm start -- [--port 8788]
import { openSite } from '../sandbox/main.ts';
import { buildForSandbox, isSandboxBuilt } from './build.mjs';

await openSite({
  async prepare() {
    if (isSandboxBuilt()) return;
    console.log('Building the app for the browser, about half a minute …');
    await buildForSandbox();
  },
});
