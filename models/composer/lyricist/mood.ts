import { measureMusicMood } from '../musicPrompt';

const EXCLUDED_MOODS =
  /\b(?:not|no|nothing)(?: too| so| very)? (?:sad|gloomy|cheesy|scary|dark|funny|silly|corny|depressing)\b/gi;

const MOOD_WORDS: readonly (readonly [mark: string, words: RegExp])[] = [
  [
    '~',
    /\b(?:funny|silly|humou?r\w*|comedy|comic|comical|joking|as a joke|parody|sarcastic|ironic|smug|sassy|camp|over the top|laugh out loud|(?:make|makes) (?:\S+ ){1,3}laugh|satir\w+|cheeky|witty|roast|hilarious|tongue-in-cheek)\b/i,
  ],
  ['!', /\b(?:angry|anger|furious|rage|fed up|diss track|revenge|protest|screaming)\b/i],
  ['-', /\b(?:sad|melanchol\w+|sorrow\w*|mournful|gloomy|wistful|heart ?broken|bittersweet|tearjerker|lonely)\b/i],
  [
    '+',
    /\b(?:hopeful|uplifting|happy|glad|relieved|cheerful|joyful|heartwarming|comforting|celebrat\w+|upbeat|tender|romantic|sweet)\b/i,
  ],
  ['.', /\b(?:lullab\w+|calm|gentle|soothing|lo-?fi|chill|ambient)\b/i],
  ['*', /\b(?:epic|dark|mythic|saga|fantasy|haunting|ominous|sinister)\b/i],
  ['!', /\b(?:punk|metal|hardcore)\b/i],
  ['~', /\b(?:ska|polka|shanty)\b/i],
];

/**
 * Returns the mood marks of a song, such as "-" for sad, the most important first. Moods that the prompt names come
 * before the defaults in `usual`.
 */
export function findMoodSymbols(prompt: string, usual: string) {
  const text = prompt.replace(EXCLUDED_MOODS, ' ');
  const said = MOOD_WORDS.filter(([, words]) => words.test(text)).map(([mark]) => mark);
  const isDark = !said.length && measureMusicMood(text).light < -0.9 && !/[~*]/.test(usual[0] ?? '');
  // Sad songs have no humour unless the prompt asks for it.
  const others = [...usual].filter(mark => mark !== '~' || !(said.includes('-') || isDark));
  return [...new Set([...said, ...(isDark ? ['-'] : []), ...others])].join('');
}
