import { AsyncLocalStorage } from 'node:async_hooks';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/**
 * Who called for the work that is going on: a user's id, or the network address of a caller without an account. It holds nothing
 * else of the request, since whatever lives longer would keep that in memory.
 */
interface RequestContext {
  clientId: string;
  hasHungUp?: boolean;
}

const storage = new AsyncLocalStorage<RequestContext>();

/** Empty for what the server does by itself. */
export const clientId = () => storage.getStore()?.clientId ?? '';

/** Whether the caller has closed the connection before the answer was sent. */
export const hasHungUp = () => storage.getStore()?.hasHungUp === true;

/** Does the work for a client, whether or not anybody waits for it. */
export const runAs = <T>(clientId: string, work: () => T): T => storage.run({ clientId }, work);

/** Says who the caller is, once that is known. */
export function identifyClient(clientId: string) {
  const context = storage.getStore();
  if (context) context.clientId = clientId;
}

const contexts = new WeakMap<FastifyRequest, RequestContext>();

/** Does the work for whoever sent the request: needed where its body has just arrived, in an event of the connection. */
export const runForRequest = <T>(request: FastifyRequest, work: () => T): T =>
  storage.run(contexts.get(request) ?? { clientId: '' }, work);

/** Gives every request its context. */
export function keepRequestContext(app: FastifyInstance, clientOf: (request: FastifyRequest) => Promise<string>) {
  app.addHook('onRequest', (request, { raw }, done) => {
    clientOf(request).then(clientId => {
      const context: RequestContext = { clientId };
      raw.once('close', () => {
        context.hasHungUp = !raw.writableFinished;
      });
      contexts.set(request, context);
      runForRequest(request, done);
    }, done);
  });
  app.addHook('preValidation', (request, _reply, done) => runForRequest(request, done));
}
