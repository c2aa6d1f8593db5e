import { i18n } from '@/config/i18n';
import { SITE } from '@/config/platform';
import { MANA_MULTIPLIER } from '@/constants/money';
import { api } from '@/helpers/net/api';
import { store } from '@/redux/store';
import { showMessage } from '../ask';
import { refreshProfile } from '../profile/profile';
import { paying } from './paying';

/** What the sister edition calls its paid credit. It keeps its name here. */
export const SISTER_CURRENCY = 'Ruzizo';

/** Moves so many units over and says how it ended. True when they, or those before them, are here. Rejects with a refusal. */
export async function moveIn(amount: number) {
  const { user } = store.getState().auth;
  if (!user) return false;
  let units = amount;
  const payment = { userId: user._id, purpose: 'transfer', amount: amount / MANA_MULTIPLIER, what: String(amount) };
  const paid = await paying.pay(payment, async () => {
    const { data } = await api.post<{ units?: number } | undefined>('sister-transfer/in', { amount });
    units = data?.units ?? amount;
  });
  if (paid.how === 'unknown') {
    showMessage(i18n.t('sisterTransfer.noAnswer'), 'warning');
    return false;
  }
  await refreshProfile(api);
  if (paid.how === 'earlier' && !paid.isSame) showMessage(i18n.t('sisterTransfer.earlierArrived'), 'info');
  else showMessage(`${units.toLocaleString()} ${SISTER_CURRENCY} moved in as ${SITE.currency.paid}.`);
  return true;
}
