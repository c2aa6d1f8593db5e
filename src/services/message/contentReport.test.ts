/*
 * Checks which endpoint a report goes to for different sets of ids, and when it has a body.
 */
import { createReportRequest } from './contentReport';

const [chatId, messageId, choiceId] = ['c', 'm', 'o'];
const inChat = { _chatId: 'c', _messageChoiceId: 'o' };

// Music wins over media, and media over the chat message. A media report names the chat only if
// the reply is known too.
test.each([
  [{ musicId: 't', mediaId: 'p', chatId, choiceId }, 'music/tracks/t/report', undefined],
  [{ mediaId: 'p', chatId, choiceId }, 'media/p/report', inChat],
  [{ mediaId: 'p', chatId }, 'media/p/report', undefined],
  [{ chatId, messageId, choiceId }, 'chats/c/messages/m/report', { _messageChoiceId: 'o' }],
  [{ chatId, messageId }, 'chats/c/messages/m/report', undefined],
])('a report of %j goes to %s', (reported, reportEndpoint, reportBody) =>
  expect(createReportRequest(reported)).toEqual({ reportEndpoint, ...(reportBody && { reportBody }) }),
);
