import type { Person } from './lib/face';
import { hairColour, person } from './lib/face';
import { portrait } from './lib/likeness';
import type { Hour } from './lib/scene';
import { hours } from './lib/scene';

/** Who one may be in a story before one has chosen a face. */
const people: { [name: string]: [Person, Hour] } = {
  'girl-1': [
    {
      seed: 11,
      skin: '#F7D5C6',
      eyes: '#4A8FD0',
      hair: { fringe: 'curtain', length: 'long', texture: 'wavy', colour: hairColour('#B5542F') },
      clothes: { outfit: 'cloak', colour: '#1F4A5E', trim: '#F2C27A' },
      wears: ['freckles', 'flower'],
      mood: 'warm',
    },
    hours.dusk,
  ],
  'girl-2': [
    {
      seed: 22,
      skin: '#8F5A44',
      eyes: '#E0A63A',
      hair: { fringe: 'parted', length: 'neck', texture: 'curly', colour: hairColour('#33222F') },
      clothes: { outfit: 'robe', colour: '#7A1F56', trim: '#F2B46B' },
      wears: ['earrings'],
      mood: { smile: 0.5, turn: -0.35, tilt: -3, blush: 0.25 },
    },
    hours.midnight,
  ],
  'girl-3': [
    {
      seed: 33,
      skin: '#F3D9CF',
      eyes: '#5FA883',
      hair: { fringe: 'bangs', length: 'shoulder', colour: hairColour('#2C2840') },
      clothes: { outfit: 'armour', colour: '#4A3A9E', trim: '#E8C07A' },
      wears: ['circlet'],
      mood: { smile: 0.25, worry: -0.3, turn: 0.3 },
    },
    hours.ocean,
  ],
  'guy-1': [
    {
      seed: 44,
      skin: '#EDC3A6',
      eyes: '#5B8F4E',
      hair: { fringe: 'swept', length: 'cropped', colour: hairColour('#6E4326') },
      clothes: { outfit: 'coat', colour: '#27365E', trim: '#C9A56B' },
      build: 0.85,
      wears: ['stubble'],
      mood: { smile: 0.55, aside: 0.2, turn: 0.3, tilt: 2 },
    },
    hours.forest,
  ],
  'guy-2': [
    {
      seed: 55,
      skin: '#A86F50',
      eyes: '#C98A3A',
      hair: { fringe: 'wild', length: 'cropped', colour: hairColour('#2B2231') },
      clothes: { outfit: 'tunic', colour: '#8A3A2A', trim: '#F0C878' },
      build: 0.8,
      wears: ['scar'],
      mood: { smile: 0.7, squint: 0.25, turn: -0.3 },
    },
    hours.ember,
  ],
  'guy-3': [
    {
      seed: 66,
      skin: '#F2D6CC',
      eyes: '#7A6FE0',
      hair: { fringe: 'parted', length: 'shoulder', colour: hairColour('#C9C4DC') },
      clothes: { outfit: 'uniform', colour: '#2A1F5E', trim: '#D9B0FF' },
      build: 0.6,
      wears: ['glasses'],
      mood: { smile: 0.15, open: 0.85, turn: 0.35 },
    },
    hours.frost,
  ],
};

export const strangers = Object.entries(people).map(([name, [who, hour]]) => ({
  name,
  draw: () => portrait(who, { hour }),
}));

/** One of them, as an example of whom one may create. */
export const muse = () => person(people['girl-1']![0]);
