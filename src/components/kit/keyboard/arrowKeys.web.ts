const GROUPS: Record<string, string> = { menuitem: 'menu', radio: 'radiogroup', tab: 'tablist' };
const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };
const CHOSEN = '[aria-checked="true"], [aria-selected="true"], [aria-current]';

/** The buttons and links in a toolbar. Fields and sliders are excluded, because they use the arrow keys themselves. */
const IN_TOOLBAR = 'a[href], button, [role="button"], [role="checkbox"], [role="link"]';

const selectorOf = (entry: Element) => {
  const role = entry.getAttribute('role') ?? '';
  return GROUPS[role] ? `[role="${role}"]` : IN_TOOLBAR;
};

/** The menu, radio group, tab list or toolbar that contains an element. The Tab key treats a group as one element. */
export function findArrowKeyNavigationGroup(entry: Element | null | undefined): Element | null {
  const group = GROUPS[entry?.getAttribute('role') ?? ''];
  if (group) return entry!.closest(`[role="${group}"]`);
  return entry?.matches(IN_TOOLBAR) ? entry.closest('[role="toolbar"]') : null;
}

const entriesOf = (group: Element, selector: string) =>
  [...group.querySelectorAll<HTMLElement>(selector)].filter(
    entry => !entry.matches(':disabled, [aria-disabled="true"]') && entry.checkVisibility(),
  );

function move(event: KeyboardEvent, entry: HTMLElement) {
  const step = STEPS[event.key];
  const group = findArrowKeyNavigationGroup(entry);
  if (!step || !group || event.defaultPrevented) return;
  event.preventDefault();
  const entries = entriesOf(group, selectorOf(entry));
  entries.at((entries.indexOf(entry) + step) % entries.length)?.focus();
}

function focusOpenList(event: KeyboardEvent, field: HTMLElement) {
  const list = document.getElementById(field.getAttribute('aria-controls') ?? '');
  if (!list || !['ArrowDown', 'ArrowUp'].includes(event.key)) return;
  event.preventDefault();
  entriesOf(list, '[role="menuitem"]')
    .at(event.key === 'ArrowDown' ? 0 : -1)
    ?.focus();
}

/** The group's other elements are not focusable for a moment, so the browser moves the focus out of the group. */
function leaveGroupOnTab({ key }: KeyboardEvent, entry: HTMLElement) {
  const group = key === 'Tab' && findArrowKeyNavigationGroup(entry);
  if (!group) return;
  const others = entriesOf(group, selectorOf(entry)).filter(other => other !== entry && other.tabIndex === 0);
  for (const other of others) other.tabIndex = -1;
  setTimeout(() => {
    for (const other of others) other.tabIndex = 0;
  });
}

function focusSelectedElementOfGroup({ target, relatedTarget }: FocusEvent) {
  const entry = target as HTMLElement;
  const group = findArrowKeyNavigationGroup(entry);
  if (!group || group.contains(relatedTarget as Element | null) || !isTabbing) return;
  const entries = entriesOf(group, selectorOf(entry));
  const first = entries.find(other => other.matches(CHOSEN)) ?? entries[0];
  if (first !== entry) first?.focus();
}

/** Roles for which React Native Web doesn't handle the space bar. */
const PRESSED_BY_SPACE = ['checkbox', 'menuitem', 'radio', 'switch', 'tab'];

let isTabbing = false;
let held: HTMLElement | null = null;

if (typeof window !== 'undefined') {
  // In the capture phase, because React Native Web's text fields stop the event.
  window.addEventListener(
    'keydown',
    event => {
      isTabbing = event.key === 'Tab';
      if (event.target instanceof HTMLElement) focusOpenList(event, event.target);
    },
    true,
  );
  // A focus change by anything other than the Tab key must not be redirected.
  for (const end of ['keyup', 'pointerdown']) window.addEventListener(end, () => (isTabbing = false), true);
  window.addEventListener('keydown', event => {
    const entry = event.target as HTMLElement;
    if (!entry.getAttribute) return;
    move(event, entry);
    if (!event.defaultPrevented) leaveGroupOnTab(event, entry);
    held = event.key === ' ' && PRESSED_BY_SPACE.includes(entry.getAttribute('role') ?? '') ? entry : null;
    if (held) event.preventDefault();
  });
  window.addEventListener('keyup', event => {
    if (event.key === ' ' && held === event.target) held?.click();
    held = null;
  });
  window.addEventListener('focusin', focusSelectedElementOfGroup);
}
