/** Marks what stands around the field in which people go on, where a page has one. */
export const onward: object = { dataSet: { onward: true } };

export const isSeen = (element: Element) => element.checkVisibility() && !element.closest('[inert]');
export const shownPage = () => [...document.querySelectorAll('main')].find(isSeen);
const hasRealKeyboard = () => matchMedia('(hover: hover) and (pointer: fine)').matches;

/** What leads elsewhere stands above the content of some pages: the next stop lies behind it, and a step back leads there. */
function passNavigation({ key, shiftKey, target, currentTarget }: KeyboardEvent) {
  if (key !== 'Tab' || shiftKey || target !== currentTarget) return;
  const stops = (target as HTMLElement).querySelectorAll<HTMLElement>('nav :is(a, button, input, [tabindex="0"])');
  const passed = [...stops].filter(stop => stop.tabIndex === 0);
  for (const stop of passed) stop.tabIndex = -1;
  setTimeout(() => {
    for (const stop of passed) stop.tabIndex = 0;
  });
}

/** Leads the keyboard to the beginning of what a page shows. */
export function enterContent(main = shownPage()) {
  if (!main) return;
  main.tabIndex = -1;
  main.focus({ preventScroll: true });
  // A press would come back here, and the keys no longer scroll what was pressed.
  const end = new AbortController();
  const leave = () => {
    main.removeAttribute('tabindex');
    end.abort();
  };
  main.addEventListener('keydown', passNavigation, { signal: end.signal });
  main.addEventListener('blur', leave, { signal: end.signal });
  window.addEventListener('pointerdown', leave, { signal: end.signal, capture: true });
}

/** The same for whoever has done what they came from: where they go on, if the page has such a place. */
export function goOnIn(main = shownPage()) {
  const next =
    hasRealKeyboard() && [...(main?.querySelectorAll<HTMLElement>('[data-onward] textarea') ?? [])].find(isSeen);
  if (next) next.focus({ preventScroll: true });
  else enterContent(main);
}
