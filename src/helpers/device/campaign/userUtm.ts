type UserUtm = Record<string, unknown> | null | undefined;

let read: () => UserUtm = () => undefined;

export const readUserUtm = () => read();

/**
 * The Redux store registers how to read the signed-in user's campaign data, because this module can't import the store.
 */
export function setUserUtmReader(reader: () => UserUtm) {
  read = reader;
}
