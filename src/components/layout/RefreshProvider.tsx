import { createContext, type ReactNode, use, useCallback, useMemo, useState } from 'react';

interface Refresh {
  /** Number of reload requests for each tab; missing tabs have none. */
  refreshState: Readonly<Record<string, number>>;
  triggerRefresh: (routeName: string) => void;
}

const RefreshContext = createContext<Refresh | null>(null);

/** Reloads the current tab when its button in the tab bar is pressed again. */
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
