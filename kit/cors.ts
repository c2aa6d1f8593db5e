/*
 * Adds CORS headers for pages served from this machine on whatever port, and answers their
 * preflight requests itself. Requests without a local origin pass through without these headers.
 */
import type { FastifyInstance } from 'fastify';

export const LOCAL_ORIGIN_REGEX = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** The application's development server runs on another port of this machine; other origins stay blocked. */
export function allowLocalPages(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
    if (!origin || !LOCAL_ORIGIN_REGEX.test(origin)) return;
    // The origin is echoed, so `Vary` keeps caches from reusing the response for another origin.
    reply.headers({
      'Access-Control-Allow-Origin': origin,
      'Access-Control-Expose-Headers': '*',
      Vary: 'Origin',
    });
    // An `OPTIONS` request without this header is no preflight and goes on to the routes.
    if (request.method === 'OPTIONS' && request.headers['access-control-request-method']) {
      await reply
        .code(204)
        .headers({
          'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
          'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '*',
          'Access-Control-Max-Age': '600',
        })
        .send();
    }
  });
}
