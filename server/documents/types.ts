import type { Row } from '../../kit/row';

/** A small record that the application listens to live. Its id is its path, such as `settings/{uid}`. */
export interface LiveDocument extends Row {
  uid: string;
  data: Record<string, unknown>;
}
