/** One of them, whatever else is said of that one. */
const ONE =
  '\\b(an?|one|this|that|another|every) ((?:(?!(?:of|and|with|or|for|in|on|at|few|dozen|hundred|thousand|couple|\\w+ing)\\b)[\\w-]{2,14} ){0,2})';
/**
 * Builds a rule for a plural written after a word for one. ONE already holds two groups, the
 * determiner as $1 and up to two words between as $2, so a group inside the given words is $3. "a
 * young women" gives "a", "young " and "wo", and '$1 $2$3man' turns that into "a young woman"; for
 * "a men" $3 is empty. The words ONE refuses in between keep real plurals: "one of the men" stops
 * at "of" and "a man watching women" at "watching", so both stay as they are. The argument is
 * regex source, so backslashes in it must be doubled.
 */
const one = (words: string) => new RegExp(`${ONE}${words}\\b`, 'gi');

/** Slips of the finger, and words that sound like others, where they would change who is drawn. */
export const SLIPS: [RegExp, string][] = [
  [/\b(?:teh|hte)\b/gi, 'the'],
  [/\badn\b/gi, 'and'],
  [/\bnite(?=s?\b)/gi, 'night'],
  [/\b(?:wiht|wtih|witht)\b/gi, 'with'],
  [/\b(?:gril|gilr|grl)(?=s?\b)/gi, 'girl'],
  [/\b(?:femail|femal|feamle|femle)\b/gi, 'female'],
  [/\bgoogles\b/gi, 'goggles'],
  [/\binfront\b/gi, 'in front'],
  [/\bpurpel\b/gi, 'purple'],
  [/\bblu (?=(?:hair|eyes?|dress|sky|dragon|car|flowers?|light|fire|skin|coat|cloak|robe|hat)\b)/gi, 'blue '],
  [/\ba?bb?and[oe]nn?ed\b/gi, 'abandoned'],
  [/\b(?:beatiful|beutiful|beautifull|beatifull|beutifull|beautful|butiful|beuatiful|beautyful)\b/gi, 'beautiful'],
  // One of them is no several: "a women", "a princes", "a priestes".
  [one('(wo)?men'), '$1 $2$3man'],
  [one('(prince|prieste|hoste|counte|duche|godde|enchantre|sorcere|waitre|actre|empre)s'), '$1 $2$3ss'],
  [/\bprinces\b(?=[^.;]{0,40}\b(?:her|she|dress|gown|blonde?|(?:golden|long|blonde?) hair)\b)/gi, 'princess'],
  [
    /\b(an?|the|old|young|evil|good|little|ugly|wicked) (?:w[hi]{1,2}ch|whitch|wicth|witche)(?= *(?:$|[,.]| (?:with|on|in|and|at|\w{3,12}ing)\b))/gi,
    '$1 witch',
  ],
  [/\b(?:feary|fary|farie|fairey|fearie|fairie)(?=s?\b)/gi, 'fairy'],
  [/\b(?:gost|goast|gohst|ghoast)(?=s?\b)/gi, 'ghost'],
  [/\b(?:knigth|knihgt|knigt|kinght|knite|nigth(?= in (?:\w+ )?armou?r))(?=s?\b)/gi, 'knight'],
  [/\b(?:deamon|demmon|daemon)(?=s?\b)/gi, 'demon'],
  [/\b(?:vampier|vampyre|vampiere|vamipre|wampire)(?=s?\b)/gi, 'vampire'],
  [/\b(?:wherewolf|warewolf|wearwolf)\b/gi, 'werewolf'],
  [/\b(?:mermade|mermaide|mermayd|murmaid|meermaid)(?=s?\b)/gi, 'mermaid'],
  [/\b(?:skeliton|skelton|skelleton|sceleton)(?=s?\b)/gi, 'skeleton'],
  [/\b(?:emporer|emporor|emperer)\b/gi, 'emperor'],
  [/\b(?:solider|soilder|soldger|soldior)(?=s?\b)/gi, 'soldier'],
  [/\b(?:leprichaun|lepricorn|leprachaun|leprechaum|lepricon)(?=s?\b)/gi, 'leprechaun'],
  [/\b(?:dragen|dargon|drogan)(?=s?\b)/gi, 'dragon'],
  [/\b(?:unicorm|unicon|unicron)(?=s?\b)/gi, 'unicorn'],
  [/\bgran(?=[mp]as?\b)/gi, 'grand'],
  [/\b(?:childern|chilren|childrens)\b(?!['’])/gi, 'children'],
  // What fingers do to verbs.
  [/\bwating\b/gi, 'waiting'],
  [/\bsiting\b/gi, 'sitting'],
  [/\bslep+ing\b/gi, 'sleeping'],
  [/\brun(?=ing\b)/gi, 'runn'],
  [/\bswim(?=ing\b)/gi, 'swimm'],
  [/\bhug(?=ing\b)/gi, 'hugg'],
  [/\bcut(?=ing\b)/gi, 'cutt'],
  [/\b(rid|writ|smil|danc|hid|div|driv)(?:ding|ting|ling|eing)\b/gi, '$1ing'],
  [/\b(?:fligh?ng|flyng|fliying)\b/gi, 'flying'],
  [/\b(?:figthing|fihgting|fightng)\b/gi, 'fighting'],
  [/\bhol(?:idng|dng|ding)\b/gi, 'holding'],
];
