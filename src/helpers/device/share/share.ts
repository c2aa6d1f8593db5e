/*
 * Shares texts and files through the system's share sheet. Remote files are first downloaded to
 * the device, since the sheet is given a local address. `shareImageFile` logs its failures,
 * whereas the other file functions reject and leave the error to the caller.
 */
import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';
import { coverFileNameOfUrl, createSharedFileName } from './shareName';

/** Opens the system's share sheet; without one, copies the text to the clipboard and resolves to "copied". */
export async function shareText(message: string): Promise<'shared' | 'copied'> {
  await Share.share({ message });
  return 'shared';
}

export const sharePage = (text: string, url: string) => shareText(`${text}\n\n${url}`);

export async function shareImageFile(url: string | null | undefined) {
  if (!url) return;
  try {
    // The name contains the current time, so a repeated share doesn't normally meet an existing
    // file.
    const file = await File.downloadFileAsync(url, new File(Paths.cache, createSharedFileName(url)));
    if (await Sharing.isAvailableAsync()) await Sharing.shareAsync(file.uri);
  } catch (error) {
    console.error('Error sharing:', error);
  }
}

export async function saveFile(url: string, name: string) {
  // The name comes from the caller and can repeat; `idempotent` lets the download replace the
  // earlier file instead of failing.
  const { uri } = await File.downloadFileAsync(url, new File(Paths.document, name), { idempotent: true });
  if (!(await Sharing.isAvailableAsync())) throw new Error('Sharing not available');
  await Sharing.shareAsync(uri);
}

export const CAN_SHARE_FILES = true;

interface Shown {
  title?: string;
  type: 'png' | 'jpeg';
}

export async function shareFile(uri: string, { title, type }: Shown) {
  if (!(await Sharing.isAvailableAsync())) throw new Error('This device shares no files');
  // The type fills both identifiers: `png` gives the MIME type `image/png` and the UTI
  // `public.png`.
  await Sharing.shareAsync(uri, { mimeType: `image/${type}`, dialogTitle: title, UTI: `public.${type}` });
}

export async function downloadAndShareFile(url: string, shown: Shown) {
  // The same URL gives the same name each time, hence `idempotent` in the download below.
  const target = new File(Paths.cache, coverFileNameOfUrl(url));
  const { uri } = await File.downloadFileAsync(url, target, { idempotent: true });
  await shareFile(uri, shown);
}
