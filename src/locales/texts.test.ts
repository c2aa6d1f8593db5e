import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import first from './en.first.json';
import en from './en.json';

const root = join(__dirname, '../..');

function sources(folder: string): string[] {
  return readdirSync(join(root, folder), { withFileTypes: true }).flatMap(entry => {
    const path = `${folder}/${entry.name}`;
    if (entry.isDirectory()) return sources(path);
    return /(?<!\.test)\.tsx?$/.test(path) ? [path] : [];
  });
}

const flat = (table: object, path = ''): [string, unknown][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'object' && !Array.isArray(value) ? flat(value, `${path}${key}.`) : [[path + key, value]],
  );

const texts = new Map([...flat(en), ...flat(first)]);
const has = (key: string) => texts.has(key) || texts.has(`${key}_other`);

it('has an English text for every key that the code names without a default', () => {
  const missing = ['app', 'src'].flatMap(sources).flatMap(path => {
    const calls = readFileSync(join(root, path), 'utf8').matchAll(
      /\bt\(\s*'(\w+(?:\.[\w-]+)+)'(\s*,\s*['`]|[^)]*defaultValue)?/g,
    );
    return [...calls].filter(([, key, fallback]) => !fallback && !has(key!)).map(([, key]) => `${path}: ${key}`);
  });
  expect(missing).toEqual([]);
});

it('has no empty text and no broken placeholder', () => {
  const broken = [...texts].filter(
    ([, text]) =>
      typeof text === 'string' && (!text.trim() || /[{}]/.test(text.replace(/\{\{\w+(, number)?\}\}/g, ''))),
  );
  expect(broken).toEqual([]);
});

it('has each text in one table: what home shows in the first, everything else in the other', () => {
  expect(flat(first).filter(([key]) => flat(en).some(([other]) => other === key))).toEqual([]);
});
