import { Asset } from 'expo-asset';

const faceOf = (family: string, file: number, weight?: string) =>
  new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { weight, display: 'swap' });

const wanted = new Map<string, number>();
const shown = new Map<string, FontFace>();

/** Gives each family of fonts its file, and another one later: what is on the page changes with it. */
export const setFontFiles = (files: Record<string, number>) =>
  Promise.all(Object.entries(files).map(([family, file]) => setFontFile(family, file)));

/** Text stays readable in the font before, at first the system's, until the file has come. */
async function setFontFile(family: string, file: number) {
  if (wanted.get(family) === file) return;
  wanted.set(family, file);
  const face = await faceOf(family, file).load();
  if (wanted.get(family) !== file) return;
  const before = shown.get(family);
  if (before) document.fonts.delete(before);
  document.fonts.add(face);
  shown.set(family, face);
}

/**
 * Text without a family of its own is drawn in the system's font, or in "Roboto" where the system has none to speak of:
 * the browser learns that the files it has already loaded are that family, weight by weight.
 */
export function nameBodyFont(files: Record<number, number>) {
  for (const [weight, file] of Object.entries(files)) document.fonts.add(faceOf('Roboto', file, weight));
}
