/*
 * Guards the speed of the search for similar words, and checks the excerpt that comes with it.
 */
import { measureCpuMs } from '../../scripts/cpuTime';
import { findTextsByWords } from './wordSearch';

it('searches a text with thousands of similar words within a second of CPU time', async () => {
  const alike = Array.from({ length: 3000 }, (_, i) => `aaaaa${i}`).join(' ');
  const typed = Array.from('ßøłđħŧŋœæþ', letter => `aaaaa${letter}`).join(' ');
  // The filler puts the first similar word about 250 characters in, beyond the 60 of context, so
  // the excerpt has to begin with an ellipsis.
  const text = `Far away. ${'And on. '.repeat(30)} ${alike}`;
  const cost = await measureCpuMs(async () => {
    const { found, excerptOf } = await findTextsByWords(async look => look(text, 'one'), typed);
    expect(found).toEqual(['one']);
    expect(excerptOf(text)).toMatch(/^…[^*]+\*\*aaaaa0 aaaaa1 /);
  });
  expect(cost).toBeLessThan(1000);
});
