// The app with fast refresh: the bundler's page on its own port, the sandbox site behind it.
import { spawn } from 'node:child_process';

const env = { ...process.env, EXPO_NO_TELEMETRY: '1' };
const app = spawn('expo', ['start', '--web'], { stdio: 'inherit', env, shell: process.platform === 'win32' });
app.on('close', (code) => process.exit(code ?? 0));
await import('../sandbox/main.ts');
