import { pageDatabase } from './pageDatabase';

const ask = pageDatabase('unsaved', 'files');

/** Whether an address leads to a file that only this page can read, and only until it is closed. */
export const isLocalFile = (address: string) => address.startsWith('blob:');

/** Keeps a picked file for as long as the record that names it isn't saved: its address ends with the page. */
export async function keepFile(address: string) {
  const bytes = await (await fetch(address)).blob();
  await ask('readwrite', store => store.put(bytes, address));
}

/** The address that a file has in this page, if it was kept. */
export async function keptFile(address: string): Promise<string | undefined> {
  const bytes = await ask<Blob | undefined>('readonly', store => store.get(address));
  return bytes && URL.createObjectURL(bytes);
}

export async function forgetFile(address: string) {
  await ask('readwrite', store => store.delete(address));
}
