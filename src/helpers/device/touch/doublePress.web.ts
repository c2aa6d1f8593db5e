const first: { page: string; name: string; pressed: Element | null } = { page: '', name: '', pressed: null };
let isStray = false;

const pressedBy = ({ target }: Event) =>
  target instanceof Element ? target.closest('a, button, [role][tabindex="0"]') : null;
const nameOf = (pressed: Element | null) => pressed?.getAttribute('aria-label') || pressed?.textContent || '';

// Ignores the second click of a double click if the first one changed the page. Otherwise it selects text or presses a
// button that has just appeared. Repeated clicks on "Back" still count.
if (typeof window !== 'undefined') {
  window.addEventListener(
    'mousedown',
    event => {
      const { pathname } = window.location;
      const pressed = pressedBy(event);
      const name = nameOf(pressed);
      if (event.detail < 2) Object.assign(first, { page: pathname, name, pressed });
      const isOther = pressed !== first.pressed && name !== first.name;
      isStray = first.name ? isOther : first.page !== pathname;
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
