import { createContext, type ReactNode, use, useCallback, useMemo, useState } from 'react';

interface Refresh {
  /** How often each tab was asked to reload; a tab that is missing was never asked. */
  refreshState: Readonly<Record<string, number>>;
  triggerRefresh: (routeName: string) => void;
}

const RefreshContext = createContext<Refresh | null>(null);

/** Lets the tab bar ask the tab that is already shown to reload. */
export function RefreshProvider({ children }: { children: ReactNode }) {
  const [refreshState, setRefreshState] = useState<Refresh['refreshState']>({});
  const triggerRefresh = useCallback(
    (routeName: string) => setRefreshState(state => ({ ...state, [routeName]: (state[routeName] ?? 0) + 1 })),
    [],
  );
  const value = useMemo(() => ({ refreshState, triggerRefresh }), [refreshState, triggerRefresh]);
  return <RefreshContext value={value}>{children}</RefreshContext>;
}

export function useRefresh() {
  const refresh = use(RefreshContext);
  if (!refresh) throw new Error('useRefresh must be used within a RefreshProvider');
  return refresh;
}
