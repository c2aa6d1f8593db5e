/** Marks the area around a page's main text field, such as the chat's composer. */
export const mainTextFieldAreaProps: object = { dataSet: { onward: true } };

export const isElementVisible = (element: Element) => element.checkVisibility() && !element.closest('[inert]');
export const findVisiblePage = () => [...document.querySelectorAll('main')].find(isElementVisible);
const hasRealKeyboard = () => matchMedia('(hover: hover) and (pointer: fine)').matches;

/** Some pages start with navigation links: the Tab key skips them, Shift+Tab goes to them. */
function passNavigation({ key, shiftKey, target, currentTarget }: KeyboardEvent) {
  if (key !== 'Tab' || shiftKey || target !== currentTarget) return;
  const stops = (target as HTMLElement).querySelectorAll<HTMLElement>('nav :is(a, button, input, [tabindex="0"])');
  const passed = [...stops].filter(stop => stop.tabIndex === 0);
  for (const stop of passed) stop.tabIndex = -1;
  setTimeout(() => {
    for (const stop of passed) stop.tabIndex = 0;
  });
}

export function focusPageContent(main = findVisiblePage()) {
  if (!main) return;
  main.tabIndex = -1;
  main.focus({ preventScroll: true });
  // The page's content is focusable only until the focus moves on; otherwise each press would focus it again.
  const end = new AbortController();
  const leave = () => {
    main.removeAttribute('tabindex');
    end.abort();
  };
  main.addEventListener('keydown', passNavigation, { signal: end.signal });
  main.addEventListener('blur', leave, { signal: end.signal });
  window.addEventListener('pointerdown', leave, { signal: end.signal, capture: true });
}

export function focusMainTextField(main = findVisiblePage()) {
  const next =
    hasRealKeyboard() &&
    [...(main?.querySelectorAll<HTMLElement>('[data-onward] textarea') ?? [])].find(isElementVisible);
  if (next) next.focus({ preventScroll: true });
  else focusPageContent(main);
}
