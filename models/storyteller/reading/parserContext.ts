export interface ParserContext {
  /** Names of the characters present, in lowercase. */
  people: readonly string[];
  /** Returns the spelling of a name: "Rook" for "rook". */
  findNameSpelling: (word: string) => string | undefined;
  isOfStory: (word: string) => boolean;
}

export const emptyParserContext: ParserContext = {
  people: [],
  findNameSpelling: () => undefined,
  isOfStory: () => false,
};

export const tokens = (text: string) => text.match(/[\p{L}\p{N}'-]+/gu) ?? [];
export const trimmed = (text: string) => text.replace(/^[\s.,;:–—]+|[\s.,;:–—]+$/g, '');
