/**
 * What is said in several words of where something is, what it is made of and who is there, in those that the reader
 * knows: a flower behind an ear is worn, and twin tails are no twins.
 */
const SAYINGS: [RegExp, string][] = [
  [
    /\b(?:an? |the )?(?:[\w-]+ )?(?:flower|rose|daisy|tulip|lily|blossom|hibiscus|poppy)s? (?:tucked |stuck |worn )?(?:behind|over|in) (?:her|his|their|one|an|the) (?:left |right )?(?:ears?|hair)\b/gi,
    'a hairflower',
  ],
  [/\b(?:twin ?tails|bunches(?= (?:and|in her hair)\b)|two (?:braids|plaits|ponytails))\b/gi, 'pigtails'],
  [/\bsharing (?=(?:an?|one|the) (?:[\w-]+ )?umbrella\b)/gi, 'under '],
  [/\bsharing (?=(?:an?|the|some|one|their) )/gi, 'holding '],
  [/\b(?:stone|brick|old|medieval|roman) bridge\b/gi, 'viaduct'],
  [
    /\b(?:(?:log|wooden) (?:house|cottage|hut)|(?:house|cottage|hut) (?:made |built )?(?:out )?of (?:wood|logs))\b/gi,
    'cabin',
  ],
  [/\brising (?:from|out of) (?:the |its |his |her )?(?:ashes|flames|fire)\b/gi, 'flying over a campfire'],
  [/\b(?:vs\.?|versus)(?= )/gi, 'fighting'],
  // Whoever is in a house is seen inside.
  [
    /(?<=\b(?:\w+ing|wom[ae]n|m[ae]n|witch|wizard|girl|boy|family|couple|hermit|grand\w+)\b[^,.;]{0,60})\b(?:in|inside) (?:an?|the|his|her|their|my|our) (?:[\w-]+ )?(?:cabin|hut|cottage|house|home|shack)(?= *(?:$|[,.]| (?:at|while|on|by)\b))/gi,
    'in a livingroom',
  ],
  [/\b(?:tunnel|avenue|alley|archway) of (?:\w+ )?trees\b/gi, 'forest'],
  [
    /\b(cat|kitten|dog|puppy|bird|parrot|rabbit|fox)(?= [^,.;]{0,12}\b(?:looking|gazing|staring|watching)\b[^,.;]{0,24}\bwindow\b)[^,.;]*?\bwindow\b/gi,
    '$1 sitting on a windowsill',
  ],
  [/\b(?:an? )?tea party (?:with|of|between) /gi, 'a teapot and a cup, '],
  [/\b(tree\b[^.;]*?)\bon (?:the|its) branches\b/gi, '$1on the tree'],
  [
    /\b(?:floating|flying) (castle|palace|city|village|temple|forest)s?\b(?:,? (?:above|in|over) the (?:clouds|sky))?/gi,
    '$1 on a cloud',
  ],
  [
    /\b(bat|owl|dragon|cat|dog|fox|wolf|bear|rabbit|frog|bird|raven|robot|mouse|parrot) (?:friend|buddy|companion|sidekick)(s?)\b/gi,
    '$1$2',
  ],
  [/\brope bridges?\b/gi, 'ropebridge'],
  [/\b(?:feast|banquet)\b/gi, 'table with a pie, a bread and a wine'],
  [/\bwaiting for (?:the|a|his|her|their) (?:last |next |night )?train\b/gi, 'waiting at the station'],
  [/\b(?:town|village|city|market) square\b|\bplaza\b/gi, 'market'],
  // What a thing is made of stands beside nothing.
  [
    /\b(house|cottage|cabin|tower|bridge|wall|castle|church|hut|barn|table|bench|chair|door|chest|bowl) (?:(?:made|built) (?:out )?)?(?:in|of|from) (?:old |grey |rough )?(?:stones?|rocks?|wood|bricks?|marble|iron|metal)\b/gi,
    '$1',
  ],
  [/\b(?:stone|brick|wooden|marble) (?=(?:house|cottage|cabin|tower|bridge|wall|castle|church|hut|barn)s?\b)/gi, ''],
  [
    /\b(ice ?creams?|cakes?|milkshakes?|donuts?|lemonade|jam) (?:(?:with|of|at|in) )?(?:(?:the|an?|some) )?(?:strawberr(?:y|ies)|raspberr(?:y|ies))(?: flavou?r)?\b/gi,
    'pink $1',
  ],
  // Everybody is a crowd, and nobody in it stands in front.
  [
    /\b(?:lots of|a lot of|many|loads of|crowds? of|full of|plenty of) (?:people|folks?|customers|visitors)\b/gi,
    'crowded',
  ],
  [/\b(?:piles?|stacks?|heaps?) of (?:old |thick |dusty )?books\b/gi, 'bookstack'],
  [
    /\b(?:on|in|at) (?:an? |the )?(?:train|railway carriage|train window|compartment)(?= *(?:$|[,.]))/gi,
    'at the station',
  ],
  [/\b(?:japanese )?(?:wood ?block(?: print)?|ukiyo-?e)s?(?: style)?\b/gi, 'woodblock'],
  [/\b(?:wild ?)?boar(s?)\b/gi, 'brown pig$1'],
  [
    /\b(?:train |railway )?stations? (?=(?:in|on|at) (?:the |an? )?(?:[\w-]+ )?(?:desert|forest|mountains?|snow|countryside|prairie|fields?|jungle|beach|tundra)\b)/gi,
    'busstop ',
  ],
  // Beside what hangs there, whoever teaches is indoors.
  [
    /\b(?:in front of|before|at|near|beside|next to) (?:an? |the )?(?:[\w-]+ )?(?:black|chalk|white)board\b/gi,
    'in the classroom',
  ],
  [/\b(?:in front of|before) (?:an? |the |her |his )?class(?: of)?\b/gi, 'in the classroom with three'],
  [/\bto (?:an? |the |her |his )?class of (?=\w)/gi, 'with three '],
  [/\b(?:für|para|pour|for) (?:unser\w*|mein\w*|nuestr[oa]|mi|notre|mon|ma) /gi, 'for our '],
  [/\bau bord de|at bord of\b/gi, 'by'],
  // Whose jumper it is like is nobody there.
  [
    /\b(?:fisherman|sailor|farmer|pilot|biker|lumberjack)(?:['’]s)? (?=(?:sweater|jumper|pullover|jacket|coat|cap|hat|shirt)\b)/gi,
    '',
  ],
  [/\b(?:huge |old |haunted |grand )?mansions?\b/gi, 'mansion'],
];

export const related = (wish: string) =>
  SAYINGS.reduce(
    (text, [words, instead]) =>
      text.replace(words, (...found) => instead.replace(/\$(\d)/g, (_, i) => found[Number(i)] ?? '')),
    wish,
  );
