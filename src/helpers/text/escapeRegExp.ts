/** Escapes text for a regular expression, because names may contain special characters, such as "C++". */
export const escapeRegExp = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
