/*
 * Tests the rewarded ad flow without a screen or real time. A helper starts the flow with fake
 * tools that write each call to one log, so the tests can compare the exact order of loading,
 * messages, showing and leaving, and it runs the pending timer by hand.
 */
import type { AdWatchStatus } from '@/types/earn';
import { createRewardedAdFlow } from './rewardedAdFlow';

interface Circumstances {
  /**
   * An Error here makes reading the status fail.
   */
  status?: AdWatchStatus | Error;
  freeBalance?: number;
  isSure?: boolean;
}

async function startRewardedAdFlow({ status = {}, freeBalance = 0, isSure = true }: Circumstances = {}) {
  const log: string[] = [];
  // One slot is enough, because the flow has at most one timer pending at a time.
  let timer: { run: () => void; ms: number } | null = null;
  const visit = createRewardedAdFlow({
    readStatus: async () => {
      if (status instanceof Error) throw status;
      return status;
    },
    freeBalance,
    // push returns the new length, which is above 0, so the expression logs the question and gives
    // isSure as the answer.
    ask: async ({ message }) => log.push(`ask ${message}`) > 0 && isSure,
    say: ((message: string) => log.push(`say ${message}`)) as never,
    // Joins the short key and the values, so the expected texts show what was passed: one hour
    // becomes "hour 1".
    t: (key, values = {}) => [key.replace('profile.ads.', ''), ...Object.values(values)].join(' '),
    setLoading: isLoading => log.push(isLoading ? 'wait' : 'go on'),
    show: () => log.push('show'),
    leave: () => log.push('leave'),
    clock: {
      now: () => 0,
      set: (run, ms) => (timer = { run, ms }),
      clear: () => {
        timer = null;
      },
    },
  });
  await visit.start();
  // Empties the slot before running the callback, since the callback may set the next timer.
  // Returns the delay, or undefined if nothing was pending.
  const wait = () => {
    const due = timer;
    timer = null;
    due?.run();
    return due?.ms;
  };
  return { visit, log, wait };
}

it('shows an ad once it has loaded, confirms the reward and leaves the page', async () => {
  const { visit, log, wait } = await startRewardedAdFlow();
  // splice(0) returns the log so far and empties it. The first "wait" and "go on" surround the
  // status check, the second "wait" is for the ad.
  expect([visit.isWanted.get(), log.splice(0)]).toEqual([true, ['wait', 'go on', 'wait']]);
  visit.hear('REWARDED_LOADED');
  // A repeated event must not show the ad twice, and the one after closing must not set a timer.
  visit.hear('REWARDED_LOADED');
  wait();
  visit.hear('REWARDED_EARNED_REWARD');
  visit.hear('REWARDED_CLOSED');
  visit.hear('REWARDED_LOADED');
  expect([log, wait()]).toEqual([['go on', 'show', 'say success', 'go on', 'leave'], undefined]);
});

it('shows an error and leaves the page when no ad loads in time', async () => {
  const { log, wait } = await startRewardedAdFlow();
  log.splice(0);
  // Tells the loading timeout apart from the one-second pause after a message.
  expect(wait()).toBeGreaterThan(1000);
  expect(log).toEqual(['say noAds', 'go on', 'leave']);
});

// 5400 seconds are 1 hour and 30 minutes. In the second case the missing time window leaves an
// empty value, hence the two spaces.
it.each<[AdWatchStatus | Error, string]>([
  [
    { canWatchAd: false, secondsUntilNextAd: 5400, limit: 5, timeWindow: { hours: 24 } },
    'limitReachedMessage 5 24 timeUntil 1 hour 1 30 minute 30',
  ],
  [{ canWatchAd: false, limit: 5 }, 'limitReachedMessage 5  availableSoon'],
  [Object.assign(new Error('No line'), { code: 'ERR_NETWORK' }), 'limitCheckError No line'],
])('explains why no ad is available, then leaves the page: %j', async (status, text) => {
  const { visit, log, wait } = await startRewardedAdFlow({ status });
  expect(log).toEqual(['wait', `say ${text}`, 'go on']);
  wait();
  expect([visit.isWanted.get(), log.at(-1)]).toEqual([false, 'leave']);
});

it('asks for confirmation before an ad when the balance is too high for a reward', async () => {
  // 4.99 is still below the limit and an unknown balance doesn't count as full, so neither asks; 5
  // does.
  expect((await startRewardedAdFlow({ freeBalance: 4.99 })).log).not.toContain('ask atManaLimit');
  expect((await startRewardedAdFlow({ freeBalance: Number.NaN })).log).not.toContain('ask atManaLimit');
  const unsure = await startRewardedAdFlow({ freeBalance: 5, isSure: false });
  expect([unsure.visit.isWanted.get(), unsure.log.at(-1)]).toEqual([false, 'leave']);
  const sure = await startRewardedAdFlow({ freeBalance: 5 });
  sure.visit.hear('REWARDED_EARNED_REWARD');
  expect(sure.log.at(-1)).toBe('say noReward');
});
