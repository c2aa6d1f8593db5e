import { Asset } from 'expo-asset';
import { LoadingManager } from 'three';
import { type GLTF, GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { attachNativeTextureHandler, markNativeDataTextures } from './loadNativeTexturePixels';
import { loadAssetBytes } from './modelFile';
import { prepareGlbForNative } from './prepareGlb';

export async function loadGLB(module: number): Promise<GLTF> {
  const manager = attachNativeTextureHandler(new LoadingManager());
  // The converted files stay on the device after an update, so their names contain the model's hash.
  const { hash, name } = Asset.fromModule(module);
  const bytes = await prepareGlbForNative(await loadAssetBytes(module), hash ?? name);
  const model = await new GLTFLoader(manager).parseAsync(bytes.buffer as ArrayBuffer, '');
  markNativeDataTextures(model.scene);
  return model;
}
