/*
 * Chooses a ready-made educational song for a prompt, or builds one for a multiplication table.
 * Tables are looked for first and are calculated from the number in the prompt. The other topics
 * are fixed texts, and these are used only if the prompt also mentions learners or teaching. Both
 * kinds have the same shape and share one bridge.
 */
import { capitalizeLine, writeNumbersInWords } from './lines';

/** An educational song must contain all facts in the correct order. */
interface Lesson {
  /**
   * One inner array for each verse, with one string for each line.
   */
  verses: string[][];
  chorus: readonly [string, string];
  bridge: string[];
  /** Repeated phrase of the chorus, if the prompt gives none. */
  called?: string;
}

/**
 * It names no topic, so it fits after any lesson, including the multiplication tables.
 */
const BRIDGE = 'Once more slowly, once more low / And now as loud as we can go';

/**
 * Lines are separated by a slash with a space on both sides. The cast doesn't check the number of
 * lines, so a chorus must be written with exactly one separator.
 */
const lesson = (chorus: string, ...verses: string[]): Lesson => ({
  verses: verses.map(verse => verse.split(' / ')),
  chorus: chorus.split(' / ') as [string, string],
  bridge: BRIDGE.split(' / '),
});

/**
 * The first matching entry wins, so the order matters: a prompt for children that names both the
 * months and the alphabet gets the months.
 */
const LEARNED: readonly (readonly [about: RegExp, lesson: Lesson])[] = [
  [
    /\bplanets\b|\bsolar system\b/i,
    lesson(
      'Eight of them, and round they run / Nobody bumps into anyone',
      "Mercury's small, and it's next to the sun / Venus is hot, and the second one / Earth is the third, with a you and a me / Mars is all rust, and as red as can be",
      "Jupiter's big, with a storm for an eye / Saturn has rings, and it wears them high / Uranus rolls on its side in the blue / Neptune is last, and it's windy there, too",
    ),
  ],
  [
    /\bwash\w* (?:your |our |my |the )?hands\b/i,
    lesson(
      "Rub-a-dub, and round and round / That's the squeaky, cleany sound",
      'Water on, and soap in hand / Make a hill of bubble sand / Rub the front and rub the back / Mud is on the railway track',
      'In between the fingers, too / Round the thumbs, the way I do / Count to twenty, nice and slow / Rinse it off, and watch it go',
    ),
  ],
  [
    /\bbrush\w* (?:your |our |my |the )?teeth\b|\bteeth brushing\b/i,
    lesson(
      'Up and down and round we go / Shiny teeth, all in a row',
      "First the top ones, left and right / There's a crumb from Friday night / There's a pea who built a bed / Out you go, the toothbrush said",
      'Now the bottom, nice and slow / Foam is falling down like snow / Foam is sitting on my nose / Rinse and spit, and down it goes',
    ),
  ],
  [
    /\b(?:recycl\w+|sort\w* (?:the )?(?:rubbish|trash|waste))\b/i,
    lesson(
      'Look at it once before it flies / Half of the rubbish is a prize',
      'Paper with the paper, flat / Boxes, and the party hat / Bottles go with glass, and clink / Rinse the jam jar in the sink',
      'Tins and lids go in with tin / Squash them first, and drop them in / Apple core and carrot peel / Make the worms a lovely meal',
    ),
  ],
  [
    /\bmonths\b/i,
    lesson(
      'Twelve of them, and off they go / Sun and leaves and rain and snow',
      'January, cold and new / February, short, but true / March has wind, and April rain / May has got the green again / June is long, July is hot / August gives us all it has got',
      'September rings the bell at school / October leaves are gold and cool / November puts a woolly hat on / December has a star to sit on',
    ),
  ],
  [
    /\b(?:alphabet|abcs?)\b/i,
    lesson(
      'Twenty-six, and every word / Is made of them, as you have heard',
      'A, B, C, D, one by one / E, F, G, H, this is fun / I, J, K and L, M, N / O, P, Q, and breathe again',
      "R, S, T, and we're not through / U and V and double-u / X, Y, Z, and there's no more / Close the book and tap the floor",
    ),
  ],
  [
    /\b(?:traffic lights?|cross\w* the (?:road|street))\b/i,
    lesson(
      'Left and right and left once more / Both your feet stay on the shore',
      'Red says stop, and red says stand / Stop right here, and take my hand / Cars are big, and you are small / Wait until there are none at all',
      'Green says go, but look before / Left and right and left once more / No one runs, and no one plays / Straight across, and off our ways',
    ),
  ],
  [
    /\bcount(?:s|ing)? (?:songs?|to ten)\b|\bfrom one to ten\b|\b(?:the|their|his|her) numbers\b/i,
    {
      called: 'Count with me',
      ...lesson(
        'Ten of them, and all in a line / Yours are as many as there are in mine',
        'One for the sun, and two for the shoes / Three for the bears, who have heard the news / Four for the wheels, and five for the hand / Six for the strings of the one-man band',
        'Seven for days, and eight for the legs / Every spider has, and nine for the eggs / Ten for the toes at the end of the bed / And that is the lot, as the last toe said',
      ),
    },
  ],
];

