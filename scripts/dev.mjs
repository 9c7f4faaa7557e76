// The app with fast refresh: the bundler's page on its own port, the sandbox site behind it.
import { spawn } from 'node:child_process';

const env = { ...process.env, EXPO_NO_TELEMETRY: '1' };
const app = spawn('expo', ['start', '--web'], { stdio: 'inherit', env, shell: process.platform === 'win32' });
app.on('close', (code) => process.exit(code ?? 0));
process.argv.push('--app', 'http://localhost:8081/');
await import('../sandbox/main.ts');
