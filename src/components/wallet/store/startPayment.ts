/*
 * Takes a chosen product and method from the press to the provider's page. The order matters: the
 * window opens first with a loading text, then the checkout is requested, and its address is
 * loaded into the waiting window. Only then is the purchase registered with `creditPurchases`,
 * which hears from the window's watcher whether the user returned or closed it.
 */
import { i18n } from '@/config/i18n';
import { globalApi } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { startRevenueMonsterCheckout } from '@/helpers/wallet/checkout';
import type { PaymentMethod } from '@/helpers/wallet/paymentMethods';
import { paymentWindow } from '@/helpers/wallet/paymentWindow';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { showMessage } from '@/services/dialogs';
import { creditPurchases } from '@/services/wallet/creditPurchases';
import type { Product } from '@/types/wallet';

/**
 * Opens the payment provider's page. Call it directly from the press, because browsers block windows that open later.
 */
export async function startPayment(product: Product, { key: method, provider, label }: PaymentMethod) {
  const user = requireFullAccount();
  if (!user) return;
  paymentWindow.open(i18n.t('common.loading'));
  store.dispatch(setLoading(true));
  try {
    const started = await startRevenueMonsterCheckout(globalApi, product, { method, provider, userId: user._id });
    // If the window can't be led to the address, no purchase is registered and nothing is watched.
    if (paymentWindow.lead(started.checkoutUrl)) {
      creditPurchases.open({ ...started, label });
      // Also reports the result if the user has left the shop meanwhile.
      paymentWindow.watch(started.returnUrl, {
        onReturn: back => void creditPurchases.returned(back),
        onClose: () => void creditPurchases.left(),
      });
    }
  } catch (error) {
    // The window already shows the loading text, so it would stay open without a page if the
    // request failed.
    paymentWindow.close();
    showMessage(i18n.t('store.purchaseError', { message: userErrorMessage(error) }), 'error');
  }
  // Reached after success and failure alike, because the catch block doesn't throw again. The
  // early return above comes before loading is switched on.
  store.dispatch(setLoading(false));
}
