/** What everybody understands, and a reader who goes word by word doesn't: "right behind her" is no right turn. */

const RIDDEN = [
  ['motor ?(?:bike|cycle)s', 'motorcycle'],
  ['horses|horseback', 'horse'],
  ['(?:bi)?cycles|bikes', 'bicycle'],
  ['scooters', 'scooter'],
  ['snowboards', 'snowboard'],
  ['skateboards', 'skateboard'],
] as const;

const HEADS =
  '(?:every (?:single )?head turns?|all (?:the )?heads turn|(?<=and )heads turn|every(?:body|one) turns (?:around|round|their heads?))(?: (?:to|towards|after|at) (?:her|him))?(?= ?(?:$|[,.;!]| (?:and|as|in)\\b))';

export const MISHEARD: readonly (readonly [RegExp, string])[] = [
  [
    /\bright (?=(?:next to|beside|behind|above|below|over|under|in front of|past|between|at the (?:edge|end|back)|in the middle)\b)(?<!\b(?:turns?|turning|the|to|from|left|and) right )/giu,
    '',
  ],
  [/\bfar (?=(?:behind|below) (?:him|her|them|it|us|me)\b)/giu, ''],
  [/\bjelly fish\b/giu, 'jellyfish'],
  // "Balloons going up behind him": up, and not up to him.
  [/\bgo(?:es)? up (?=(?:behind|around|above|beside) )/giu, 'rise '],
  [/\bgoing up (?=(?:behind|around|above|beside) )/giu, 'rising '],
  // Ash looks like snow, and whatever falls like snow falls.
  [
    /\bash(?:es)? (?:is |are )?(?:slowly )?(?:fall(?:s|ing)?|drift(?:s|ing)?|com(?:es?|ing) down|rain(?:s|ing)?)(?: down)?(?: (?:like|as) (?:grey |gray )?(?:snow|rain))?\b/giu,
    'snow falling',
  ],
  [/\b(fall(?:s|ing)?) (?:down )?like (?:snow|rain)(?:flakes|drops)?\b/giu, '$1'],
  [/\b(\p{L}{3,12}s) (?:are )?rain(?:ing)? down\b/giu, '$1 fall from the sky'],
  [/\bgo(es|ing)? (red|green|blue|white|pink|purple|yellow)(?= ?(?:$|[,.;!]| (?:and|as|then)\b))/giu, 'turn$1 $2'],
  [/\bturnes (?=\p{L})/giu, 'turns '],
  // The bow of a ship has no arrow.
  [
    /\b(?:the|its) (?:bow|stern|prow) of (?=(?:an?|the|his|her) (?:[\p{L}-]{2,12} )?(?:\p{L}{0,8}ship|boat|frigate|galleon|yacht|ferry)\b)/giu,
    '',
  ],
  [
    / (?:over|across|against|onto) (?:the|its|her) (?:bow|stern|prow)\b(?<=\b(?:\p{L}{0,8}ship|boat|frigate|galleon|yacht|vessel|ferry)\b[^.]{0,120})/giu,
    '',
  ],
  // "She jumps over a fence with her pony": on its back.
  [
    /^(\W{0,3}(?:[\p{L}-]{1,12} ){1,4}?)((?:is )?(?:jump|leap|gallop|canter|trott?|rac)(?:e?s|ing) [^,.;]{0,50}?) with (my|his|her|their|an?) ((?:[\p{L}-]{2,12} )?(?:pony|horse|stallion|mare))\b/giu,
    '$1on $3 $4 $2',
  ],
  // Whatever they row is their boat.
  [
    /\b((?:row|paddl|sail)(?:e?s|ing) [^,.;]{0,40}?)in (an?|the|their|his|her) (?:[\p{L}-]{2,12} )?(?:walnut shell|nutshell|shell|teacup|bathtub|shoe|bucket|leaf|barrel|tub)\b/giu,
    '$1in $2 small boat',
  ],
  // These stand in a garden, whoever eats there.
  [/\bbird ?(?:table|feeder|house)\b/giu, 'table in the garden'],
  ...RIDDEN.map(([said, one]): readonly [RegExp, string] => [
    new RegExp(`\\b(?:an? )?(?:(?:wild|fast|high[- ]speed) )?chase on (?:${said})\\b`, 'giu'),
    `a man on a ${one} chases a woman on a ${one}`,
  ]),
  [
    new RegExp(`\\b${HEADS}(?<=\\b(?:she|her|woman|girl|lady|queen|bride|princess|actress|witch)\\b.{0,200})`, 'giu'),
    'people look at her',
  ],
  [new RegExp(`\\b${HEADS}(?<=\\b(?:he|his|him|an?|the) .{0,200})`, 'giu'), 'people look at him'],
  [
    /\b(rocking ?chair|swing|cradle) (?:is )?(?:slowly |gently )?mov(es|ing)(?: back and forth)?(?: (?:all )?(?:on its own|by itself|alone))?\b/giu,
    '$1 rock$2',
  ],
  [/\brockes\b/giu, 'rocks'],
  // The camera is in there with them.
  [
    /^(\W{0,3})(?:an? )?underwater (?:shot|footage|view|scene|camera|video)(?: of)?[,:]? (.{3,300}?)([.!]?)$/giu,
    '$1under water, $2$3',
  ],
];
