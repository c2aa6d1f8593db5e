type Documents = 'notifications' | 'settings';

/** The only place that loads the document database: its code is larger than the first screen. */
const openDatabase = () => import('@/config/firestore');

/**
 * Follows a user's document. `onData` gets its record now and after each change, undefined while there is none; `onError`
 * the reason why it can't be followed. Answers the function that ends the listening.
 */
export function listenToDocument<Data>(
  collection: Documents,
  uid: string,
  onData: (data: Partial<Data> | undefined) => void,
  onError: (error: unknown) => void,
) {
  let end: (() => void) | null = null;
  let isOver = false;
  openDatabase()
    .then(database => {
      if (isOver) return;
      const document = database.doc(database.collection(database.firestore, collection), uid);
      // The database also tells of what was written here and has not reached the server: that may still be refused.
      const options = { includeMetadataChanges: collection === 'settings' };
      end = database.onSnapshot(
        document,
        options,
        snapshot => {
          if (!snapshot.metadata.hasPendingWrites) onData(snapshot.data() as Partial<Data> | undefined);
        },
        onError,
      );
    })
    .catch(error => {
      if (!isOver) onError(error);
    });
  return () => {
    isOver = true;
    end?.();
  };
}

/** Writes into a user's document; what the record does not name stays as it is. Resolves once the server has it. */
export async function writeDocument(collection: Documents, uid: string, record: Record<string, unknown>) {
  const database = await openDatabase();
  await database.setDoc(database.doc(database.collection(database.firestore, collection), uid), record, {
    merge: true,
  });
}
