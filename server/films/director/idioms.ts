import { resaid, rule } from './rules';

/** What people say in a way that no dictionary has under its words: here it is said so that one sees what they mean. */

const KIN =
  '(?:son|daughter|kids?|child(?:ren)?|wife|husband|mum|mom|dad|sister|brother|niece|nephew|grand\\p{L}{2,10}|girlfriend|boyfriend)';

const IDIOMS = [
  // "High fiving his dog": no number is meant.
  rule('\\bhigh[- ]?fives? (?:with )?((?:his|her|my|the|an?|our|their) (?:\\p{L}+ )?\\p{L}+)', 'greets $1 with a slap'),
  // "Train going over a bridge": nobody practises there.
  rule(
    '(?<=^|[.!?] )train (?=(?:go|cross|com|pass|driv|rid|rac|travel|mov|arriv|leav|steam)\\p{L}*ing\\b)',
    'a train ',
  ),
  rule('\\bking kong\\b', 'a giant gorilla'),
  rule('\\bgodzilla\\b', 'a giant t-rex'),
  rule('\\bhigh[- ]?fiving(?: each other)?\\b', 'greeting each other with a slap'),
  rule(
    '\\b(?:(?:do|doing|does|giv(?:e|es|ing)|mak(?:e|es|ing)|shar(?:e|es|ing))(?: each other)? (?:an? )?)?high[- ]?fives?\\b',
    'greet each other with a slap',
  ),
  // "Does a kickflip and absolutely eats it": it isn't to be eaten.
  rule(
    '(?<=\\b(?:skate\\w*|kick ?flip|stairs|bike|scooter|snowboard\\w*)\\b.{1,60})\\b(?:absolutely |totally |completely )?eats it\\b',
    'falls over',
  ),
  // Nobody is shot there: they may go.
  rule(
    '\\b(?:fires?|firing|sacks?|sacking) ((?:an?|the|his|her|my|their) (?:\\p{L}+ )?\\p{L}+) from (?:his|her|the|their|its) job\\b',
    'points at $1',
  ),
  // "She finds a gold ring": no gold is heard there.
  rule('\\bgold (?=rings?\\b)', 'golden '),
  rule('\\bsilver (?=rings?\\b)', 'silvery '),
  // "A wolf who is howling": it howls.
  rule(
    '(?<=^(?:an? |the )?(?:\\p{L}{2,10} )?\\p{L}{3,10}) (?:who|that|which) is (?=(?:howl|bark|roar|growl|meow)ing\\b)',
    ' is ',
  ),
  // Nobody leaves there: that is where they walk.
  rule(
    '\\bthrough (?:(?:the|some|a pile of|piles of) )?(?:autumn|fallen|falling|golden|orange|red|dry|colou?rful) leaves\\b',
    'through the autumn forest',
  ),
  // "My character is called Ilka, she has white hair": that is one person.
  rule(
    `(?<=^|[.!?] )my (?:main )?(?:character|hero|heroine|protagonist|oc|girl|boy|friend)(?:['’]s name)? is (?:called |named )?(?=\\p{Lu}\\p{Ll}+,? (?:and )?s?he )`,
    '',
  ),
  rule('(?<=(?:^|[.!?] )\\p{L}{2,14}),? (?:and )?s?he (?=has |is |wears )', ' '),
  // "My daughter wants to see a unicorn": she isn't in it.
  rule(
    `(?<=^|[.!?] )my (?:little )?${KIN} (?:wants|wishes|would (?:like|love)|loves|asked) to (?:see|watch|have) (?=\\p{L})`,
    '',
  ),
  rule(
    `(?=good|farewell|hello)(?<=\\b(?:kiss|hug)(?:es|s|ed|ing|ging|ged)? (?:\\p{L}{1,12} ){1,3})(?:goodbye|good-?bye|farewell|good ?night|hello)\\b`,
    '',
  ),
  // "He turns round, and she is gone": that happens.
  rule('\\b(s?he|it|(?:the|his|her|my) \\p{L}{3,14}) (?:is|was)(?: suddenly| just)? gone\\b', '$1 vanishes'),
  // "The little mermaid" is one, and not only somebody's daughter.
  rule('\\blittle (?=mer(?:maids?|man|men)\\b)', 'young '),
  // "A fairy and a bee are friends": one sees that by what friends do.
  rule(
    '(?<=\\band (?:an?|the|his|her|my) (?:\\p{L}{2,12} )?\\p{L}{2,14}) (?:are|become|became) (?:best |good |real |close )?friends(?=[.,!?;]|$)',
    ' hug each other',
  ),
  // "Takes a bath": nobody carries it away.
  rule('\\b(?:takes?|taking|has|have|having) (?:an?|his|her|its) (?:\\p{L}+ )?bath\\b', 'is in the bathtub'),
  rule('\\bbath(?:es|ing) in (?:an?|the|his|her|its) (?:bath ?tub|tub|bath)\\b', 'is in the bathtub'),
  // "Un robot who waters flowers": some articles stay as they are at home.
  rule('(?<=^|[ .!?])(?:un|une|el|der|ein) (?=\\p{L}{3,} (?:who|that|which|is|are|and|with|in|on)\\b)', 'a '),
  // "My daughter is six. She runs": there is one.
  rule(
    '(?<=\\b(?:my|our) (?:\\p{L}+ )?\\p{L}+) (?:is|turned|just turned) (?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\d{1,2})(?: years old| today)?(?=[.,!;])',
    ' is young',
  ),
  // "Snowball fight between two postmen", "a duel between a fox and a goose"
  rule(
    '(?<=^|[.!?:] )(?:an? |the )?(?:\\p{L}{3,9} ){0,2}?(snowball|pillow|water balloon|balloon|egg)[- ]fight (?:between|of|with) ([^,.!?]{3,40}?)(?= (?:in|on|at|under|over)\\b|[,.!?]|$)',
    '$2 throw $1s at each other',
  ),
  rule(
    '(?<=^|[.!?:] )(?:an? |the )?(?:\\p{L}{3,9} ){0,2}?(food|cake|mud|water|paint|spaghetti|custard)[- ]fight (?:between|of|with) ([^,.!?]{3,40}?)(?= (?:in|on|at|under|over)\\b|[,.!?]|$)',
    '$2 throw $1 at each other',
  ),
  rule(
    '(?<=^|[.!?:] )(?:an? |the )?(?:\\p{L}{3,9} ){0,2}?(fight|duel|battle|race|kiss|hug|argument|dance)(?: scene)? between ([^,.!?]{3,40}?)(?= (?:in|on|at|under|over)\\b|[,.!?]|$)',
    '$2 $1',
  ),
  // "Laughs so hard that he falls off his chair": he laughs, and then he does.
  rule(
    '(?<=\\p{L}) so (?:hard|high|loud|loudly|much|fast|long|badly|big|strong|strongly|far|bright|quickly)(?: that|,)? (?=(?:the|an?|his|her|its|their|all|everybody|everyone|he|she|it|they|even) \\p{L})',
    '. ',
  ),
  rule(',? (?:again and again|over and over(?: again)?|time and again|and on and on)(?=[ ,.!?]|$)', ''),
  rule(
    ",? (?:and|but|who) (?:only just|just about|barely|nearly does ?n[o'’]t|just) (?:makes?|managed?s?) it(?=[ ,.!?]|$)",
    '',
  ),
  // Whoever isn't alone has somebody behind them.
  rule(
    "(?:and )?(?:sees|notices|reali[sz]es|finds out|discovers|knows) (?:that )?s?he(?:['’]s| is|) ?(?:isn['’]t|not|is not) alone",
    '. A stranger appears behind them',
  ),
  // Whoever jumps into it is gone: that says it.
  rule(
    ",? (?:and|but) (?:the puddle|it)(?: is|[’']s| was| turns out to be) (?:much |far |a lot |way )?deeper than [^.,!]{2,40}(?<=\\bpuddle\\b[^.!?]*)",
    ' and disappears',
  ),
  rule(
    ",? (?:and|but) (?:the \\p{L}{2,12}|it)(?: is|[’']s| was| turns out to be) (?:much |far |a lot |way )?deeper than [^.,!]{2,40}",
    '',
  ),
  rule("\\b(?:can['’]?t|cannot|couldn['’]?t|won['’]?t|doesn['’]?t|don['’]?t) stop (?=\\p{L}+ing\\b)", 'is '),
  rule('\\bplays hide[- ]and[- ]seek\\b', 'hides'),
  rule('\\bplaying hide[- ]and[- ]seek\\b', 'hiding'),
  rule('\\bplay hide[- ]and[- ]seek\\b', 'hide'),
  // "An old man who is fishing, and a big fish jumps": he does nothing else.
  rule(
    '(?<=^|[.!?] |\\b(?:see|of) )((?:an? |the |my )?(?:[\\p{L}-]+ ){1,3})(?:who|that|which) (is|are) (\\p{L}+ing\\b[^,.!?]*), and (?=\\p{L}+ )(?!(?:is|are|then|he|she|it|they)\\b)',
    '$1$2 $3. ',
  ),
  rule('\\b(?:godzilla|kaiju)\\b', 'dinosaur'),
  rule('\\bends up (?=\\p{L}+ing\\b)', 'is '),
  rule('\\bend up (?=\\p{L}+ing\\b)', 'are '),
  rule('\\brival (?=\\p{L}+ )', ''),
  rule('\\b(?:an? |the )?(?:string|chain|plate|bag|box) of (?=sausages|hot ?dogs|fries|donuts|doughnuts)', 'the '),
  // Whoever sells drawings has pictures on paper.
  rule(
    '(?<=\\b(?:sells?|selling|gives?|leaves?|shows?|buys?|hands?)\\b[^.!?]{0,30}) drawings?(?! of| by)\\b',
    ' paintings',
  ),
  // Snow that blows is no blow.
  rule('\\b(snow|sand|wind|smoke|dust) blows (?=(?:out|in|into|over|through|across)\\b)', '$1 comes '),
  // No fire burns at a football match.
  rule(
    '(?<=\\b(?:after|during|before|football|soccer|tennis|boxing|wins?|loses?|whole) (?:the |a |their |his |her )?)match\\b',
    'game',
  ),
  // Those who cheer for a team stand in no corner and blow air.
  rule(
    '(?<=\\b(?:football|soccer|rugby|hockey|baseball|team|biggest|screaming|crying|music|rival|sports) )fans?\\b',
    'supporters',
  ),
  // "A chess game between death and a little girl"
  rule(
    '(?:an? )?(?:chess (?:game|match)|game of chess) between ([^,.!?]{3,40}?) and ([^,.!?]{3,40}?)(?= and (?:he|she|they|it)\\b|[,.!?]|$)',
    '$1 and $2 play chess',
  ),
  rule(
    '(?<=^|[.!?] |\\b(?:with|between|and|against) )death (?=(?:and|plays?|knocks?|sits?|comes|visits|waits|is|wins|loses)\\b)',
    'the grim reaper ',
  ),
  // An elephant's rain is no weather.
  rule('\\bmakes? (?:the |it )?rain with (?:the|his|her|its) (?:nose|trunk)\\b', 'sprays water with his trunk'),
  // Out there it rains, and nobody does that.
  rule(",? (?:while )?(?:it(?:[’']s| is) )?raining (?:outside|hard|heavily|cats and dogs)(?=[,.!]|$)", ' in the rain'),
  // "He throws one back"
  rule(
    '(?<=\\bthrows? an? (snowball|pie|cake|tomato|pillow|water balloon) at [^.!?]{3,40}?),? and (?:he|she|they|it) throws? (?:one|it|another one|another) back',
    ', they throw $1s at each other',
  ),
  rule(
    '\\bthe (?:whole|entire) (street|town|village|neighbou?rhood) (?=(?:has|is having|dances|sings|is dancing|is singing|throws|celebrates|runs|laughs|cheers)\\b)',
    'everyone in the $1 ',
  ),
  // What lies under a tree is a thing.
  rule('(?<=\\btree\\b[^.!?]{0,40}(?:,|\\band) )(?:presents|gifts) (?:under|beneath|around|below) it\\b', 'gifts'),
  rule('\\bpresents (?=under|beneath|around|beside|next to)', 'gifts '),
  // What soup is in is no flower pot.
  rule('(?=pot\\b)(?<=\\b(?:soup|stew|cook\\p{L}*|boil\\p{L}*|stir\\p{L}*)\\b[^.!?]{0,60} )pot\\b', 'cooking pot'),
  // "Two of them sword fighting"
  rule(
    '\\b(sword|knife|stick|axe|spear|lightsab(?:er|re)) ?-?fight(ing|s)?(?= on| in| at| with|[.,!]|$)',
    'fight$2 with $1s',
  ),
  rule('\\barm[- ]wrestl(es?|ing|ed)\\b', 'wrestl$1 at a table'),
  // Whatever everybody does then is another thing that happens.
  rule(
    ',? and (?=(?:suddenly )?(?:everything|everybody|everyone) (?:is|gets|goes|turns|becomes|falls|starts|runs|hides|laughs|cheers|claps)\\b)',
    '. ',
  ),
];

export const withoutIdioms = (wish: string): string => resaid(wish, IDIOMS);
