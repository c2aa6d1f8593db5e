/** A phone has one window of the application, which outlives every restart. */
export const thisTab = async () => 'phone';
export const livingTabs = async (): Promise<ReadonlySet<string>> => new Set(['phone']);
