// Bundles a TypeScript file with its imports and runs it. This takes a second, and half the memory of loading each file
// separately.
const { readFile } = require('node:fs/promises');
const Module = require('node:module');
const { dirname, resolve } = require('node:path');
const { build, stop } = require('esbuild');

/** Keeps `__dirname` the folder of each source file, although all are in one bundle. */
const keepDirname = {
  name: 'keep __dirname',
  setup: ({ onLoad }) =>
    onLoad({ filter: /\.ts$/ }, async ({ path }) => {
      const text = await readFile(path, 'utf8');
      const declaration = /\b__dirname\b/.test(text) ? `const __dirname = ${JSON.stringify(dirname(path))};` : '';
      return { contents: declaration + text, loader: 'ts' };
    }),
};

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
    plugins: [keepDirname],
  });
  stop();
  const compiled = new Module(file);
  compiled.filename = file;
  compiled.paths = Module._nodeModulePaths(dirname(file));
  compiled._compile(outputFiles[0].text, file);
  return compiled.exports;
};

if (require.main === module) exports.load(resolve(process.argv[2]));
