// Loads a TypeScript file with all that it imports as one bundle: that takes a second and half the memory of loading each
// file by itself. `node kit/whole.cjs FILE` runs one.
const { readFile } = require('node:fs/promises');
const Module = require('node:module');
const { dirname, resolve } = require('node:path');
const { build, stop } = require('esbuild');

/** Each finds what lies beside it, wherever its words stand by then. */
const atHome = {
  name: 'at home',
  setup: ({ onLoad }) =>
    onLoad({ filter: /\.ts$/ }, async ({ path }) => {
      const text = await readFile(path, 'utf8');
      const place = /\b__dirname\b/.test(text) ? `const __dirname = ${JSON.stringify(dirname(path))};` : '';
      return { contents: place + text, loader: 'ts' };
    }),
};

/** What a file of ours exports. */
exports.load = async file => {
  const { outputFiles } = await build({
    entryPoints: [file],
    bundle: true,
    write: false,
    platform: 'node',
    format: 'cjs',
    target: `node${process.versions.node}`,
    packages: 'external',
    logLevel: 'silent',
    plugins: [atHome],
  });
  stop();
  const whole = new Module(file);
  whole.filename = file;
  whole.paths = Module._nodeModulePaths(dirname(file));
  whole._compile(outputFiles[0].text, file);
  return whole.exports;
};

if (require.main === module) exports.load(resolve(process.argv[2]));
