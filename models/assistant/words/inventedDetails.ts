/**
 * Supplies stock phrases for details that a persona still lacks, along with closing lines for
 * summaries. Lists are split at "|", so an entry may contain spaces and commas. The patterns of
 * summaryEndings are case-sensitive and tied to the start of the text, and their order matters:
 * "Never sleeps" has to meet the pattern for sleep before the general one for "Never". Sentences
 * leave out their subject and hold placeholders such as {her} and {cast}, which must be filled in
 * before a text is shown.
 */
const words = (text: string) => text.split('|');

/**
 * Capitalised, because each can open a sentence. The comma in "Tall, and a little stooped" belongs
 * to a single entry.
 */
export const inventedBodyBuilds = words(
  'Small and quick|Tall, and a little stooped|Slight|Broad in the shoulder|Long-limbed|Sturdy|Thin as a rake|Round-faced',
);
/**
 * Descriptions without the noun: a text that uses them has to add "hair" itself.
 */
export const inventedHair = words(
  'short red|long black|curly brown|straw-coloured|cropped dark|wild copper|braided black|ash-brown|silvery blonde',
);
/**
 * Kept apart from the list above, so that a persona's age can decide which of the two is used.
 */
export const inventedHairOfOldPeople = words('grey|white|iron-grey|silver');
export const inventedEyeColours = words('grey|green|dark brown|amber|pale blue|hazel|black');

/** The first pattern that matches the occupation is used. */
export const summaryEndings: [RegExp, string][] = [
  [/^Talks? to/, 'Lately, there have been answers.'],
  [/^(?:Can't|Cannot|Never) sleep/, 'The nights have begun to notice.'],
  [/^Lost/, 'Has not stopped looking.'],
  [/^Collects/, 'One of them is missing.'],
  [/^Stole/, 'Would give it back, if anybody asked nicely.'],
  [/^Never/, 'Well. Once.'],
  [/^Always/, 'Except today.'],
  [/^(?:Sees|Hears)/, 'It has begun to notice.'],
  [/^Fell in love/, 'It is going about as well as you think.'],
  [/^(?:Ran away|Fled|Escaped|Left)/, 'Somebody has followed.'],
  [/^Hates/, 'It is mutual.'],
  [/^Is (?:afraid|scared|terrified)/, 'Goes anyway.'],
];

/**
 * Verbs after {she} have a form that also fits "he" and "they", such as "could" or "had"; a new
 * sentence with "{she} was" would break for "they". Each sentence under `ties` needs a name for
 * {cast}. The nicknames become sentences without a full stop, unlike the other texts.
 */
export const inventedFactOptions = {
  nickname: ['Sparrow', 'Lucky', 'the Professor', 'Nine Lives', 'Pepper', 'the Owl'].map(
    name => `Is called “${name}” by {her} friends`,
  ),
  wants: [
    'Wants to be asked to stay, just once, and to be able to say yes.',
    'Wants an apology from somebody who has been dead for nine years.',
    'Wants to find out who has been paying {her} rent.',
    'Wants to finish one thing before anybody sees that {she} could not.',
  ],
  secret: [
    'Has been here before, under another name. It went badly.',
    'Cannot read {her} own handwriting from before last winter.',
    'The letter that brought {them} here was one that {she} had written {self}.',
    'Is not the one who was invited.',
  ],
  ties: [
    'Owes {cast} a favour, and has been crossing the street to avoid it.',
    'Once saved {cast} from something silly, and was asked never to mention it.',
    'Knows {cast} from before. Neither of them has said so.',
    'Has {cast} to thank for the scar. Or to blame.',
  ],
} as const;
