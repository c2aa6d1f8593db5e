/** Under which the identity service keeps who is signed in, in the browser's plain storage. */
const KEPT_AS = 'firebase:authUser:';

/** Whether somebody may be signed in on this device: only the identity service knows for certain. */
export function isSignInRemembered() {
  try {
    return Object.keys(localStorage).some(key => key.startsWith(KEPT_AS));
  } catch {
    return false;
  }
}

/** Calls back when another tab of this browser has signed somebody in. */
export function watchSignIns(onSignIn: () => void) {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (newValue && key?.startsWith(KEPT_AS)) onSignIn();
  });
}
