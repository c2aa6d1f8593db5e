const SIGNED_IN_USER_KEY_PREFIX = 'firebase:authUser:';

/** Whether a session is stored. It may have expired, which only the identity service knows. */
export function isSignInRemembered() {
  try {
    return Object.keys(localStorage).some(key => key.startsWith(SIGNED_IN_USER_KEY_PREFIX));
  } catch {
    return false;
  }
}

/** Calls back when a user has signed in in another tab. */
export function watchSignIns(onSignIn: () => void) {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (newValue && key?.startsWith(SIGNED_IN_USER_KEY_PREFIX)) onSignIn();
  });
}
