/** Prefix of the localStorage key in which the identity SDK stores the signed-in user. */
const KEPT_AS = 'firebase:authUser:';

/** Whether a session is stored. It may have expired, which only the identity service knows. */
export function isSignInRemembered() {
  try {
    return Object.keys(localStorage).some(key => key.startsWith(KEPT_AS));
  } catch {
    return false;
  }
}

/** Calls back when a user has signed in in another tab. */
export function watchSignIns(onSignIn: () => void) {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (newValue && key?.startsWith(KEPT_AS)) onSignIn();
  });
}
