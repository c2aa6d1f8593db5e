/** On phones, the application has only one window, so no other code changes the storage. */
export const watchStorageKey = (_key: string, _onChange: () => void) => {};
