/*
 * Gives `createPurchases` its access to orders, messages, the profile and the loading state. The
 * purchase flow reports a result by name through `tell`, and `words` supplies the text and
 * severity for it. `received` handles credit that has arrived: it logs the purchase if there is a
 * price, then waits for the profile to reload.
 */
import { i18n } from '@/config/i18n';
import { logPurchaseWithUTM } from '@/helpers/device/campaign/utm';
import { api, globalApi } from '@/helpers/net/api';
import { toCredits } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import { readOrder } from '@/helpers/wallet/checkout';
import { claimRevenueMonsterReturn, openOrders } from '@/helpers/wallet/pendingOrders';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '../ask';
import { refreshProfile } from '../profile/profile';
import { createPurchases, type Finished, type Told } from './purchases';

/**
 * `||` and not `??`, so a reward of 0 also gives way to the credited amount, which is converted
 * from base units to credits.
 */
const amountOf = ({ rewardAmount, creditedAmount = 0 }: Finished) =>
  formatNumber(rewardAmount || toCredits(creditedAmount));

/**
 * Each entry returns the argument list for `showMessage`. An entry without a severity, such as
 * `success`, leaves it to the default there.
 */
const words: Record<Told, (order: Finished) => Parameters<typeof showMessage>> = {
  success: order => [i18n.t('store.purchaseSuccess', { amount: amountOf(order) })],
  partial: () => [i18n.t('store.cryptoPaymentPartial'), 'warning'],
  // The provider decides the text: "nowpayments" gets the crypto message, all others get the one
  // for cards.
  processing: ({ provider }) => [
    i18n.t(provider === 'nowpayments' ? 'store.cryptoPaymentProcessing' : 'store.cardPaymentProcessing'),
    'info',
  ],
  unsure: () => [i18n.t('store.paymentUnsure'), 'warning'],
  cancelled: () => [i18n.t('store.purchaseCancelled'), 'error'],
  unknown: () => [i18n.t('store.paymentUnknown'), 'warning'],
  failed: () => [i18n.t('store.cardPaymentFailed'), 'error'],
};

export const payments = createPurchases({
  readOrder: (orderId, provider) => readOrder(globalApi, orderId, provider),
  claim: claimRevenueMonsterReturn,
  openOrders,
  tell: (what, order) => showMessage(...words[what](order)),
  async received({ productId, priceUsd }) {
    if (priceUsd) {
      // Runs beside the reload below. If logging is rejected, the user still gets the updated
      // profile.
      void logPurchaseWithUTM(priceUsd, 'USD', [{ item_id: productId, quantity: 1, price: priceUsd }]).catch(() => {});
    }
    await refreshProfile(api);
  },
  setLoading: on => void store.dispatch(setLoading(on)),
});
