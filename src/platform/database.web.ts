// The browser's own database, which holds the app's files and its secrets.

/** What changes something is answered when the change is complete: only then does a browser say that it is full. */
export const request = <T>(asked: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    const { transaction } = asked
    const answer = () => resolve(asked.result)
    asked.onerror = () => reject(asked.error)
    if (transaction?.mode !== 'readwrite') {
      asked.onsuccess = answer
      return
    }
    transaction.oncomplete = answer
    transaction.onabort = () => reject(transaction.error)
  })

/** Opens a database with one store in it. */
export const openDatabase = (name: string, store: string) => {
  const opening = indexedDB.open(name, 1)
  opening.onupgradeneeded = () => opening.result.createObjectStore(store)
  return request(opening)
}
