import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { readAsset } from './modelFile';

export const loadGLB = async (module: number) => new GLTFLoader().parseAsync((await readAsset(module)).buffer, '');
