import { openBrowserDatabase } from './browserDatabase';

const input = openBrowserDatabase('unsaved', 'files');

/** Whether an address is a blob URL, which is valid only in this page and until it closes. */
export const isLocalFile = (address: string) => address.startsWith('blob:');

/** Stores a picked file until its record is saved, because its blob URL becomes invalid when the page closes. */
export async function storePickedFile(address: string) {
  const bytes = await (await fetch(address)).blob();
  await input('readwrite', store => store.put(bytes, address));
}

/** New blob URL of a file saved with `storePickedFile`; undefined if it wasn't saved. */
export async function findStoredFile(address: string): Promise<string | undefined> {
  const bytes = await input<Blob | undefined>('readonly', store => store.get(address));
  return bytes && URL.createObjectURL(bytes);
}

export async function deleteStoredFile(address: string) {
  await input('readwrite', store => store.delete(address));
}
