import { useEffect, useState } from 'react';

const LEFT_ALONE_MS = 8000;

/** What a touch brings out onto a page. It goes back by itself once it was left alone, and when the page is another one. */
export function useComeOut(path: string) {
  const [touched, setTouched] = useState<{ path: string } | null>(null);
  const isOut = touched?.path === path;
  const touch = () => setTouched({ path });
  useEffect(() => {
    if (!touched) return;
    const goBack = setTimeout(setTouched, LEFT_ALONE_MS, null);
    return () => clearTimeout(goBack);
  }, [touched]);
  return {
    isOut,
    toggle: () => (isOut ? setTouched(null) : touch()),
    /** For the view around it. */
    whileTouched: isOut ? { onTouchStart: touch, onMouseEnter: touch, onMouseDown: touch, onFocus: touch } : {},
  };
}
