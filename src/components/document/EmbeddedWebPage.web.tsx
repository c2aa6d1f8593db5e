import { useEffect } from 'react';
import { MissingScreenPlaceholder } from '@/components/shell/MissingScreenPlaceholder';
import type { EmbeddedWebPageProps } from './EmbeddedWebPage.types';

/** In browsers the site replaces the application; the browser's back button returns. */
export function EmbeddedWebPage({ address }: EmbeddedWebPageProps) {
  // If the application is served at the site's own URL, there is no other page to open.
  const isHere = address === window.location.origin + window.location.pathname;
  useEffect(() => {
    if (!isHere) window.location.replace(address);
  }, [isHere, address]);
  return isHere && <MissingScreenPlaceholder />;
}
