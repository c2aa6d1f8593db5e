import { OWN, type Row, TO } from './ways';

/** Verbs for what is done with things. */
export const things: readonly Row[] = [
  [
    'open unlock unwrap uncover lift-open',
    { deed: 'howl', after: '(?:his|her|its|their) (?:[\\w-]+ )?(?:mouths?|jaws?|beaks?)(?: wide)?', seen: '' },
    { deed: 'wake', after: '(?:(?:his|her|its|their|both) eyes|(?:one|an) eye\\b)', seen: '' },
    { deed: 'open', after: TO },
    { deed: 'open', seen: '' },
  ],
  [
    'close shut lock slam seal',
    { deed: 'sleep', after: '(?:his|her|its|their) eyes', seen: '', feel: 'asleep' },
    { deed: 'close', after: TO },
    { deed: 'close', seen: '' },
  ],
  [
    'push shove nudge',
    { deed: 'tip', after: 'over', seen: 'and' },
    {
      deed: 'knock',
      after: '([^,.;]{2,60}?) (?:off|down from) ((?:the|an?|his|her) [\\p{L} ]{2,30}?)(?=[,.;]| and |$)',
      seen: 'on $2 beside $1 on $2',
    },
    { deed: 'push', seen: 'and' },
  ],
  [
    'knock kick',
    { deed: 'tip', after: 'over(?= an?| the| his| her)', seen: 'and' },
    {
      deed: 'knock',
      after: '([^,.;]{2,60}?) (?:off|down from) ((?:the|an?|his|her) [\\p{L} ]{2,30}?)(?=[,.;]| and |$)',
      seen: 'on $2 beside $1 on $2',
    },
    { deed: 'tip', after: '((?:an?|the|his|her|its) [^,.;]{2,30}?) over(?! an? | the )', seen: 'and $1' },
    { deed: 'rap', after: 'on|at', seen: 'and' },
    { deed: 'kick', after: TO, seen: 'and' },
    { deed: 'kick' },
  ],
  ['curse bewitch enchant', { deed: 'conjure', after: TO, seen: 'and' }, { deed: 'conjure', seen: '' }],
  ['tip spill upset', { deed: 'tip', after: 'over', seen: 'and' }, { deed: 'tip', seen: 'and' }],
  ['drag tow haul', { deed: 'drag', seen: 'and' }],
  [
    'pull',
    {
      deed: 'raise',
      after: '(?:out )?(?=(?:his|her|an?|the|their) (?:[\\w-]+ )?(?:swords?|daggers?|katana|knife|gun|wand|axe))',
      seen: 'and',
    },
    {
      deed: 'pull',
      after:
        '(?:out )?((?:an?|the|his|her|its|some) [^,.;]{2,50}?) (?:out of|out|from|from inside)(?= an?| the| his| her| its)',
      seen: 'and $1 beside',
    },
    { deed: 'come', after: 'up|in|over' },
    { deed: 'drag', seen: 'and' },
  ],
  [
    'fish reel',
    {
      deed: 'pull',
      after: '(?:out |up |in )?((?:an?|the|his|her|its|some) [^,.;]{2,50}?) (?:out of|out|from)(?= an?| the)',
      seen: 'and $1 beside',
    },
    { deed: 'raise', after: TO, seen: 'and' },
    { seen: 'fishing' },
  ],
  [
    'carry bring deliver fetch rescue save',
    { deed: 'away', after: '(?:it |him |her |them )?away' },
    { deed: 'carry', seen: 'and' },
  ],
  ['catch', { deed: 'burn', after: 'fire' }, { deed: 'catch', seen: 'and' }],
  [
    'throw toss hurl fling cast',
    { deed: 'conjure', after: '(?:an? |the |his |her )?(?:[\\w-]+ )?(?:spells?|magic|curse)', seen: '' },
    {
      deed: 'hurl',
      after:
        '(?=[^,.;]{2,40}? (?:against|through|into (?:the|an?) (?:wall|mirror|window|door|fire|fireplace|campfire|flames|bin|well)|at (?:the|an?) (?:wall|mirror|window|door)|(?:on|to) the (?:floor|ground))\\b)',
      seen: 'and',
    },
    { deed: 'throw', seen: 'and' },
  ],
  ['let', { deed: 'release', after: 'go of', seen: 'and' }, { seen: 'and' }],
  ['release free', { deed: 'release', after: TO, seen: 'and' }],
  [
    'take',
    { deed: 'stroke', after: 'care of', seen: 'and' },
    {
      deed: 'bare',
      after: 'off (?:his|her|their|the) (?:[\\w-]+ )?(helmet|hat|mask|hood|crown|cap)',
      seen: '',
    },
    { deed: 'walk', after: '(?:his|her|its|their|a few) (?:very )?(?:first )?steps', seen: 'walking' },
    { deed: 'rise', after: 'off' },
    {
      deed: 'feel',
      after: '(?:an? )?(?:[\\w-]+ )?(?:photos?|pictures?|selfies?)(?: of)?',
      seen: 'with a camera and',
    },
    { deed: 'eat', after: 'a (?:[\\w-]+ )?(?:sip|bite) (?:of|from)', seen: 'and' },
    {
      deed: 'pull',
      after: '(?:out )?((?:an?|the|his|her|its|some) [^,.;]{2,50}?) (?:out of|out|from)(?= an?| the| his| her| its)',
      seen: 'and $1 beside',
    },
    { deed: 'take', after: TO, seen: 'and' },
  ],
  [
    'remove',
    {
      deed: 'bare',
      after: '(?:his|her|their|the) (?:[\\w-]+ )?(helmet|hat|mask|hood|crown|cap)',
      seen: '',
    },
    { deed: 'raise', seen: 'and' },
  ],
  ['steal grab snatch', { deed: 'take', seen: 'and' }],
  ['pick', { deed: 'raise', after: 'up', seen: 'and' }, { deed: 'raise', seen: 'and' }],
  [
    'raise hold lift show present',
    { deed: 'feel', feel: 'smile', after: 'hands', seen: 'and' },
    {
      deed: 'gesture',
      pose: 'up',
      after: '(?:both )?(?:his|her|their) (?:hands?|arms?|fists?)(?: up| in the air)?',
      seen: '',
    },
    { deed: 'look', after: OWN, seen: '' },
    { deed: 'raise', after: 'up', seen: 'and' },
    { deed: 'raise', after: TO, seen: 'and' },
  ],
  [
    'draw unsheathe brandish',
    {
      deed: 'raise',
      after: '(?=(?:an?|the|his|her|their) (?:[\\w-]+ ){0,3}?(?:swords?|blades?|katanas?|gun|knife|dagger|wand))',
      seen: 'and',
    },
    { deed: 'close', after: 'the curtains?' },
    { deed: 'work', tool: 'pencil', after: TO, seen: 'and' },
    { deed: 'work', tool: 'pencil', seen: '' },
  ],
  ['give hand offer pass', { deed: 'give', after: TO, seen: 'and' }, { deed: 'go' }],
  [
    'put place lay set',
    {
      deed: 'dress',
      after: 'on (?:an?|his|her|their|the) (?:[\\w-]+ )?(helmet|hat|mask|hood|crown|cap)',
      seen: '',
    },
    { deed: 'work', after: 'on(?= )', seen: 'and' },
    { deed: 'place', seen: 'and' },
  ],
  [
    'pour',
    {
      deed: 'pour',
      after: '(?:(?:some|the|hot|cold|steamed|warm|a) )*(milk|cream|wine|champagne|juice) (?:in|into|onto|over|on)',
      seen: 'and a $1 and',
    },
    {
      deed: 'pour',
      after: '(?:[\\w-]+ ){1,4}?(?:in|into|onto|over|on)(?= an?| the| his| her)',
      seen: 'and a teapot and',
    },
    { deed: 'pour', seen: 'and a teapot and' },
  ],
];
