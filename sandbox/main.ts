// Opens the sandbox site: npm start -- [--host 127.0.0.1]
// A phone in the same network reaches it with --host 0.0.0.0.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { demoMembers } from './content/demoMembers.ts';
import { startSandbox } from './startSandbox.ts';

process.chdir(join(import.meta.dirname, '..'));

const { values } = parseArgs({
  // `app`: where the app is when something else serves it.
  options: { host: { type: 'string', default: '127.0.0.1' }, app: { type: 'string' } },
});
/** The app looks for its site here, wherever it was served from. */
const port = 8787;

try {
  const webRoot = existsSync('dist/sandbox/web/index.html') ? 'dist/sandbox/web' : undefined;
  if (!webRoot) console.log('There is no browser build in dist/sandbox/web yet: npm start makes one.');
  const { url } = await startSandbox({ host: values.host, port, webRoot });
  const [{ username, password } = { username: '', password: '' }] = demoMembers;
  console.log(
    `\nOpen ${values.app ?? url}\nSign in as ${username} with the password ${password}. Ctrl+C ends.\n` +
      `\n${url}sandbox sets up the site, ${url}sms shows its text messages.\n`,
  );
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(
    `Port ${port} is taken, probably by a sandbox that still runs. End that program and start again.`,
  );
  process.exitCode = 1;
}
