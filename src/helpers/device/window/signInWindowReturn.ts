/** Does nothing on phones, where the sign-in SDK itself reports a closed dialog at once. */
export const onReturnFromSignInWindow = (_then: () => void) => () => {};
