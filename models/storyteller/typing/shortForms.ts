import { table } from '../../../kit/table';

/** Abbreviations, phonetic spellings and joined words that can't be explained by a single typing error. */
export const abbreviationExpansions: Record<string, string> = table({
  idk: "i don't know",
  dunno: "don't know",
  wat: 'what',
  wats: "what's",
  wot: 'what',
  wots: "what's",
  wut: 'what',
  wuts: "what's",
  wen: 'when',
  wer: 'where',
  wher: 'where',
  whers: "where's",
  hre: 'here',
  hav: 'have',
  havin: 'having',
  luv: 'love',
  nite: 'night',
  tonite: 'tonight',
  thru: 'through',
  til: 'till',
  enuf: 'enough',
  enuff: 'enough',
  becoz: 'because',
  becuz: 'because',
  bcoz: 'because',
  bcuz: 'because',
  bcs: 'because',
  abt: 'about',
  sth: 'something',
  smth: 'something',
  sumthing: 'something',
  sumone: 'someone',
  sum1: 'someone',
  some1: 'someone',
  every1: 'everyone',
  any1: 'anyone',
  no1: 'no one',
  b4: 'before',
  m8: 'mate',
  gr8: 'great',
  l8r: 'later',
  '2day': 'today',
  '2moro': 'tomorrow',
  '2nite': 'tonight',
  tmrw: 'tomorrow',
  tmr: 'tomorrow',
  tomoz: 'tomorrow',
  msg: 'message',
  tel: 'tell',
  giv: 'give',
  gos: 'goes',
  mak: 'make',
  gud: 'good',
  dat: 'that',
  dis: 'this',
  dem: 'them',
  teh: 'the',
  adn: 'and',
  nad: 'and',
  hte: 'the',
  thx: 'thanks',
  alot: 'a lot',
  abit: 'a bit',
  infront: 'in front',
  incase: 'in case',
  atleast: 'at least',
  aswell: 'as well',
  eachother: 'each other',
  noone: 'no one',
  thankyou: 'thank you',
  wana: 'want to',
  gona: 'going to',
  shud: 'should',
  cud: 'could',
  wud: 'would',
  shoulda: 'should have',
  coulda: 'could have',
  woulda: 'would have',
  shouldve: 'should have',
  couldve: 'could have',
  wouldve: 'would have',
  mustve: 'must have',
  whatcha: 'what are you',
  wotcha: 'hello',
  sez: 'says',
  sed: 'said',
  frm: 'from',
});

/** Existing words typed instead of others with the same sound, in positions where only the others are possible. */
export const confusedWordCorrections: readonly (readonly [RegExp, string])[] = [
  // Numbers that are typed instead of words: "Show him how 2 fall", "do it 4 me".
  [/(?<=\b(?:how|going|trying|able|about|ready|supposed|used) )2(?= \p{L})/giu, 'to'],
  [
    /(?<=\p{L} )(?<!\b(?:floor|room|number|level|page|flat|day) )2(?= (?:the|my|him|her|them|me|you|u|it|go|be|do|see|know|get|have|leave|help|eat|talk|sleep|kiss|hug|fall|fight|say|tell|ask|come|stay|make|take|give|die|win|lose|learn|try|run|stop|hear|meet|find)\b)/giu,
    'to',
  ],
  [
    /(?<=\p{L} )(?<!\b(?:floor|room|number|level|page|flat|day) )4(?= (?:me|you|u|him|her|it|us|them|my|the|your|ever)\b)/giu,
    'for',
  ],
  [/\bwere(?= (?:is|are|am|did|do|does|has|have)\b)/gi, 'where'],
  [/(?<=\b(?:sit|stand|come|wait|stay|right|over|in|am|are|is|from|here and) )hear(?= *(?:[.,!?;]|$))/gi, 'here'],
  [/(?<=\b(?:i|you|we|they|u) )no(?= (?:you|him|her|it|that|what|who|where|why|how)\b)/gi, 'know'],
  [
    /(?<=(?:^|[.,!?;] |\b(?:i|and|then|to|we|please) )(?:turn|switch|jump|take|get|fall|climb|cut|run) )of(?= (?:the|my|his|her|your|it)\b)/gi,
    'off',
  ],
];

/** "Idk im the doctor" consists of two statements. */
export const idkBeforeStatementPattern = /\bidk (?=(?:i|im|i'm|he|hes|she|shes|it|its|you|u|we|they|maybe|just)\b)/gi;

/** The letter "y" means "why" only before a question: "Y r u". */
export const letterYForWhyPattern =
  /(^|[.,!?;] *|\b(?:and|but|so|then|know|me|ask) )y(?= (?:r|are|is|am|do|does|did|have|has|was|were|would|can|cant|can't|isnt|dont|don't|didnt|u|you|he|she|it|they|we|i|not)\b)/gi;

/** Slang words that must not be corrected. */
export const slang = new Set(
  'soz bday uni yum yummy perv cig stats santa claus yeet yeets yeeted bruh sus rizz smol doggo pupper vibe vibes vibing simp slay lit fam bae yolo noob newb nerf pwned bestie sksk periodt stan ship ships shipping crush woke salty savage goat based cringe cap nocap ngl fr tbh imo imho afaik smh istg iykyk jk af asf icl ily ilysm hmu dm dms irl ofc obvs defo deffo legit lowkey highkey finna boi girlie gurl sis fren frens heckin mlem blep vape dang heck darn bloke innit bruv mandem peng wagwan ta'.split(
    ' ',
  ),
);
