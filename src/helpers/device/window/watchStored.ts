/** A phone has one window of the application: nobody else writes. */
export const watchStored = (_key: string, _onChange: () => void) => {};
