/*
 * Wraps a WebGL context in a three.js scene with a camera, lights, optional reflections and a
 * frame loop. The caller adds its objects to `scene`, awaits `prepare`, checks `isOpen` and then
 * starts `run`. `close` stops the loop and frees the GPU resources; it can come while something is
 * still loading, so asynchronous steps have to check `isOpen` afterwards.
 */
import studio from '@assets/glb/dice20/studio.xjpg';
import type { ExpoWebGLRenderingContext } from 'expo-gl';
import {
  type Color,
  EquirectangularReflectionMapping,
  type Light,
  type Material,
  type Mesh,
  type Object3D,
  PerspectiveCamera,
  Scene,
  SRGBColorSpace,
  Texture,
  type Vector3,
  WebGLRenderer,
} from 'three';
import { createRendererCanvas } from './createRendererCanvas';
import { getDevicePerformanceTier } from './getDevicePerformanceTier';
import { loadPictureTexture } from './pictureTextures';

interface Options {
  fieldOfView: number;
  from: Vector3;
  at: Vector3;
  lights: readonly Light[];
}

/** The background is transparent; this colour is visible only at the die's antialiased edges. */
const GROUND = 0x0a0a1a;

export function createDiceScene(gl: ExpoWebGLRenderingContext, { fieldOfView, from, at, lights }: Options) {
  const { drawingBufferWidth: width, drawingBufferHeight: height } = gl;
  // Without a width or height the camera's aspect ratio would be 0, infinite or NaN.
  if (!width || !height) throw new Error('There is no room to draw a die');
  const renderer = new WebGLRenderer({ canvas: createRendererCanvas(gl), context: gl, alpha: true, antialias: true });
  renderer.setPixelRatio(1);
  renderer.setClearColor(GROUND, 0);
  renderer.outputColorSpace = SRGBColorSpace;

  const scene = new Scene();
  const camera = new PerspectiveCamera(fieldOfView, width / height, 0.1, 1000);
  camera.position.copy(from);
  camera.lookAt(at);
  scene.add(...lights);

  let size = '';
  let request = 0;
  let isOpen = true;

  function draw() {
    // Read for each frame, because a browser window can be resized while the die is visible.
    const { drawingBufferWidth: wide, drawingBufferHeight: high } = gl;
    // `size` starts empty, so the first frame always sets it if there is room. A buffer that
    // shrinks to zero keeps the last valid size.
    if (size !== `${wide}x${high}` && wide && high) {
      size = `${wide}x${high}`;
      renderer.setSize(wide, high, false);
      camera.aspect = wide / high;
      camera.updateProjectionMatrix();
    }
    renderer.render(scene, camera);
    gl.endFrameEXP();
  }

  return {
    scene,
    camera,
    isOpen: () => isOpen,
    async addSurroundings() {
      if (getDevicePerformanceTier() === 'low') return;
      const picture = await loadPictureTexture(studio).catch(() => null);
      // If the stage closed during loading, `close` has already run and would miss this picture,
      // so it is released here. After a failed load the die simply has no reflections.
      if (!picture || !isOpen) return picture?.dispose();
      picture.mapping = EquirectangularReflectionMapping;
      picture.colorSpace = SRGBColorSpace;
      scene.environment = picture;
    },
    /** Compiles the shaders, which would otherwise delay the first frame. */
    prepare: () => renderer.compileAsync(scene, camera),
    /** `fail` is called if the WebGL context is lost. */
    run(frame: () => void, fail: (error: unknown) => void) {
      const next = () => {
        // Requested before drawing, so that an error or a `close` during this frame can still
        // cancel the next one.
        request = requestAnimationFrame(next);
        try {
          frame();
          draw();
        } catch (error) {
          cancelAnimationFrame(request);
          fail(error);
        }
      };
      // Drawn at once and outside the `try`, so an error in the first frame goes to the caller of
      // `run`, not to `fail`.
      draw();
      request = requestAnimationFrame(next);
    },
    close() {
      isOpen = false;
      cancelAnimationFrame(request);
      scene.environment?.dispose();
      scene.traverse(release);
      renderer.dispose();
    },
  };
}

export type DiceScene = ReturnType<typeof createDiceScene>;

/**
 * Groups and lights have no material, and a mesh can have one or a list. Disposing a material does
 * not dispose its textures, so they are looked up among its properties.
 */
function release(object: Object3D) {
  const { geometry, material } = object as Mesh;
  geometry?.dispose();
  for (const one of material ? [material].flat() : []) {
    for (const value of Object.values(one as Material & Record<string, Texture | Color>)) {
      if (value instanceof Texture) value.dispose();
    }
    one.dispose();
  }
}
