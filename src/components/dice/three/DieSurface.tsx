import { type ExpoWebGLRenderingContext, GLView } from 'expo-gl';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Light, Object3D, Vector3 } from 'three';
import type { DiceViewHandle, DiceViewProps } from '../diceView.types';
import { deviceTier } from './deviceTier';
import { type Body, createRoller } from './roller';
import { SurfaceGuard } from './SurfaceGuard';
import { createStage, type Stage } from './stage';

interface Props extends DiceViewProps {
  faces: number;
  view: { fieldOfView: number; from: Vector3; at: Vector3 };
  lights: () => Light[];
  place: (stage: Stage) => Promise<{ model: Object3D; body: Body }>;
  /** What else the handle of this die says. */
  tellsStatus?: boolean;
}

type Roller = ReturnType<typeof createRoller>;

/** The surface that a die is drawn on, from its first frame until it is taken away. */
export function DieSurface({ faces, view, lights, place, tellsStatus = false, style, ref, ...callbacks }: Props) {
  const newest = useRef(callbacks);
  const stage = useRef<Stage>(null);
  const isGone = useRef(false);
  const [roller, setRoller] = useState<Roller | null>(null);
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    newest.current = callbacks;
  });
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      stage.current?.close();
    };
  }, []);
  // The handle is in its place before anybody hears that the die is ready.
  useEffect(() => {
    if (roller) newest.current.onReady?.();
  }, [roller]);

  useImperativeHandle(
    ref,
    (): DiceViewHandle => ({
      roll: target => roller?.roll(target),
      reset: () => roller?.reset(),
      forceComplete: () => roller?.forceComplete() ?? false,
      ...(tellsStatus && { camerasLoaded: isLoaded, status: isLoaded ? 'idle' : 'loading' }),
    }),
    [roller, isLoaded, tellsStatus],
  );

  const fail = (error: unknown) => {
    if (isGone.current) return;
    console.warn('[dice] A die cannot be shown:', error);
    setLoaded(true);
    newest.current.onFail?.(error);
  };
  async function begin(gl: ExpoWebGLRenderingContext) {
    try {
      const opened = createStage(gl, { ...view, lights: lights() });
      stage.current = opened;
      const { model, body } = await place(opened);
      await opened.prepare();
      if (!opened.isOpen()) return;
      const thrown = createRoller(model, body, {
        faces,
        onRollComplete: value => newest.current.onRollComplete?.(value),
      });
      opened.run(thrown.frame, fail);
      setLoaded(true);
      setRoller(thrown);
    } catch (error) {
      fail(error);
    }
  }
  return (
    <SurfaceGuard onFail={fail}>
      <GLView style={style} onContextCreate={begin} {...smoothEdges()} />
    </SurfaceGuard>
  );
}

let edges: object | undefined;

/**
 * Only the browser's surface knows this; a phone smooths by itself. It has to be the same object each time: for another
 * one the surface is made anew.
 */
function smoothEdges() {
  edges ??= { webglContextAttributes: { alpha: true, antialias: deviceTier() !== 'low' } };
  return edges;
}
