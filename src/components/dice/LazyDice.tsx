/*
 * Imports the dice bundle on demand and renders its views once it has arrived. One module-level
 * promise is shared by preloading and mounted views, so they start a single import. Until it
 * resolves the wrappers render nothing; a load error reaches the caller through `onFail`.
 */
import { useEffect, useRef, useState } from 'react';
import type { DiceViewProps } from './diceView.types';

type Bundle = typeof import('./diceBundle');

let bundle: Bundle | null = null;
let loading: Promise<Bundle> | null = null;

/** If loading fails, the next roll tries again. */
export function loadDice() {
  loading ??= import('./diceBundle').then(
    loaded => {
      bundle = loaded;
      return loaded;
    },
    error => {
      loading = null;
      throw error;
    },
  );
  return loading;
}

function useBundle(onFail: DiceViewProps['onFail']) {
  // Starts with the module's copy, so a view that mounts after the import renders the die at once.
  const [loaded, setLoaded] = useState(bundle);
  const fail = useRef(onFail);
  useEffect(() => {
    fail.current = onFail;
  });
  useEffect(() => {
    if (loaded) return;
    let isShown = true;
    loadDice().then(
      result => isShown && setLoaded(result),
      error => isShown && fail.current?.(error),
    );
    return () => {
      isShown = false;
    };
  }, [loaded]);
  return loaded;
}

export function LazyDice3DView(props: DiceViewProps) {
  const View = useBundle(props.onFail)?.Dice3DView;
  return View && <View {...props} />;
}

export function LazyPresetDice3DView(props: DiceViewProps & { die?: string }) {
  const View = useBundle(props.onFail)?.PresetDice3DView;
  return View && <View {...props} />;
}
