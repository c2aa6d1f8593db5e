const SIGN_IN_TAKES = 1500;

/**
 * The identity SDK takes up to ten seconds to be sure that somebody has closed its window. They are back in this one
 * sooner: `then` runs when nothing has come of it by then. Answers how to stop waiting.
 */
export function onReturn(then: () => void) {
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
