import { type ReactNode, useEffect, useState } from 'react';
import { hasAllTexts, loadAllTexts } from '@/config/i18n';
import { untilHere } from '@/helpers/flow/untilHere';
import { offerNewBuild } from '@/services/updates/newBuild';

/** Holds a screen back until its words are there. Home has its own from the beginning. */
export function WithTexts({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(hasAllTexts);
  useEffect(() => {
    if (!isReady) return untilHere(loadAllTexts, { onHere: () => setReady(true), onReplaced: offerNewBuild });
  }, [isReady]);
  return isReady && children;
}

/** For the navigators: every screen but the one that begins. */
export const withTexts =
  (first: string) =>
  ({ route, children }: { route: { name: string }; children: React.ReactElement }) =>
    route.name === first ? children : <WithTexts>{children}</WithTexts>;
