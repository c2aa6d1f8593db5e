/** A phone has one window of the application, which outlives every restart. */
export const currentTabId = async () => 'phone';
export const openTabIds = async (): Promise<ReadonlySet<string>> => new Set(['phone']);
