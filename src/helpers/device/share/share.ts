import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';
import { coverNameOf, fileNameOf } from './shareName';

/** Opens the system's sheet with a text; "copied" where there is none, and the text lies in the clipboard instead. */
export async function shareText(message: string): Promise<'shared' | 'copied'> {
  await Share.share({ message });
  return 'shared';
}

/** The same with a page's address, which is all that a clipboard takes. */
export const sharePage = (text: string, url: string) => shareText(`${text}\n\n${url}`);

/** Hands a picture to the system's sheet. A picture that cannot be fetched, or a device without one, changes nothing. */
export async function shareImageFile(url: string | null | undefined) {
  if (!url) return;
  try {
    const file = await File.downloadFileAsync(url, new File(Paths.cache, fileNameOf(url)));
    if (await Sharing.isAvailableAsync()) await Sharing.shareAsync(file.uri);
  } catch (error) {
    console.error('Error sharing:', error);
  }
}

/** Keeps a picture or a film under this name: the system's sheet knows where. */
export async function saveFile(url: string, name: string) {
  const { uri } = await File.downloadFileAsync(url, new File(Paths.document, name), { idempotent: true });
  if (!(await Sharing.isAvailableAsync())) throw new Error('Sharing not available');
  await Sharing.shareAsync(uri);
}

export const CAN_SHARE_FILES = true;

interface Shown {
  title?: string;
  type: 'png' | 'jpeg';
}

/** Hands a picture of this device to the system's sheet, or fails. */
export async function shareFile(uri: string, { title, type }: Shown) {
  if (!(await Sharing.isAvailableAsync())) throw new Error('This device shares no files');
  await Sharing.shareAsync(uri, { mimeType: `image/${type}`, dialogTitle: title, UTI: `public.${type}` });
}

/** Fetches a picture and hands it on under its own name. */
export async function shareFileAt(url: string, shown: Shown) {
  const target = new File(Paths.cache, coverNameOf(url));
  const { uri } = await File.downloadFileAsync(url, target, { idempotent: true });
  await shareFile(uri, shown);
}
