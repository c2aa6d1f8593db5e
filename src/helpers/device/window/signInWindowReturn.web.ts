const SIGN_IN_TAKES = 1500;

/**
 * Calls `then` when the user returns to this window without a sign-in. The identity SDK needs up to ten seconds to
 * notice that its window was closed. Returns the function to cancel.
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
