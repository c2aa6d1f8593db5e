import { useEffect, useState } from 'react';

const LEFT_ALONE_MS = 8000;

/**
 * Whether the player was opened from its handle. It closes again after a while without a touch, and when the page
 * changes.
 */
export function useIsPlayerOpenedFromHandle(path: string) {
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
    whileTouched: isOut ? { onTouchStart: touch, onMouseEnter: touch, onMouseDown: touch, onFocus: touch } : {},
  };
}
