// A thread needs hundreds of files of ours. Put together first, they are read in a second and take half the memory: to load
// one after the other takes ten times as long, and threads that nobody needs could not be ended so soon.
const { readFile } = require('node:fs/promises');
const Module = require('node:module');
const { dirname } = require('node:path');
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
