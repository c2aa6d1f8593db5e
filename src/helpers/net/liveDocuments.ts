type Documents = 'notifications' | 'settings';

/** Loaded only here and on demand, because the document database's code is larger than the first screen. */
const openDatabase = () => import('@/config/firestore');

/** `onData` receives undefined if the document doesn't exist. */
export function listenToUserDocument<Data>(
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
      // With these options, the listener also learns whether the server has saved a local change, which it may still
      // refuse.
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

export async function writeUserDocument(collection: Documents, uid: string, record: Record<string, unknown>) {
  const database = await openDatabase();
  await database.setDoc(database.doc(database.collection(database.firestore, collection), uid), record, {
    merge: true,
  });
}
