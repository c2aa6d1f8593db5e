/*
 * In browsers the context already has a real canvas to use.
 */
import type { ExpoWebGLRenderingContext } from 'expo-gl';

export const createRendererCanvas = (gl: ExpoWebGLRenderingContext) => gl.canvas as HTMLCanvasElement;
