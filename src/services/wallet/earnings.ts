import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import { store } from '@/redux/store';
import { showMessage } from '../dialogs';
import { refreshProfile } from '../profile/profile';
import { balancePaymentRunner, CONVERSION_TRANSACTION_TYPE } from './balancePayments';
import type { BalancePayment } from './payOnce';

interface Leaving extends Pick<BalancePayment, 'purpose' | 'what'> {
  dollars: number;
  send: () => Promise<unknown>;
  /**
   * Messages for a lost response: `earlier` if an earlier payment turns out to have succeeded, `noAnswer` if the result
   * of this one is unknown.
   */
  words: { earlier: string; noAnswer: string };
}

/**
 * Pays out earnings, only once even if the button is pressed again. Resolves to true on success; rejects if the server
 * refuses.
 */
async function takeOut({ dollars, send, words, ...payment }: Leaving) {
  const { user } = store.getState().auth;
  if (!user) return false;
  // The balance is reloaded after a refusal too, because an outdated balance may be the cause. If reloading fails, the
  // payment is still valid.
  const paid = await balancePaymentRunner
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

export async function convertEarningsToCredits(dollars: number) {
  const isDone = await takeOut({
    purpose: CONVERSION_TRANSACTION_TYPE,
    what: String(dollars),
    dollars,
    send: () => api.post('earnings/convert-to-paid', { amount: dollars }),
    words: { earlier: i18n.t('earnings.convert.earlierArrived'), noAnswer: i18n.t('earnings.convert.noAnswer') },
  });
  if (isDone) {
    showMessage(i18n.t('earnings.convert.success', { arcane: formatNumber(roundTo(baseUnitsToCredits(dollars), 4)) }));
  }
  return isDone;
}

interface Withdrawal {
  dollars: number;
  _payoutAccountId: string;
  stepUpToken: string;
}

export const withdrawEarnings = ({ dollars, _payoutAccountId, stepUpToken }: Withdrawal) =>
  takeOut({
    purpose: 'payout',
    what: `${dollars} ${_payoutAccountId}`,
    dollars,
    send: () => api.post('payout', { amount: dollars, _payoutAccountId, stepUpToken }),
    words: { earlier: i18n.t('withdrawal.earlierArrived'), noAnswer: i18n.t('withdrawal.noAnswer') },
  });

async function tellOfLost(purpose: string, words: string) {
  const { user } = store.getState().auth;
  if (!user || !(await balancePaymentRunner.hasArrived(purpose, user._id).catch(() => false))) return;
  showMessage(words, 'info');
  await refreshProfile(api);
}

/**
 * Reports the result of a conversion that was interrupted by a reload; otherwise the next one would be mistaken for it.
 */
export const reportInterruptedConversion = () =>
  tellOfLost(CONVERSION_TRANSACTION_TYPE, i18n.t('earnings.convert.earlierArrived'));
export const reportInterruptedWithdrawal = () => tellOfLost('payout', i18n.t('withdrawal.earlierArrived'));
