/*
 * Downloads a bundled picture and wraps the file in a texture without decoding it here.
 */
import { Asset } from 'expo-asset';
import { Texture } from 'three';
import { loadNativeTexturePixels } from './loadNativeTexturePixels';

export const loadPictureTexture = async (module: number): Promise<Texture> =>
  loadNativeTexturePixels(await Asset.fromModule(module).downloadAsync(), new Texture());
