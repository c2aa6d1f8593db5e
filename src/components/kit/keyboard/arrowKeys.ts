/** Phones have their own ways between the entries of a group. */
export {};
