/*
 * Hands over the canvas that the browser's own graphics context already carries.
 */
import type { ExpoWebGLRenderingContext } from 'expo-gl';

export const canvasOf = (gl: ExpoWebGLRenderingContext) => gl.canvas as HTMLCanvasElement;
