/** Fingers mark no words, and a phone's pages slide away from a second tap. */
export {};
