/*
 * Turns a written description of a voice into settings for the speech engine. Words in the text
 * are matched with traits, whose strengths are combined into a shift in height, factors for pace
 * and melody, and shares of effects. These change an average voice for the gender and age found in
 * the text. The number of the take then varies the result, and odd takes may switch to the
 * engine's deepest voice.
 */
import { endsWithNegation, findSpeakerGenderAndAge } from '@/helpers/media/describedVoice';
import type { SpeechEngineVoice } from '../../world/voices';

/**
 * How words such as "deep" change a voice: `height` in semitones, `pace` and `melody` as factors, and `colour` as
 * shares of effects.
 */
const TRAITS: readonly { words: RegExp; height?: number; pace?: number; melody?: number; colour?: Colour }[] = [
  {
    words:
      /\b(?:deep(?:er|est)?|low(?:er|est)?(?![- ]?(?:energy|key|volume|quality))(?:-pitched)?|bass|booming|rumbling|thundering|giant|huge|immense|enormous|ogre|troll)\b/gi,
    height: -4,
  },
  { words: /\b(?:baritone|contralto|alto|sonorous|resonant)\b/gi, height: -2 },
  {
    words:
      /\b(?:high(?:er|est)?(?![- ]?(?:energy|born|class|spirit|quality))(?:-pitched)?|shrill|squeaky|piping|chirpy|soprano|falsetto|fairy|pixie|imp|tiny)\b/gi,
    height: 4,
  },
  { words: /\b(?:light|tenor|thin|reedy|nasal)\b/gi, height: 1.5 },
  {
    words:
      /\b(?:slow(?:er|ly)?|unhurried|leisurely|drawl(?:s|ing)?|languid|sleepy|ponderous|lingering|takes? (?:his|her|their) time|long pauses)\b/gi,
    pace: 0.78,
  },
  { words: /\b(?:measured|deliberate|calm(?:ly)?|thoughtful|solemn|tired|weary|soothing)\b/gi, pace: 0.91 },
  {
    words:
      /\b(?:fast(?:er)?|quick(?:er|ly)?(?! to)|rapid(?:ly)?|hurried|hasty|brisk|breathless|rushed|chatter(?:s|ing|y)?|mile a minute|frantic)\b/gi,
    pace: 1.3,
  },
  { words: /\b(?:excited|energetic|lively|nervous|eager|snappy|urgent)\b/gi, pace: 1.1 },
  {
    words: /\b(?:monoton(?:e|ous)|flat|deadpan|emotionless|robot(?:ic)?|android|machine|expressionless|bored)\b/gi,
    melody: 0.3,
  },
  {
    words:
      /\b(?:sing-?song|expressive|theatrical|dramatic|animated|excited|lively|cheerful|playful|enthusiastic|melodic)\b/gi,
    melody: 1.5,
  },
  {
    words:
      /\b(?:gravel(?:ly)?|rasp(?:s|ing|y)?|hoarse|husky|gruff|rough|growl(?:s|ing|y)?|croak(?:s|ing|y)?|smoky)\b/gi,
    colour: { rough: 0.5 },
  },
  { words: /\b(?:whisper(?:s|ed|ing|y)?|ghost(?:ly)?|hushed)\b/gi, colour: { breath: 0.8 } },
  { words: /\b(?:breath(?:y|less)|airy|soft(?:ly|-spoken)?|husky)\b/gi, colour: { breath: 0.3 } },
  {
    words: /\b(?:robot(?:ic)?|android|metallic|machine|synthetic|artificial|computer)\b/gi,
    colour: { metal: 0.8 },
  },
];
type Colour = Pick<SpeechEngineVoice, 'rough' | 'breath' | 'metal'>;

/**
 * The $ ties the adverb to the trait: it is tested against the text before a match, so it must
 * stand directly in front of the word.
 */
const STRONG = /\b(?:very|extremely|incredibly|super|really|unusually|so|exceptionally|ultra)[- ]+$/i;
const WEAK = /\b(?:slightly|a (?:little|bit|touch)|somewhat|mildly|fairly|rather)[- ]+$/i;

/** How strongly a text asks for a trait; 0 if the text doesn't mention the trait, or excludes it. */
function strengthOf(words: RegExp, text: string) {
  // Only the strongest mention counts: "deep, very deep" gives 1.6, not 2.6.
  let max = 0;
  // matchAll needs the g flag of the patterns and works on a copy, so these shared patterns keep
  // no position between calls.
  for (const { index } of text.matchAll(words)) {
    const before = text.slice(0, index);
    if (!endsWithNegation(before)) max = Math.max(max, STRONG.test(before) ? 1.6 : WEAK.test(before) ? 0.5 : 1);
  }
  return max;
}

/**
 * Average voice for each gender and age: `tone` is the pitch in hertz, `pitch` a factor for the size of the throat, and
 * `pace` the speed.
 */
