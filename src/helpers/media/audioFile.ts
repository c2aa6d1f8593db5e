/*
 * Names and saves audio files, and splits existing file names into title and extension.
 */
import { saveFile } from '../device/share/share';

const LONGEST_NAME = 60;

/** The name contains the current time, so that no other file is overwritten. */
export function audioFileName(url: string, title = 'audio', now = Date.now()) {
  // The query goes first, since it may contain dots. Without an extension, the rest after the last
  // dot, such as 'example/track', is too long and 'mp3' is used.
  const ending = url.split('?')[0]!.split('.').at(-1)!.toLowerCase();
  const extension = ending && ending.length <= 4 ? ending : 'mp3';
  const name = title.replace(/[^a-zA-Z0-9_-]+/g, '_').slice(0, LONGEST_NAME) || 'audio';
  return `${name}_${now}.${extension}`;
}

export const downloadAudioFile = (url: string, title?: string) => saveFile(url, audioFileName(url, title));

export function splitFileExtension(name: string) {
  const dot = name.lastIndexOf('.');
  // 'demo.' has an empty extension, so its title keeps the dot.
  const extension = dot < 0 ? '' : name.slice(dot + 1).toLowerCase();
  return { extension, title: (extension ? name.slice(0, dot) : name).trim() };
}
