import { useEffect } from 'react';
import { PlainPage } from '@/components/shell/PlainPage';
import type { SitePageProps } from './SitePage.types';

/** In the browser the site takes the application's place, and the way back leads to where one was before. */
export function SitePage({ address }: SitePageProps) {
  // Where the application itself is served as the site, there is no such page to lead to.
  const isHere = address === window.location.origin + window.location.pathname;
  useEffect(() => {
    if (!isHere) window.location.replace(address);
  }, [isHere, address]);
  return isHere && <PlainPage />;
}
