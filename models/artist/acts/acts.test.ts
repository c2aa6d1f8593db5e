import { read } from '../reading';
import { createEmptySketch } from '../reading/sketch';
import { createGroupPerformingAct } from './acting';
import { findActForVerb } from './actVerbs';
import { ACTION_TRANSLATIONS } from './lexicon';

const acted = (prompt: string) => read(prompt, createEmptySketch(), 7, true);

test.each([
  [
    'a girl feeding ducks at a pond',
    { people: [{ build: 'child' }], things: [], place: 'lake', act: { name: 'feed' } },
  ],
  ['an old man walking his dog in the park', { act: { name: 'leash', things: [{ name: 'dog' }] }, place: 'meadow' }],
  ['a man pulls a sled through the snow', { act: { name: 'pull', things: [{ name: 'sled' }] } }],
  ['a girl pulls a glowing sword out of a frozen lake', { things: [{ name: 'sword', isHeld: true }] }],
  ['a woman reading a book by the fire', { seat: 'armchair' }],
  ['two friends laughing in a cafe', { station: 'table', pose: 'sit' }],
  ['a knight kneeling', { act: { name: 'kneel' } }],
  ['a knight kneeling before a queen', { together: 'kneel' }],
  ['a mother knitting while two kids play', { act: { name: 'knit', by: 1 } }],
  [
    'a man writing a letter by candlelight',
    { act: { name: 'write', things: [{ name: 'letter' }, { name: 'candle' }] } },
  ],
  ['a couple watching the sunset on the beach', { act: { name: 'behold' }, hour: 'dusk', place: 'beach' }],
  ['eine alte Frau füttert Tauben im Park', { act: { name: 'feed' }, place: 'meadow' }],
  ['un petit garçon qui mange une glace', { act: { name: 'nibble', things: [{ name: 'icecream' }] } }],
  ['花に水をやる女の子', { act: { name: 'water' } }],
  ['a woman riding a motorcycle, pulling down her sunglasses', { seat: 'motorcycle' }],
  ['a girl on her bike throwing newspapers into gardens', { seat: 'bicycle', pose: 'reach' }],
  ['a couple in a hot air balloon, he proposes', { seat: 'airballoon', together: undefined }],
  ['a blacksmith hammers a red hot blade', { things: [], act: { name: 'forge', things: [{ name: 'sword' }] } }],
  ['a detective strikes a match', { things: [], act: { name: 'strikeMatch' } }],
  ['a man kneels before a woman and gives her a ring', { together: 'propose' }],
  ['a spy pulling a gun', { things: [{ name: 'gun', isHeld: true }] }],
  [
    'an old man feeding a squirrel on a bench',
    { things: [{ name: 'squirrel' }], act: { name: 'feedSeated', things: [] } },
  ],
  ['an astronaut floating in space', { pose: 'adrift', isFlying: true }],
  ['a hand next to a tombstone', { things: [{ name: 'tombstone' }] }],
])('the action in a prompt is recognised: %s', (prompt, seen) => {
  expect(acted(prompt)).toMatchObject(seen);
});

test('ignores actions in paintings, by animals and towards other people', () => {
  for (const prompt of ['a painting of a woman', 'a dog chasing a postman', 'a knight kneeling before a queen'])
    expect(acted(prompt).act).toBeUndefined();
});

test('a centaur keeps its horse body while performing an action', () => {
  const wide = (prompt: string) => {
    const { people, act } = acted(prompt);
    return createGroupPerformingAct(people, act!).wide;
  };
  expect(wide('a centaur aiming his bow')).toBeGreaterThan(wide('a man aiming his bow') + 0.4);
});

test('the object of an action isn’t drawn twice', () => {
  expect(acted('a pirate digging for treasure on a tropical island').things).toEqual([]);
  expect(acted('a student working on a laptop in a cafe').things).toEqual([]);
  expect(acted('an archer with a bow shoots an arrow').things).toEqual([]);
});

test('rejects a picture whose action has an object that can’t be drawn', () => {
  expect(acted('a man feeding a sousaphone').impossible).toBe('somebody feeding a sousaphone');
});

test('a person who stands while reading gets no seat', () => {
  expect(acted('a girl standing in the library, reading a book').seat).toBeUndefined();
});

test('every translated verb belongs to a known action or is a listed exception', () => {
  const others = [
    'howling',
    'breathing',
    'hugging',
    'drinking',
    'pouring',
    'picture',
    'against',
    'viking',
    'rescuing',
    'easel',
    'made of ice',
    'sword',
    'a spear',
    'woman warrior',
  ];
  const verbs = ACTION_TRANSLATIONS.trim()
    .split('\n')
    .map(row => row.split('|')[0]!);
  const objects = [
    '',
    'an arrow',
    'a sandcastle',
    'a mountain',
    'a frog',
    'a cow',
    'a car',
    'the sea',
    'under a table',
    'a door',
    'a rose',
    'clothes',
  ];
  const isAct = (verb: string) => objects.some(object => findActForVerb(verb, object));
  expect(verbs.filter(verb => !isAct(verb) && !others.includes(verb))).toEqual([]);
});
