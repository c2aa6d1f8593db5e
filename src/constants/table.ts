/** Creates a lookup table without a prototype, so that untrusted keys such as "constructor" find nothing. */
export const table = <T extends object>(entries: T): T => Object.assign(Object.create(null), entries);
