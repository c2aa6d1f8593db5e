/*
 * Shares texts, pages and images in a browser, with a fallback where the share sheet is missing.
 * Texts and pages then go to the clipboard, and images are saved as a download. Files are fetched
 * into memory first, because both the share sheet and the download link work from a `File` object.
 */
import { createSharedFileName } from './shareName';

type Outcome = Promise<'shared' | 'copied'>;

export const shareText = (message: string): Outcome => share({ text: message }, message);
export const sharePage = (text: string, url: string): Outcome => share({ title: text, url }, url);

/**
 * `copy` is what lands in the clipboard without a share sheet; for a page that is the URL alone,
 * without its text.
 */
async function share(data: ShareData, copy: string): Outcome {
  if (navigator.share) {
    // Browsers also reject when the user closes the share sheet, which is not an error.
    await navigator.share(data).catch((error: Error) => {
      // A closed sheet therefore still resolves to "shared"; other failures reach the caller.
      if (error.name !== 'AbortError') throw error;
    });
    return 'shared';
  }
  await navigator.clipboard.writeText(copy);
  return 'copied';
}

async function fetchFile(url: string, name = createSharedFileName(url)) {
  const answer = await fetch(url);
  // `fetch` also resolves for error statuses such as 404, whose body would otherwise be saved as
  // the file.
  if (!answer.ok) throw new Error(`The file answers ${answer.status}`);
  const blob = await answer.blob();
  return new File([blob], name, { type: blob.type });
}

export const saveFile = async (url: string, name: string) => save(await fetchFile(url, name));

/** Browsers without a share sheet download the image instead. */
export async function shareImageFile(url: string | null | undefined) {
  if (!url) return;
  try {
    const file = await fetchFile(url);
    // A browser may share texts but not files, so this asks about the actual file.
    if (navigator.canShare?.({ files: [file] })) await navigator.share({ files: [file] });
    else save(file);
  } catch (error) {
    if ((error as Error).name !== 'AbortError') console.error('Error sharing:', error);
  }
}

function save(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // The object URL keeps the file in memory until it is revoked; the delay gives the download time
  // to start.
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
}

/** Browsers can't share images that the application has drawn. */
export const CAN_SHARE_FILES = false;

/**
 * Async, so that callers get a rejected promise rather than an exception at the call.
 */
const refuse = async () => {
  throw new Error('A browser shares no files');
};
export const shareFile = refuse;
export const downloadAndShareFile = refuse;
