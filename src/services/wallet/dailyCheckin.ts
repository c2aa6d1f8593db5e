import { i18n } from '@/config/i18n';
import { createObservable } from '@/helpers/flow/observable';
import { api } from '@/helpers/net/api';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { errorText } from '@/helpers/net/errorText';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { rewardOfDay } from '@/helpers/wallet/checkInWeek';
import { store } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/ask';
import { askToSignIn } from '@/services/auth/fullAccount';
import { refreshProfile } from '@/services/profile/profile';
import type { CheckInStatus } from '@/types/wallet';

interface Tools {
  api: Pick<ApiClient, 'get' | 'put'>;
  ask: typeof askConfirmation;
  say: typeof showMessage;
}

interface State {
  /** Whose days these are. */
  userId?: string;
  /** Null until somebody has told. */
  status: CheckInStatus | null;
  /** When they were last asked for, no answer came. */
  isMissing?: boolean;
  isClaiming: boolean;
}

/** The days somebody has come in a row and today's reward, the same on every page that offers it. */
export function createDailyCheckin({ api, ask, say }: Tools) {
  const state = createObservable<State>({ status: null, isClaiming: false });
  const set = (changes: Partial<State>) => state.set({ ...state.get(), ...changes });
  const readerId = () => store.getState().auth.user?._id;
  const status = () => (state.get().userId === readerId() ? state.get().status : null);

  /** How often the days were asked for: an answer that a newer one has overtaken is dropped. */
  let asked = 0;
  /** Without an answer the last known days stay. */
  async function load() {
    const userId = readerId();
    if (!userId) return null;
    const turn = ++asked;
    const answer = await api.get<CheckInStatus>('dailyCheckin').catch(() => null);
    if (turn === asked) set(answer ? { userId, status: answer.data, isMissing: undefined } : { isMissing: true });
    return answer?.data ?? null;
  }

  const sayReward = (streak: number) => say(i18n.t('profile.checkInSuccess', { amount: rewardOfDay(streak) }));

  async function claim(acceptNoReward: boolean) {
    if (state.get().isClaiming) return;
    set({ isClaiming: true });
    try {
      const { data } = await api.put<{ rewardForfeited: boolean; checkIn: { streak: number } }>('dailyCheckin', {
        acceptNoReward,
      });
      if (data.rewardForfeited) say(i18n.t('profile.checkInNoReward'), 'info');
      else sayReward(data.checkIn.streak);
      await load();
    } catch (error) {
      // The answer may have been lost on its way, and the reward not.
      const after = await load();
      if (after?.todayCheckIn && !isRefusedByServer(error)) sayReward(after.todayCheckIn.streak);
      else say(i18n.t('profile.checkInError', { error: errorText(error) }), 'error');
    }
    set({ isClaiming: false });
    void refreshProfile(api);
  }

  return {
    subscribe: state.subscribe,
    get: state.get,
    load,

    /** Claims today's reward. A full balance takes none: people are asked whether they want the day all the same. */
    async claim() {
      if (!readerId()) return askToSignIn();
      const { isMissing } = state.get();
      const today = status() ?? (isMissing ? await load() : null);
      if (!today) return isMissing && say(i18n.t('common.checkConnection'), 'error');
      if (today.hasCheckedInToday) return say(i18n.t('profile.alreadyCheckIn'), 'info');
      if (!today.freeBalanceLimitReached) return claim(false);
      const message = i18n.t('profile.atManaLimitCheckin', { limit: today.freeBalanceLimit });
      if (await ask({ message })) await claim(true);
    },

    /** The same from a calendar, where only one day can be claimed. */
    press(day: number) {
      const today = status();
      const next = (today?.currentStreak ?? 0) + 1;
      if (!today || today.hasCheckedInToday || day === next) return this.claim();
      say(i18n.t('profile.onlyCheckIn', { day: next }), 'warning');
    },
  };
}

export const dailyCheckin = createDailyCheckin({ api, ask: askConfirmation, say: showMessage });
