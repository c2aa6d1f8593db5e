import type { Store } from '../collections';
import type { Collection, Row } from '../kit/collection';
import type { User } from './user';

/** Removes an account with everything that names it as its owner. */
export function removeUser(store: Store, { _id, uid }: User) {
  const collections: Collection<Row & { _userId?: string; uid?: string }>[] = Object.values(store) as never[];
  for (const collection of collections) collection.removeWhere(row => row._userId === _id || row.uid === uid);
}
