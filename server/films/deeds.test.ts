/*
 * Checks how a sentence is read for a film: which acts are found, by whom, and what is left to be
 * drawn. Most tests hand a sentence straight to doingIn, or hand its acts on to viewsFor and
 * shownOf. Those about who does what and about built things go the longer way, through stagedFrom
 * and the playOf it returns. The tests share no state, so a row can be added or moved without
 * touching the others.
 */
import { plainly } from './manner';
import { stagedFrom } from './staging';
import { goingIn, isFromBehind, shownOf, viewsFor } from './stances';
import { doingIn } from './telling';

// Each row holds the sentence, its acts in the order expected, and the words left for the picture.
// An act is written as deed, by, thing and other: 'pull person breadtray oven' has the baker as
// person, the tray as thing and the oven as other. An empty list matters as much as a full one: in
// 'A playground slide in the rain' the slide is a thing, so no act may be found and the words stay
// as they were.
test.each<[string, string[], string]>([
  [
    'A cat knocks a cup of coffee off the kitchen table and looks innocent.',
    ['knock cat'],
    'A cat on the kitchen table beside a cup of coffee on the kitchen table and innocent.',
  ],
  [
    'Movie trailer: a dragon lands on a tower and breathes fire.',
    ['land dragon', 'fire dragon'],
    'a dragon on a tower.',
  ],
  [
    'A penguin slips on the ice and slides into the sea',
    ['fall penguin', 'slide penguin'],
    'A penguin on the ice on the sea',
  ],
  ['A playground slide in the rain', [], 'A playground slide in the rain'],
  [
    'A dog waits for the bus and jumps when the bus comes',
    ['jump dog', 'come bus'],
    'A dog standing for the bus and the bus',
  ],
  ['A lighthouse at night', [], 'A lighthouse at night'],
  [
    'The door of a cottage opens and a cat comes out',
    ['open door door', 'alight cat'],
    'The door of a cottage and a cat',
  ],
  [
    'a girl blows on a dandelion and the seeds fly away',
    ['blow person dandelion'],
    'a girl and a dandelion and the seeds',
  ],
  [
    'an old baker pulls a tray of bread out of a stone oven, steam comes up',
    ['pull person breadtray oven'],
    'an old baker and a breadtray beside a stone oven, steam',
  ],
  [
    'a raccoon steals a sandwich from a blanket and runs into the bushes',
    ['take raccoon sandwich blanket'],
    'a raccoon and a sandwich on a blanket and running and the bushes',
  ],
  [
    'a tiny knight pushes a strawberry across the kitchen table',
    ['push person strawberry table'],
    'a knight and a colossal strawberry on the tabletop',
  ],
  ['two kids carry a pumpkin', ['carry person pumpkin'], 'two kids and a pumpkin'],
  ['a horse leaps over a river', ['jump horse'], 'a horse and a river'],
  [
    'a cat jumps from a bookshelf onto a desk and knocks over a cup',
    ['onto cat desk bookshelf', 'tip cat cup'],
    'a cat and a bookshelf and a desk and a cup',
  ],
  [
    'a boy blows out the candles on his cake and everybody claps',
    ['snuff person cake', 'cheer person'],
    'a boy and the cake and two people',
  ],
  [
    'a girl lets go of a lantern and it floats up to hundreds of others',
    ['release person lantern'],
    'a girl and a lantern',
  ],
  ['a deer lifts its head, looks right at us and runs away', ['look deer', 'away deer'], 'a deer, and running'],
  ['a woman in a raincoat opens a door', ['open person door'], 'a woman in a raincoat and a door'],
  // What could be a thing is a deed where it stands in the place of one, and the other way round.
  [
    'A blacksmith hammers a glowing sword',
    ['work person anvil sword'],
    'A blacksmith and an anvil and a glowing sword',
  ],
  ['An astronaut plants a flag on the moon', ['place person flag'], 'An astronaut and a flag on the moon'],
  ['Fans wave flags in a stadium', ['wield person flag'], 'Fans and flags in a stadium'],
  ['Autumn leaves fall in a quiet park', [], 'Autumn leaves in a quiet park'],
  ['City lights at night', [], 'City lights at night'],
  [
    'A woman who holds a lantern walks through a cave',
    ['raise person lantern', 'walk person'],
    'A woman and a lantern walking in a cave',
  ],
  [
    'A man throws a ball and his dog brings it back',
    ['throw person ball', 'carry dog ball'],
    'A man and a ball and his dog and back',
  ],
  ['A storm destroys a small house', ['break house'], 'A storm and a small house'],
  ['Two gunslingers run through the desert', ['go person'], 'Two people running in the desert'],
])('%s', (told, deeds, seen) => {
  // The result is renamed because the row already has a seen of its own, which is the expected
  // text.
  const { acts, seen: shown } = doingIn(told);
  // Whatever an act lacks leaves no gap in its string, so 'jump dog' stands for an act without
  // thing and other. Acts and text are compared as one pair, so a failing row shows both.
  expect([acts.map(({ deed, by, thing, other }) => [deed, by, thing, other].filter(Boolean).join(' ')), shown]).toEqual(
    [deeds, seen],
  );
});

