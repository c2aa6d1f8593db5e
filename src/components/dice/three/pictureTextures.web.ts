import { Asset } from 'expo-asset';
import { ImageBitmapLoader, Texture } from 'three';
import { getDevicePerformanceTier } from './getDevicePerformanceTier';

/** Maximum texture size in pixels when the browser renders on the CPU. */
const SMALL = 1024;

/** Decodes the texture in the background, so that the page stays responsive. */
export async function loadPictureTexture(module: number): Promise<Texture> {
  const loader = new ImageBitmapLoader().setOptions({
    premultiplyAlpha: 'none',
    colorSpaceConversion: 'none',
    ...(getDevicePerformanceTier() === 'low' && { resizeWidth: SMALL, resizeQuality: 'medium' }),
  });
  const texture = new Texture(await loader.loadAsync(Asset.fromModule(module).uri));
  texture.needsUpdate = true;
  return texture;
}
