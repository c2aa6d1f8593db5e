export interface TargetReplyIds {
  messageId: string;
  choiceId: string;
}
