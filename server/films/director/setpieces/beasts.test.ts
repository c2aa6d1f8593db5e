/*
 * Runs whole wishes through `reviewed` and looks at the first take only: which pose it has, who is
 * in it and whether the wish was refused. The wishes are worded as people type them, with slips
 * and one in German, so a change to the words in a reader shows up here as another pose.
 */
import { reviewed } from '..';

/** Which picture a wish has, and whether anything of it is missing there. */
const seenIn = (wish: string) => {
  // The optional steps matter: a wish without takes gives an undefined pose and fails as a plain
  // mismatch, not with an exception.
  const { takes, refusal } = reviewed(wish, 5);
  return { pose: takes[0]?.beat?.pose, who: takes[0]?.cast[0]?.look?.described?.beast, refusal };
};

describe('Animals as people wish for them', () => {
  // toMatchObject compares only the keys it is given, so `who` is free here, while a refusal fails
  // the row even if the pose is right.
  it.each([
    ['a cat knocking a glass off the table and not even being sorry', 'shoving'],
    ['vampire at the dentist', 'dentist'],
    ['cat on a roomba', 'hoovering'],
    ['I want see a horse who run on the beach when sun go down please', 'roaming'],
    ['Two wolves meet on a frozen river, one black and one white, and they touch noses.', 'noses'],
    ['my boss as a toad in a suit giving a presentation', 'lecturing'],
    ['snail race, photo finish', 'derby'],
    ['3 penguins in a trench coat trying to get into a nightclub, bouncer is suspicious', 'coated'],
    ['a baby elephant who slips in the mud and his mama helps him with the trunk', 'rescued'],
    ['ein kleiner Igel mit Regenschirm läuft durch den Herbstwald', 'rambling'],
    ['whale jumping out of the clouds over a sleeping town', 'skywhale'],
    ['something for my mum, she likes hummingbirds and red flowers', 'nectar'],
    ['elephant in a bathtub', 'bathing'],
    ['penguins having a business meeting, one of them is presenting a chart with fish', 'conferring'],
    ['penguins sliding down a hill one after the other, last one falls over', 'sliding'],
    ['a wolf who is howl to the moon, very sad, please beautiful', 'moonsong'],
    ["ghost tries to scare a cat, cat doesn't care", 'unmoved'],
    ['a mother duck leads her ducklings across a busy street, everyone stops, a policeman salutes', 'crossing'],
  ])('%s', (wish, pose) => expect(seenIn(wish)).toMatchObject({ pose, refusal: undefined }));

  // Here the beast is compared as well: the right pose with another animal in it would fail.
  it.each([
    ['penguin late for work', 'late', 'penguin'],
    ['a dog driving a bus', 'driving', 'dog'],
    ['hippo ballet dancer', 'twirling', 'hippo'],
  ])('who has hands stands on two legs: %s', (wish, pose, who) => expect(seenIn(wish)).toMatchObject({ pose, who }));

  it('shows whoever is gone as they were, and nobody who misses them', () => {
    const { takes } = reviewed(
      'i miss my dog. he was a black labrador called Benny. can he run in a big green field',
      5,
    );
    // The whole cast is compared, so the "i" of the wish turning up beside the dog would fail.
    expect(takes[0]!.cast.map(({ noun }) => noun)).toEqual(['labrador']);
    expect(takes[0]!.beat?.pose).toBe('roaming');
  });

  it('wears what a sentence of its own tells of', () => {
    // "He" has to lead back to the old man for the coat to be his. The empty `lacks` also covers
    // the cap and the pigeons.
    const { takes, lacks } = reviewed('An old man feeds the pigeons. He wears a flat cap and a brown coat.', 5);
    expect(takes[0]!.cast[0]!.look?.described?.dress).toBe('coat');
    expect(lacks).toEqual([]);
  });
});
