/**
 * Picks the endpoint and extra body of a report from the IDs that are set: a song goes before
 * media, and a chat message is what remains.
 */
export interface Reported {
  musicId?: string;
  mediaId?: string;
  chatId?: string;
  messageId?: string;
  choiceId?: string;
}

/** Where a report goes, and what it says beside its reason. */
export function reportOf({ musicId, mediaId, chatId, messageId, choiceId }: Reported) {
  if (musicId) return { reportEndpoint: `music/tracks/${musicId}/report` };
  if (mediaId) {
    // The body needs both IDs; with just one of them the report is sent without it.
    return {
      reportEndpoint: `media/${mediaId}/report`,
      ...(chatId && choiceId && { reportBody: { _chatId: chatId, _messageChoiceId: choiceId } }),
    };
  }
  return {
    reportEndpoint: `chats/${chatId}/messages/${messageId}/report`,
    ...(choiceId && { reportBody: { _messageChoiceId: choiceId } }),
  };
}
