/*
 * Registers POST routes under `/control` that put the store into a state a test needs, such as a
 * long chat, a decided payout or older check-ins. Each handler reads its fields from the body
 * through `readInputFields` and then hands over to a function of the area concerned or changes the
 * store directly. The routes don't depend on each other and share nothing but the store and the
 * documents.
 */
import type { FastifyInstance } from 'fastify';
import type { ServerServices } from '../kit/area';
import type { Collection } from '../kit/collection';
import { notFound } from '../kit/errors';
import type { Row } from '../kit/row';
import { flag, number, oneOf, optional, readInputFields, text, uncheckedObject } from '../kit/shape';
import { addTestMessages } from './chats/fillChat';
import { addTestComments } from './comments/fillComments';
import { notify } from './notifications/notify';
import { completePayout } from './payouts/payouts';
import { findUserByName } from './users/names';
import { completeStorylineReview } from './writing/review';

/** These calls exist only if the server was started for tests. */
export function registerTestRecordRoutes(app: FastifyInstance, { store, documents }: ServerServices) {
  app.post('/control/story', async request => {
    const { chatId, messages } = readInputFields(
      { chatId: text, messages: number },
      request.body as Record<string, unknown>,
    );
    return addTestMessages(store, chatId, messages);
  });
  app.post('/control/talk', async request => {
    const shape = { storylineId: text, comments: number, replies: number };
    const { storylineId, comments, replies } = readInputFields(shape, request.body as Record<string, unknown>);
    return addTestComments(store, { _storylineId: storylineId }, comments, replies);
  });
  app.post('/control/records', async request => {
    // The collection has to be one of the names listed, but the row is typed without a check of
    // its fields, so a test has to supply a complete one.
    const { collection, row } = readInputFields(
      {
        collection: oneOf('characters', 'media', 'playlists', 'storylines', 'tallies', 'tracks'),
        row: uncheckedObject<Row>(),
      },
      request.body as Record<string, unknown>,
    );
    // The cast gives the different collections one common row type, since the name is known only
    // at run time.
    return (store[collection] as Collection<Row>).add(row);
  });
  app.post('/control/reviews', async request => {
    // Whatever is left beside the ID is the verdict, so a field added to this shape reaches
    // `completeStorylineReview` without another change here. The payout route below works the same
    // way.
    const { storylineId, ...verdict } = readInputFields(
      { storylineId: text, isAccepted: optional(flag), reason: optional(text), monetized: optional(flag) },
      request.body as Record<string, unknown>,
    );
    store.together(() => completeStorylineReview({ store, documents }, storylineId, verdict));
    return {};
  });
  app.post('/control/payouts', async request => {
    const { username, ...verdict } = readInputFields(
      { username: text, isPaid: flag, notes: optional(text) },
      request.body as Record<string, unknown>,
    );
    const waiting = store.payouts.where({ _userId: findUserByName(store, username)?._id, status: 'pending' });
    for (const { _id } of waiting) completePayout({ store, documents }, _id, verdict);
    // How many payouts were pending and got this verdict; 0 tells a test that there was nothing to
    // decide.
    return { decided: waiting.length };
  });
  app.post('/control/days', async request => {
    const { days } = readInputFields({ days: number }, request.body as Record<string, unknown>);
    // Moves the check-ins of all users into the past, keeping the gaps between them: with `days`
    // at 3, day 20 becomes day 17.
    for (const { _id, day } of store.checkIns.all()) store.checkIns.change(_id, { day: day - days });
    return {};
  });
  app.post('/control/notices', async request => {
    // The notice takes its type from the third parameter of `notify`, so the two can't drift
    // apart.
    const { username, notice } = readInputFields(
      { username: text, notice: uncheckedObject<Parameters<typeof notify>[2]>() },
      request.body as Record<string, unknown>,
    );
    const user = findUserByName(store, username);
    if (!user) throw notFound('This user');
    return notify({ store, documents }, user, notice);
  });
}
