import { parseArgs } from 'node:util';
import { SANDBOX_BUILD } from '../scripts/build.mjs';
import { demoMembers } from './content/demoMembers.ts';
import { startSandbox } from './startSandbox.ts';

interface SiteOptions {
  /** Where the app is when something else serves it. */
  app?: string;
  /** What has to be ready before a member comes; the port is held by then. */
  prepare?(): Promise<unknown>;
}

/** Opens the sandbox site, by `--host` and `--port` elsewhere than usual, and gives its port. */
export async function openSite({ app, prepare }: SiteOptions): Promise<number> {
  const { values } = parseArgs({
    options: {
      // A phone in the same network reaches the site with 0.0.0.0.
      host: { type: 'string', default: '127.0.0.1' },
      port: { type: 'string', default: '8787' },
    },
  });
  const [host, port] = [values.host, Number(values.port)];
  const site = await startSandbox({ host, port, webRoot: SANDBOX_BUILD }).catch(
    (error: NodeJS.ErrnoException) => {
      if (error.code !== 'EADDRINUSE') throw error;
      console.error(
        `Port ${port} is taken, perhaps by a sandbox that still runs. End that program, or name another port:\n` +
          `npm start -- --port ${port + 1}`,
      );
      process.exit(1);
    },
  );
  await prepare?.();
  const [{ username, password } = { username: '', password: '' }] = demoMembers;
  console.log(
    `\nOpen ${app ?? site.url}\nSign in as ${username} with the password ${password}. Ctrl+C ends.\n` +
      `\n${site.url}sandbox sets up the site, ${site.url}sms shows its text messages.\n`,
  );
  return port;
}
