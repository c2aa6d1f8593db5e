import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { readAsset } from './modelFile';

/** A model with the pictures that it holds: the browser reads them from where they are. */
export const loadGLB = async (module: number) => new GLTFLoader().parseAsync((await readAsset(module)).buffer, '');
