/**
 * Connects words for a personality with a sentence that shows it and with the kinds of ability
 * that it favours or hampers. A trait refers to an ability only by its broad kind, and
 * abilityFieldPatterns translates that kind into the names that an ability may have, so traits
 * need not know those names. The link runs from a word to its trait, from there to `good` or
 * `bad`, and then to a pattern. Everything here is data without functions, so matching words and
 * filling in placeholders is left to the code that uses it.
 */
export type AbilityKind = 'body' | 'hands' | 'mind' | 'heart' | 'nerve';

/**
 * The patterns ignore case and are not anchored, so they match inside longer names: "Willpower"
 * counts as `nerve` through "will". Very short words have \b at the end to limit this: "Wit" and
 * "Wits" match `mind`, but "Witchcraft" doesn't, and falls under `hands` through "craft". One name
 * can fit several kinds, as "Body and Mind" does, so code that stops at the first match depends on
 * the order of the keys. Record requires a pattern for every AbilityKind, so a new kind won't
 * compile without one.
 */
export const abilityFieldPatterns: Record<AbilityKind, RegExp> = {
  body: /strength|stamina|health|body|vigou?r|endurance|constitution|might|fitness|hp|vitality/i,
  hands: /dexterity|agility|speed|aim|stealth|hands|reflex|craft|skill/i,
  mind: /intelligence|wisdom|wits?\b|knowledge|logic|mind|perception|lore|focus|magic|mana|qi\b/i,
  heart: /charisma|charm|empathy|belief|warmth|trust|heart|love|reputation|persuasion|morale|looks/i,
  nerve: /courage|nerve|will|cool|sanity|bravery|resolve|luck|spirit|calm|composure/i,
};

/**
 * The words are separated by "|" rather than by spaces because one of them may itself contain a
 * space, as "ruthlessly ambitious" does. `shows` may contain {she} or {her}, which must be filled
 * in before the sentence is displayed.
 */
export interface PersonalityTrait {
  /** Words for this trait, separated by "|". */
  words: string;
  /** Sentence that describes how people with this trait behave; it begins with its verb. */
  shows: string;
  /**
   * The kind of ability in which this trait is an advantage. It is independent of `bad`: an entry
   * may have both, one or neither, as the one for "sad" shows, so check each for undefined.
   */
  good?: AbilityKind;
  /**
   * The kind in which the trait is a handicap. No entry names the same kind in both fields, though
   * the type would allow it; such an entry would pull one ability in both directions.
   */
  bad?: AbilityKind;
}

/**
 * No word is listed under two traits, but some are contained in others: "old" in "cold" and
 * "bold", "ill" in "brilliant", "ruthless" in "ruthlessly ambitious". Words therefore have to be
 * compared whole, or "a bold knight" would also count as old. Check the entire list before adding
 * a word, so that it keeps pointing to one trait. The sentence for "cheerful" also appears word
 * for word among the tones, so a text that draws on both sources can repeat it.
 */
