/*
 * Checks that one mailbox uses up at most five of a place's eight, so that three other newcomers
 * still fit in.
 */
import { createJoining } from './joining';

it('lets nobody use up the welcomes of a place with the accounts of one mailbox', () => {
  const isInRush = createJoining(8);
  const early = Array.from({ length: 20 }, () => isInRush('school', 'ada@example.com'));
  expect(early.filter(isLate => !isLate)).toHaveLength(5);
  expect(['bo', 'cy', 'di', 'ed'].map(name => isInRush('school', `${name}@example.com`))).toEqual([
    false,
    false,
    false,
    true,
  ]);
});
