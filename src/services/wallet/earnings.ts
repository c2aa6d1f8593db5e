import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import { store } from '@/redux/store';
import { showMessage } from '../ask';
import { refreshProfile } from '../profile/profile';
import { CONVERSION, paying } from './paying';
import type { Payment } from './payOnce';

interface Leaving extends Pick<Payment, 'purpose' | 'what'> {
  dollars: number;
  send: () => Promise<unknown>;
  /** What is said of an earlier one whose answer was lost, and where none has come. */
  words: { earlier: string; noAnswer: string };
}

/** Takes earnings out, once however often it is pressed. True when it was done; rejects with a refusal. */
async function takeOut({ dollars, send, words, ...payment }: Leaving) {
  const { user } = store.getState().auth;
  if (!user) return false;
  // What was done is done, whether or not the new balance arrives; and a refusal may come of an old one.
  const paid = await paying
    .pay({ ...payment, userId: user._id, amount: -dollars }, send)
    .finally(() => void refreshProfile(api));
  if (paid.how === 'unknown') {
    showMessage(words.noAnswer, 'warning');
    return false;
  }
  if (paid.how === 'now' || paid.isSame) return true;
  showMessage(words.earlier, 'info');
  return false;
}

/** Makes paid credit of earnings. */
export async function convertEarnings(dollars: number) {
  const isDone = await takeOut({
    purpose: CONVERSION,
    what: String(dollars),
    dollars,
    send: () => api.post('earnings/convert-to-paid', { amount: dollars }),
    words: { earlier: i18n.t('earnings.convert.earlierArrived'), noAnswer: i18n.t('earnings.convert.noAnswer') },
  });
  if (isDone) {
    showMessage(i18n.t('earnings.convert.success', { arcane: formatNumber(roundTo(toCredits(dollars), 4)) }));
  }
  return isDone;
}

interface Withdrawal {
  dollars: number;
  _payoutAccountId: string;
  stepUpToken: string;
}

/** Sends earnings to somebody's account. */
export const withdraw = ({ dollars, _payoutAccountId, stepUpToken }: Withdrawal) =>
  takeOut({
    purpose: 'payout',
    what: `${dollars} ${_payoutAccountId}`,
    dollars,
    send: () => api.post('payout', { amount: dollars, _payoutAccountId, stepUpToken }),
    words: { earlier: i18n.t('withdrawal.earlierArrived'), noAnswer: i18n.t('withdrawal.noAnswer') },
  });

async function tellOfLost(purpose: string, words: string) {
  const { user } = store.getState().auth;
  if (!user || !(await paying.hasArrived(purpose, user._id).catch(() => false))) return;
  showMessage(words, 'info');
  await refreshProfile(api);
}

/** After a reload in the middle of it nobody has been told yet, and the next one would be taken for the same. */
export const tellOfLostConversion = () => tellOfLost(CONVERSION, i18n.t('earnings.convert.earlierArrived'));
export const tellOfLostWithdrawal = () => tellOfLost('payout', i18n.t('withdrawal.earlierArrived'));
