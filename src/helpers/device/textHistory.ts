/** Only browsers need this workaround for the undo history of text fields. */
export {};
