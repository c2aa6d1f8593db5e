// Everything that must hold before a change lands: types, lint, unit tests, both bundles, the browser tests.
// `npm test -- chat` runs only the browser tests whose file name contains "chat", after the same checks.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bin, buildWeb, ensureChromium, ensurePackages, root, run } from './lib.mjs';

await ensurePackages();
const results = mkdtempSync(join(tmpdir(), 'veskara-test-'));
const count = { passed: 0, failed: 0 };

async function step(name, work) {
  const start = Date.now();
  console.log(`\n— ${name}`);
  const { passed, failed } = await work();
  count.passed += passed;
  count.failed += failed;
  console.log(
    `— ${name}: ${failed ? `${failed} FAILED` : 'ok'}, ${passed} passed (${Math.round((Date.now() - start) / 1000)} s)`,
  );
  return failed === 0;
}

const single = ok => ({ passed: ok ? 1 : 0, failed: ok ? 0 : 1 });

/** A runner that died before it wrote its report has failed, whatever it counted. */
async function counted(command, args, env, report, read) {
  const { code } = await run(command, args, { env });
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(report, 'utf8')));
    return { passed, failed: failed || code === 0 ? failed : 1 };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

await step('types', async () =>
  single((await run('node', ['node_modules/typescript-native/bin/tsc', '-p', root])).code === 0),
);
await step('lint', async () => single((await run(bin('biome'), ['check', '.'])).code === 0));
await step('unit tests', () => {
  const report = join(results, 'unit.json');
  return counted(bin('jest'), ['--json', `--outputFile=${report}`], {}, report, json => ({
    passed: json.numPassedTests,
    failed: json.numFailedTests + json.numRuntimeErrorTestSuites,
  }));
});
const built = await step('web bundle', async () => single(await buildWeb()));
await step('Android bundle', async () => {
  const { code, output } = await run(
    bin('expo'),
    ['export', '-p', 'android', '--output-dir', join('dist', 'android')],
    {
      env: { CI: '1' },
      quiet: true,
    },
  );
  if (code !== 0) console.log(output);
  return single(code === 0);
});
if (built) {
  await step('browser tests', () => {
    if (!ensureChromium()) {
      console.log('No Chromium was found: install it, or name it with CHROMIUM=/path/to/chromium.');
      return single(false);
    }
    const report = join(results, 'browser.json');
    return counted(
      bin('playwright'),
      ['test', ...process.argv.slice(2)],
      { PLAYWRIGHT_JSON_OUTPUT_NAME: report },
      report,
      ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
    );
  });
}
rmSync(results, { recursive: true, force: true });

console.log(`\n${count.passed} passed, ${count.failed} failed`);
process.exit(count.failed ? 1 : 0);
