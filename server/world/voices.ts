/*
 * A fixed list of speech voices, written as plain data with no logic of its own. Each entry joins
 * the description of a voice, in fields borrowed from the application's own voice type, with a
 * key, a line for it to speak and an optional credit. The order of the array is the order in which
 * code that walks it meets the voices.
 */
import type { TtsVoice } from '@/types/voice';

/**
 * Picking the fields from TtsVoice keeps the list in step with that type: if one of them is
 * renamed or changes its type there, this file stops compiling.
 */
interface VoiceSketch extends Pick<TtsVoice, 'name' | 'description' | 'gender' | 'ageGroup' | 'designPrompt'> {
  /**
   * Not derived from the name, so neither can be worked out from the other: "brisket" belongs to
   * "Big & Sorry".
   */
  key: string;
  /**
   * Missing from the first two voices, so code that reads it must handle undefined.
   */
  by?: string;
  /**
   * The words of the sample, while designPrompt describes how the voice should sound.
   */
  says: string;
  /**
   * May be left out, as the entries below do.
   */
  languages?: string[];
}

/** Speech voices with a spoken sample each. */
export const voices: VoiceSketch[] = [
  {
    key: 'hearthside',
    name: 'Hearthside',
    gender: 'female',
    ageGroup: 'middle-age',
    description: 'Warm, close, in no hurry. Made for narration.',
    designPrompt: 'A warm middle-aged woman reading aloud by a fire, close to the microphone, unhurried.',
    says: 'Come in, and shut the door behind you. The story has already started.',
  },
  {
    key: 'lampblack',
    name: 'Lampblack',
    gender: 'male',
    ageGroup: 'middle-age',
    description: 'Low and dry, with dust on the vowels.',
    designPrompt: 'A low, dry male voice with a hint of gravel, telling something he was told not to.',
    says: 'There are nine thousand lamps in this city. Tonight, one of them is lying.',
  },
  {
    key: 'first-frost',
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
    name: 'Big & Sorry',
    gender: 'male',
    ageGroup: 'young-adult',
    by: 'barnaby',
    description: 'Enormous, and apologetic about it.',
    designPrompt: 'A huge, gentle, embarrassed creature.',
    says: 'I have read about that once. I ate the ending. By accident.',
  },
];
