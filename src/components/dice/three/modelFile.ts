/*
 * Reads a bundled model from its local copy, downloading the asset first, and throws if that
 * yields no local address.
 */
import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

export async function loadAssetBytes(module: number): Promise<Uint8Array<ArrayBuffer>> {
  return new File(await localAddress(module)).bytes();
}

async function localAddress(module: number) {
  const { localUri } = await Asset.fromModule(module).downloadAsync();
  if (!localUri) throw new Error('Failed to get local URI for asset');
  return localUri;
}
