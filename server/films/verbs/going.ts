/*
 * Pairs verbs of movement with the deeds they can stand for, as plain data that the verb index
 * compiles and searches. Each row opens with a space-separated verb list, then ways tried in
 * order: after is regex source for the words behind the verb, and a way without it accepts
 * whatever is left. Rows sharing a verb add up from top to bottom, so order carries meaning: "dive
 * into the clouds" stops at the flying way, while "dive into the lake" falls through to the deed
 * dive. A catch-all therefore belongs behind its verb's narrower ways, or they can't be reached.
 */
import { EARTH, MOOD, OWN, type Row, TO } from './ways';

/**
 * Needs a determiner, then at most two words before the noun: "a dark old cave" fits, "a very dark
 * old cave" doesn't. The closing \b keeps "den" from matching the start of "dental". All groups
 * here are non-capturing, so splicing this into a longer pattern leaves its $1 alone, whereas ROOM
 * captures its whole phrase for "in $1". The walking row puts a preposition in front, so "climb
 * out of the cave" fails the enter way and lands on exit; the separate enter row uses it bare, for
 * "enter the cave".
 */
const CAVE = '(?:an?|the|his|her|its|their) (?:[\\w-]+ ){0,2}?(?:caves?|caverns?|tunnels?|mine|grotto|den)\\b';
/** Seen from inside: whoever goes in there comes in. */
const ROOM =
  '((?:an?|the|his|her|their) (?:[\\w-]+ ){0,2}?(?:bar|pub|tavern|inn|room|kitchen|bedroom|bathroom|office|cafe|café|restaurant|shop|store|library|classroom|hall|saloon|diner|gym|museum|church|house|cottage|castle|forest|woods|jungle)\\b)';

