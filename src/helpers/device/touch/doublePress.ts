/** Only browsers need this module: phones select no text on a double tap. */
export {};
