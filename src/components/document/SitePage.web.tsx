import { useEffect } from 'react';
import type { SitePageProps } from './SitePage.types';

/** In the browser the site takes the application's place, and the way back leads to where one was before. */
export function SitePage({ address }: SitePageProps) {
  useEffect(() => window.location.replace(address), [address]);
  return null;
}
