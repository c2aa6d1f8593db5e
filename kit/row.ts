/**
 * Gives a record its required `_id`; both times may be missing.
 */
export interface Row {
  _id: string;
  createdAt?: string;
  updatedAt?: string;
}
