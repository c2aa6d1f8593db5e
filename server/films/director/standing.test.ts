/*
 * Sends whole wishes through reviewed and looks at the cast that comes out. The first table wants
 * the animal to have a look, as people do, with its clothes, mount and deed; seenIn boils the
 * first take down to those. The second wants no look on anybody in any take, so the animal stays
 * an animal.
 */
import { reviewed } from '.';

/** What they look like, and what they do. */
const seenIn = (wish: string) => {
  const { takes, refusal } = reviewed(wish);
  expect(refusal).toBeUndefined();
  const [{ cast, beat, acts }] = takes as [(typeof takes)[number]];
  const one = cast.find(({ look }) => look);
  const { beast, wear = [], glasses } = one?.look?.described ?? {};
  // Where the take has no beat of its own, the deed comes from the first of its acts.
  return { beast, wear, glasses, mount: one?.mount?.name, deed: beat?.deed ?? acts?.[0]?.take.beat?.deed };
};

// toMatchObject compares just the keys a row gives: the hamster's row names no deed, so any deed
// passes there.
test.each([
  ['a frog wearing a crown playing the guitar', { beast: 'frog', wear: ['crown'], deed: 'setpiece' }],
  ['a cat with glasses reading a newspaper', { beast: 'cat', glasses: 1, deed: 'setpiece' }],
  ['a dinosaur riding a bicycle', { beast: 'dinosaur', mount: 'bicycle', deed: 'go' }],
  ['a rabbit sleeping in a little bed with a nightcap on', { beast: 'rabbit', wear: ['beanie'], deed: 'feel' }],
  ['a hamster dressed as an astronaut floating in space', { beast: 'hamster', wear: ['glassHelmet'] }],
  [
    'My daughter is turning six on Saturday and she loves hedgehogs. Could you make a hedgehog in a party hat blowing out the candles on a cake?',
    { beast: 'hedgehog', wear: ['pointedHat'], deed: 'setpiece' },
  ],
  [
    'my dog is a brown dachshund called Waffles, can you make him fly over the town like a superhero with a red cape',
    { beast: 'dog', deed: 'setpiece' },
  ],
])('an animal does what people do: %s', (wish, seen) => expect(seenIn(wish)).toMatchObject(seen));

test.each(['a wolf running through snow', 'a dog with a ball', 'a mouse in a shoe', 'a goldfish in a glass'])(
  'all others stay on their four legs: %s',
  wish =>
    expect(
      reviewed(wish)
        .takes.flatMap(({ cast }) => cast)
        .every(({ look }) => !look),
    ).toBe(true),
);
