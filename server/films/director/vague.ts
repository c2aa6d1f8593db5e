/**
 * "Something scary with a doll idk", "something for my dad, he loves trains": what happens there is left to us. What it is about is
 * what is left of that, and then does what it is known for.
 */

const ASKS = '(?:(?:please|pls|just|idk|can|could|you|do|make|create|show|film|draw|give|me|us|i|want|would|like) )*';
const VAGUE = new RegExp(
  `^\\W*${ASKS}(?:something|smth|anything|surprise me) ?((?:(?:really|very|super|so) )?\\p{L}{3,12} )?(?:with|about) (\\p{L}[^.!?]{1,60}?)(?:,? (?:idk|please|pls|lol|thanks|maybe|i guess|or so))*[\\s.!?…]*$`,
  'iu',
);
const FOR =
  /^\W*(?:(?:please|make|do|create) )*something for (?:my|our) [\p{L} -]{2,24}?[,.:]? (?:(?:s?he|they|who) )?(?:really |just )?(?:loves?|likes?|adores?) (\p{L}[^.!?]{1,60}?)[\s.!?…]*$/iu;

/** How that is meant, where a mood goes with it: the first that knows both. */
const MEANT: readonly (readonly [mood: RegExp, about: RegExp, picture: string])[] = [
  [/scary|spooky|creepy|horror|dark/i, /\bdolls?\b/i, 'a haunted doll turns its head in a dark room'],
  [/scary|spooky|creepy|horror|dark/i, /\bclowns?\b/i, 'a clown with a red balloon stands in a dark street and smiles'],
  [/sad|emotional|melancholic/i, /\bballoons?\b/i, 'a little boy lets go of a red balloon and watches it fly away'],
  [/co[sz]y|calm|relaxing|warm/i, /\b(?:fire(?:place)?|books?)\b/i, 'a woman reads a book by the fireplace'],
  [/co[sz]y|calm|relaxing|warm/i, /\brain\b/i, 'rain on a window and a cup of tea'],
  [/./, /^(?:lightning|thunder|a storm)$/i, 'lightning strikes a lighthouse in a storm'],
  [/./, /^(?:space|planets?|stars?|the universe)$/i, 'an astronaut floats in space before a planet'],
  [/./, /\bhummingbirds?\b/i, 'a hummingbird hovers beside a red flower'],
];

export function withoutVagueness(wish: string): string {
  const [, mood = '', about = ''] = VAGUE.exec(wish) ?? ['', 'nice', FOR.exec(wish)?.[1]];
  if (!about) return wish;
  return MEANT.find(([how, what]) => how.test(mood || 'nice') && what.test(about))?.[2] ?? about;
}
