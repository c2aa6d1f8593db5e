const SIGN_IN_TAKES = 1500;

/**
 * Calls `then` when the user closes the sign-in window and returns to this one. The identity SDK itself needs up to ten
 * seconds to notice that. Returns the function to cancel.
 */
export function onReturnFromSignInWindow(then: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const isBack = () => {
    timer = setTimeout(then, SIGN_IN_TAKES);
  };
  window.addEventListener('focus', isBack, { once: true });
  return () => {
    window.removeEventListener('focus', isBack);
    clearTimeout(timer);
  };
}
