/** On phones, the sign-in SDK reports a closed dialog at once. */
export const onReturnFromSignInWindow = (_then: () => void) => () => {};
