/** Phones always load the identity service, which knows whether the user is signed in. */
export const isSignInRemembered = () => true;

export const watchSignIns = (_onSignIn: () => void) => {};
