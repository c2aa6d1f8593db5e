/** A drag has just ended, which is no press of what lies under it. */
export function ignoreClick() {
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};
