/** In pixels. Smaller changes come from the browser's own toolbars. */
const MIN_KEYBOARD = 100;

export function watchKeyboardHeight(onChange: (height: number) => void) {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let known = 0;
  const look = () => {
    const covered = document.documentElement.clientHeight - viewport.offsetTop - viewport.height;
    // Zooming also makes the visible area smaller, so it is excluded.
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
