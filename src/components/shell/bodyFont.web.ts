import { Asset } from 'expo-asset';

/**
 * Text without a family of its own is drawn in the system's font, or in "Roboto" where the system has none to speak of:
 * the browser learns that the files it has already loaded are that family, weight by weight.
 */
export function nameBodyFont(files: Record<number, number>) {
  for (const [weight, file] of Object.entries(files)) {
    document.fonts.add(new FontFace('Roboto', `url("${Asset.fromModule(file).uri}")`, { weight, display: 'swap' }));
  }
}
