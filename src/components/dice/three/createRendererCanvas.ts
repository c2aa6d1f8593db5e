import type { ExpoWebGLRenderingContext } from 'expo-gl';

/**
 * A minimal canvas object for the renderer, because phones have none. The phone's WebGL also supports only one
 * `pixelStorei` parameter.
 */
export function createRendererCanvas(gl: ExpoWebGLRenderingContext): HTMLCanvasElement {
  const pixelStorei = gl.pixelStorei.bind(gl);
  gl.pixelStorei = (parameter, value) => {
    if (parameter === gl.UNPACK_FLIP_Y_WEBGL) pixelStorei(parameter, value);
  };
  const nothing = () => {};
  return {
    width: gl.drawingBufferWidth,
    height: gl.drawingBufferHeight,
    clientHeight: gl.drawingBufferHeight,
    style: {},
    addEventListener: nothing,
    removeEventListener: nothing,
    getContext: () => gl,
  } as unknown as HTMLCanvasElement;
}
