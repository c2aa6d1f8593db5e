import { Asset } from 'expo-asset';
import { retryFailedFonts } from './retryFailedFonts';

declare global {
  /** The build splits each font into several files. This lists their URLs with the Unicode range of each. */
  var fontPieces: Record<string, [address: string, letters: string][]> | undefined;
}

/** Functions that create each font face again, if its file could not be loaded. */
const makers = new Map<FontFace, () => FontFace>();

function faceOf(make: () => FontFace) {
  const face = make();
  makers.set(face, make);
  return face;
}

/** The browser loads a font file when one of its characters is needed, and shows a fallback font until then. */
function facesOf(family: string, file: number, look?: FontFaceDescriptors) {
  const { uri } = Asset.fromModule(file);
  const pieces = globalThis.fontPieces?.[new URL(uri, location.href).pathname] ?? [[uri, 'U+0-10FFFF']];
  return pieces.map(([address, unicodeRange]) =>
    faceOf(() => new FontFace(family, `url("${address}")`, { ...look, unicodeRange, display: 'swap' })),
  );
}

const shown = new Map<string, { file: number; faces: FontFace[] }>();

function forget(face: FontFace) {
  document.fonts.delete(face);
  makers.delete(face);
}

retryFailedFonts(lost => {
  const make = makers.get(lost);
  if (!make) return false;
  const face = faceOf(make);
  document.fonts.add(face);
  forget(lost);
  for (const { faces } of shown.values()) if (faces.includes(lost)) faces.splice(faces.indexOf(lost), 1, face);
  return true;
});

export async function setFontFiles(files: Record<string, number>) {
  for (const [family, file] of Object.entries(files)) {
    const before = shown.get(family);
    if (before?.file === file) continue;
    const faces = facesOf(family, file);
    for (const face of faces) document.fonts.add(face);
    for (const face of before?.faces ?? []) forget(face);
    shown.set(family, { file, faces });
  }
}

export function registerFontFamily(family: string, files: readonly (FontFaceDescriptors & { file: number })[]) {
  for (const { file, ...look } of files) {
    for (const face of facesOf(family, file, look)) document.fonts.add(face);
  }
}

/**
 * Text without a font family uses the system font, or "Roboto" if there is none, so the files are registered as
 * "Roboto".
 */
export const setDefaultFontFiles = (files: Record<number, number>) =>
  registerFontFamily(
    'Roboto',
    Object.entries(files).map(([weight, file]) => ({ weight, file })),
  );

/** Height of the icons above the text baseline for each icon font, in percent of the font size. */
const ICONS_REACH = { ionicons: 87.4, material: 100, 'material-community': 87.5, FontAwesome: 85.7 };

/**
 * Browsers calculate the line height from the space character, which icon fonts don't have, so this adds one with the
 * right height.
 */
export function alignIconFonts() {
  const source = "local('Roboto'), local('Arial'), local('Helvetica'), local('Liberation Sans')";
  for (const [family, reach] of Object.entries(ICONS_REACH)) {
    const [ascentOverride, descentOverride] = [`${reach}%`, `${100 - reach}%`];
    const height = { ascentOverride, descentOverride, lineGapOverride: '0%' };
    document.fonts.add(new FontFace(family, source, { ...height, unicodeRange: 'U+20' }));
  }
}
