const first = { page: '', name: '' };
let isStray = false;

const nameOf = ({ target }: Event) => {
  const pressed = target instanceof Element ? target.closest('a, button') : null;
  return pressed?.getAttribute('aria-label') || pressed?.textContent || '';
};

// People press twice what one press opens. The second one then lands on whatever stands there on the next page: it marked
// all the words of it, or pressed something that nobody had seen yet. Back and back again is meant, though.
if (typeof window !== 'undefined') {
  window.addEventListener(
    'mousedown',
    event => {
      const { pathname } = window.location;
      if (event.detail < 2) Object.assign(first, { page: pathname, name: nameOf(event) });
      isStray = first.page !== pathname && (!first.name || first.name !== nameOf(event));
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
