/**
 * Opens an IndexedDB database on first use and shares that one connection between requests, each
 * in its own transaction.
 */
type Ask = <Answer>(mode: IDBTransactionMode, what: (store: IDBObjectStore) => IDBRequest<Answer>) => Promise<Answer>;

/** The returned function runs a request and resolves when its transaction is complete. */
export function openBrowserDatabase(name: string, table: string): Ask {
  let opening: Promise<IDBDatabase> | undefined;
  const open = () =>
    (opening ??= new Promise((resolve, reject) => {
      const request = indexedDB.open(name, 1);
      request.onupgradeneeded = () => request.result.createObjectStore(table);
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => {
        // Forgets the failed attempt, so the next request tries to open again.
        opening = undefined;
        reject(request.error);
      };
    }));
  return async (mode, what) => {
    const transaction = (await open()).transaction(table, mode);
    // `what` must make its request synchronously, because an idle transaction commits by itself.
    const request = what(transaction.objectStore(table));
    return new Promise((resolve, reject) => {
      // A request's success alone doesn't mean that its write was committed.
      transaction.oncomplete = () => resolve(request.result);
      transaction.onerror = () => reject(transaction.error);
      transaction.onabort = () => reject(transaction.error);
    });
  };
}
