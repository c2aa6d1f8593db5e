/** Marks what stands around the field in which people go on, where a page has one. */
export const onward: object = { dataSet: { onward: true } };

const isSeen = (element: Element) => element.checkVisibility() && !element.closest('[inert]');
const shownPage = () => [...document.querySelectorAll('main')].find(isSeen);
const hasRealKeyboard = () => matchMedia('(hover: hover) and (pointer: fine)').matches;

/** Leads the keyboard to the beginning of what a page shows. */
export function enterContent(main = shownPage()) {
  if (!main) return;
  main.tabIndex = -1;
  main.focus({ preventScroll: true });
  // What leads elsewhere stands above the content of some pages: the next stop lies behind it, and a step back leads there.
  const passed = [...main.querySelectorAll<HTMLElement>('[role="navigation"] :is(a, button, input, [tabindex="0"])')];
  const ways = passed.filter(way => way.tabIndex === 0);
  for (const way of ways) way.tabIndex = -1;
  // A press would come back here, and the keys no longer scroll what was pressed.
  const end = new AbortController();
  const leave = () => {
    main.removeAttribute('tabindex');
    for (const way of ways) way.tabIndex = 0;
    end.abort();
  };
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
