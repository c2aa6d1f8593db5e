import { loadAsync } from 'expo-font';

/** Phones can't replace the file of a font family until the next start. */
export const setFontFiles = (files: Record<string, number>) => loadAsync(files);

/** On phones, additional fonts are part of the application. */
export const registerFontFamily = (_family: string, _files: readonly object[]) => {};

/** Phones use the system font by default. */
export const setDefaultFontFiles = (_files: Record<number, number>) => {};

/** Phones align icons correctly by themselves. */
export const alignIconFonts = () => {};
