/*
 * Runs wishes written as plain sentences through reviewed and compares the poses of the resulting
 * takes with the expected ones. The whole path from sentence to pose is tested, so a change in how
 * a sentence is read can fail a row here just as a change in a reader can. The rows also cover
 * poses that come from other modules than the one for home. No test functions are imported, so the
 * runner has to provide describe, it and expect as globals.
 */
import { reviewed } from '..';

/**
 * Gives one entry for each take: the pose if its beat is a setpiece, and a dash for another deed
 * or no beat at all. The dash keeps such takes in the list, so they can't go unnoticed in a
 * comparison.
 */
const piecesOf = (wish: string) =>
  reviewed(wish).takes.map(({ beat }) => (beat?.deed === 'setpiece' ? beat.pose : '-'));

describe('Evenings at home, and those who love each other', () => {
  // Each row is a wish and its pose, and both fill the name of the test. The comparison is with a
  // list of one, so a wish that gives the right pose and then a second take fails: ['cosy', '-']
  // isn't equal to ['cosy']. When verbs or veto words of a reader change, these rows show which
  // sentences it gains or loses.
  it.each([
    ['my parents slow dancing in the living room, the radio is on', 'swaying'],
    ['he waits alone in a restaurant and nobody comes', 'lonely'],
    ['my little brother tries a chili for the first time', 'tasting'],
    ['a mother and her daughter bake cookies', 'baking'],
    ['two friends on the couch watching a horror movie', 'cosy'],
    ['grandpa asleep on the sofa with a cat on his belly', 'napping'],
    ['a boy in bed hears a noise and pulls the blanket over his nose', 'bedside'],
    ['my mum beats my uncle at arm wrestling', 'wrestling'],
    ['she comes down the stairs and her father starts to cry', 'descending'],
    ['first kiss in the library', 'firstKiss'],
    ['a soldier comes home from the war and his wife runs to him', 'homecoming'],
    ['she burns his letters in the fireplace', 'burning'],
    ['an old woman reads a letter and smiles', 'lettered'],
    ['a man practices his speech in front of the mirror', 'mirrored'],
    ['my aunt hugs my uncle', 'hugs'],
    ['a boy brings his mother a rose and she smiles', 'presenting'],
    ['our whole family is having dinner and nobody says a word', 'feasting'],
    ['my uncle sings in the shower', 'showering'],
    ['a baby takes her first steps to her dad', 'toddling'],
    ['a boy opens his present and it is a kitten', 'unwrapping'],
    ['a mother braids the hair of her daughter', 'combing'],
    ['my brother cries in the rain', 'weeping'],
    ['she lays her key on the table and leaves', 'leavingHome'],
    ['Happy 40th birthday Martin! cake with candles and he blows them out', 'birthday'],
    ['he gets down on one knee under the eiffel tower and she says yes!!', 'proposing'],
    ['a man kneels down with a ring on the beach and a seagull flies off with it', 'proposing'],
    ['Grandma taking an apple pie out of the oven', 'ovenfresh'],
    ['a girl folds a letter into a paper boat and puts it in the river', 'paperboat'],
    ['a woman burns a letter over the sink and watches the ash go down the drain', 'undoing'],
    ['a woman burns a letter on a train platform, and the train leaves without her', 'platform'],
    ['tired nurse drinks her coffee, sunrise at the window', 'atwindow'],
    ['a nurse after her night shift takes off her shoes', 'shoesoff'],
    ['something cozy with a fireplace and a book idk', 'fireside'],
    ['a boy reading in a treehouse at night with a flashlight, rain', 'treehouse'],
    ['grandma knitting a scarf that never ends', 'knitting'],
    ['woman hangs white sheets on the line, much wind, summer', 'washing'],
    ['my dad grilling sausages like he is in an action movie, explosion behind him', 'actiongrill'],
    ['mum and baby asleep in a hammock', 'hammock'],
    ['long table under olive trees, candles, everybody raises their glass', 'longtable'],
    ['bride and groom run out of the church, everybody throws rice', 'churchout'],
  ])('%s: %s', (wish, piece) => expect(piecesOf(wish)).toEqual([piece]));

  it.each([
    'a dog sleeps under the bed',
    'a vampire looks in the mirror of his car',
    'two dancers in a ballet',
    'the witch burns the letter from the king and laughs while her castle falls',
  ])('leaves %s to others', wish =>
    expect(piecesOf(wish)).not.toContain(expect.stringMatching(/^(?:bedside|mirrored|swaying)$/)),
  );
});
