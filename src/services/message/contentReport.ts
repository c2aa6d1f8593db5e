/**
 * Chooses where a report goes by the first id present, music before media before chat message;
 * without the first two, chatId and messageId must both be set, because they become part of the
 * path.
 */
export interface ReportedContentIds {
  musicId?: string;
  mediaId?: string;
  chatId?: string;
  messageId?: string;
  choiceId?: string;
}

export function createReportRequest({ musicId, mediaId, chatId, messageId, choiceId }: ReportedContentIds) {
  if (musicId) return { reportEndpoint: `music/tracks/${musicId}/report` };
  if (mediaId) {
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
