/*
 * Checks the limits of withoutHaste with many callers at one place, for guests who report and for
 * new members who write their first comments.
 */
import { askedBy } from '../../kit/asker';
import { withoutHaste } from './haste';

it('lets a guest report something, whatever forty others at their place are reporting', () => {
  const report = (_id: string, isAnonymous = true) => {
    try {
      askedBy(_id, () => withoutHaste({ _id, isAnonymous }, 'report'), 'a café');
      return true;
    } catch {
      return false;
    }
  };
  // Forty guests try ten times each. A guest's report weighs 4 against 10 a minute, so about two
  // each get through, some 80 of 400.
  const flood = Array.from({ length: 400 }, (_, n) => report(`flooder ${n % 40}`));
  expect(flood.filter(Boolean).length).toBeLessThan(100);
  expect([report('a guest'), report('a member', false)]).toEqual([true, true]);
});

it('lets whoever has joined among many and played nothing say little at once, and all of them not much more', () => {
  const createdAt = new Date().toISOString();
  const say = (_id: string) => {
    try {
      withoutHaste({ _id, createdAt }, 'firstWords', 'a café');
      return true;
    } catch {
      return false;
    }
  };
  // Two first words a minute are allowed to each person, so the third is refused. The place as a
  // whole has 5 × 2 = 10, and two of them are used up here.
  expect(['one', 'one', 'one'].map(say)).toEqual([true, true, false]);
  expect(Array.from({ length: 100 }, (_, n) => say(`another ${n}`)).filter(Boolean).length).toBeLessThan(10);
});
