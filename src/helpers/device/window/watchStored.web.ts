/** Calls back when another tab of this browser has written what is kept under `key`. */
export function watchStored(key: string, onChange: () => void) {
  window.addEventListener('storage', event => {
    if (event.key === key) onChange();
  });
}
