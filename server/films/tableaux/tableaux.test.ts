/*
 * Checks how a wish in plain words finds its picture, and that the pictures can be drawn. A long
 * table holds the choice by words to its expected names, including wishes that must find nothing.
 * Then every picture is rendered small at several moments, which catches a draw function that
 * throws. The last tests look at the names across the families and at the way from a wish to a
 * finished still.
 */
import sharp from 'sharp';
import { families, tableauIn, tableaux } from '.';
import { pictureOf } from './rolling';
import { composedIn } from './still';

// Each row is the expected name and then the wish. Many rows stand close to another one on
// purpose: "almost kiss" must not become a whole kiss, and a kissed hand is a picture of its own.
// The rows with undefined share their main word with a picture, such as a clock, a lighthouse or a
// dragon, and show that this word alone isn't enough. When patterns are widened, those are the
// ones to watch.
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
  ['above', 'I wake up in a cryo pod and an android with kind eyes leans over me'],
  ['watches', 'a robot reads a story to the sleepers in their pods'],
  ['frost', 'an astronaut writes on the frosty window, behind it is Saturn'],
  ['airlock', 'The airlock opens, but nobody is there'],
  ['melts', 'a crown of ice melts'],
  ['shatters', 'the sky cracks like glass above a temple'],
  ['unbothered', 'an old master sweeps the yard and beats a young fighter'],
  ['blot', 'an ink blot becomes two faces'],
  ['strings', 'close-up of a violin being played'],
  ['duel', 'two pirates fight with swords on a ship'],
  ['caravan', 'camels walk through the desert in the evening'],
  ['eclipse', 'the queen of the day meets the king of the night during an eclipse'],
  ['coldsun', 'a little sun in a scarf shivers'],
  ['dining', 'everybody on the train raises their hand, they are all guilty'],
  ['canal', 'a police officer walks next to a canal boat, the old lady offers her a sandwich'],
  ['broomMaster', 'a monk sweeps the leaves in front of his temple'],
  ['weighs', 'saffron falls on an old scale'],
  ['golden', 'a broken cup is mended with gold'],
  ['muddy', "a women's football team covered in mud cheers"],
  ['longer', 'a boy runs down a corridor that gets longer and longer'],
  ['nearly', 'they almost kiss in the lift, but the doors open'],
  ['dances', 'an old couple dances in the kitchen at night'],
  ['letter', 'a man tapes a letter to his window on the other side of the courtyard'],
  ['song', 'two friends share earphones on the bus and one falls asleep on the shoulder of the other'],
  ['proposes', 'he kneels down with a ring and she says yes'],
  ['farewell', 'a woman waves a handkerchief while the train leaves'],
  ['lift', "The elevator doors slide open. It's empty."],
  ['farDoor', 'a door slowly creaks open at the end of a dark corridor'],
  ['scarecrow', 'a scarecrow turns its head and looks at me'],
  ['boot', 'Two men open the boot of a car and look down at us. One of them shakes his head and shuts it.'],
  ['lamplit', 'Detective lights a cigarette under a street lamp. Rain.'],
  ['gun', 'A man puts a gun on the table next to a glass of tea'],
  ['ferrywoman', 'Old woman rowing a boat through fog at night, lantern at the front.'],
  ['unmirrored', 'a man looks in the mirror and has no reflection'],
  ['gathers', 'the cats of the clan sit in the forest, their leader jumps on a high rock and calls'],
  ['catleaps', 'my cat Thunderpaw jumps over a river and nearly falls in'],
  ['wicked', 'evil bread'],
  ['reflects', "he looks up into the mirror, but his reflection doesn't look up"],
  ['crowned', 'a sad young king with a crown of ice looks up and smiles'],
  ['porter', 'Night porter picks up the phone, listens, and slowly turns around to look at the lift.'],
  ['diner', 'Waitress pours coffee in a diner at night for somebody who is not there'],
  ['board', 'A tired detective pins a photo to the murder board and steps back'],
  ['cordon', 'a body under a sheet behind police tape at dawn'],
  ['followed', 'a woman is followed through a dark street'],
  ['sapling', 'an astronaut waters a little tree on Mars'],
  ['petals', 'cherry blossoms drift on the pond of a palace'],
  ['biplane', 'an old biplane above a river, flamingos take off'],
  ['flashes', 'lightning shows a figure at the window, with the next flash it is gone'],
  ['doll', 'an old porcelain doll slowly turns its head'],
  ['slime', 'a green slime hops through a meadow'],
  ['bicycle', 'an old bicycle leans on a stone wall by the sea'],
  ['smallroof', 'rain on the roof of a little wooden station'],
  ['foxsleeps', 'a baby fox with nine tails is asleep in the snow'],
  ['onelight', 'an old block of flats at night, one light goes on and a man stands at the window'],
  ['reclaimed', 'nature took the city back and it breathes'],
  ['mushrooms', 'a girl touches a mushroom and all the others light up'],
  ['unmasks', 'the ninja takes off her mask, a woman with red hair'],
  ['roofs', 'a ninja leaps over the rooftops at night'],
  ['onroad', "a woman in white stands in the middle of the road, the car's headlights flicker and she is gone"],
  ['footprints', 'an astronaut discovers strange tracks on Mars'],
  ['moonbook', 'an old book opens and stars fly out of it'],
  ['dropsbooks', 'she sees her crush in the school corridor and drops her books'],
  ['handkiss', 'a duke kisses her hand and she pulls it away'],
  ['crownthief', "a thief nicks the king's crown while they dance"],
  ['tears', 'a tear rolls down her cheek and freezes'],
  ['toolate', 'he chases her taxi in the rain'],
  ['behindthedoor', 'he opens the fridge and there is a staircase into a dungeon'],
  ['overgrown', 'vines take over an abandoned classroom'],
  ['otherface', "she looks into the mirror and it isn't her face"],
  ['liftsoff', 'a family car floats up out of the traffic jam'],
  ['herobox', 'a superhero gets stuck in a phone box'],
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
  // The question mark turns "no picture found" into undefined, so the same line serves both kinds
  // of row. A wish that wrongly finds a picture fails with the name of that picture, which tells
  // whose patterns are too wide.
  expect(tableauIn(wish)?.name).toBe(name);
});

