/** What people do with each other, in words that are known here. */

const WHOM = '((?:the|an?|his|her|their|my|our) (?:[\\w-]{2,14} ){0,2}?[\\w-]{2,14}|him|her|them|me)';
/**
 * The pattern comes as a string, so each backslash in it is doubled. All matches are replaced, in
 * upper or lower case. In the new words `$1` and `$2` stand for the groups in the order of their
 * opening brackets, and WHOM brings one group of its own: in the gun rule the weapon is `$1`, so
 * whoever is aimed at is `$2`, and "points a gun at him" becomes "gunpoints him with a gun". A
 * group that took no part gives nothing, which is why "he" and "she" can share `$1$2`.
 */
const rule = (pattern: string, words: string) => [new RegExp(pattern, 'gi'), words] as const;
/**
 * Looks ahead without taking anything, so whatever follows stays in the sentence. It tells holding
 * a person from holding something of theirs: "holds her and cries" becomes "hugs her and cries",
 * while in "holds her hand" none of these endings comes after "her", and the words stay as they
 * are.
 */
const END = '(?=$|[.,;!]| (?:and|while|as|until|in|on|at|with|before|after|when|close|tight\\w*) ?)';

/**
 * The order matters, since some rules finish what an earlier one began, and each has to see the
 * text as the one before left it. "She is arrested by the police" first becomes "a policeman
 * arrests She", and only then "a policeman arrests a woman". "Have a fist fight" turns into "fight
 * with fists" and then into "box each other". "The team lift their coach" gives "three players
 * lift their coach", and then they raise him. Patterns also take in what the new words already
 * say, such as "by the police", or there would be police twice.
 */
