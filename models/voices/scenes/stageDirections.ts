/** All values are relative to the speaker's normal voice. */
export interface SpeakingStyle {
  /**
   * Factors multiply, so 1 changes nothing; `parseStageDirection` keeps this one between 0.35 and
   * 2.
   */
  volume: number;
  pitch: number;
  pace: number;
  /** How breathy the voice is, from 0 (normal) to 1 (whispering). */
  breath: number;
}

const PLAIN: SpeakingStyle = { volume: 1, pitch: 1, pace: 1, breath: 0 };

/**
 * The patterns are lower case and bound only at the start of a word, so callers lower their text
 * first and "whisper" also finds "whispering". Several rows can match one text, and a property
 * that a row omits stays unchanged.
 */
const MANNERS: readonly (readonly [RegExp, Partial<SpeakingStyle>])[] = [
  [/\b(?:whisper|murmur|mutter|mumbl|hush|under (?:his|her|their) breath)/, { volume: 0.6, pace: 0.9, breath: 0.8 }],
  [/\b(?:quiet|soft|gent|tender|low voice)/, { volume: 0.7, pace: 0.95, breath: 0.2 }],
  [/\b(?:shout|yell|scream|roar|bellow|cries out|calls? out|loud)/, { volume: 1.7, pitch: 1.1, pace: 1.04 }],
  [/\b(?:angr|furious|rage|snaps?\b|snarl|growl|fierce)/, { volume: 1.4, pitch: 0.96, pace: 1.1 }],
  [/\b(?:sad|crying|cries\b|sob|tear|grie|weep|heartbroken|mourn)/, { volume: 0.8, pitch: 0.96, pace: 0.82 }],
  [/\b(?:afraid|scared|nervous|panic|frightened|terrified|trembl|anxious)/, { pitch: 1.08, pace: 1.16 }],
  [/\b(?:excited|thrilled|cheer|happ|joy|delight|laugh|giggl|chuckl|grin|enthusias)/, { pitch: 1.07, pace: 1.08 }],
  [/\b(?:tired|sleep|sigh|yawn|bored|weary|exhausted|calm|sooth|dream)/, { volume: 0.85, pitch: 0.97, pace: 0.85 }],
  [/\b(?:slow)/, { pace: 0.78 }],
  [/\b(?:fast|quick|hurr|breathless|rush|urgent)/, { pace: 1.25 }],
  [/\b(?:dark|deep|ominous|menac|threat|grave|solemn)/, { pitch: 0.9, pace: 0.9 }],
  [/\b(?:squeak|shrill|high voice|childish)/, { pitch: 1.18 }],
];

const hold = (value: number, least: number, max: number) => Math.min(max, Math.max(least, value));

/**
 * Multiplies the effects of all matching rows and limits the result only at the end. "Shouts
 * angrily" gives a volume of 1.7 × 1.4 = 2.38, which is held at 2, and a pace of 1.04 × 1.1 =
 * 1.144. Text without a match returns the plain values.
 */
export function parseStageDirection(text: string): SpeakingStyle {
  const words = text.toLowerCase();
  const all = MANNERS.reduce((sum, [sign, turn]) => (sign.test(words) ? combineSpeakingStyles(sum, turn) : sum), PLAIN);
  return {
    ...all,
    volume: hold(all.volume, 0.35, 2),
    pitch: hold(all.pitch, 0.8, 1.25),
    pace: hold(all.pace, 0.65, 1.4),
  };
}

/**
 * Breath takes the larger value, because a product would stay at the 0 of `PLAIN`.
 */
export const combineSpeakingStyles = (
  one: SpeakingStyle,
  { volume = 1, pitch = 1, pace = 1, breath = 0 }: Partial<SpeakingStyle>,
): SpeakingStyle => ({
  volume: one.volume * volume,
  pitch: one.pitch * pitch,
  pace: one.pace * pace,
  breath: Math.max(one.breath, breath),
});

/**
 * Looks only at the start of the words. The lookahead stops common words that merely end in "ly"
 * or "ing", so "sadly" counts as a direction but "nothing" and "family" do not.
 */
const ACTS =
  /^(?:(?!family|only|really|king|bring|thing|ring|sing|spring|during|\w{1,6}thing)(?:\w{1,12}ly|\w{1,12}ing)|pause|beat|silence|waits?|nods?|shrugs?|smiles?|laughs?|sighs?|coughs?|gasps?|sobs?|winks?|to \w{1,20}|aside|off|v\.?o\.?|o\.?s\.?)\b/i;

/**
 * Finds a verb in the third person followed by a small word, as in "opens the door".
 */
const ACTION_PATTERN = /^[a-z]{3,12}s (?:an?|the|his|her|their|at|to|up|down|in|out|off|away|into|back)\b/i;

/** Whether words in brackets say how to speak, as in "(sighs)". Others are part of the text, as in "(my brother)". */
export const isStageDirection = (words: string) =>
  words.split(' ').length < 8 &&
  (ACTS.test(words.trim()) ||
    ACTION_PATTERN.test(words.trim()) ||
    MANNERS.some(([sign]) => sign.test(words.toLowerCase())));
