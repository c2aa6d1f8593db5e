import { families, tableauIn, tableaux } from '.';
import { pictureOf } from './rolling';

it.each([
  ['waking', 'A rusty giant robot wakes up in a meadow, its blue eyes switch on and the crows fly away'],
  ['knee', 'a furious girl bangs on the leg of a huge robot with her wrench'],
  ['lifted', 'the old robot holds a girl in its palm'],
  ['coming', 'an old robot with one arm walks past dozens of newer robots that stand still like statues'],
  ['workshop', 'All the clocks in the workshop stop at the same moment'],
  ['towerclock', 'the hands of the tower clock run backwards over the old town'],
  ['race', 'six horses gallop over the sea bed, a big wave behind them'],
  ['ebb', 'The sea goes out and all the boats tip on their sides'],
  ['lighthouse', 'a lighthouse in a storm, its beam goes round'],
  ['circus', 'a red and white tent glows at night, the fireflies go out one by one'],
  ['map', 'an old map on which a red line draws itself up to a cross'],
  ['dragonscared', 'a dragon panics when it meets a small angry goose'],
  ['dragonhides', 'the dragon hides behind a shed because a goose is coming'],
  ['doughbows', 'the dough rises and kneels before the baker'],
  ['lordkneads', 'an evil lord with horns punches the dough, flour flies'],
  ['housewalks', 'an old building with iron legs walks through the flood'],
  ['seaface', 'a face appears behind the porthole of the underwater station'],
  ['pane', 'rain on a window at night'],
  ['shopfront', 'a small cosy bookshop at night in the rain'],
  ['kettle', 'A kettle boils on the stove of a boat'],
  ['swing', 'an empty swing moves by itself in the fog'],
  ['woods', 'something creepy in the woods'],
  ['gate', 'A knight stands before a huge gate, it opens and red light comes out'],
  ['suitcase', 'He opens the suitcase, and there is only a shoe inside'],
  ['catnaps', 'a black kitten sleeps on the windowsill while it rains'],
  ['wolfhowls', 'a lone wolf howls at the full moon'],
  ['owllooks', 'an owl turns its head and stares'],
  ['catsteals', 'our cat runs off with the chicken while my dad is cooking'],
  ['boilsover', 'they dance in the kitchen and the soup boils over'],
  ['bakeswith', 'a little boy steals dough while his granny kneads it'],
  ['ufoparks', 'a ufo parks between two trucks'],
  ['alienorders', 'an alien tries pancakes in a diner'],
  // Whoever else is in it, and whatever else is done, needs the stage.
  [undefined, 'a giant robot plays football with an elephant in a meadow'],
  [undefined, 'a robot walks down the corridor of a spaceship'],
  [undefined, 'a man repairs a clock in his kitchen'],
  [undefined, 'a horse jumps over a fence'],
  [undefined, 'a dragon fights a knight in front of a castle'],
  [undefined, 'a man walks into a building'],
  [undefined, 'two men fight in front of a lighthouse'],
  [undefined, 'a girl opens the curtain of her bedroom'],
  [undefined, 'a robber runs out of a shop at night'],
  [undefined, 'a woman looks out of the window into the rain'],
])('composes the picture of “%s”', (name, wish) => {
  expect(tableauIn(wish)?.name).toBe(name);
});

it.each(Object.keys(tableaux))('draws “%s” in any shape, and as a loop', async name => {
  for (const [width, height, isLoop] of [
    [64, 36, false],
    [36, 64, true],
  ] as const)
    for (const time of [0, 0.5, 1]) {
      const picture = await pictureOf({ name, told: name, figures: {}, isLoop }, time, width, height);
      expect(picture).toHaveLength(width * height * 3);
    }
});

it('has no two of one name, for one of them would never be filmed', () => {
  const names = families.flatMap(family => Object.keys(family));
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});
