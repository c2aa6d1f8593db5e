/*
 * Moves credit in by handing the transfer request to the payment runner as a callback. The
 * runner's result then decides which message appears and what is returned, after the profile has
 * been refreshed.
 */
import { i18n } from '@/config/i18n';
import { SITE } from '@/config/platform';
import { MANA_MULTIPLIER } from '@/constants/money';
import { api } from '@/helpers/net/api';
import { formatLocalNumber } from '@/helpers/text/format';
import { store } from '@/redux/store';
import { showMessage } from '../dialogs';
import { refreshProfile } from '../profile/profile';
import { balancePaymentRunner } from './balancePayments';

/** The sister edition's name for paid credit; it is also used here. */
export const SISTER_EDITION_CURRENCY = 'Ruzizo';

/**
 * Resolves to false without a signed-in user or when the outcome is unknown; errors from the
 * runner or the refresh reach the caller.
 */
export async function transferCreditFromSisterEdition(amount: number) {
  const { user } = store.getState().auth;
  if (!user) return false;
  // Stays at the requested amount unless the callback runs and the answer carries its own count.
  let units = amount;
  const payment = { userId: user._id, purpose: 'transfer', amount: amount / MANA_MULTIPLIER, what: String(amount) };
  const paid = await balancePaymentRunner.pay(payment, async () => {
    const { data } = await api.post<{ units?: number } | undefined>('sister-transfer/in', { amount });
    units = data?.units ?? amount;
  });
  if (paid.how === 'unknown') {
    showMessage(i18n.t('sisterTransfer.noAnswer'), 'warning');
    return false;
  }
  await refreshProfile(api);
  if (paid.how === 'earlier' && !paid.isSame) showMessage(i18n.t('sisterTransfer.earlierArrived'), 'info');
  else showMessage(i18n.t('sisterTransfer.arrived', { amount: `${formatLocalNumber(units)} ${SITE.currency.paid}` }));
  return true;
}
