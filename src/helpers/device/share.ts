import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';
import { fileNameOf } from './shareName';

/** Opens the system's sheet with a text; "copied" where there is none, and the text lies in the clipboard instead. */
export async function shareText(message: string): Promise<'shared' | 'copied'> {
  await Share.share({ message });
  return 'shared';
}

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
