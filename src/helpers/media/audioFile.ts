import { saveFile } from '../device/share/share';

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

/** What a file is called without its ending, and the ending; a name without a dot has none. */
export function splitName(name: string) {
  const dot = name.lastIndexOf('.');
  const extension = dot < 0 ? '' : name.slice(dot + 1).toLowerCase();
  return { extension, title: (extension ? name.slice(0, dot) : name).trim() };
}
