/*
 * Keeps the signed-in user's daily check-in status in an observable and claims the daily reward. A
 * claim sends a PUT and then loads the status again, and that second step also settles whether a
 * claim with a lost response succeeded. The status is stored with its user's id and ignored as
 * soon as another user is signed in. Network, confirmation and messages are passed in as tools, so
 * that tests can replace them.
 */
import { i18n } from '@/config/i18n';
import { createObservable } from '@/helpers/flow/observable';
import { api } from '@/helpers/net/api';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { checkInRewardOfDay } from '@/helpers/wallet/checkInWeek';
import { store } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { refreshProfile } from '@/services/profile/profile';
import type { CheckInStatus } from '@/types/wallet';

interface Tools {
  api: Pick<ApiClient, 'get' | 'put'>;
  ask: typeof askConfirmation;
  say: typeof showMessage;
}

interface State {
  userId?: string;
  status: CheckInStatus | null;
  /** True if the last request for the status has failed. */
  isMissing?: boolean;
  isClaiming: boolean;
}

export function createDailyCheckInStore({ api, ask, say }: Tools) {
  const state = createObservable<State>({ status: null, isClaiming: false });
  const set = (changes: Partial<State>) => state.set({ ...state.get(), ...changes });
  const readerId = () => store.getState().auth.user?._id;
  // A status loaded for another user counts as none, so it can't lead to a claim after a change of
  // user.
  const status = () => (state.get().userId === readerId() ? state.get().status : null);

  /** Only the response to the last request is used. */
  let asked = 0;
  // Never rejects: a failed request resolves to null. The caller gets its own response even if a
  // later request has made it too old for the state.
  async function load() {
    const userId = readerId();
    if (!userId) return null;
    const turn = ++asked;
    const answer = await api.get<CheckInStatus>('dailyCheckin').catch(() => null);
    // With two calls, the turns are 1 and 2. If response 1 comes last, `asked` is 2 and the state
    // stays as it is. A failure sets only `isMissing` and keeps the previous status.
    if (turn === asked) set(answer ? { userId, status: answer.data, isMissing: undefined } : { isMissing: true });
    return answer?.data ?? null;
  }

  const sayReward = (streak: number) => say(i18n.t('profile.checkInSuccess', { amount: checkInRewardOfDay(streak) }));

  async function claim(acceptNoReward: boolean) {
    if (state.get().isClaiming) return;
    // Set before the first await, so a second press in the same moment returns at the check above.
    set({ isClaiming: true });
    try {
      const { data } = await api.put<{ rewardForfeited: boolean; checkIn: { streak: number } }>('dailyCheckin', {
        acceptNoReward,
      });
      if (data.rewardForfeited) say(i18n.t('profile.checkInNoReward'), 'info');
      else sayReward(data.checkIn.streak);
      await load();
    } catch (error) {
      // The reward may have been granted although the response was lost.
      const after = await load();
      // A refusal is shown as an error even if today's check-in exists, because then it came from
      // elsewhere, such as another tab.
      if (after?.todayCheckIn && !isRefusedByServer(error)) sayReward(after.todayCheckIn.streak);
      else say(i18n.t('profile.checkInError', { error: userErrorMessage(error) }), 'error');
    }
    set({ isClaiming: false });
    void refreshProfile(api);
  }

  return {
    subscribe: state.subscribe,
    get: state.get,
    load,

    /** If the balance is full, no credit is added, so the user is asked whether to check in anyway. */
    async claim() {
      if (!readerId()) return openSignInDialog();
      const { isMissing } = state.get();
      // After a failed request the status is loaded again here. If no request has failed, for
      // example while the first is still running, the method ends without a message.
      const today = status() ?? (isMissing ? await load() : null);
      if (!today) return isMissing && say(i18n.t('common.checkConnection'), 'error');
      if (today.hasCheckedInToday) return say(i18n.t('profile.alreadyCheckIn'), 'info');
      // This calls the inner function with its `acceptNoReward` argument, not the method of the
      // same name.
      if (!today.freeBalanceLimitReached) return claim(false);
      const message = i18n.t('profile.atManaLimitCheckin', { limit: today.freeBalanceLimit });
      if (await ask({ message })) await claim(true);
    },

    /** Claims the reward from the calendar, where only the next day can be claimed. */
    press(day: number) {
      const today = status();
      const next = (today?.currentStreak ?? 0) + 1;
      // Without a status, or after today's check-in, `claim` decides and shows the fitting
      // message. With a streak of 4, day 5 is claimed and day 6 gets the warning. `press` needs
      // its object as `this`.
      if (!today || today.hasCheckedInToday || day === next) return this.claim();
      say(i18n.t('profile.onlyCheckIn', { day: next }), 'warning');
    },
  };
}

export const dailyCheckin = createDailyCheckInStore({ api, ask: askConfirmation, say: showMessage });
