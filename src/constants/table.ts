/** A table in which words from outside are looked up: it has its own entries, and not what every object brings along. */
export const table = <T extends object>(entries: T): T => Object.assign(Object.create(null), entries);
