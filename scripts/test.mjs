// Everything that must hold before a change lands: npm test
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { SANDBOX_FOLDER } from './build.mjs';

function step(name, command) {
  const started = Date.now();
  const env = { ...process.env, EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0' };
  return new Promise((done) => {
    const run = spawn(command, { shell: true, env });
    let output = '';
    for (const stream of [run.stdout, run.stderr]) {
      stream.on('data', (text) => {
        output += text;
      });
    }
    run.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${code ? 'FAILED' : 'ok    '} ${name} (${seconds} s)`);
      if (code || name === 'browser') console.log(output);
      done(code === 0);
    });
  });
}

const checks = await Promise.all([
  step('bundles', 'node scripts/build.mjs sandbox android ios'),
  step('a browser to be had', 'node scripts/browser.mjs'),
  step('types', 'tsc --noEmit'),
  step("types of the browser's app", 'tsc -p tsconfig.web.json'),
  step('lint', 'biome check --error-on-warnings .'),
  step('import directions', 'node scripts/checkImports.mjs'),
  step('unit tests', 'jest --ci --silent'),
]);
const [isBundled, hasBrowser] = checks;
// The browser runs what was bundled, on a quiet machine. Its tests mostly wait; on Linux they can do so together.
const together = process.platform === 'linux' ? Math.max(2, availableParallelism()) : 1;
const FAILED = `${SANDBOX_FOLDER}/failed-browser-tests.txt`;
const browserTests = (name, files) =>
  step(
    name,
    `node --test --test-concurrency=${together} --test-reporter=spec --test-reporter-destination=stdout ` +
      `--test-reporter=./scripts/failedFiles.mjs --test-reporter-destination="${FAILED}" ${files}`,
  );

async function tryInBrowser() {
  if (await browserTests('browser', '"e2e/**/*.e2e.ts"')) return true;
  // So many tests at once lose a press now and then. What is really broken fails by itself, too.
  const files = readFileSync(FAILED, 'utf8');
  return files !== '' && browserTests('what failed in the browser, once more', files);
}

const isRunning = isBundled && hasBrowser && (await tryInBrowser());
process.exitCode = isRunning && checks.every(Boolean) ? 0 : 1;