/**
 * The position of a word gives its value: "two" is at index 0, so the value is the index plus 2.
 * The list must stay in order and without gaps.
 */
const NUMBERS = 'two three four five six seven eight nine ten eleven twelve'.split(' ');
/**
 * Accepts digits or words, as in "7 times table", "seven-times table" or "sevens times table". The
 * word boundary in front keeps "112 times table" from being read as 12.
 */
const TABLE = new RegExp(`\\b(\\d{1,2}|${NUMBERS.join('|')})[ -]?(?:s )?times[ -]tables?\\b`, 'i');
/**
 * Without this condition, a love song that mentions "nine months" would become a lesson about the
 * calendar.
 */
const FOR_LEARNERS =
  /\b(?:teach\w*|learn\w*|kids?|children|class|pupils|students|\w+ graders?|kindergart\w+|toddlers?|school)\b/i;

/**
 * Expects a number from 2 to 12, which the caller checks. The first verse goes through the
 * products from one to ten times the number, and the second asks for some of them again as
 * question and answer.
 */
function timesTable(number: number): Lesson {
  const by = (times: number) => capitalizeLine(writeNumbersInWords(String(times * number)));
  const one = writeNumbersInWords(String(number));
  // Puts two neighbouring products on one line: for the number 7, two(3, ...) starts with 21 and
  // 28 in words. Calling it with 1, 3, 5, 7 and 9 therefore covers all ten products without a
  // repeat.
  const two = (times: number, rest: string) =>
    `${by(times)}, ${writeNumbersInWords(String((times + 1) * number))}, ${rest}`;
  return {
    verses: [
      [
        two(1, 'hear the beat'),
        two(3, 'stamp your feet'),
        two(5, 'clap your hands'),
        two(7, 'everyone stands'),
        two(9, "that's the lot"),
        "Sing it back, and show what you've got",
      ],
      [
        `Four times ${one}, shout it out`,
        `${by(4)}, without a doubt`,
        `Six times ${one}, now it's you`,
        `${by(6)}, and that is true`,
        `Eight times ${one}, don't you hide`,
        `${by(8)}, and say it with pride`,
      ],
    ],
    chorus: ['Ten little steps, and you know the way', "We'll have it all by the end of the day"],
    bridge: BRIDGE.split(' / '),
  };
}

/** Returns undefined if the prompt asks for no educational song. */
export function findRequestedLesson(prompt: string): Lesson | undefined {
  const said = TABLE.exec(prompt)?.[1]?.toLowerCase();
  // Digits are converted directly, while a word gives NaN and is looked up in the list: "ten" is
  // at index 8 and becomes 10. "0" is not found either, and -1 + 2 makes 1, which the next check
  // rejects. Without a table in the prompt, the result is 0.
  const number = said ? Number(said) || NUMBERS.indexOf(said) + 2 : 0;
  // Numbers outside 2 to 12, such as 1 or 13, don't end the search; the prompt can still match one
  // of the fixed lessons.
  if (number > 1 && number < 13) return timesTable(number);
  return FOR_LEARNERS.test(prompt) ? LEARNED.find(([about]) => about.test(prompt))?.[1] : undefined;
}
