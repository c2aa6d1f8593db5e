// Runs all checks: types, lint, unit tests, both bundles, browser and phone tests.
// `npm test -- chat` runs only the unit and browser tests whose path contains "chat".
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { bin, buildAndroid, buildWeb, ensureChromium, ensurePackages, root, run } from './lib.mjs';

await ensurePackages();
const wanted = process.argv.slice(2);
const results = mkdtempSync(join(tmpdir(), 'veskara-test-'));
const count = { passed: 0, failed: 0 };

const single = ok => ({ passed: ok ? 1 : 0, failed: ok ? 0 : 1 });

/** Prints the output of a step only if it fails, and only after its end, because several steps run at once. */
async function step(name, work) {
  const start = Date.now();
  const { passed, failed, output = '', unsteady = [] } = await work();
  count.passed += passed;
  count.failed += failed;
  if (failed && output) console.log(`\n${output.trimEnd()}`);
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`— ${name}: ${failed ? `${failed} FAILED` : 'ok'}, ${passed} passed (${seconds} s)`);
  for (const title of unsteady) console.log(`  passed only on the second attempt: ${title}`);
  return failed === 0;
}

const check = (command, args) => async () => {
  const { code, output } = await run(command, args, { quiet: true });
  return { ...single(code === 0), output };
};

const compileForPhoneEngine = () => {
  const folder = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform];
  const scripts = join(root, 'dist/android/_expo/static/js/android');
  const args = ['-emit-binary', '-O0', '-w', '-out', join(results, 'application.hbc')];
  const file = join(scripts, readdirSync(scripts)[0]);
  return check(join(root, 'node_modules/hermes-compiler/hermesc', folder, 'hermesc'), [...args, file])();
};

/**
 * Both the number of retries and the maximum number of files to retry: tests that measure time can fail on a busy
 * machine.
 */
const retries = Number(process.env.TEST_RETRIES ?? 0);
const MOST_AGAIN = 5;

/** Runs tests and reads their report. An exit code other than 0 counts as a failure even if the report has none. */
async function counted(command, args, env, report, read) {
  const { code, output } = await run(command, args, { env, quiet: true });
  try {
    const { failed, ...others } = read(JSON.parse(readFileSync(report, 'utf8')));
    return { ...others, failed: failed || code === 0 ? failed : 1, output };
  } catch {
    return { passed: 0, failed: 1, output };
  }
}

const jest = (projects, workers) => async () => {
  const tryAll = (name, workers, files) => {
    const report = join(results, `${projects[0]}${name}.json`);
    const args = ['--json', `--outputFile=${report}`, '--silent', `--maxWorkers=${workers}`, '--passWithNoTests'];
    return counted(bin('jest'), [...args, ...files, '--selectProjects', ...projects], {}, report, json => ({
      passed: json.numPassedTests,
      failed: json.numFailedTests + json.numRuntimeErrorTestSuites,
      fallen: json.testResults.filter(({ status }) => status === 'failed'),
    }));
  };
  const first = await tryAll('', workers, wanted);
  const fallen = first.fallen ?? [];
  if (!retries || !fallen.length || fallen.length > MOST_AGAIN) return first;
  const again = await tryAll('-again', 1, ['--runTestsByPath', ...fallen.map(({ name }) => name)]);
  const before = fallen.flatMap(({ assertionResults }) => assertionResults);
  const unsteady = again.failed ? [] : fallen.map(({ name }) => relative(root, name));
  return {
    passed: first.passed - before.filter(({ status }) => status === 'passed').length + again.passed,
    failed: again.failed,
    output: `${first.output}\n${again.output}`,
    unsteady,
  };
};
// Leaves processors for the browser tests, which start as soon as the bundle is ready.
const unitTests = jest(['app', 'server'], Math.max(1, Math.ceil(availableParallelism() * 0.5)));

const unsteadyTitles = ({ specs = [], suites = [] }) => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `${file}: ${title}`),
  ...suites.flatMap(unsteadyTitles),
];

const browserTests = () => {
  if (!ensureChromium()) {
    return {
      ...single(false),
      output: 'Chromium was not found. Install it, or set CHROMIUM to its path.',
    };
  }
  const report = join(results, 'browser.json');
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report };
  return counted(bin('playwright'), ['test', '--pass-with-no-tests', ...wanted], env, report, ({ stats, suites }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    unsteady: suites.flatMap(unsteadyTitles),
  }));
};

await Promise.all([
  step('types', check('node', ['node_modules/typescript-native/bin/tsc', '-p', root])),
  step('lint', check(bin('biome'), ['check', '.'])),
  step('unit tests', unitTests),
  step('web bundle', async () => single(await buildWeb())).then(async built => {
    await Promise.all([
      built && step('browser tests', browserTests),
      (!wanted.length || wanted.some(word => 'e2e/phone/phone.test.ts'.includes(word))) &&
        step('Android bundle', async () => single(await buildAndroid())).then(
          isBuilt =>
            isBuilt &&
            Promise.all([step('phone engine', compileForPhoneEngine), step('phone tests', jest(['phone'], 1))]),
        ),
    ]);
  }),
]);
rmSync(results, { recursive: true, force: true });

console.log(`\n${count.passed} passed, ${count.failed} failed`);
process.exit(count.failed ? 1 : 0);
