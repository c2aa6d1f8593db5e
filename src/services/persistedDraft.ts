/**
 * Unsaved changes of a record, as stored on the device. Deleted fields are listed separately, because JSON can't
 * express them.
 */
export interface PersistedDraft {
  changes: object;
  removed?: string[];
  /** The earlier values of the changed fields, to detect changes made on other devices. */
  before?: object;
  at: number;
  /**
   * Identifies a new record, so that a repeated save doesn't create it twice. It is stored before the first request.
   */
  draftKey?: string;
  /** Changes that were sent without getting a response. */
  sent?: UnconfirmedChanges;
}

/**
 * A new record or changes that were sent without getting a response; used to check whether the server has saved them.
 */
export interface UnconfirmedChanges {
  at: number;
  draftKey?: string;
  /** Time at which the newest existing record was created on the server; the new record must be later. */
  after?: number;
  record: object;
}
