/*
 * Receives reports about works, comments, users and chat messages, and stores them as rows in
 * `store.reports`. The simple kinds share one handler, created for each entry of a table, while
 * messages need their own route because they are found through a chat.
 */
import { REPORT_OPTION_KEYS } from '@/constants/comments';
import { defineApiArea } from '../../kit/area';
import { clientId } from '../../kit/requestContext';
import { instructionText, oneOf, optional, shortText } from '../../kit/shape';
import { requireMessage, requireUnchangedChat } from '../chats/records';
import type { Store } from '../collections';
import { requireRateLimit } from './userRateLimits';

/**
 * The first value is both the address of the route and the start of `about`, so changing it also
 * changes what new reports refer to.
 */
const THINGS = [
  ['characters', 'characters'],
  ['media', 'media'],
  ['music/playlists', 'playlists'],
  ['music/tracks', 'tracks'],
  ['storylines', 'storylines'],
  ['userComments', 'comments'],
  ['users', 'users'],
] as const satisfies readonly (readonly [road: string, records: keyof Store])[];

const body = {
  type: oneOf(...REPORT_OPTION_KEYS),
  description: optional(instructionText),
  _chatId: optional(shortText),
  _messageChoiceId: optional(shortText),
};

export const reportRoutes = defineApiArea(({ post }) => {
  for (const [path, records] of THINGS) {
    post(`${path}/:id/report`, { body, access: 'anyone' }, ({ params, body, user, store }) => {
      const { _id } = store[records].need(params.id);
      // Visitors without an account are limited by their client id, and their report has no
      // `_userId`.
      requireRateLimit(user ?? { _id: clientId() }, 'report');
      store.reports.add({ ...body, _userId: user?._id, about: `${path}/${_id}` });
    });
  }

  post('chats/:chatId/messages/:messageId/report', { body }, ({ params, body, ...call }) => {
    const { store, user } = call;
    const { branch } = requireUnchangedChat(call, params.chatId);
    // The message is looked up with the branch of this chat, so the chat has to be resolved first.
    const { _id } = requireMessage(store, branch, params.messageId);
    requireRateLimit(user, 'report');
    store.reports.add({ ...body, _userId: user._id, about: `chats/${params.chatId}/messages/${_id}` });
  });
});
