/** On phones, the application has only one window, with the same ID after every restart. */
export const currentTabId = async () => 'phone';
export const getOpenTabIds = async (): Promise<ReadonlySet<string>> => new Set(['phone']);
