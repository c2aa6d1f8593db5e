import { Directory, File, Paths } from 'expo-file-system';

const copyOf = (address: string) =>
  new File(new Directory(Paths.document, 'unsaved'), address.replace(/^.*\//, '').slice(-100));

/** Whether an address is a local file, which the system may delete before the draft that refers to it is saved. */
export const isLocalFile = (address: string) => address.startsWith('file:');

/**
 * Copies a picked file to permanent storage until its record is saved, because the system empties the folder of the
 * file picker.
 */
export async function storePickedFile(address: string) {
  const copy = copyOf(address);
  if (copy.exists) return;
  copy.parentDirectory.create({ intermediates: true, idempotent: true });
  await new File(address).copy(copy);
}

/** Current address of a file saved with `storePickedFile`; undefined if it no longer exists. */
export async function findStoredFile(address: string): Promise<string | undefined> {
  if (new File(address).exists) return address;
  const copy = copyOf(address);
  return copy.exists ? copy.uri : undefined;
}

export async function deleteStoredFile(address: string) {
  const copy = copyOf(address);
  if (copy.exists) copy.delete();
}
