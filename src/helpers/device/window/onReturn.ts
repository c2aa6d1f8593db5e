/** Phones tell at once when somebody leaves a provider's dialog. */
export const onReturn = (_then: () => void) => () => {};
