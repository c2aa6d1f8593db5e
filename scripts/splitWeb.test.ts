/*
 * Reads a small handwritten bundle and packs it, to check how imports are told apart and whether
 * each page gets its modules. Both tests share the same text, in which module 0 starts the
 * application, 10 is loaded later by 0, and 30 by 10.
 */
import { pack, readBundle } from './splitWeb.mjs';

const line = (id: number, code: string, table: string) => `__d(function(g,r,i,a,m,e,d){${code}},${id},${table});\n`;

/**
 * Module 2 holds a line that resembles a definition inside a string, and module 0 has the object
 * form of the table.
 */
const text =
  'var start=1;\n' +
  line(0, 'r(d[0]);const page=()=>r(d[1])(d[2],d.paths)', '{"0":1,"1":2,"2":10,"paths":{"10":"/a.js"}}') +
  line(1, '', '[]') +
  line(2, 'const text=`\n__x(`', '[]') +
  line(10, 'r(d[0]);r(d[1]);r(d[2])(d[3],d.paths)', '[1,20,2,30]') +
  line(20, '"shared"', '[]') +
  line(30, 'r(d[0])', '[20]') +
  '__r(0);\n';

it('distinguishes the modules that a module requires at once from those that it loads later', () => {
  const { preamble, modules, runs } = readBundle(text);
  expect(preamble).toBe('var start=1;\n');
  expect(runs).toBe('__r(0);\n');
  expect(modules.map(({ id, now, later }) => [id, now, [...later]])).toEqual([
    [0, [1, 2], [10]],
    [1, [], []],
    [2, [], []],
    [10, [1, 20, 2], [30]],
    [20, [], []],
    [30, [20], []],
  ]);
});

it('puts only the start modules into the first bundle, and gives every page all modules that it needs', () => {
  const modules = new Map(readBundle(text).modules.map(module => [module.id, module]));
  const { atStart, files, filesOf } = pack(modules, { start: [0], first: [10] });
  expect([...atStart].sort()).toEqual([0, 1, 2]);
  // Page 30 also receives module 10, because 20 lies in the first page's file; hence the looser
  // check for it.
  const needed = (id: number) => [...new Set(filesOf.get(id)!.flatMap(at => files[at]!))].sort();
  expect(needed(10)).toEqual([10, 20]);
  expect(needed(30)).toEqual(expect.arrayContaining([20, 30]));
});
