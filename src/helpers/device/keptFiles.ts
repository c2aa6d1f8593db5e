import { Directory, File, Paths } from 'expo-file-system';

const copyOf = (address: string) =>
  new File(new Directory(Paths.document, 'unsaved'), address.replace(/^.*\//, '').slice(-100));

/** Whether an address leads to a file of this device, which is gone sooner than the record that names it. */
export const isLocalFile = (address: string) => address.startsWith('file:');

/** Keeps a picked file for as long as the record that names it isn't saved: the system empties the place where pickers put theirs. */
export async function keepFile(address: string) {
  const copy = copyOf(address);
  if (copy.exists) return;
  copy.parentDirectory.create({ intermediates: true, idempotent: true });
  await new File(address).copy(copy);
}

/** Where a file that was kept is by now. */
export async function keptFile(address: string): Promise<string | undefined> {
  if (new File(address).exists) return address;
  const copy = copyOf(address);
  return copy.exists ? copy.uri : undefined;
}

export async function forgetFile(address: string) {
  const copy = copyOf(address);
  if (copy.exists) copy.delete();
}
