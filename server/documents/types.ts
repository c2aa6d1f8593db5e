import type { Row } from '../../kit/row';

/** The record's id is its path, such as `settings/{uid}`. */
export interface LiveDocument extends Row {
  uid: string;
  data: Record<string, unknown>;
}