const PEOPLE = {
  female: {
    child: { tone: 285, pitch: 1.24, pace: 1.06 },
    young: { tone: 238, pitch: 1.12, pace: 1.05 },
    adult: { tone: 208, pitch: 1.03, pace: 1 },
    middle: { tone: 188, pitch: 0.97, pace: 0.97 },
    senior: { tone: 172, pitch: 0.92, pace: 0.85 },
  },
  male: {
    child: { tone: 262, pitch: 1.2, pace: 1.06 },
    young: { tone: 152, pitch: 1.12, pace: 1.05 },
    adult: { tone: 122, pitch: 1.03, pace: 1 },
    middle: { tone: 108, pitch: 0.97, pace: 0.97 },
    senior: { tone: 126, pitch: 0.94, pace: 0.85 },
  },
} as const;

/** Small changes to a voice, so that the same description gives several voices. */
const TAKES = [
  { tone: 1, pitch: 1, pace: 1 },
  { tone: 0.94, pitch: 0.98, pace: 0.97 },
  { tone: 1.06, pitch: 1.04, pace: 1.02 },
  { tone: 1.03, pitch: 0.96, pace: 1.04 },
  { tone: 0.97, pitch: 1.02, pace: 0.96 },
] as const;

const held = (value: number, least: number, max: number) => Math.min(max, Math.max(least, value));

/** Each `take` gives another voice. */
export function findVoiceForDescription(description: string, take: number): SpeechEngineVoice {
  // Some patterns contain phrases with single spaces, which would otherwise fail at a line break
  // or a double space.
  const text = description.replace(/\s+/g, ' ');
  const traits = TRAITS.map(trait => ({ ...trait, strength: strengthOf(trait.words, text) })).filter(
    ({ strength }) => strength > 0,
  );
  // Semitones are added, so opposite words cancel each other: "very deep" gives -4 * 1.6 = -6.4.
  const height = traits.reduce((sum, { height: more = 0, strength }) => sum + more * strength, 0);
  // Factors are multiplied, with the strength as exponent: "slow" gives 0.78, "slightly slow"
  // about 0.88 and "very slow" about 0.67. Without a matching trait, the result is exactly 1,
  // which asDeepVoice tests for.
  const factor = (name: 'pace' | 'melody') =>
    traits.reduce((product, trait) => product * (trait[name] ?? 1) ** trait.strength, 1);
  // Effects aren't added up; the strongest one counts, up to 0.9. "Very ghostly" would be 0.8 *
  // 1.6 = 1.28 and is limited.
  const colour = (name: keyof Colour) =>
    held(Math.max(0, ...traits.map(trait => (trait.colour?.[name] ?? 0) * trait.strength)), 0, 0.9);

  const { age = 'adult', gender: told } = findSpeakerGenderAndAge(text);
  // A gender found in the text wins over the height. If neither decides, even takes are female and
  // odd ones male.
  const gender = told ?? (height < 0 ? 'male' : height > 0 || take % 2 === 0 ? 'female' : 'male');
  const usual = PEOPLE[gender][age];
  // `take` must be a whole number from 0, as a negative remainder has no entry. Take 5 uses the
  // same changes as take 0.
  const other = TAKES[take % TAKES.length]!;
  // Converts semitones to a ratio of frequencies, at most 9 in either direction: -4 gives about
  // 0.79.
  const higher = 2 ** (held(height, -9, 9) / 12);
  // The tone follows the full ratio, but the throat only its power of 0.4. For a man described as
  // deep, take 0 has a tone of about 97 instead of 122, and a `pitch` of about 0.94 instead of
  // 1.03.
  const speaker: SpeechEngineVoice = {
    voice: gender === 'female' || age === 'child' ? 'slt' : 'awb',
    pitch: held(usual.pitch * other.pitch * higher ** 0.4, 0.7, 1.45),
    pace: held(usual.pace * other.pace * factor('pace'), 0.5, 1.8),
    tone: held(usual.tone * other.tone * higher, 60, 420),
    melody: held(factor('melody') * (age === 'child' ? 1.2 : 1), 0.1, 2),
    rough: colour('rough'),
    breath: colour('breath'),
    metal: colour('metal'),
  };
  // Even takes keep the adjustable voice, so a description can yield both.
  return speaker.voice === 'awb' && take % 2 ? asDeepVoice(speaker) : speaker;
}

/**
 * Pitch in hertz and speed of the engine's deepest voice. Its melody can't be changed, so it is used only for some
 * descriptions.
 */
const DEEP = { tone: 101, pace: 0.88 };

function asDeepVoice(speaker: SpeechEngineVoice): SpeechEngineVoice {
  // Here, `pitch` is the ratio of the wanted tone to the voice's own: 114.7 Hz gives about 1.14.
  const pitch = (speaker.tone ?? 0) / DEEP.tone;
  // Outside this range, or if the description changes the melody, the speaker stays as it is.
  if (pitch < 0.78 || pitch > 1.15 || speaker.melody !== 1) return speaker;
  // `pitch` already carries the wanted height, so `tone` is 0. The pace is divided by the voice's
  // own, and the effects are kept.
  return { ...speaker, voice: 'rms', pitch, tone: 0, pace: speaker.pace / DEEP.pace };
}
