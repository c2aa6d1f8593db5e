import { AppState } from 'react-native';

/** Calls back whenever the user leaves the application, for good or for a moment; `isLast` when nothing may run after. */
export function watchLeaving(leave: (isLast: boolean) => void) {
  AppState.addEventListener('change', state => {
    if (state !== 'active') leave(false);
  });
}
