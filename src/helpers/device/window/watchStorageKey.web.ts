/** Calls `onChange` when another tab changes the stored value of `key`. */
export function watchStorageKey(key: string, onChange: () => void) {
  window.addEventListener('storage', event => {
    if (event.key === key) onChange();
  });
}
