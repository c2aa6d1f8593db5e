/*
 * Holds the ready-made voices as plain data, each with texts to show or to design a voice from and
 * with numeric settings for a speech engine. The two halves describe the same speaker in different
 * ways: `designPrompt` in words, `speaker` as a base voice with adjustments. Nothing in the code
 * keeps them in step, so a change to the character of a voice should be made in both.
 */
import type { TtsVoice } from '@/types/voice';

/**
 * The first three fields are required, and the rest are optional refinements. No voice in the list
 * below sets any of those, so code that reads them has to cope with `undefined`.
 */
export interface SpeechEngineVoice {
  /**
   * A closed set: another base voice has to be added to this union before an entry can use it.
   * Several entries share one base and differ by pitch and pace.
   */
  voice: 'slt' | 'rms' | 'awb' | 'kal16';
  /** Higher values also make the speaker sound smaller. */
  pitch: number;
  /**
   * Higher is faster, as the entries show: the hurried Quickstep has 1.16 and the slow, even
   * Undertow 0.82.
   */
  pace: number;
  /** Base frequency in hertz, if it shouldn't follow from `pitch`. */
  tone?: number;
  /** Range of the intonation; 1 is normal. */
  melody?: number;
  /** Hoarseness from 0 to 1. `breath` (breathiness) and `metal` (metallic sound) have the same range. */
  rough?: number;
  breath?: number;
  metal?: number;
}

/**
 * The picked fields keep the types they have in `TtsVoice`, so a change there shows up here as a
 * compile error in the entries that no longer fit. The fields below are the ones added for this
 * list.
 */
interface VoiceSketch extends Pick<TtsVoice, 'name' | 'description' | 'gender' | 'ageGroup' | 'designPrompt'> {
  /**
   * Has to be unique within the list, which the type can't check. It can't be derived from the
   * name: `brisket` is shown as "Big & Sorry", and `quick-step` as "Quickstep".
   */
  key: string;
  /**
   * Missing for the first two voices, and the same value can stand on more than one entry, so it
   * identifies neither a voice nor a position in the list.
   */
  by?: string;
  /**
   * A line in the manner of the voice, written to be spoken by it.
   */
  says: string;
  /**
   * No entry sets this at present, so a reader must treat a missing list as the normal case.
   */
  languages?: string[];
  speaker: SpeechEngineVoice;
}

/**
 * In this list the female voices are all built on `slt` and the male ones on the other three
 * bases, so pitch and pace must carry the differences in age and temper. On `slt`, for instance,
 * 1.26 with a pace of 1.1 makes the child of `marbles`, while 0.8 with 0.88 makes the elderly
 * woman of `good-china`. When adding a voice, compare it with those on the same base, or two of
 * them may sound alike.
 */
