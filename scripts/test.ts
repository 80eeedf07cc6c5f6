import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { provideChromium } from './chromium';

const reports = mkdtempSync(join(tmpdir(), 'kelvora-tests-'));
const journeyReport = join(reports, 'journeys.json');

let passed = 0;
let failed = 0;

function run(program: string, ...parameters: string[]): boolean {
  console.log(`\n> ${program} ${parameters.join(' ')}`);
  const { status } = spawnSync(join('node_modules', '.bin', program), parameters, {
    stdio: 'inherit',
    env: {
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      PLAYWRIGHT_JSON_OUTPUT_FILE: journeyReport,
      ...process.env,
    },
  });
  return status === 0;
}

/** Adds up a run's report. A run that failed without a failed test, or a report, counts as one failure. */
function count(succeeded: boolean, read: () => { passed: number; failed: number }) {
  let counts = { passed: 0, failed: 0 };
  try {
    counts = read();
  } catch {
    console.error('The run left no report.');
  }
  passed += counts.passed;
  failed += succeeded ? counts.failed : Math.max(counts.failed, 1);
}

function readReport(path: string) {
  return JSON.parse(readFileSync(path, 'utf8'));
}

if (!run('tsc', '--noEmit')) failed += 1;
if (!run('biome', 'check', '--error-on-warnings')) failed += 1;

for (const [name, config] of [
  ['unit', 'jest.config.js'],
  ['phones', 'phones/jest.config.js'],
]) {
  const report = join(reports, `${name}.json`);
  count(run('jest', `--config=${config}`, '--json', `--outputFile=${report}`), () => {
    const { numPassedTests, numFailedTests } = readReport(report);
    return { passed: numPassedTests, failed: numFailedTests };
  });
}

if (provideChromium()) {
  count(run('playwright', 'test', '--reporter=list,json'), () => {
    const { stats } = readReport(journeyReport);
    return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
  });
} else {
  failed += 1;
}

rmSync(reports, { recursive: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
