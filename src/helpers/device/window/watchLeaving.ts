import { AppState } from 'react-native';

/**
 * Calls `leave` when the application goes to the background or closes; `isLast` is true if no code may run afterwards.
 */
export function onLeaveApplication(leave: (isLast: boolean) => void) {
  AppState.addEventListener('change', state => {
    if (state !== 'active') leave(false);
  });
}
