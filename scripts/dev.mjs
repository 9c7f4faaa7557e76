// The app with fast refresh: the bundler's page on its own port, the sandbox site behind it.
import { spawn } from 'node:child_process';
import { openSite } from '../sandbox/main.ts';
import { SANDBOX_SETTINGS } from './build.mjs';

const port = await openSite({ app: 'http://localhost:8081/' });
const env = { ...process.env, ...SANDBOX_SETTINGS, EXPO_NO_TELEMETRY: '1', SANDBOX_PORT: String(port) };
const app = spawn('expo', ['start', '--web'], { stdio: 'inherit', env, shell: process.platform === 'win32' });
app.on('close', (code) => process.exit(code ?? 0));
