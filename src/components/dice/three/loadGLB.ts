import { Asset } from 'expo-asset';
import { LoadingManager } from 'three';
import { type GLTF, GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { readAsset } from './modelFile';
import { attachNativeTextureHandler, markNativeDataTextures } from './nativeTextures';
import { prepareGlbForNative } from './prepareGlb';

/** A model with the pictures that it holds. */
export async function loadGLB(module: number): Promise<GLTF> {
  const manager = attachNativeTextureHandler(new LoadingManager());
  // The files outlive the application's version, so a changed model needs new ones.
  const { hash, name } = Asset.fromModule(module);
  const bytes = await prepareGlbForNative(await readAsset(module), hash ?? name);
  const model = await new GLTFLoader(manager).parseAsync(bytes.buffer as ArrayBuffer, '');
  markNativeDataTextures(model.scene);
  return model;
}