export const COMPANY: readonly (readonly [RegExp, string])[] = [
  // These are told in the dark.
  rule(
    '\\b(tell(?:s|ing)?|shar(?:e|es|ing)) (?:each other )?(?:ghost|scary|horror|spooky) stories\\b(?!.*\\bnight\\b)',
    '$1 ghost stories at night',
  ),
  // "Cries laughing"
  rule('\\b(?:cry|cries|crying|weeps?) (?:with |from |of )?laugh(?:ing|ter)\\b', 'laughs'),
  // "Carries her home on his back": no house is carried.
  rule('\\b(carr(?:y|ies|ying)|brings?|walks?|takes?) (him|her|them|me) (?:back )?home\\b', '$1 $2'),
  rule('\\bleans? (?:in|over|forward|down|closer) (?:to|and) (kiss|bite)s?\\b', '$1s'),
  rule(
    '\\b(?:my|our|his|her|their|the) (?:whole |entire )?team(?:mates)? (?=(?:carr|lift|rais|toss|throw|hoist)\\w* )',
    'three players ',
  ),
  rule(
    '\\b((?:the|an?|my|his|her) (?:[\\w-]{2,14} )?[\\w-]{2,14}(?: in an? (?:[\\w-]{2,12} )?[\\w-]{2,12})?) (?:is|gets|is being|is finally) arrested\\b(?: by (?:the )?(?:police|cops|policem[ae]n|officers?|guards?))?',
    'a policeman arrests $1',
  ),
  rule(
    '\\b(?:(he)|(she)) (?:is|gets|is being|is finally) arrested\\b(?: by (?:the )?(?:police|cops|policem[ae]n|officers?|guards?))?',
    'a policeman arrests $1$2',
  ),
  rule('(?<=\\barrests )he\\b', 'a man'),
  rule('(?<=\\barrests )she\\b', 'a woman'),
  rule('\\barm[- ]wrestl(?:es?|ing)\\b', 'armpress'),
  rule(
    '\\b(?:play|plays|playing|do|does|have) (?:a game of )?tug[- ]of[- ]war\\b(?: with an? (?:[\\w-]+ )?rope)?',
    'ropepull',
  ),
  rule('\\binterrogat(?:es?|ing)\\b', 'shouts at'),
  rule(`\\bshield(?:s|ing)? ${WHOM} (?:from|against)\\b[^.;,]*`, 'hugs $1'),
  rule(
    '\\brais(?:es?|ing) (?:their|an?|his|her|our|the) (?:glass|glasses|mugs?|cups?|goblets?|drinks?|beers?)\\b(?: and (?:shouts?|says?|yells?) \\W?cheers\\W?)?',
    'clinks',
  ),
  rule(
    `\\b((?:the|an?|my) (?:[\\w-]{2,14} )?[\\w-]{2,14}) is (?:lifted|carried|raised)(?: up| high)? by (?:his|her|the|their) (?:team|teammates|players|friends|fans)\\b`,
    'three players raise $1',
  ),
  // They are two, and one of them is the champion.
  rule('\\b(one of them (?:\\w+ ){1,2})the (?:champion|favou?rite|opponent)\\b', '$1the other'),
  // Nobody dances a love dance.
  rule('\\b(men|women|people|boys|girls|friends|teenagers|vampires|elves|robots|ghosts) in love (?=\\w)', '$1 '),
  // "The students lift their coach": that is no elevator.
  rule(
    '\\b(they|we|people|men|women|children|[\\w-]{3,14}s) lift (?=(?:the|their|his|her|him|them|an?|our|my|me) )',
    '$1 raise ',
  ),
  rule(
    `\\bcrown(?:s|ing)? ${WHOM}(?: (?:as|to be))?(?: (?:the|an?|their))?(?: (?:new|rightful|next))? (?:king|queen|emperor|empress|prince|princess)\\b`,
    'headcrowns $1',
  ),
  rule(
    '\\b((?:the|an?|my) (?:[\\w-]{2,14} )?[\\w-]{2,14}) (?:is|gets|is being) crowned(?: as)?(?: the| an?)?(?: new)?(?: (?:king|queen|emperor|empress))?\\b',
    'a priest headcrowns $1',
  ),
  // "Whispers the code into the spy's ear"
  rule(
    "\\bwhisper(s|ing)? (?:[\\w’' -]{2,40}? )?(?:in|into) (?:(?:the|an?|his|her|my) )?([\\w-]{3,14})['’]s? ears?\\b",
    'whisper$1 to the $2',
  ),
  rule('\\bha(?:ve|s|ving) an? (?:[\\w-]+ )?(pillow|sword|fist) ?fight\\b', 'fight with $1s'),
  rule('\\bfight with fists\\b', 'box each other'),
  rule(
    `\\b(?:point|aim|hold)(?:s|ing)? (?:an?|the|his|her|their) ((?:[\\w-]{2,12} )?(?:gun|pistol|revolver|rifle|shotgun|blaster)) (?:at|to|against) ${WHOM}`,
    'gunpoints $2 with a $1',
  ),
  rule(
    `\\bthreaten(?:s|ing)? ${WHOM} with (?=(?:an?|the|his|her) (?:[\\w-]{2,12} )?(?:gun|pistol|revolver|rifle|shotgun|blaster|sword|knife|dagger|cutlass|axe|spear|katana|machete)\\b)`,
    'gunpoints $1 with ',
  ),
  rule(
    '\\b(?:do|does|give|gives|share|shares|doing|sharing) (?:each other )?an? fist ?bump\\b|\\bfist ?bumps?\\b',
    'high five',
  ),
  rule(`\\bhold(s|ing)? (him|her|them|me)${END}`, 'hug$1 $2'),
  rule('\\boffer(s|ing)? (him|her|them|(?:the|an?) [\\w-]{3,14}) (?:his|her|their|a|one) hand\\b', 'handoffers $2'),
  rule(
    '\\b(eat|eats|eating) (?:(?:a|an|the|their|his|her|some|christmas|thanksgiving|sunday|family|late|early|fancy|big) )*(?:dinner|lunch|breakfast|supper|brunch)\\b',
    '$1',
  ),
  rule(
    '\\bha(ve|s|ving) (?:(?:a|an|the|their|his|her|christmas|thanksgiving|sunday|family|late|early|fancy|big) )*(?:dinner|lunch|breakfast|supper|brunch)\\b',
    'eat',
  ),
  rule('\\b(?:the|an?) (?:[\\w-]{2,12} )?choir\\b', 'four women'),
  rule(
    "\\b(?:put|stick|place|tuck|weave)(s|ing)? ((?:an?|the) (?:[\\w-]{2,12} )?(?:flower|rose|daisy|feather)) (?:in|into|behind) ((?:his|her)(?: [\\w-]{3,12}['’]s)?|(?:the|an?) [\\w-]{3,12}['’]s) (?:hair|ear)\\b",
    'put$1 $2 on $3 head',
  ),
];
