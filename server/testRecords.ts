import type { FastifyInstance } from 'fastify';
import type { Server } from '../kit/area';
import type { Collection } from '../kit/collection';
import { notFound } from '../kit/errors';
import type { Row } from '../kit/row';
import { flag, number, oneOf, optional, readShape, text, uncheckedObject } from '../kit/shape';
import { fillChat } from './chats/fillChat';
import { addTestComments } from './comments/fillComments';
import { notify } from './notifications/notify';
import { decidePayout } from './payouts/payouts';
import { userByName } from './users/names';
import { completeStorylineReview } from './writing/review';

/**
 * Creates test data, such as a long story, many comments or past days. Available only when the server was started for
 * tests.
 */
export function openTestRecords(app: FastifyInstance, { store, documents }: Server) {
  app.post('/control/story', async request => {
    const { chatId, messages } = readShape({ chatId: text, messages: number }, request.body as Record<string, unknown>);
    return fillChat(store, chatId, messages);
  });
  app.post('/control/talk', async request => {
    const shape = { storylineId: text, comments: number, replies: number };
    const { storylineId, comments, replies } = readShape(shape, request.body as Record<string, unknown>);
    return addTestComments(store, { _storylineId: storylineId }, comments, replies);
  });
  app.post('/control/records', async request => {
    const { collection, row } = readShape(
      {
        collection: oneOf('characters', 'media', 'playlists', 'storylines', 'tallies', 'tracks'),
        row: uncheckedObject<Row>(),
      },
      request.body as Record<string, unknown>,
    );
    return (store[collection] as Collection<Row>).add(row);
  });
  app.post('/control/reviews', async request => {
    const { storylineId, ...verdict } = readShape(
      { storylineId: text, isAccepted: optional(flag), reason: optional(text), monetized: optional(flag) },
      request.body as Record<string, unknown>,
    );
    store.together(() => completeStorylineReview({ store, documents }, storylineId, verdict));
    return {};
  });
  app.post('/control/payouts', async request => {
    const { username, ...verdict } = readShape(
      { username: text, isPaid: flag, notes: optional(text) },
      request.body as Record<string, unknown>,
    );
    const waiting = store.payouts.where({ _userId: userByName(store, username)?._id, status: 'pending' });
    for (const { _id } of waiting) decidePayout({ store, documents }, _id, verdict);
    return { decided: waiting.length };
  });
  app.post('/control/days', async request => {
    const { days } = readShape({ days: number }, request.body as Record<string, unknown>);
    for (const { _id, day } of store.checkIns.all()) store.checkIns.change(_id, { day: day - days });
    return {};
  });
  app.post('/control/notices', async request => {
    const { username, notice } = readShape(
      { username: text, notice: uncheckedObject<Parameters<typeof notify>[2]>() },
      request.body as Record<string, unknown>,
    );
    const user = userByName(store, username);
    if (!user) throw notFound('This user');
    return notify({ store, documents }, user, notice);
  });
}
