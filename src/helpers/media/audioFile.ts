import { saveFile } from '../device/share';

const LONGEST_NAME = 60;

/** What a saved sound is called: after its title, and after the moment, so that it replaces no other. */
export function audioFileName(url: string, title = 'audio', now = Date.now()) {
  const ending = url.split('?')[0]!.split('.').at(-1)!.toLowerCase();
  const extension = ending && ending.length <= 4 ? ending : 'mp3';
  const name = title.replace(/[^a-zA-Z0-9_-]+/g, '_').slice(0, LONGEST_NAME) || 'audio';
  return `${name}_${now}.${extension}`;
}

/** Keeps a sound on the device; the system's sheet, or the browser, knows where. */
export const downloadAudioFile = (url: string, title?: string) => saveFile(url, audioFileName(url, title));
