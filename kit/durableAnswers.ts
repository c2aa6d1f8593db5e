import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Database } from './database';

/**
 * If a call has changed data, its response is sent only after the disk has saved the change. Other calls don't wait for
 * it.
 */
export function answerAfterDiskWrite(app: FastifyInstance, database: Pick<Database, 'age' | 'settled'>) {
  const begun = new WeakMap<FastifyRequest, number>();
  app.addHook('onRequest', async request => {
    begun.set(request, database.age);
  });
  app.addHook('onSend', async request => {
    if (database.age !== begun.get(request)) await database.settled();
  });
}