/** Verbs for whoever is on the way. */
export const going: readonly Row[] = [
  [
    'walk stroll wander march hike crawl creep sneak stride step run rush go come get climb enter emerge fly drive ride jump look peek trot',
    {
      deed: 'enter',
      after: `(?:(?:back|deep|deeper|right|straight|slowly) )?(?:in|in ?to|inside) ${CAVE}`,
      seen: 'in the mountains',
    },
    { deed: 'exit', after: `(?:\\w+ )?(?:out of|out|from|from inside) ${CAVE}`, seen: 'in the mountains' },
    {
      deed: 'alight',
      after:
        '(?:\\w+ )?(?:out of|out|from inside) (?:(?:an?|the|his|her|their|its) )?(?:[\\w-]+ )?(?:(?:school|house|home|building|office|hospital|shop|store|restaurant|hotel|bar|pub)|(castle|church|hut|cottage|tent|barn|tower))\\b',
      seen: 'and a house $1',
    },
    {
      deed: 'alight',
      after:
        '(?:out of|off|from) (?:an?|the|his|her|their) (?:[\\w-]+ )?(taxi|cab|car|bus|truck|van|train|tram|limousine|spaceship|ufo|rocket|helicopter|plane|airplane|carriage|boat|ship|submarine)\\b(?= and|[.,;]|$| in| on| at)',
      seen: 'and a $1',
    },
    {
      deed: 'board',
      after:
        '(?:in|into|on|onto|aboard) (?:an?|the|his|her|their) (?:[\\w-]+ )?(taxi|cab|car|bus|truck|van|train|tram|limousine|spaceship|ufo|rocket|helicopter|plane|airplane|carriage|boat|ship|submarine|airballoon)\\b(?= and|[.,;]|$| in| on| at)',
      seen: 'and a $1',
    },
    { deed: 'alight', after: '(?:out|off)(?: of (?:it|there|the ship))?(?=[.,;]|$| and)', seen: '' },
    { deed: 'come', after: `(?:in|in ?to|inside) ${ROOM}`, seen: 'in $1' },
    { deed: 'stomp', after: '(?:in|in ?to|on|onto|through) (?:(?:an?|the|some) )?(?:[\\w-]+ )?puddles?', seen: '' },
  ],
  [
    'walk lead guide escort stroll wander march waddle hike crawl creep sneak tiptoe trudge pace stride limp shuffle roam tread stalk prowl wade step',
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'walk', after: TO, seen: 'walking with' },
    { deed: 'walk', seen: 'walking' },
  ],
  [
    'charge lunge storm',
    { deed: 'charge', after: '(?:at|towards?|into|against)(?= an?| the| his| her| each)', seen: 'and' },
  ],
  [
    'run jog sprint flee rush dash gallop trot charge hurry bolt race scurry',
    { deed: 'away', after: 'off|away', seen: 'running' },
    { deed: 'chase', after: '(?:after|behind)(?= an?| the| his| her)', seen: 'running and' },
    { deed: 'charge', after: '(?:at|towards?|into) each other', seen: '' },
    { deed: 'go', seen: 'running' },
  ],
  [
    'chase pursue hunt follow',
    { deed: 'spin', after: '(?:its|his|her) (?:own )?tail', seen: '' },
    { deed: 'chase', after: TO, seen: 'running and' },
  ],
  [
    'fly soar glide flutter hover swoop flit',
    {
      deed: 'release',
      after: '(?=(?:an?|the|his|her|their) (?:[\\w-]+ )?(?:kites?|balloons?|paper planes?))',
      seen: 'and',
    },
    { deed: 'away', after: 'off|away', seen: 'flying' },
    { deed: 'go', seen: 'flying' },
  ],
  [
    'drive ride cycle steer row paddle',
    { deed: 'away', after: 'off|away', seen: 'driving' },
    { deed: 'go', after: TO, seen: 'riding' },
    { deed: 'go' },
  ],
  [
    'speed zoom cruise roll travel commute sail drift pass rumble',
    { deed: 'away', after: 'off|away' },
    { deed: 'push', after: TO },
    { deed: 'go' },
  ],
  ['move search patrol circle orbit', { deed: 'go', seen: '' }],
  ['slither wriggle swerve slide-by parade ramble kayak canoe', { deed: 'go', seen: '' }],
  ['parachute skydive', { deed: 'land', seen: 'with a parachute' }],
  ['surf', { deed: 'go', seen: 'surfing' }],
  ['ski snowboard', { deed: 'go', seen: 'on a snowboard' }],
  ['skateboard skate', { deed: 'go', seen: 'on a skateboard' }],
  ['sled sledge toboggan', { deed: 'go', seen: 'on a sled' }],
  [
    'dive',
    {
      deed: 'go',
      after: '(?:down )?(?:in)?to (?:the |some |a )?(?:\\w+ )?(?:clouds?|sky|valley|fog|mist|space)',
      seen: 'flying',
    },
  ],
  ['swim dive snorkel', { deed: 'dive', after: 'into|off|from', seen: 'in' }, { deed: 'swim', seen: 'swimming' }],
  ['cross', { deed: 'go', after: 'each other', seen: '' }, { deed: 'go', seen: 'on' }],
  [
    'climb scale',
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'onto', after: 'onto|on to|on top of|up on', seen: 'and' },
    { deed: 'over', after: 'over', seen: 'and' },
    { deed: 'scale', after: TO },
    { deed: 'scale', after: 'up|down|out of|out|over|into' },
  ],
  ['enter', { deed: 'enter', after: CAVE, seen: 'in the mountains' }],
  ['arrive enter', { deed: 'come', seen: 'in' }],
  [
    'come',
    { deed: 'dance', after: '(?:back )?(?:to life|alive)', seen: '' },
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'climb', after: 'up' },
    { deed: 'land', after: 'down' },
    { deed: 'turn', after: 'back' },
    { deed: 'come', after: 'out of|out|in|into|by|home|along|to', seen: 'in' },
    { deed: 'come' },
  ],
  ['leave depart exit', { deed: 'away', after: TO, seen: 'in' }, { deed: 'away' }],
  [
    'go',
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'vanish', after: 'out' },
    { deed: 'away', after: 'away|off' },
    { deed: 'go' },
  ],
  [
    'approach',
    { deed: 'approach', after: 'us|the camera|the viewer', seen: '' },
    { deed: 'go', after: TO, seen: 'walking and' },
  ],
  ['escape', { deed: 'away' }],
  ['stop halt pause', { deed: 'stop' }],
  [
    'turn',
    { deed: 'look', after: OWN, seen: '' },
    { deed: 'light', after: 'on (?=an?|the|his|her)', seen: 'and' },
    { deed: 'become', after: 'into', seen: 'and' },
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'glow', after: 'on' },
    { deed: 'turn', after: 'back|a?round|towards? (?:us|me|the camera)|to (?:us|the camera)', seen: '' },
    { deed: 'turn' },
  ],
  [
    'spin twirl pirouette whirl rotate',
    { deed: 'build', after: '(?:an?|its|the|her) (?:\\w+ )?web', seen: 'with a spiderweb' },
    { deed: 'spin', after: 'a?round', seen: '' },
    { deed: 'spin', seen: '' },
  ],
  [
    'jump leap hop bound spring pounce vault',
    { deed: 'over', after: '(?:up )?(?:and )?over', seen: 'and' },
    {
      deed: 'onto',
      after: `(?:up )?on (?=(?:an?|the|his|her|its|my) (?:[\\w-]+ ){0,2}?(?:table|desk|sofa|couch|bed|chair|armchair|bench|shelf|counter|box|fence|wall|roof|rock|piano|car|barrel|stool|dresser)\\b)`,
      seen: 'and',
    },
    { deed: 'dive', after: 'into (?=(?:the|a) (?:[\\w-]+ )?(?:water|sea|lake|river|pool|ocean|pond))', seen: 'in' },
    {
      deed: 'onto',
      after:
        '(?:down |up |off )?(?:from ((?:an?|the|his|her|its) [^,.;]{2,30}?))? ?(?:onto|on to|on top of|up on|into)',
      seen: 'and $1 and',
    },
    {
      deed: 'breach',
      after: 'out of (?=(?:the|a) (?:[\\w-]+ )?(?:water|sea|ocean|lake|river|waves|pond))',
      seen: 'in',
    },
    { deed: 'off', after: 'out of', seen: 'and' },
    { deed: 'off', after: '(?:down )?(?:off|from)(?= )', seen: 'and' },
    { deed: 'jump', seen: '' },
  ],
  ['bounce skip', { deed: 'jump', seen: '' }],
  ['breach', { deed: 'breach', seen: '' }],
  [
    'fall drop tumble slip trip stumble topple collapse faint plunge crumble',
    { deed: 'sleep', after: 'asleep', seen: '', feel: 'asleep' },
    { deed: 'release', after: TO, seen: 'and' },
    {
      deed: 'dive',
      after: '(?:down )?in(?:to)? (?=(?:the|an?) (?:[\\w-]+ )?(?:water|sea|lake|river|pool|ocean|pond)\\b)',
      seen: 'in',
    },
    { deed: 'fall', after: 'over|down|off|onto|into|on', seen: 'on' },
    { deed: 'fall' },
  ],
  [
    'slide skid',
    { deed: 'slide', after: 'into|down|across|over|along|off|away|past|towards?', seen: 'on' },
    { deed: 'slide' },
  ],
  [
    'land touch',
    { deed: 'land', after: 'on|in|at|near|before|beside|next|softly|gently|down(?: on)?', seen: 'on' },
    { deed: 'work', after: TO },
    { deed: 'land' },
  ],
  [
    'rise ascend',
    { deed: 'rise', after: 'into (?:the )?(?:space|sky|air)', seen: '' },
    { deed: 'rise', after: 'into', seen: 'in' },
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'climb' },
  ],
  ['launch', { deed: 'rise', after: 'into (?:the )?(?:space|sky|air)', seen: '' }, { deed: 'rise', seen: '' }],
  [
    'float levitate',
    { deed: 'away', after: '(?:slowly |gently )?(?:away|off) from', seen: 'and' },
    { deed: 'away', after: '(?:slowly |gently )?(?:away|off)', seen: 'in' },
    { deed: 'climb', after: '(?:slowly |gently )?(?:up|above|high|higher|from|into)', seen: '' },
    { deed: 'go', after: '(?=down|along|across|past)', seen: '' },
    { deed: 'hover', seen: 'floating' },
  ],
  ['sink drown descend', { deed: 'sink', seen: '' }],
  ['rock cradle', { deed: 'work', after: TO, seen: 'and' }],
  ['swing sway rock', { deed: 'wield', after: '(?=an? |the |his |her )', seen: 'and' }, { deed: 'sway', seen: '' }],
];
