/*
 * Serves small HTML pages whose buttons post to an address. The routes are registered in a Fastify
 * scope of their own, so the form parser and the headers apply to them and not to the rest of the
 * app.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';
import { escapeMarkup } from './escapeMarkup';

/**
 * Pages that simulate external services, such as a payment gateway. Their forms have no fields: all data is in the URL,
 * so other sites must not get it as a referrer.
 */
export const serveSimulatedServicePages = (app: FastifyInstance, define: (routes: FastifyInstance) => void) =>
  app.register(async routes => {
    // Browsers send this type even for a form without fields, and Fastify refuses types it has no
    // parser for. The body is drained unread, and handlers get an empty object.
    routes.addContentTypeParser('application/x-www-form-urlencoded', (_request, payload, done) => {
      payload.resume();
      done(null, {});
    });
    // The policy blocks scripts and images but lets the inline `<style>` of `page` through. Forms
    // can still be sent, as `default-src` does not cover them.
    routes.addHook('onRequest', async (_request, reply) => {
      reply.headers({
        'Cache-Control': 'no-store',
        'Referrer-Policy': 'no-referrer',
        'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; frame-ancestors 'none'",
      });
    });
    define(routes);
  });

/** `content` is HTML. */
export const sendHtmlPage = (reply: FastifyReply, title: string, content: string) =>
  reply.type('text/html; charset=utf-8').send(page(title, content));

/**
 * Only the title is escaped here. `content` goes in as it is, so callers must escape the texts in
 * it.
 */
const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeMarkup(title)}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; max-width: 360px; margin: 32px auto; padding: 0 16px; color: #1c1c2e }
  h1 { font-size: 20px; margin: 0 } h2 { font-size: 16px; margin: 24px 0 0 } p { color: #55556b; margin: 8px 0 }
  strong { display: block; font-size: 34px; margin: 12px 0 } a { color: #3f2bc4 }
  button { font: inherit; width: 100%; min-height: 48px; margin: 4px 0; padding: 8px 12px; border: 1px solid #8a8aa3;
    border-radius: 8px; background: #fff; color: inherit; cursor: pointer } button:hover { background: #f0f0fa }
  form:first-of-type button { border-color: #3f2bc4; background: #3f2bc4; color: #fff }
</style>
<main>
  ${content}
</main>
</html>`;

export const createFormButton = (address: string, label: string) =>
  `<form method="post" action="${escapeMarkup(address)}"><button>${escapeMarkup(label)}</button></form>`;
