import { Asset } from 'expo-asset';

export async function loadAssetBytes(module: number): Promise<Uint8Array<ArrayBuffer>> {
  const response = await fetch(Asset.fromModule(module).uri);
  // A fetch also resolves for answers such as 404, whose body must not reach the parser.
  if (!response.ok) throw new Error(`A model could not be loaded: ${response.status}`);
  return new Uint8Array(await response.arrayBuffer());
}
