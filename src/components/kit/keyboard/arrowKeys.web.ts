const GROUPS: Record<string, string> = { menuitem: 'menu', radio: 'radiogroup', tab: 'tablist' };
const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

// In a menu, among choices and tabs people expect the arrow keys to lead from one entry to the next.
if (typeof window !== 'undefined') {
  window.addEventListener('keydown', event => {
    const step = STEPS[event.key];
    const entry = event.target as HTMLElement;
    const role = entry.getAttribute?.('role') ?? '';
    const group = GROUPS[role] && entry.closest(`[role="${GROUPS[role]}"]`);
    if (!step || !group || event.defaultPrevented) return;
    event.preventDefault();
    const entries = [...group.querySelectorAll<HTMLElement>(`[role="${role}"]:not([aria-disabled="true"])`)];
    entries.at((entries.indexOf(entry) + step) % entries.length)?.focus();
  });
}
