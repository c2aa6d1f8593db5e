export interface RunTarget {
  messageId: string;
  choiceId: string;
}
