/*
 * Checks the polling of branch statuses without real time or a network. A fake clock runs a round
 * when the test calls `tick`, and a request stays open until the test answers or refuses it, so
 * responses can arrive in any order. The same record supplies the branches to ask about and
 * receives the new statuses.
 */
import type { Clock } from '@/helpers/flow/clock';
import type { ArchiveStatus } from '@/types/chat';
import { isBranchStatusChanging, pollBranchStatuses } from './branches';

jest.mock('@/helpers/net/api', () => ({ api: {} }));

function follow(list: Record<string, ArchiveStatus>) {
  const asked: { historyId: string; answer: (status?: ArchiveStatus) => Promise<void>; refuse: () => Promise<void> }[] =
    [];
  let tick = () => {};
  const clock: Clock = {
    now: () => 0,
    // A round sets the next timer before it asks, so keeping the latest callback is enough for
    // repeated ticks.
    set: run => {
      tick = run;
    },
    clear: () => {
      tick = () => {};
    },
  };
  const settle = () => new Promise<void>(resolve => setTimeout(resolve));
  const get = (path: string) =>
    new Promise((answer, refuse) => {
      // In `chats/chat/histories/a/status`, the part at index 3 is the branch id.
      asked.push({
        historyId: path.split('/')[3]!,
        answer: archiveStatus => {
          answer({ data: { archiveStatus } });
          return settle();
        },
        refuse: () => {
          refuse(new Error('offline'));
          return settle();
        },
      });
    });
  const stop = pollBranchStatuses({
    server: { get } as never,
    clock,
    read: () =>
      Object.entries(list)
        .filter(([, archiveStatus]) => isBranchStatusChanging({ archiveStatus }))
        .map(([historyId]) => ({ chatId: 'chat', historyId })),
    write: ({ historyId }, archiveStatus) => {
      list[historyId] = archiveStatus;
    },
  });
  return { list, asked, tick: () => tick(), stop };
}

it('polls only branches whose status is changing, and continues after a failed request', async () => {
  const { list, asked, tick, stop } = follow({ a: 'restoring', b: 'hot', c: 'archiving' });
  expect(asked).toHaveLength(0);
  tick();
  expect(asked.map(({ historyId }) => historyId)).toEqual(['a', 'c']);
  await asked[0]!.refuse();
  await asked[1]!.answer('archived');
  tick();
  // Since `c` is archived, the second round asks only about `a`; an unknown status leaves it
  // unchanged.
  await asked[2]!.answer(undefined);
  expect(list).toEqual({ a: 'restoring', b: 'hot', c: 'archived' });
  tick();
  await asked[3]!.answer('hot');
  tick();
  expect([list.a, asked.length]).toEqual(['hot', 4]);
  stop();
});

it('ignores a response that arrives after a newer one', async () => {
  const { list, asked, tick } = follow({ a: 'restoring' });
  tick();
  tick();
  await asked[1]!.answer('hot');
  // Round 2 is already recorded for `a`, so this answer from round 1 is dropped.
  await asked[0]!.answer('restoring');
  expect(list.a).toBe('hot');
});