export const personalityTraits: PersonalityTrait[] = [
  {
    words: 'shy|timid|bashful|introverted|reserved|quiet',
    shows: 'Says the important thing last, and to the floor.',
    bad: 'heart',
  },
  {
    words: 'brave|fearless|bold|courageous|daring',
    shows: 'Is halfway through the door before anybody has finished the warning.',
    good: 'nerve',
  },
  {
    words: 'cowardly|anxious|nervous|fearful|paranoid|jumpy',
    shows: 'Has a plan for everything that could go wrong, and turns out to be right about two of them.',
    bad: 'nerve',
  },
  {
    words: 'kind|gentle|warm|caring|sweet|soft-hearted|compassionate',
    shows: 'Gives away {her} gloves in October and buys them back in March.',
    good: 'heart',
  },
  {
    words: 'cruel|ruthless|cold|heartless|merciless|evil',
    shows: 'Never raises {her} voice, which is how people know.',
    good: 'nerve',
    bad: 'heart',
  },
  { words: 'clumsy|awkward|accident-prone', shows: 'Apologises to furniture.', bad: 'hands' },
  {
    words: 'clever|smart|brilliant|genius|intelligent|sharp|witty',
    shows: 'Has the answer while you are still being polite about the question.',
    good: 'mind',
  },
  {
    words: 'proud|arrogant|vain|haughty|conceited|snobbish',
    shows: 'Would sooner drown than ask how deep it is.',
    good: 'nerve',
  },
  {
    words: 'grumpy|gruff|bitter|cynical|surly|cranky|bad-tempered',
    shows: 'Complains the whole way, and comes along every time.',
    bad: 'heart',
  },
  {
    words: 'cheerful|happy|bubbly|optimistic|sunny|jolly',
    shows: 'Whistles in places where one should not.',
    good: 'heart',
  },
  {
    words: 'sad|melancholic|lonely|broken|heartbroken|grieving|depressed',
    shows: 'Still lays the table for two, now and then, and then eats standing.',
  },
  {
    words: 'angry|hot-headed|fiery|short-tempered|furious|rebellious',
    shows: 'Counts to ten. Rarely sees seven.',
    good: 'body',
    bad: 'mind',
  },
  { words: 'calm|stoic|serene|composed|patient', shows: 'Finishes the tea first.', good: 'nerve' },
  { words: 'curious|nosy|inquisitive', shows: 'Cannot leave a lid on anything.', good: 'mind' },
  { words: 'lazy|sleepy|tired|exhausted', shows: 'Will walk a mile to find a shorter way.', bad: 'body' },
  { words: 'sarcastic|sardonic|dry|snarky|sassy', shows: 'Is kindest when it sounds least like it.', good: 'mind' },
  {
    words: 'honest|sincere|loyal|faithful|honourable|honorable',
    shows: 'Keeps promises that the other side has long forgotten.',
    good: 'heart',
  },
  { words: 'sly|cunning|devious|manipulative|scheming|sneaky', shows: 'Lets you win the first game.', good: 'hands' },
  {
    words: 'charming|flirty|flirtatious|seductive|charismatic|handsome|beautiful|pretty',
    shows: 'Remembers your name, your dog’s name, and how you take your coffee.',
    good: 'heart',
  },
  {
    words: 'strong|tough|huge|muscular|burly',
    shows: 'Is careful with doors, cups and other people’s hands.',
    good: 'body',
  },
  {
    words: 'weak|sickly|frail|fragile|ill|dying',
    shows: 'Has less time than {she} would admit, and spends it well.',
    bad: 'body',
  },
  {
    words: 'old|ancient|elderly|retired',
    shows: 'Has seen this before. It was better acted.',
    good: 'mind',
    bad: 'body',
  },
  {
    words: 'young|naive|innocent|inexperienced|new',
    shows: 'Believes the first thing that anybody says, and then, dangerously, checks.',
    bad: 'mind',
  },
  { words: 'mysterious|secretive|enigmatic', shows: 'Answers every question but the one you asked.', good: 'nerve' },
  {
    words: 'reckless|wild|impulsive|crazy|mad|chaotic|eccentric',
    shows: 'Has said “trust me” in eleven countries, and is still welcome in two.',
    good: 'nerve',
    bad: 'mind',
  },
  {
    words: 'greedy|selfish|ambitious|ruthlessly ambitious',
    shows: 'Wants the whole cake, and the name of the baker.',
    good: 'mind',
  },
  {
    words: 'poor|penniless|homeless|disgraced|fallen|exiled|cursed|runaway',
    shows: 'Travels light, because the rest was taken.',
    good: 'nerve',
  },
  {
    words: 'rich|wealthy|spoiled|spoilt|famous',
    shows: 'Has never carried anything heavier than a grudge.',
    good: 'heart',
    bad: 'hands',
  },
  {
    words: 'dreamy|absent-minded|forgetful|distracted',
    shows: 'Is usually found one street further on, delighted.',
    bad: 'hands',
  },
  {
    words: 'funny|silly|goofy|playful|mischievous',
    shows: 'Makes the joke first, and checks for casualties after.',
    good: 'heart',
  },
];

/**
 * Plain sentences rather than PersonalityTrait objects: they have no words to match and favour no
 * ability. They take the same form as `shows`, beginning without a subject, so they can stand in
 * the same place in a text. None contains a placeholder, and none contradicts a particular trait
 * word, so they suit a persona about whom little is known.
 */
export const DEFAULT_TRAITS = [
  'Is good in a crisis and hopeless at goodbyes.',
  'Laughs a moment late, as if translating.',
  'Keeps every promise, and a list of who does not.',
  'Asks one question too many, every time, on purpose.',
];
