/**
 * Makes text match literally in a pattern: "1+1" becomes "1\+1".
 */
export const escapeRegExp = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
