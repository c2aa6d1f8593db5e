import { useEffect, useState } from 'react';
import { runWhenNetworkIsIdle } from '@/helpers/device/window/slowNetwork';

/** False until the visible pictures have loaded, so that less important downloads can wait. `take()` skips the wait. */
export function useIsNetworkIdle() {
  const [isFree, setIsFree] = useState(false);
  useEffect(() => runWhenNetworkIsIdle(() => setIsFree(true)), []);
  return { isFree, take: () => setIsFree(true) };
}
