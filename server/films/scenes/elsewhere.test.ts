/*
 * Runs wishes of one sentence through scenesIn and checks how many scenes come out, where each is
 * set and which deeds are done there. The table holds wishes that are parted as well as some that
 * stay in one place, and the last test looks at the sweep of the camera instead.
 */
import { scenesIn } from '.';

/**
 * A scene without beats would end in a space, which trim takes away, so a beach where nothing is
 * done reads "beach:".
 */
const told = (wish: string) =>
  scenesIn(wish, 2)!.map(({ setting, beats }) => `${setting}: ${beats.map(({ deed }) => deed).join(' ')}`.trim());

test.each<[string, string[]]>([
  [
    'a girl writes a letter, puts it in a bottle and throws it into the sea',
    ['livingroom: work place', 'beach: throw'],
  ],
  ['a man drops his phone and runs out of the house', ['livingroom: drop', 'street: exit']],
  ['a monk walks into a church and lights a candle', ['village: enter', 'hall: kindle']],
  ['a boy gets on his bike, rides to the beach and jumps into the water', ['road: mount leave', 'beach: dive']],
  ['a man falls asleep at his desk and dreams of a beach', ['livingroom: work feel', 'beach:']],
  ['he plants a seed, it grows, his granddaughter sits under it', ['meadow: place grow', 'meadow:']],
  // Nobody of them has to do with the others.
  [
    'an army marches, a dragon roars, the hero raises his sword',
    ['meadow: go', 'mountains, dusk: howl', 'meadow: wield'],
  ],
  ['a man gets in his car, drives to the office and falls asleep at his desk', ['road: leave', 'office: work feel']],
  // These go on where they are.
  ['a queen takes off her crown and throws it into the fire', ['forest, dusk: doff throw']],
  ['a girl runs through a forest while a wolf chases her', ['forest: chase']],
])('what goes on elsewhere is another picture: %s', (wish, scenes) => expect(told(wish)).toEqual(scenes));

test('a camera that is told where to begin and end knows both', () => {
  const wish = 'the camera starts on a sword on the floor and ends on the face of the knight';
  // What from and to hold are places in roles, so they are looked up there before their nouns are
  // compared.
  const { roles, sweep } = scenesIn(wish, 2)![0]!;
  expect([roles[sweep!.from!]!.noun, roles[sweep!.to!]!.noun, sweep!.isOnFace]).toEqual(['sword', 'knight', true]);
});
