import { SITE } from '@/config/platform';
import { MANA_MULTIPLIER } from '@/constants/money';
import { api } from '@/helpers/net/api';
import { store } from '@/redux/store';
import { say } from '../ask';
import { refreshProfile } from '../profile/profile';
import { paying } from './paying';

/** What the sister edition calls its paid credit. It keeps its name here. */
export const SISTER_CURRENCY = 'Ruzizo';

const NO_ANSWER = 'No answer has come yet. Try again when you like: nothing is moved twice.';
const EARLIER = 'Your last transfer has gone through after all.';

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
    say(NO_ANSWER, 'warning');
    return false;
  }
  await refreshProfile(api);
  if (paid.how === 'earlier' && !paid.isSame) say(EARLIER, 'info');
  else say(`${units.toLocaleString()} ${SISTER_CURRENCY} moved in as ${SITE.currency.paid}.`);
  return true;
}
