/*
 * Connects the purchase flow built by `createCreditPurchases` with the app. Orders are read
 * through `globalApi`, and an outcome reported through `tell` picks an entry of `words`, which
 * turns the finished order into the arguments of `showMessage`. Once credit is received, the
 * purchase is logged and the profile is reloaded, while the loading state goes to the Redux store.
 */
import { i18n } from '@/config/i18n';
import { logPurchaseWithUTM } from '@/helpers/device/campaign/utm';
import { api, globalApi } from '@/helpers/net/api';
import { baseUnitsToCredits } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import { loadPaymentOrder } from '@/helpers/wallet/checkout';
import { claimRevenueMonsterReturn, loadPendingOrders } from '@/helpers/wallet/pendingOrders';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '../dialogs';
import { refreshProfile } from '../profile/profile';
import { createCreditPurchases, type FinishedPurchase, type PurchaseOutcome } from './createCreditPurchases';

/**
 * A reward amount of 0 falls back to the credited base units, just like a missing one. A missing
 * credited amount counts as 0.
 */
const amountOf = ({ rewardAmount, creditedAmount = 0 }: FinishedPurchase) =>
  formatNumber(rewardAmount || baseUnitsToCredits(creditedAmount));

/**
 * The Record type makes the compiler demand a message for each outcome. The entries are functions,
 * so texts are translated when they are shown and not at import.
 */
const words: Record<PurchaseOutcome, (order: FinishedPurchase) => Parameters<typeof showMessage>> = {
  success: order => [i18n.t('store.purchaseSuccess', { amount: amountOf(order) })],
  partial: () => [i18n.t('store.cryptoPaymentPartial'), 'warning'],
  processing: ({ provider }) => [
    i18n.t(provider === 'nowpayments' ? 'store.cryptoPaymentProcessing' : 'store.cardPaymentProcessing'),
    'info',
  ],
  unsure: () => [i18n.t('store.paymentUnsure'), 'warning'],
  cancelled: () => [i18n.t('store.purchaseCancelled'), 'error'],
  unknown: () => [i18n.t('store.paymentUnknown'), 'warning'],
  failed: () => [i18n.t('store.cardPaymentFailed'), 'error'],
};

export const creditPurchases = createCreditPurchases({
  readOrder: (orderId, provider) => loadPaymentOrder(globalApi, orderId, provider),
  claim: claimRevenueMonsterReturn,
  openOrders: loadPendingOrders,
  tell: (what, order) => showMessage(...words[what](order)),
  async received({ productId, priceUsd }) {
    // Nothing is logged without a price. The log isn't awaited and its rejection is swallowed, so
    // that it can't delay or stop the reload of the profile.
    if (priceUsd) {
      void logPurchaseWithUTM(priceUsd, 'USD', [{ item_id: productId, quantity: 1, price: priceUsd }]).catch(() => {});
    }
    await refreshProfile(api);
  },
  setLoading: on => void store.dispatch(setLoading(on)),
});
