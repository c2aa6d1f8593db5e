import type { ExpoWebGLRenderingContext } from 'expo-gl';

/** What the renderer takes for the canvas of its surface. A phone has none, and knows one pixel-store parameter. */
export function canvasOf(gl: ExpoWebGLRenderingContext): HTMLCanvasElement {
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
