/** What a browser takes away for its own bars is no keyboard. */
const MIN_KEYBOARD = 100;

/** Tells how much of the page the on-screen keyboard covers, whenever that changes. */
export function watchKeyboard(onChange: (height: number) => void) {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let known = 0;
  const look = () => {
    const covered = document.documentElement.clientHeight - viewport.offsetTop - viewport.height;
    // Zoomed in, the visible part is small too.
    const height = viewport.scale < 1.05 && covered > MIN_KEYBOARD ? covered : 0;
    if (height === known) return;
    known = height;
    onChange(height);
  };
  look();
  viewport.addEventListener('resize', look);
  viewport.addEventListener('scroll', look);
  return () => {
    viewport.removeEventListener('resize', look);
    viewport.removeEventListener('scroll', look);
  };
}
