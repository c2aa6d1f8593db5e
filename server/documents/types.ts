import type { Row } from '../../kit/row';

/** A small record that the application watches for changes. Its id is its path, such as `settings/{uid}`. */
export interface LiveDocument extends Row {
  uid: string;
  data: Record<string, unknown>;
}
