/*
 * Refuses framing for HTML responses by adding headers just before they are sent; other content
 * types pass unchanged.
 */
import type { FastifyInstance } from 'fastify';

const isPage = (type: unknown) => String(type).startsWith('text/html');

export function forbidFrames(app: FastifyInstance) {
  app.addHook('onSend', async (_request, reply) => {
    if (!isPage(reply.getHeader('Content-Type'))) return;
    const policy = String(reply.getHeader('Content-Security-Policy') ?? '');
    reply.header('X-Frame-Options', 'DENY');
    // A `frame-ancestors` rule that is already set stays as it is.
    if (policy.includes('frame-ancestors')) return;
    reply.header('Content-Security-Policy', [policy, "frame-ancestors 'none'"].filter(Boolean).join('; '));
  });
}
