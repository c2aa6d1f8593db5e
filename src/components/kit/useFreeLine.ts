import { useEffect, useState } from 'react';
import { whenLineIsFree } from '@/helpers/device/window/slowNetwork';

/** False until the visible pictures have loaded, so that less important downloads can wait. `take()` skips the wait. */
export function useFreeLine() {
  const [isFree, setIsFree] = useState(false);
  useEffect(() => whenLineIsFree(() => setIsFree(true)), []);
  return { isFree, take: () => setIsFree(true) };
}
