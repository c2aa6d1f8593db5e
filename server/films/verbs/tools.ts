import { type Row, TO } from './ways';

/** Verbs for work, and whatever else hands do. */
export const tools: readonly Row[] = [
  ['water', { deed: 'pour', seen: 'and a wateringcan and' }],
  [
    'blow puff',
    { deed: 'snuff', after: 'out (?:(?:[\\w-]+ ){0,3}candles? (?:on|of) )?', seen: 'and ' },
    { deed: 'away', after: '(?:it |him |her |them )?away' },
    { deed: 'burst', after: 'up' },
    { deed: 'blow', after: '(?:[\\w-]+ ){0,3}bubbles', seen: '' },
    { deed: 'feel', after: '(?:an? |his |her )?kiss(?:es)?', seen: '' },
    { deed: 'blow', after: 'on|at|into', seen: 'and' },
    { deed: 'blow', after: TO, seen: 'and' },
    { deed: 'sway' },
  ],
  ['light ignite', { deed: 'glow', after: 'up' }, { deed: 'light', after: TO, seen: 'and' }],
  [
    'eat drink lick sip nibble munch chew taste devour slurp',
    { deed: 'eat', after: '(?:from|on|at|into)', seen: 'and' },
    { deed: 'eat', after: TO, seen: 'and' },
    { deed: 'eat', after: '(?=\\p{L}+)', seen: 'and' },
    { deed: 'look', seen: '' },
  ],
  ['build', { deed: 'build', seen: 'with' }],
  [
    'make',
    { deed: 'form', after: '(?=an? (?:[\\w-]+ )?(?:heart|star|flower|leaf|swan|smiley)\\b)', seen: 'and' },
    { deed: 'work', after: TO, seen: 'and' },
  ],
  ['hammer forge', { deed: 'work', tool: 'hammer', seen: 'and an anvil and' }],
  [
    'chop cut slice saw split',
    {
      deed: 'stroke',
      tool: 'scissors',
      after: "((?:an?|his|her|the) (?:[\\w-]+ )?[\\w-]+)['’]s hair",
      seen: 'and $1',
    },
    { deed: 'work', tool: 'axe', after: '(?:some |the |an? )?(?:fire)?(?:wood|logs?|trees?)', seen: 'and a stump' },
    { deed: 'work', tool: 'sword', seen: 'and' },
  ],
  [
    'dig',
    {
      deed: 'work',
      tool: 'shovel',
      after: '(?:an? |the |some )?(?:[\\w-]+ )?(?:holes?|grave|pit|tunnel)\\b',
      seen: '',
    },
    { deed: 'work', tool: 'shovel', after: '(?:up |out |for )?(?=(?:an?|the|his|her) )', seen: 'and' },
    { deed: 'work', tool: 'shovel', seen: '' },
  ],
  ['sweep mop rake', { deed: 'work', tool: 'broom', after: TO, seen: 'in' }, { deed: 'work', tool: 'broom', seen: '' }],
  [
    'paint',
    { deed: 'work', tool: 'paintbrush', after: TO, seen: 'and' },
    { deed: 'work', tool: 'paintbrush', seen: '' },
  ],
  [
    'write sign',
    { deed: 'work', tool: 'pen', after: TO, seen: 'and' },
    { deed: 'work', tool: 'pen', seen: 'and a letter' },
  ],
  [
    'stir mix brew cook whisk fry',
    { deed: 'work', tool: 'spoon', after: TO, seen: 'and' },
    { deed: 'work', tool: 'spoon', after: '(?=\\p{L})', seen: 'and' },
    { deed: 'work', tool: 'spoon', seen: 'and a bowl' },
  ],
  ['flip', { deed: 'flip', seen: 'and' }],
  ['plant', { deed: 'place', seen: 'and' }],
  [
    'fix repair clean wash polish examine decorate sew type wrap peel fold inspect check pack carve sculpt wipe scrub iron feel press assemble mend',
    { deed: 'work', after: TO, seen: 'and' },
    { deed: 'work' },
  ],
  ['read', { seen: 'sitting with', after: TO }, { seen: 'sitting with a book' }],
  [
    'play',
    {
      seen: 'playing',
      after:
        '(?=(?:the |an? |his |her )?(?:[\\w-]+ )?(?:guitar|piano|violin|drums?|flute|cello|saxophone|trumpet|accordion|harp))',
      deed: 'perform',
    },
    { deed: 'kick', after: 'football|soccer', seen: 'and a football' },
    { deed: 'catch', after: '(?:tennis|basketball|ball|catch)', seen: 'and a ball' },
    { deed: 'go', after: 'with', seen: 'and' },
    { deed: 'jump', seen: '' },
  ],
  [
    'shoot fire',
    {
      deed: 'shoot',
      after: '(?:an? |the |his |her )?(?:[\\w-]+ )?(?:arrows?|bow)(?: at| into)?',
      seen: 'and a bowandarrow',
    },
    { deed: 'shoot', seen: '' },
  ],
  [
    'hit strike slap punch',
    { deed: 'kick', after: '(?:an?|the|his|her) (?:[\\w-]+ )?(?:ball|golf ball)', seen: 'and a ball' },
    { deed: 'fight', after: TO, seen: 'and' },
    { deed: 'burst' },
  ],
  [
    'hide duck crouch cower',
    { deed: 'gesture', pose: 'rest', feel: 'fear', after: 'under|behind|in|from', seen: 'and' },
    { deed: 'gesture', pose: 'rest', feel: 'fear', seen: '' },
  ],
  ['juggle', { deed: 'throw', seen: 'and' }],
  ['dunk bowl serve pass-over', { deed: 'throw', after: TO, seen: 'and' }, { deed: 'jump' }],
  ['exercise train workout squat', { deed: 'jump', seen: '' }],
  ['marry', { deed: 'hug', seen: 'and' }],
  [
    'photograph record scroll text phone aim',
    { deed: 'work', after: TO, seen: 'with a phone and' },
    { deed: 'raise', seen: 'and a phone' },
  ],
  ['bake grill roast', { deed: 'work', after: TO, seen: 'and' }, { deed: 'work', tool: 'spoon', seen: 'and a bowl' }],
  [
    'toast clink',
    {
      deed: 'raise',
      after: '(?:their |the |some )?(?:[\\w-]+ )?(?:glasses|mugs|beers|cups)',
      seen: 'and a glass of wine',
    },
    { deed: 'raise', seen: 'and a glass of wine' },
  ],
  ['bite', { deed: 'fight', after: TO, seen: 'and' }],
  [
    'conjure',
    {
      deed: 'conjure',
      after:
        '(?:an? |the )?(?:ball of (?:fire|light)|fireballs?|flames?|fire|light|lightning|magic)(?: in (?:his|her|their) hands?)?',
      seen: '',
    },
    { deed: 'conjure', after: TO, seen: 'and' },
  ],
  [
    'start begin run-in',
    {
      deed: 'go',
      after: '(?:an?|the|their|his|her) (?:[\\w-]+ )?(?:marathon|race|run|journey|adventure)',
      seen: 'running',
    },
  ],
  ['teach help', { seen: 'and' }],
  ['summon', { deed: 'conjure', after: TO, seen: 'and' }],
  ['crown', { deed: 'dress', after: '(?:the |a |an )', seen: 'and the ' }],
  ['stab slash', { deed: 'fight', after: TO, seen: 'and' }],
  ['purr', { seen: '' }],
  ['knit crochet', { deed: 'work', after: TO, seen: '' }, { deed: 'work', seen: '' }],
  ['sniff lick scratch peck graze', { deed: 'eat', after: TO, seen: 'and' }, { deed: 'look', seen: '' }],
  ['wear', { seen: 'wearing' }],
  ['use', { seen: 'with' }],
];
