/**
 * Points at one choice of one message by their ids.
 */
export interface MediaTargetReplyIds {
  messageId: string;
  choiceId: string;
}
