/*
 * Parses the fetched bytes directly, leaving textures inside the model for the browser.
 */
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { loadAssetBytes } from './modelFile';

export const loadGLB = async (module: number) => new GLTFLoader().parseAsync((await loadAssetBytes(module)).buffer, '');
