import type { Row } from '../kit/collection';

/** An account's public side and preferences, as this server keeps them. */
export interface User extends Row {
  uid: string;
  username: string;
  isAnonymous: boolean;
}
