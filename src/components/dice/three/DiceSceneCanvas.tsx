import { type ExpoWebGLRenderingContext, GLView } from 'expo-gl';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Light, Vector3 } from 'three';
import { DiceErrorBoundary } from './DiceErrorBoundary';
import { createDiceScene, type DiceScene } from './diceScene';
import { getDevicePerformanceTier } from './getDevicePerformanceTier';

export interface DiceCameraView {
  fieldOfView: number;
  from: Vector3;
  at: Vector3;
}

interface Props {
  view: DiceCameraView;
  lights: () => Light[];
  /** Adds the 3D objects to the stage; resolves with a function that is called for each frame. */
  furnish: (stage: DiceScene) => Promise<() => void>;
  onShown?: () => void;
  onFail: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
}

export function DiceSceneCanvas({ view, lights, furnish, onShown, onFail, style }: Props) {
  const stage = useRef<DiceScene>(null);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      stage.current?.close();
    };
  }, []);
  const fail = (error: unknown) => {
    if (!isGone.current) onFail(error);
  };
  async function begin(gl: ExpoWebGLRenderingContext) {
    try {
      const opened = createDiceScene(gl, { ...view, lights: lights() });
      stage.current = opened;
      const frame = await furnish(opened);
      await opened.prepare();
      if (!opened.isOpen()) return;
      opened.run(frame, fail);
      onShown?.();
    } catch (error) {
      fail(error);
    }
  }
  return (
    <DiceErrorBoundary onFail={fail}>
      <GLView style={style} onContextCreate={begin} {...smoothEdges()} />
    </DiceErrorBoundary>
  );
}

let edges: object | undefined;

/**
 * Antialiasing has to be requested only in browsers. The options must be the same object each time, because a new
 * object creates a new canvas.
 */
function smoothEdges() {
  edges ??= { webglContextAttributes: { alpha: true, antialias: getDevicePerformanceTier() !== 'low' } };
  return edges;
}
