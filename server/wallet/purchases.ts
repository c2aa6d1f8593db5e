/*
 * Offers the shop's API: the packs, the payment options, and for each provider a checkout and a
 * status route. Checkout works out the price on the server, stores a pending order and answers
 * with the address of the payment page, where the outcome is chosen. The client learns the result
 * by asking for the order's status.
 */
import { randomBytes } from 'node:crypto';
import type { PaymentProvider } from '@/types/wallet';
import { getPublicOrigin } from '../../kit/address';
import { defineApiArea } from '../../kit/area';
import { LOCAL_ORIGIN_REGEX } from '../../kit/cors';
import { badRequest, notFound } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { number, oneOf, optional, shortText } from '../../kit/shape';
import { requireAccount } from '../users/requireAccount';
import { getCurrentOrder, startOrder } from './orders';
import { getPurchasedCredit, listCreditPacksForUser, MYR_PER_USD, paymentOptions, terms } from './packs';

const PROVIDERS: PaymentProvider[] = ['revenue-monster', 'paypal', 'nowpayments'];

const bought = {
  productId: optional(shortText),
  amountUsd: optional(number),
  returnUrl: shortText,
  method: optional(oneOf('card', 'fpx', 'duitnow', 'ewallet')),
};

export const purchases = defineApiArea(({ get, post }) => {
  get('products', { query: { type: optional(shortText) } }, ({ user, store }) => listCreditPacksForUser(store, user));

  get('purchases/revenue-monster/methods', () => ({
    options: paymentOptions,
    usdMyrRate: MYR_PER_USD,
    customTopup: terms,
  }));

  for (const provider of PROVIDERS) {
    post(`purchases/${provider}/checkout`, { body: bought }, ({ body, user, store, request }) => {
      requireAccount(user);
      const { returnUrl, productId, amountUsd } = body;
      // The payment page redirects to this URL, so only local pages are allowed.
      if (!URL.canParse(returnUrl) || !LOCAL_ORIGIN_REGEX.test(new URL(returnUrl).origin)) {
        throw badRequest('You can only pay on the computer that runs this server.');
      }
      // The 18 bytes become 24 characters that fit into a URL path without escaping or padding.
      const secret = randomBytes(18).toString('base64url');
      // Price, credit and bonus are stored now, so completing the order uses the figures quoted
      // here.
      const { _id: orderId } = startOrder(store, {
        ...getPurchasedCredit(store, user, { productId, amountUsd }),
        _userId: user._id,
        provider,
        returnUrl,
        secret,
      });
      return { orderId, checkoutUrl: `${getPublicOrigin(request)}/pay/${secret}` };
    });

    get(`purchases/${provider}/orders/:orderId`, ({ params, user, store }) => {
      // Ownership is checked first, because getCurrentOrder may write the expired status.
      const order = getCurrentOrder(store, requireOwner(store.orders.need(params.orderId), user)._id);
      if (order.provider !== provider) throw notFound('This order');
      // The creditedAmount is missing until the order succeeds, since no other ending sets it.
      return { status: order.status, creditedAmount: order.creditedAmount };
    });
  }
});
