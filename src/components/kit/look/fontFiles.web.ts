import { Asset } from 'expo-asset';
import { watchLostFonts } from './lostFonts';

declare global {
  /** The pieces of each font's file, with the letters in each: the build has cut them and told the page. */
  var fontPieces: Record<string, [address: string, letters: string][]> | undefined;
}

/** How each face is made once more. */
const makers = new Map<FontFace, () => FontFace>();

function faceOf(make: () => FontFace) {
  const face = make();
  makers.set(face, make);
  return face;
}

/** The browser fetches a piece when a letter of it is to be drawn, and shows another font until it has come. */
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

watchLostFonts(lost => {
  const make = makers.get(lost);
  if (!make) return false;
  const face = faceOf(make);
  document.fonts.add(face);
  forget(lost);
  for (const { faces } of shown.values()) if (faces.includes(lost)) faces.splice(faces.indexOf(lost), 1, face);
  return true;
});

/** Gives each family of fonts its file, and another one later: what is on the page changes with it. */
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

/** One more family, with a file for each of its looks. Styles name the family, and the browser finds the file. */
export function addFamily(family: string, files: readonly (FontFaceDescriptors & { file: number })[]) {
  for (const { file, ...look } of files) {
    for (const face of facesOf(family, file, look)) document.fonts.add(face);
  }
}

/**
 * Text without a family of its own is drawn in the system's font, or in "Roboto" where the system has none to speak of:
 * the browser learns that the files of the other families are that one, weight by weight.
 */
export const nameBodyFont = (files: Record<number, number>) =>
  addFamily(
    'Roboto',
    Object.entries(files).map(([weight, file]) => ({ weight, file })),
  );

/** How far the icons of each family reach above the line that they stand on, in percent of their size. */
const ICONS_REACH = { ionicons: 87.4, material: 100, 'material-community': 87.5, FontAwesome: 85.7 };

/**
 * Browsers measure a line by the font that draws its spaces. Icon fonts have none, and a text font would push every icon
 * up within its box: each gets a space of its own height.
 */
export function levelIcons() {
  const source = "local('Roboto'), local('Arial'), local('Helvetica'), local('Liberation Sans')";
  for (const [family, reach] of Object.entries(ICONS_REACH)) {
    const [ascentOverride, descentOverride] = [`${reach}%`, `${100 - reach}%`];
    const height = { ascentOverride, descentOverride, lineGapOverride: '0%' };
    document.fonts.add(new FontFace(family, source, { ...height, unicodeRange: 'U+20' }));
  }
}
