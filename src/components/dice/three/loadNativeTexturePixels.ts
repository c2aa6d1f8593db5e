import { Asset } from 'expo-asset';
import { FileLoader, type LoadingManager, type Material, type Mesh, type Object3D, Texture } from 'three';

/** On phones, the graphics context reads the pixels directly from the file. */
export function loadNativeTexturePixels(file: Asset, texture: Texture) {
  texture.image = { data: file, width: file.width ?? 1, height: file.height ?? 1 };
  texture.needsUpdate = true;
  return markNative(texture);
}

/** With this mark the renderer passes the texture on unchanged, instead of treating it as an HTML image. */
const markNative = (texture: Texture) => Object.assign(texture, { isDataTexture: true });

class NativeTextureLoader extends FileLoader {
  // biome-ignore lint/suspicious/noExplicitAny: the loader's own signature names text and bytes only
  load(uri: string, onLoad?: (result: any) => void, _onProgress?: unknown, onError?: (error: unknown) => void) {
    const file = new Asset({ name: uri.split('/').pop()!, type: uri.split('.').pop()!, uri });
    file.localUri = uri;
    file.downloaded = true;
    this.manager.itemStart(uri);
    try {
      onLoad?.(loadNativeTexturePixels(file, new Texture()));
    } catch (error) {
      onError?.(error);
      this.manager.itemError(uri);
    }
    this.manager.itemEnd(uri);
  }
}

export const attachNativeTextureHandler = (manager: LoadingManager) =>
  manager.addHandler(/^file:.*\.(webp|png|jpe?g)$/i, new NativeTextureLoader(manager));

/** The model loader clones textures, and the clones lose the mark for native data. This sets it again. */
export function markNativeDataTextures(scene?: Object3D) {
  scene?.traverse(object => {
    const { material } = object as Mesh;
    for (const one of material ? [material].flat() : []) {
      for (const texture of Object.values(one as Material & Record<string, unknown>)) {
        if (texture instanceof Texture && (texture.image as { data?: unknown } | null)?.data instanceof Asset) {
          markNative(texture);
        }
      }
    }
  });
}
