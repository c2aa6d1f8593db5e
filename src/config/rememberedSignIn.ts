/** A phone has the identity service at hand, and asks it. */
export const isSignInRemembered = () => true;

export const watchSignIns = (_onSignIn: () => void) => {};
