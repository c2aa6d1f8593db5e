/** The changes of a record as the device keeps them. Members that were taken out are named apart: JSON has no word for them. */
export interface PersistedDraft {
  changes: object;
  removed?: string[];
  /** What the changed members said before: meanwhile somebody else may have changed them, too. */
  before?: object;
  at: number;
  /** Of a new record, for whoever gets it twice. It is known before anything is sent: a mark of that may be lost. */
  draftKey?: string;
  /** What went to the server and has had no answer. */
  sent?: UnconfirmedChanges;
}

/** What was sent without an answer: a whole new record, or what was changed. By it people's own words are known again. */
export interface UnconfirmedChanges {
  at: number;
  draftKey?: string;
  /** When the newest record was made that there was before a new one, by the server's clock. */
  after?: number;
  record: object;
}
