const PRESSED = 'a, button, [tabindex="0"]';

let first: Element | null = null;
let isStray = false;

const pressedBy = ({ target }: Event) => (target instanceof Element ? target.closest(PRESSED) : null);
const nameOf = (element: Element | null) => element?.getAttribute('aria-label') || element?.textContent;

// People press twice what one press opens. The second one then lands on whatever stands there by now: it marked all the
// words of a page that had just opened, or chose from its menu.
if (typeof window !== 'undefined') {
  window.addEventListener(
    'mousedown',
    event => {
      const pressed = pressedBy(event);
      if (event.detail < 2) first = pressed;
      isStray = first !== null && pressed !== first && nameOf(pressed) !== nameOf(first);
      if (isStray) event.preventDefault();
    },
    { capture: true },
  );
  window.addEventListener(
    'click',
    event => {
      if (!isStray || event.detail < 2) return;
      event.preventDefault();
      event.stopPropagation();
    },
    { capture: true },
  );
}