// The names are read from the collection itself, so a new picture is drawn here without being
// added to a list.
it.each(Object.keys(tableaux))('draws “%s” in any shape, and as a loop', async name => {
  // A wide picture that is played through and a tall one that loops, at the start, the middle and
  // the end: six renderings for each name. The "as const" keeps every row a tuple; without it
  // width, height and isLoop would all have the type number or boolean.
  for (const [width, height, isLoop] of [
    [64, 36, false],
    [36, 64, true],
  ] as const)
    for (const time of [0, 0.5, 1]) {
      // The told sentence is only the name, and no figures are given. A draw function therefore
      // has to manage with a single word, which mostly leads it through the branches for "nothing
      // special was said". What it does for richer sentences isn't tried by this test.
      const picture = await pictureOf({ name, told: name, figures: {}, isLoop }, time, width, height);
      // Three values for each pixel, so 64 by 36 gives 6912. A fourth channel or a wrong size
      // would change the length. How the picture looks is not judged.
      expect(picture).toHaveLength(width * height * 3);
    }
});

it('has no two of one name, for one of them would never be filmed', () => {
  // The names are gathered from the separate families, because the keys of one object can't occur
  // twice: once everything is merged, a double name could no longer be seen.
  const names = families.flatMap(family => Object.keys(family));
  // Keeps each name that has already stood further up: of "a, b, a" the second "a" remains.
  // Comparing with an empty list, instead of counting, makes a failure print the names that clash.
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});

it('makes a picture of a wish of which all is seen, and leaves the others to the artist', async () => {
  // An artist who never has a puppet to give. The picture is expected all the same, so this wish
  // has to be composed without one.
  const artist = { puppet: async () => null };
  // Two steps: composedIn decides from the words alone and returns a function or undefined, and
  // only that function is given the artist and the size. The exclamation mark says that this wish
  // is one of those that can be composed; if it stopped being one, the call would throw here.
  const picture = await composedIn('a small cosy bookshop at night in the rain')!(artist, { width: 96, height: 64 });
  // Reads the size and format out of the encoded picture itself. Only these three fields are
  // compared, so whatever else sharp reports may change freely.
  expect(await sharp(picture).metadata()).toMatchObject({ format: 'webp', width: 96, height: 64 });
  // A lighthouse alone has a picture, but nothing here shows a keeper with a sousaphone. The wish
  // has to be refused as a whole rather than drawn with half of it left out.
  expect(composedIn('a lighthouse keeper with a sousaphone')).toBeUndefined();
  // Whoever wants only a place gets nobody in it.
  expect(composedIn('a rusty robot lifts a girl on its hand', { isBare: true })).toBeUndefined();
});
