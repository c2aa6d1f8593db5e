import { AsyncLocalStorage } from 'node:async_hooks';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/**
 * The client that started the current work: a user id, or the network address of a caller without an account. It must
 * not refer to the request, because long-running work would keep that in memory.
 */
interface RequestContext {
  clientId: string;
  hasHungUp?: boolean;
}

const storage = new AsyncLocalStorage<RequestContext>();

/** Empty for work that the server started itself. */
export const clientId = () => storage.getStore()?.clientId ?? '';

export const hasClientDisconnected = () => storage.getStore()?.hasHungUp === true;

export const runAsClient = <T>(clientId: string, work: () => T): T => storage.run({ clientId }, work);

export function setClientOfRequest(clientId: string) {
  const context = storage.getStore();
  if (context) context.clientId = clientId;
}

const contexts = new WeakMap<FastifyRequest, RequestContext>();

/** Restores the request's context; needed in events of the connection, such as the end of the body. */
export const runInRequestContext = <T>(request: FastifyRequest, work: () => T): T =>
  storage.run(contexts.get(request) ?? { clientId: '' }, work);

export function registerRequestContext(app: FastifyInstance, clientOf: (request: FastifyRequest) => Promise<string>) {
  app.addHook('onRequest', (request, { raw }, done) => {
    clientOf(request).then(clientId => {
      const context: RequestContext = { clientId };
      raw.once('close', () => {
        context.hasHungUp = !raw.writableFinished;
      });
      contexts.set(request, context);
      runInRequestContext(request, done);
    }, done);
  });
  app.addHook('preValidation', (request, _reply, done) => runInRequestContext(request, done));
}
