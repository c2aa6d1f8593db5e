/** A text as part of a pattern that finds just this text: a character may be called "C++". */
export const escapeRegExp = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
