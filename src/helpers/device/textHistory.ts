/** Only browsers need the workaround for the undo history of text fields. */
export {};
