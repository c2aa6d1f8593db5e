/*
 * Builds input for a shape by trial: it fills the fields, lets `readInputFields` reject them,
 * takes the path and the expected kind from the error message, puts an example there and tries
 * again. It therefore depends on the wording of those messages.
 */
import { type InputShape, readInputFields } from './shape';

type Members = Record<string, unknown>;

export function createValidInput(shape: InputShape<object> | undefined, given: (name: string) => unknown): Members {
  const made: Members = Object.fromEntries(Object.keys(shape ?? {}).map(name => [name, given(name)]));
  for (let tries = 0; shape && tries < 100; tries++) {
    try {
      readInputFields(shape, made);
      break;
    } catch (error) {
      const { message } = error as Error;
      const [, path, expected] = /^"(.+)" (?:must be|is too long:) (.+)\.$/.exec(message) ?? [];
      // Errors worded differently can't be repaired and go to the caller.
      if (!path || !expected) throw error;
      put(made, path.split(/[.[\]]+/).filter(Boolean), exampleOf(expected, path, given));
    }
  }
  return made;
}

function exampleOf(expected: string, path: string, given: (name: string) => unknown) {
  if (expected === 'true or false') return true;
  if (/^a .*number/.test(expected)) return 1;
  if (expected === 'an object') return {};
  if (expected === 'a language') return 'de';
  const max = /\b(\d+) characters/.exec(expected)?.[1];
  if (max) return String(given(path.split('.').at(-1)!)).slice(0, Number(max));
  if (expected.startsWith('one of ')) return expected.slice(7).split(', ')[0];
  return given(path.split('.').at(-1)!);
}

function put(made: Members, path: string[], value: unknown) {
  const [name = '', ...rest] = path;
  if (!rest.length) made[name] = value;
  else {
    const next = made[name];
    // A numeric next step needs an array: for `items[0].name`, `items` becomes `[]` and its entry
    // 0 becomes `{}`.
    if (typeof next !== 'object' || next === null) made[name] = /^\d+$/.test(rest[0]!) ? [] : {};
    put(made[name] as Members, rest, value);
  }
}
