import { EARTH, MOOD, OWN, type Row, TO } from './ways';

/** Verbs for what happens to things and to the land. */
export const lands: readonly Row[] = [
  [
    'grow bloom blossom sprout expand',
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'become', after: '(?:up )?(?:in)?to', seen: 'and' },
    { deed: 'grow', after: 'bigger|larger|huge|taller|up', seen: '' },
    { deed: 'grow', seen: '' },
  ],
  [
    'transform change morph',
    { deed: 'feel', after: MOOD, seen: '' },
    { deed: 'become', after: '(?:in)?to', seen: 'and' },
    { deed: 'glow' },
  ],
  ['become', { deed: 'feel', after: MOOD, seen: '' }, { deed: 'become', after: TO, seen: 'and' }, {}],
  [
    'burn blaze smoulder',
    { deed: 'fire', after: '(?:down )?(?=(?:an?|the|his|her) )', seen: 'in' },
    { deed: 'burn', after: 'down', seen: '' },
    { deed: 'burn', seen: '' },
  ],
  [
    'explode erupt burst detonate pop',
    { deed: 'emerge', after: EARTH, seen: 'and' },
    { deed: 'burst', after: '(?:in)?to flames', seen: '' },
    { deed: 'burst', seen: '' },
  ],
  ['break', { deed: 'emerge', after: EARTH, seen: 'and' }, { deed: 'shake', after: 'down(?! an? | the )', seen: '' }],
  [
    'break shatter crack destroy demolish wreck smash crush ruin',
    { deed: 'break', after: TO, seen: 'and' },
    { deed: 'break', seen: '' },
  ],
  ['get feel seem', { deed: 'feel', after: MOOD, seen: '' }, { seen: 'and' }],
  ['melt', { deed: 'melt', after: 'away', seen: '' }, { deed: 'melt', seen: '' }],
  ['glare', { deed: 'glare', seen: '' }],
  [
    'glow shine flicker twinkle flash sparkle glitter blink',
    { deed: 'glow', after: 'up', seen: '' },
    { deed: 'glow', seen: '' },
  ],
  ['die perish', { deed: 'fall', seen: '' }],
  ['win', { deed: 'cheer', seen: '' }],
  ['crash', { deed: 'surge', after: 'against|onto?|over|into', seen: 'and' }, { deed: 'surge', seen: '' }],
  ['shatter', { deed: 'break', seen: '' }],
  ['flow ripple trickle', { seen: '' }],
  ['steam boil simmer', { deed: 'steam', seen: '' }],
  ['tick ring beat', { deed: 'flap', after: OWN, seen: '' }, { deed: 'shake', seen: '' }],
];
