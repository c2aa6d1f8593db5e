/** What the storyteller knows of the story before it reads a message. */
export interface Ear {
  /** Names of the people here, in small letters. */
  people: readonly string[];
  /** How they are written: "Rook" for "rook". */
  spelled: (word: string) => string | undefined;
  /** Whether a word is a thing in this story. */
  isOfStory: (word: string) => boolean;
}

export const newEar: Ear = { people: [], spelled: () => undefined, isOfStory: () => false };

export const tokens = (text: string) => text.match(/[\p{L}\p{N}'-]+/gu) ?? [];
export const trimmed = (text: string) => text.replace(/^[\s.,;:–—]+|[\s.,;:–—]+$/g, '');
