import { Asset } from 'expo-asset';
import { ImageBitmapLoader, Texture } from 'three';
import { deviceTier } from './deviceTier';

/** Pixels across, where each of them has to be worked out by the page. */
const SMALL = 1024;

/** Decoded beside the page's own work, which must not stand still for it. */
export async function loadPicture(module: number): Promise<Texture> {
  const loader = new ImageBitmapLoader().setOptions({
    premultiplyAlpha: 'none',
    colorSpaceConversion: 'none',
    ...(deviceTier() === 'low' && { resizeWidth: SMALL, resizeQuality: 'medium' }),
  });
  const texture = new Texture(await loader.loadAsync(Asset.fromModule(module).uri));
  texture.needsUpdate = true;
  return texture;
}
