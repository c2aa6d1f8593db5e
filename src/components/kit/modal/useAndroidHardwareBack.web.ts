import { useEffect, useRef } from 'react';

type Handler = () => void;
const open: Handler[] = [];

// A menu in a window of its own answers the same key on the document and does not let it through to here.
if (typeof window !== 'undefined') {
  window.addEventListener('keyup', event => {
    const onBack = open.at(-1);
    if (event.key !== 'Escape' || event.defaultPrevented || !onBack) return;
    event.preventDefault();
    onBack();
  });
}

/** In the browser Escape is the way back out of what lies on top. */
export function useAndroidHardwareBack(active: boolean, onBack: Handler) {
  const newest = useRef(onBack);
  useEffect(() => {
    newest.current = onBack;
  });
  useEffect(() => {
    if (!active) return;
    const handler = () => newest.current();
    open.push(handler);
    return () => {
      open.splice(open.indexOf(handler), 1);
    };
  }, [active]);
}
