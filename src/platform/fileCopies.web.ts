const STORE = 'copies';

function open() {
  const opening = indexedDB.open('corvaline-files', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  return toPromise(opening);
}

const toPromise = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function runInTransaction<Result>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest<Result>) {
  const database = await open();
  try {
    const transaction = database.transaction(STORE, mode);
    // A full disk is only reported at the end of the transaction.
    const end = new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
    const [result] = await Promise.all([toPromise(work(transaction.objectStore(STORE))), end]);
    return result;
  } finally {
    database.close();
  }
}

/** Keeps copies of files that the user has picked, since their addresses become invalid when the page is closed. */
export const fileCopies = {
  async add(key: string, uri: string): Promise<void> {
    const blob = await (await fetch(uri)).blob();
    await runInTransaction('readwrite', (store) => store.put(blob, key));
  },

  /** Creates a new address for the copy, if there is one. */
  async find(key: string): Promise<string | undefined> {
    const blob: unknown = await runInTransaction('readonly', (store) => store.get(key));
    return blob instanceof Blob ? URL.createObjectURL(blob) : undefined;
  },

  remove: (key: string): Promise<void> => runInTransaction('readwrite', (store) => store.delete(key)),

  /** Removes the copies of all other keys. */
  async keepOnly(keys: readonly string[]): Promise<void> {
    const all = await runInTransaction('readonly', (store) => store.getAllKeys());
    await Promise.all(all.flatMap((key) => (keys.includes(`${key}`) ? [] : fileCopies.remove(`${key}`))));
  },
};
