/*
 * Plays the part of the payment provider in the browser. GET shows one button per outcome, POST
 * applies the chosen one to the order, and both send the buyer to the order's returnUrl once there
 * is nothing left to choose. Orders are found by the secret in the path and pass through
 * getCurrentOrder on each request, so one that was left open for over an hour expires before it
 * can be paid.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';
import type { GatewayOrder } from '@/types/wallet';
import type { ServerServices } from '../../kit/area';
import { notFound } from '../../kit/errors';
import { createFormButton, sendHtmlPage, serveSimulatedServicePages } from '../../kit/samplePages';
import { table } from '../../kit/table';
import { completeOrder, confirmPaymentLater, getCurrentOrder } from './orders';
import type { CreditOrder } from './types';

const names = { 'revenue-monster': 'Revenue Monster', paypal: 'PayPal', nowpayments: 'NOWPayments' };

const PAYMENT_BUTTONS: Record<string, { label: string; ending: GatewayOrder['status'] }> = table({
  pay: { label: 'Pay', ending: 'success' },
  slow: { label: 'Pay, and let it take a while', ending: 'pending' },
  part: { label: 'Pay a part of it', ending: 'partial' },
  fail: { label: 'Let the payment fail', ending: 'failed' },
  cancel: { label: 'Cancel', ending: 'cancelled' },
});

/** Simulates the payment gateways, with all possible results. No real money is used. */
export function servePayPage(app: FastifyInstance, server: ServerServices) {
  const { store } = server;
  const find = (secret: string) => {
    const order = store.orders.one({ secret });
    if (!order) throw notFound('This payment');
    return getCurrentOrder(store, order._id);
  };
  const back = (reply: FastifyReply, { _id, status, provider, returnUrl }: CreditOrder) => {
    const address = new URL(returnUrl);
    // Replaces any query that returnUrl already had. The status travels in capitals, such as
    // SUCCESS, although orders store it in lower case.
    address.search = new URLSearchParams({ orderId: _id, status: status.toUpperCase(), provider }).toString();
    // Status 303 makes the browser continue with GET, even after the POST of a button.
    return reply.redirect(address.href, 303);
  };

  serveSimulatedServicePages(app, routes => {
    routes.get<{ Params: { secret: string } }>('/pay/:secret', async ({ params }, reply) => {
      const order = find(params.secret);
      if (order.status !== 'pending' || order.isSettling) return back(reply, order);
      return sendHtmlPage(reply, `Pay US$${order.priceUsd.toFixed(2)}`, contentOf(order));
    });

    routes.post<{ Params: { secret: string; way: string } }>('/pay/:secret/:way', async ({ params }, reply) => {
      const order = find(params.secret);
      // Only the table's own keys count, so a path such as constructor is not taken for a button.
      const way = Object.hasOwn(PAYMENT_BUTTONS, params.way) ? PAYMENT_BUTTONS[params.way]! : undefined;
      if (!way) throw notFound('This way to pay');
      if (order.status !== 'pending' || order.isSettling) return back(reply, order);
      // Here pending is no final status: it starts the delayed confirmation, and the buyer returns
      // while the order is still settling.
      if (way.ending === 'pending') confirmPaymentLater(server, order._id);
      else completeOrder(store, order._id, way.ending);
      return back(reply, store.orders.need(order._id));
    });
  });
}

const contentOf = ({ secret, provider, priceUsd }: CreditOrder) =>
  `<h1>${names[provider]}</h1>
  <strong>US$${priceUsd.toFixed(2)}</strong>
  <p>This server runs on your machine: no money moves here.</p>
  ${Object.entries(PAYMENT_BUTTONS)
    .filter(([way]) => way !== 'part' || provider === 'nowpayments')
    .map(([way, { label }]) => createFormButton(`/pay/${secret}/${way}`, label))
    .join('\n  ')}`;