export const voices: VoiceSketch[] = [
  {
    key: 'hearthside',
    speaker: { voice: 'slt', pitch: 0.92, pace: 0.93 },
    name: 'Hearthside',
    gender: 'female',
    ageGroup: 'middle-age',
    description: 'Warm, close, in no hurry. Made for narration.',
    designPrompt: 'A warm middle-aged woman reading aloud by a fire, close to the microphone, unhurried.',
    says: 'Come in, and shut the door behind you. The story has already started.',
  },
  {
    key: 'lampblack',
    speaker: { voice: 'rms', pitch: 0.9, pace: 0.9 },
    name: 'Lampblack',
    gender: 'male',
    ageGroup: 'middle-age',
    description: 'Low and dry, with dust on the vowels.',
    designPrompt: 'A low, dry male voice with a hint of gravel, telling something he was told not to.',
    says: 'There are nine thousand lamps in this city. Tonight, one of them is lying.',
  },
  {
    key: 'first-frost',
    speaker: { voice: 'slt', pitch: 1.05, pace: 0.95 },
    name: 'First Frost',
    gender: 'female',
    ageGroup: 'young-adult',
    by: 'threemoons',
    description: 'Clear, cool, very slightly amused.',
    designPrompt: 'A clear cool young woman, precise, a smile held back.',
    says: 'You came for the crown. Shall we dance first?',
  },
  {
    key: 'old-brass',
    speaker: { voice: 'awb', pitch: 0.88, pace: 0.9 },
    name: 'Old Brass',
    gender: 'male',
    ageGroup: 'senior',
    by: 'marrowby',
    description: 'A railway conductor of a voice.',
    designPrompt: 'An elderly man with a resonant, formal, kindly voice.',
    says: 'Ladies and gentlemen, the night express is delayed. So is the murderer.',
  },
  {
    key: 'quick-step',
    speaker: { voice: 'awb', pitch: 1.12, pace: 1.16 },
    name: 'Quickstep',
    gender: 'male',
    ageGroup: 'young',
    by: 'inkwell',
    description: 'Talks faster than he thinks.',
    designPrompt: 'A quick, bright young man, always a little out of breath.',
    says: 'Left! Left! That is a wall! Thank you!',
  },
  {
    key: 'saltlight',
    speaker: { voice: 'slt', pitch: 1.12, pace: 0.92 },
    name: 'Saltlight',
    gender: 'female',
    ageGroup: 'young',
    by: 'saltlamp',
    description: 'Soft, near, made for letters read aloud.',
    designPrompt: 'A soft-spoken young woman reading a letter she did not expect.',
    says: 'It is eleven metres and forty. I could build something. Or you could just come down.',
  },
  {
    key: 'undertow',
    speaker: { voice: 'rms', pitch: 0.97, pace: 0.82 },
    name: 'Undertow',
    gender: 'male',
    ageGroup: 'young-adult',
    by: 'pennyblack',
    description: 'Perfectly calm. That is the trouble with it.',
    designPrompt: 'A calm young man, slow and even, with long pauses.',
    says: 'Hello. You sound tired.',
  },
  {
    key: 'brisket',
    speaker: { voice: 'kal16', pitch: 0.78, pace: 0.95 },
    name: 'Big & Sorry',
    gender: 'male',
    ageGroup: 'young-adult',
    by: 'barnaby',
    description: 'Enormous, and apologetic about it.',
    designPrompt: 'A huge, gentle, embarrassed creature.',
    says: 'I have read about that once. I ate the ending. By accident.',
  },
  {
    key: 'flint',
    speaker: { voice: 'slt', pitch: 0.86, pace: 1.04 },
    name: 'Flint & Wick',
    gender: 'female',
    ageGroup: 'middle-age',
    by: 'threemoons',
    description: 'Short sentences. Means every one of them.',
    designPrompt: 'A firm, low, practical woman who has been in charge for a long time and would rather not be.',
    says: 'Mind that step. Nobody misses that step twice.',
  },
  {
    key: 'good-china',
    speaker: { voice: 'slt', pitch: 0.8, pace: 0.88 },
    name: 'The Good China',
    gender: 'female',
    ageGroup: 'senior',
    by: 'marrowby',
    description: 'Kind, exact, and not to be dropped.',
    designPrompt: 'An elderly woman, courteous and precise, with steel in the saucer.',
    says: 'Sit down, dear. I have put the kettle on, and your name on a list.',
  },
  {
    key: 'marbles',
    speaker: { voice: 'slt', pitch: 1.26, pace: 1.1 },
    name: 'Pocketful of Marbles',
    gender: 'female',
    ageGroup: 'young',
    by: 'inkwell',
    description: 'All elbows and questions.',
    designPrompt: 'A bright, quick, curious child who has just run all the way here.',
    says: 'I am not lost. I am only early for somewhere else.',
  },
  {
    key: 'foghorn',
    speaker: { voice: 'awb', pitch: 0.78, pace: 1.02 },
    name: 'Foghorn',
    gender: 'male',
    ageGroup: 'middle-age',
    by: 'barnaby',
    description: 'Was asked to use his indoor voice. This is it.',
    designPrompt: 'A huge booming man, theatrical, delighted by the sound of himself.',
    says: 'Good morning! That was me, whispering.',
  },
  {
    key: 'spare-key',
    speaker: { voice: 'rms', pitch: 1.12, pace: 1.05 },
    name: 'Spare Key',
    gender: 'male',
    ageGroup: 'young-adult',
    by: 'saltlamp',
    description: 'Light, quick to laugh, a little out of his depth.',
    designPrompt: 'A pleasant, nervous, clever young man who says sorry before he has done anything.',
    says: 'Of course it is my umbrella. It has your name in it. I can explain that.',
  },
  {
    key: 'night-desk',
    speaker: { voice: 'kal16', pitch: 1.04, pace: 0.94 },
    name: 'Night Desk',
    gender: 'male',
    ageGroup: 'middle-age',
    by: 'pennyblack',
    description: 'A courteous machine, awake while you are not.',
    designPrompt: 'A polite artificial voice, calm, attentive, faintly lonely.',
    says: 'Good evening. Everybody else is asleep. May I make you some tea?',
  },
];
