/** What the server holds about how the user came, under its own field names. */
type UserUtm = Record<string, unknown> | null | undefined;

let read: () => UserUtm = () => undefined;

export const readUserUtm = () => read();

/** The store says where the signed-in user's record is found. */
export function provideUserUtm(reader: () => UserUtm) {
  read = reader;
}
