/*
 * Chooses the expression for a face from what a beat says is felt and from the words it is told
 * in. The words are tried in a fixed order and the first row that fits wins, wherever it stands in
 * the text. A feeling that is given counts for more than the words, which may only make it finer,
 * and a mood that is set outright goes before both. Without any of these the face falls back to
 * the usual one.
 */
import { type MienName, mienLike } from '../people/miens';
import type { Beat } from '../script';

/** What is on a face, by the words of a wish. The first that fits is the finest. */
const WORDS: readonly (readonly [RegExp, MienName])[] = [
  [/\b(?:sob\w*|bawl\w*|weep\w*|wept|breaks? down|burst\w* into tears|heartbroken|howls? with grief)\b/, 'sobbing'],
  [/\b(?:blush\w*|shy(?:ly)?|flustered|embarrass\w*|bashful\w*)\b/, 'blush'],
  [/\b(?:terrified\w*|horrified\w*|scream\w*|shriek\w*|in terror)\b/, 'scream'],
  [/\b(?:shock\w*|stunned|speechless|jaw drops?|in disbelief|thunderstruck|goes? pale|turns? pale)\b/, 'shocked'],
  [/\b(?:furious\w*|rag(?:e|es|ing)|enraged|livid|fuming|seeth\w*|outraged|bright red)\b/, 'furious'],
  [/\b(?:disgust\w*|gross|revolt\w*|pulls? a face|grimac\w*|nause\w*|yuck)\b/, 'disgust'],
  [/\b(?:sly(?:ly)?|mischiev\w*|cunning\w*|scheming|wicked(?:ly)?|evil(?:ly)?|sinister|smug\w*|menac\w*)\b/, 'sly'],
  [/\b(?:guilt\w*|ashamed|sheepish\w*|apolog\w*|remorse\w*)\b/, 'guilty'],
  [/\b(?:yawn\w*)\b/, 'yawn'],
  [/\b(?:exhaust\w*|tired\w*|weary|sleepy|drained|worn out)\b/, 'tired'],
  [/\b(?:teasing\w*|cheekily|cheeky)\b/, 'tongue'],
  [/\b(?:bored\w*|unimpressed|rolls? (?:his|her|their|its) eyes|annoyed|sulk\w*)\b/, 'bored'],
  [/\b(?:proud\w*|triumph\w*)\b/, 'proud'],
  [/\b(?:in pain|agony|wounded|aching|hurts|winc\w*|groans? in)\b/, 'pain'],
  [/\b(?:confus\w*|puzzl\w*|baffled|scratches? (?:his|her|its|their) head)\b/, 'puzzled'],
  [/\b(?:in love|lovingly|smitten|adoring\w*|enchanted)\b/, 'love'],
  [/\b(?:tender\w*|warmly|softly|gently|kindly|relieved)\b/, 'tender'],
  [/\b(?:nervous\w*|anxious\w*|worr\w*|uneasy)\b/, 'worry'],
  [/\b(?:sad(?:ly)?|disappoint\w*|hurt|lonely|mourn\w*|griev\w*|melanchol\w*|sorrow\w*|dejected)\b/, 'sorrow'],
  [/\b(?:stern\w*|serious\w*|grim(?:ly)?|determined|cold(?:ly)?)\b/, 'stern'],
];

/** Finer words say more of these, and nothing else of others. */
const FINER: Partial<Record<MienName, RegExp>> = {
  crying: /^(?:sobbing)$/,
  glad: /^(?:sly|blush|love|tender|proud|tired)$/,
  grin: /^(?:sly|proud|blush|love|tongue)$/,
  smirk: /^sly$/,
  fear: /^(?:scream|shocked)$/,
  surprise: /^(?:shocked|scream|blush|disgust)$/,
  angry: /^(?:furious|disgust|bored|stern)$/,
  shout: /^(?:furious|scream)$/,
  worry: /^(?:guilty|sorrow|pain|tired|bored)$/,
  thinking: /^puzzled$/,
  tired: /^yawn$/,
};

/** What a text says of a face, if it says anything. */
export const moodOf = (told: string): MienName | undefined =>
  WORDS.find(([word]) => word.test(told.toLowerCase()))?.[1];

/** What is felt in it. */
export function feltIn({ feel, told = '' }: Beat): MienName {
  const word = moodOf(told);
  // With no feeling given, the words alone decide, and a text that says nothing of a face leaves
  // it calm.
  if (!feel) return word ?? 'calm';
  const plain = mienLike(feel);
  // A finer word has to belong to the same feeling. Where the plain face is angry, "fuming" gives
  // furious, which is on its list, but "weeping" gives sobbing, which is not, so the face stays
  // angry. A plain face without a list stays as it is.
  return word && FINER[plain]?.test(word) ? word : plain;
}

/** What is in somebody's face, whatever they do. */
export const faceIn = ({ mood, beat }: { mood?: MienName; beat: Beat }, usual: MienName = 'calm'): MienName =>
  mood ?? (beat.feel ? feltIn(beat) : undefined) ?? moodOf(beat.told ?? '') ?? usual;
