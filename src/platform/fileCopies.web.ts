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

async function use<Result>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest<Result>) {
  const database = await open();
  try {
    const transaction = database.transaction(STORE, mode);
    // A full disk shows only when all is written.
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

/** Copies that the app keeps of files which somebody has picked. The addresses of a page end with it. */
export const fileCopies = {
  async add(key: string, uri: string): Promise<void> {
    const blob = await (await fetch(uri)).blob();
    await use('readwrite', (store) => store.put(blob, key));
  },

  /** A new address for the copy. */
  async find(key: string): Promise<string | undefined> {
    const blob: unknown = await use('readonly', (store) => store.get(key));
    return blob instanceof Blob ? URL.createObjectURL(blob) : undefined;
  },

  remove: (key: string): Promise<void> => use('readwrite', (store) => store.delete(key)),

  /** Removes all others. */
  async keepOnly(keys: readonly string[]): Promise<void> {
    const all = await use('readonly', (store) => store.getAllKeys());
    await Promise.all(all.flatMap((key) => (keys.includes(`${key}`) ? [] : fileCopies.remove(`${key}`))));
  },
};
