/*
 * Loads the gift catalogue into the Redux store and sends the picked gifts as one payment from the
 * user's balance. `sendGifts` hands the request to `balancePaymentRunner`, which first looks for
 * an earlier payment whose response was lost, so a retry doesn't pay twice.
 * `reportInterruptedGift` asks the same runner about a gift left open, for example by a reload.
 * Both use the same purpose, under which the open payment is remembered.
 */
import { i18n } from '@/config/i18n';
import { createObservable } from '@/helpers/flow/observable';
import { api } from '@/helpers/net/api';
import { countSelectedGifts, type GiftSelection, totalGiftPrice } from '@/helpers/wallet/giftSelection';
import { store } from '@/redux/store';
import { closeTipModal, setAvailableTips, setSendingTip, setTipsLoading } from '@/redux/tipsSlice';
import type { Tip, TipContext } from '@/types/tip';
import { showMessage } from '../dialogs';
import { refreshProfile } from '../profile/profile';
import { showRequestError } from '../requestErrors';
import { balancePaymentRunner } from './balancePayments';

const PURPOSE = 'tip-send';

/** The id of the record that received the last gift; its page then updates its list of gifts. */
export const lastGiftedRecordId = createObservable<string | null>(null);

export async function loadGiftCatalogue() {
  const { availableTips, tipsLoading } = store.getState().tips;
  // A loaded catalogue isn't requested again, but an empty one is, so a failed attempt can be
  // repeated.
  if (availableTips.length || tipsLoading) return;
  store.dispatch(setTipsLoading(true));
  try {
    const { data } = await api.get<Tip[]>('tips');
    // A response that isn't a list becomes an empty catalogue, and entries without an id are
    // dropped.
    store.dispatch(setAvailableTips(Array.isArray(data) ? data.filter(({ _id }) => _id) : []));
  } catch (error) {
    console.error('Error fetching gifts:', error);
    showMessage(i18n.t('tips.errorFetchingGifts'), 'error');
  }
  store.dispatch(setTipsLoading(false));
}

interface Gift {
  context: TipContext;
  picks: GiftSelection;
  anonymous: boolean;
  message: string;
}

export async function sendGifts({ context, picks, anonymous, message }: Gift) {
  const { user } = store.getState().auth;
  const { availableTips, sendingTip } = store.getState().tips;
  // `sendingTip` is set below without an await in between, so a second press stops here.
  if (!user || sendingTip) return false;
  const count = countSelectedGifts(picks);
  const tips = picks.map(([_tipId, quantity]) => ({ _tipId, quantity }));
  const about = context.type === 'storyline' ? { _storylineId: context.id } : { _characterId: context.id };
  const body = { tips, contextType: context.type, anonymous, message: message.trim() || null, ...about };
  store.dispatch(setSendingTip(true));
  try {
    // The amount is negative because credit is spent: a total price of 0.5 becomes -0.5. `what`
    // holds the recipient and the picks, which tells apart gifts of equal price. The message and
    // `anonymous` aren't in it, so a retry that changes only these still counts as the same gift.
    const payment = {
      userId: user._id,
      purpose: PURPOSE,
      amount: -totalGiftPrice(picks, availableTips),
      what: JSON.stringify([about, tips]),
    };
    const paid = await balancePaymentRunner.pay(payment, () => api.post('tips/batch', body));
    if (paid.how === 'unknown') {
      showMessage(i18n.t('tips.noAnswer'), 'warning');
      return false;
    }
    // An earlier payment for the same gift counts as this one. If it was for another gift, nothing
    // was sent now, so the dialog stays open and the result is false.
    const hasArrived = paid.how === 'now' || paid.isSame;
    if (!hasArrived) showMessage(i18n.t('tips.earlierArrived'), 'info');
    else {
      // The user may have opened the dialog for another recipient in the meantime, and that one
      // must stay open.
      if (store.getState().tips.tipContext === context) store.dispatch(closeTipModal());
      showMessage(i18n.t('tips.giftsSentSuccess', { count }));
    }
    lastGiftedRecordId.set(context.id);
    await refreshProfile(api);
    return hasArrived;
  } catch (error) {
    showRequestError(error);
    return false;
  } finally {
    // Runs after the early return for an unknown result too; otherwise no further gift could be
    // sent.
    store.dispatch(setSendingTip(false));
  }
}

export async function reportInterruptedGift() {
  const { auth, tips } = store.getState();
  if (!auth.user || tips.sendingTip) return;
  // A failed check counts as not arrived. The open payment is then kept and can be reported later.
  if (!(await balancePaymentRunner.hasArrived(PURPOSE, auth.user._id).catch(() => false))) return;
  showMessage(i18n.t('tips.earlierArrived'), 'info');
  await refreshProfile(api);
}
