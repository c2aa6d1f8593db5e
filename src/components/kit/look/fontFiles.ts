import { loadAsync } from 'expo-font';

/** Gives each family of fonts its file. On a phone a family keeps the first one until the next start. */
export const setFontFiles = (files: Record<string, number>) => loadAsync(files);

/** One more family. What a phone has of those is part of its application. */
export const addFamily = (_family: string, _files: readonly object[]) => {};

/** Phones draw text without a family of its own in the system's font. */
export const nameBodyFont = (_files: Record<number, number>) => {};

/** Phones measure an icon by its own font. */
export const levelIcons = () => {};