// Here the number after the doer is nth, counted from 0: in 'two boxers fight, one gets knocked
// out' it is the second boxer who falls, hence 'fall person 1'. Since 0 is a real answer, the
// strings below leave out only what is undefined; a filter by truth would turn 'conjure person 0'
// into 'conjure person'. The field other is not compared in these rows.
test.each<[string, string[]]>([
  ['two boxers fight, one gets knocked out', ['fight person', 'fall person 1']],
  ['a wizard turns a frog into a prince', ['conjure person 0', 'become frog person']],
  ['a witch curses the king and he becomes a pig', ['conjure person 0', 'become person 1 pig']],
  ['the train leaves without him, he runs after it', ['away train', 'go person']],
  ['a man is chased by a bear', ['go bear', 'go person']],
  ['a skateboarder does a jump over a bench', ['over person bench']],
  ['boxer lifts trophy, crowd cheers', ['raise person 0 trophy']],
  ['a tower falls', ['collapse castletower']],
  ['a plate falls', ['drop plate']],
  ['a penguin slides down a snowy hill', ['descend penguin']],
  ['a car drives off a cliff and explodes', ['plunge car', 'burst car']],
  ['a man gets into a taxi and drives away', ['board person taxi', 'away taxi']],
  ['a girl runs through a forest, wolves close behind her', ['go wolf', 'go person']],
  ['a train arrives, the doors open and a ghost steps out', ['come train', 'alight person train']],
  ['a hand bursts out of a grave', ['emerge hand']],
  ['a kid throws a ball and hits a man', ['throw person 0 ball']],
  ['the king falls to his knees', ['gesture person']],
  ['a gardener waters flowers and they bloom', ['pour person wateringcan', 'grow bouquet']],
])('each deed is done by whoever does it: %s', (wish, deeds) => {
  // The wish passes through plainly first, unlike the sentences of the table above, which reach
  // doingIn as they are.
  const { playOf } = stagedFrom(plainly(wish));
  // The picture and the ground are empty arrays and there are no actors, so these acts have to
  // follow from the words alone. If playOf gave nothing back, taking acts out of it would throw
  // and fail the row.
  const { acts } = playOf(new Uint8Array(), { ground: new Uint8Array(), isOpen: true, actors: [] })!;
  expect(
    acts.map(({ deed, by, nth, thing }) => [deed, by, nth, thing].filter(one => one !== undefined).join(' ')),
  ).toEqual(deeds);
});

test('knows whether the camera goes along', () => {
  const told = ['The camera follows him', 'The camera circles around them', 'She follows the rules'];
  // The third sentence has "follows" without a camera, so it must give undefined. As map also
  // passes the index, any second parameter of goingIn would receive 0, 1 and 2 here.
  expect(told.map(goingIn)).toEqual(['along', 'around', undefined]);
});

