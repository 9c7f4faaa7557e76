// Opens the sandbox site: node sandbox/main.ts [--port 8787] [--host 127.0.0.1]
// A phone in the same network reaches it with --host 0.0.0.0.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { demoMembers } from './content/demoMembers.ts';
import { startSandbox } from './startSandbox.ts';

process.chdir(join(import.meta.dirname, '..'));

const { values } = parseArgs({
  options: { port: { type: 'string', default: '8787' }, host: { type: 'string', default: '127.0.0.1' } },
});
const port = Number(values.port);

try {
  const webRoot = existsSync('dist/sandbox/web/index.html') ? 'dist/sandbox/web' : undefined;
  if (!webRoot) console.log('There is no browser build in dist/sandbox/web yet: npm start makes one.');
  const { url } = await startSandbox({ host: values.host, port, webRoot });
  const [{ username, password } = { username: '', password: '' }] = demoMembers;
  console.log(
    `\nOpen ${url}\nSign in as ${username} with the password ${password}. Ctrl+C ends.\n` +
      `\n${url}sandbox sets up the site, ${url}sms shows its text messages.\n`,
  );
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(
    `Port ${port} is taken, probably by a sandbox that still runs. End that program and start again.\n` +
      'The app looks for its site on this very port, so another one would not do.',
  );
  process.exitCode = 1;
}
