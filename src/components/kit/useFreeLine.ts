import { useEffect, useState } from 'react';
import { whenLineIsFree } from '@/helpers/device/window/slowNetwork';

/** False until the pictures that were on their way have come; `take()` doesn't wait for them. */
export function useFreeLine() {
  const [isFree, setIsFree] = useState(false);
  useEffect(() => whenLineIsFree(() => setIsFree(true)), []);
  return { isFree, take: () => setIsFree(true) };
}