// A view from behind can be needed without being asked for: the dancer who spins gets one, though
// no camera is mentioned. The cat "behind the sofa" has the word but gets none.
test.each<[string, string[]]>([
  ['An astronaut walks, stops and turns around, camera behind him', ['behind', 'stood', 'stoodBehind']],
  ['A knight walks towards a castle, seen from behind', ['behind']],
  ['A dancer spins in a hall', ['behind']],
  ['A man runs, then stops', ['stood']],
  ['A cat hides behind the sofa and jumps', []],
])('draws people from each side that is seen: %s', (text, views) => {
  const seen = Object.keys(viewsFor(doingIn(text).acts, isFromBehind(text), false));
  // Other views are ignored, and 'stoodBehind' passes by its beginning. Keys keep the order in
  // which they were added, so the lists above also fix that order.
  expect(seen.filter(name => /^(?:behind|stood)/.test(name))).toEqual(views);
});

test('a deed that nobody here knows is named', () => {
  expect(doingIn('A robot yodels').strange).toEqual(['yodels']);
  // Done to a thing, it is work; on a way, it is walking.
  expect(doingIn('A robot flambés a steak').acts).toMatchObject([{ deed: 'work', by: 'person', thing: 'steak' }]);
  // The list must hold exactly one act, but that act may have more fields than the two named here.
  expect(doingIn('A fox skedaddles across a field').acts).toMatchObject([{ deed: 'go', by: 'fox' }]);
});

test('of people only as much is seen as they need for what they do', () => {
  const shown = (text: string) => shownOf(doingIn(text).acts, false);
  const [smile, letter, walk] = [shown('A man smiles'), shown('A man opens a letter'), shown('A man walks')];
  // A whole figure is 1. The two smaller shares are only compared with each other, so they can be
  // tuned as long as a smile shows less than a letter does.
  expect([smile < letter, letter < walk, walk]).toEqual([true, true, 1]);
  expect(shown('A girl waters a plant')).toBe(1);
});

test.each<[string, string]>([
  ['Ein kleiner Drache schlüpft aus dem Ei', 'a little dragon hatches out of the egg'],
  ['un tren de vapor cruza un puente, la cámara lo sigue', 'a steam train crosses a bridge, the camera follows him'],
  ['un chat saute sur le canapé', 'a cat jumps onto the sofa'],
  ['trailer moment: a woman turns around', 'a woman turns around'],
  ['loop for my story cover, a candle flickering', 'a candle flickering'],
  ['a boat in the fog, seamless loop', 'a boat in the fog'],
  // Those that are in it are no words about it.
  ['a film crew on a beach', 'a film crew on a beach'],
  ['an old movie theater, rain', 'an old movie theater, rain'],
])('a wish says how it is filmed, and what happens: %s', (wish, told) => {
  // Words about the film go, but what the camera does has to stay: goingIn reads "the camera
  // follows him" later on as 'along'.
  expect(plainly(wish)).toBe(told);
});

test('what is crossed, entered or burns as a whole is built by the film', () => {
  const builtFor = (text: string) => {
    const { wish, playOf } = stagedFrom(text);
    const { built = {} } = playOf(new Uint8Array(), { ground: new Uint8Array(), isOpen: true, actors: [] })!;
    // The prompt comes first, then the name of each entry in built that is truthy; a play without
    // built adds nothing.
    return [wish.prompt, ...Object.entries(built).flatMap(([name, is]) => (is ? name : []))];
  };
  expect(builtFor('A train crosses a bridge')).toEqual(['A train in the mountains', 'hasBridge']);
  expect(builtFor('A bear walks into a cave')).toEqual(['A bear in the mountains', 'hasCave']);
  expect(builtFor('A girl on a swing')).toEqual(['A girl', 'hasSwing']);
  expect(builtFor('A woman before a burning city')).toEqual(['A woman before a city at dusk', 'isAblaze']);
  // Nobody crosses this bridge, so it stays in the prompt and nothing is built, whereas the
  // train's bridge above leaves the prompt and becomes hasBridge.
  expect(builtFor('A bridge at night')).toEqual(['A bridge at night']);
});
