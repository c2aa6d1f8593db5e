/** Call at the end of a drag: suppresses the click that the browser sends to the element under the pointer. */
export function ignoreClickAfterDrag() {
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}

const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};
