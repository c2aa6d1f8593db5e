/*
 * Starts a purchase at a payment provider and reads the address at which the buyer comes back.
 * startRevenueMonsterCheckout asks the server for an order, stores it on the device and returns
 * the address of the payment page together with returnUrl. parseCheckoutReturn compares an address
 * with such a returnUrl and, if origin and path match, yields the order ID, status and provider.
 */
import { SITE } from '@/config/platform';
import type { GatewayOrder, PaymentProvider, Product } from '@/types/wallet';
import type { ApiClient } from '../net/apiTypes';
import { baseUnitsToCredits } from '../text/decimal';
import { storePendingOrder } from './pendingOrders';
import { getRevenueMonsterPrice, getTotalCreditOfProduct } from './topup';

export interface StartedCheckout {
  orderId: string;
  checkoutUrl: string;
  returnUrl: string;
  provider: PaymentProvider;
}

const PROVIDERS: readonly string[] = ['revenue-monster', 'paypal', 'nowpayments'] satisfies PaymentProvider[];

/**
 * Missing, empty and unknown names all become 'revenue-monster'.
 */
export const parsePaymentProvider = (name: string | null | undefined) =>
  (name && PROVIDERS.includes(name) ? name : 'revenue-monster') as PaymentProvider;

export async function startRevenueMonsterCheckout(
  server: Pick<ApiClient, 'post'>,
  product: Product,
  { method, provider, userId }: { method: string; provider: PaymentProvider; userId: string },
): Promise<StartedCheckout> {
  const returnUrl = `${SITE.url}/store`;
  const { data } = await server.post<{ orderId: string; checkoutUrl: string }>(`purchases/${provider}/checkout`, {
    ...(product.custom ? { amountUsd: product.amountUsd } : { productId: product._id }),
    returnUrl,
    ...(provider === 'revenue-monster' && { method }),
  });
  // Awaited before the caller learns the payment address, so the write is over before the buyer
  // can pay. A product without a usable price is stored with 0.
  await storePendingOrder(data.orderId, {
    provider,
    productId: product._id,
    priceUsd: getRevenueMonsterPrice(product) ?? 0,
    rewardAmount: baseUnitsToCredits(getTotalCreditOfProduct(product)),
    userId,
    startedAt: Date.now(),
  });
  return { ...data, returnUrl, provider };
}

export const loadPaymentOrder = async (server: Pick<ApiClient, 'get'>, orderId: string, provider: PaymentProvider) =>
  (await server.get<GatewayOrder>(`purchases/${provider}/orders/${encodeURIComponent(orderId)}`)).data;

export interface CheckoutReturnParams {
  orderId: string | null;
  status: string | null;
  provider: string | null;
}

export function parseCheckoutReturn(
  url: string | null | undefined,
  returnUrl: string | null | undefined,
): CheckoutReturnParams | null {
  if (!url || !returnUrl || !URL.canParse(url) || !URL.canParse(returnUrl)) return null;
  const [at, wanted] = [new URL(url), new URL(returnUrl)];
  // Ignores slashes at the end, so "/store/" matches "/store". The lookbehind lets a match begin
  // only at the first slash of a run, so a long run isn't scanned again from each of its slashes.
  const path = ({ pathname }: URL) => pathname.replace(/(?<!\/)\/+$/, '');
  if (at.origin !== wanted.origin || path(at) !== path(wanted)) return null;
  const read = (name: string) => at.searchParams.get(name) || null;
  return { orderId: read('orderId'), status: read('status'), provider: read('provider') };
}
