/*
 * Waits for the picture's download before passing it on with a new texture.
 */
import { Asset } from 'expo-asset';
import { Texture } from 'three';
import { nativeTexture } from './nativeTextures';

export const loadPicture = async (module: number): Promise<Texture> =>
  nativeTexture(await Asset.fromModule(module).downloadAsync(), new Texture());
