/*
 * Connects a die model, its roller and the 3D canvas, and exposes them as an imperative handle.
 * The canvas calls `furnish`, which places the model and builds the roller; the roller enters the
 * state only when the canvas reports that it is shown. That render installs a handle that can
 * roll, and then `onReady` is called. Before that, `roll` and `reset` do nothing and
 * `forceComplete` returns false.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Light, Object3D } from 'three';
import type { DiceViewHandle, DiceViewProps } from '../diceView.types';
import { type DiceCameraView, DiceSceneCanvas } from './DiceSceneCanvas';
import type { DiceScene } from './diceScene';
import { createDieRoller, type DieRollAnimation } from './dieRoller';

interface Props extends DiceViewProps {
  faces: number;
  view: DiceCameraView;
  lights: () => Light[];
  place: (stage: DiceScene) => Promise<{ model: Object3D; body: DieRollAnimation }>;
  /** Adds the property `camerasLoaded` to the object that the die's `ref` returns. */
  tellsStatus?: boolean;
}

type Roller = ReturnType<typeof createDieRoller>;

export function RollableDieView({ faces, view, lights, place, tellsStatus = false, style, ref, ...callbacks }: Props) {
  // The roller is made once but outlives many renders, so it reads the callbacks through this ref
  // instead of keeping old ones.
  const newest = useRef(callbacks);
  const placed = useRef<Roller>(null);
  const [roller, setRoller] = useState<Roller | null>(null);
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    newest.current = callbacks;
  });
  // The `ref` must be set before `onReady` is called.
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

  async function furnish(stage: DiceScene) {
    const { model, body } = await place(stage);
    const made = createDieRoller(model, body, {
      faces,
      onRollComplete: value => newest.current.onRollComplete?.(value),
    });
    placed.current = made;
    return made.frame;
  }
  return (
    <DiceSceneCanvas
      view={view}
      lights={lights}
      furnish={furnish}
      onShown={() => {
        setLoaded(true);
        setRoller(placed.current);
      }}
      onFail={error => {
        console.warn('[dice] A die cannot be shown:', error);
        // A failure also ends the loading state, so `status` becomes `idle` although there is no
        // roller.
        setLoaded(true);
        newest.current.onFail?.(error);
      }}
      style={style}
    />
  );
}
