/** Only a browser's own text fields need help with their history. */
export {};
