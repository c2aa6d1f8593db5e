/*
 * Turns short English wishes into scripts and checks both what is read out of them and how they
 * play. A wish goes through scenesIn, whose scripts hold roles and beats, and a beat names its
 * doers and targets by their index among the roles. For tests of the picture, setOut and worldAt
 * turn a script into bodies at a moment, and those bodies are looked up by the same indices. Such
 * tests mostly compare two or more moments of one script, so they rest on order and distance
 * rather than on exact coordinates. Each test reads its own wishes and hands nothing on to the
 * next.
 */
import { scenesIn } from '.';
import { unshownIn } from './account';
import { setOut } from './placing';
import type { Role, Script } from './script';
import { worldAt } from './staging';
import { type Body, GAP } from './world';

/**
 * Asks for one scene and takes the first. The roles are copied, so the widening doesn't reach the
 * script that scenesIn returned; only those named "person" become 0.45 wide, the others keep their
 * width. A wish that gives no script throws here, before any expectation runs.
 */
const sceneOf = (wish: string): Script => {
  const [script] = scenesIn(wish, 1)!;
  // As wide as it would be drawn, roughly.
  return {
    ...script!,
    roles: script!.roles.map((role): Role => ({ ...role, wide: role.name === 'person' ? 0.45 : role.wide })),
  };
};
/**
 * Doers are joined by the template string, so two knights who fight give "knight,knight fight",
 * and a beat that nobody does gives a leading space, as in " tip". The wish is read again for
 * every doer, so the ids only fit if the same wish gives the same roles each time.
 */
const deedsOf = (wish: string) =>
  scenesIn(wish, 1)![0]!.beats.map(({ deed, by }) => `${by.map(id => scenesIn(wish, 1)![0]!.roles[id]!.noun)} ${deed}`);
/**
 * Both the length handed to worldAt and the factor that makes a time out of a part, so that part 1
 * is the very end of the scene.
 */
const SECONDS = 5;
/**
 * Takes a share of the scene from 0 to 1, not seconds: 0.3 is 1.5 seconds in. The stage is set out
 * anew on each call, so comparing two moments relies on setOut placing the same script the same
 * way.
 */
const at = (script: Script, part: number) => worldAt(script, setOut(script), part * SECONDS, SECONDS, 2);
/**
 * Gives the first role with exactly this noun, or -1 if there is none. As -1 is not undefined, a
 * holder that was never found can't pass for "held by nobody". Of two roles with one noun the
 * second can't be reached this way.
 */
const idOf = ({ roles }: Script, noun: string) => roles.findIndex(role => role.noun === noun);

// The mount is told with its article, so "a surfboard" is cut to "surfboard" before it is
// compared. An undefined mount in the table means that the first role must have none.
test.each([
  ['a girl surfing', 'surfboard', 'water'],
  ['a boy skiing down a mountain', 'snowboard', 'slope'],
  ['two kids sledding down a hill', 'sled', 'slope'],
  ['a man rowing on a lake at dawn', 'rowboat', 'water'],
  ['a ship sailing on the sea', undefined, 'water'],
])('%s: with what it is done on', (wish, mount, ground) => {
  const { roles, ground: own } = sceneOf(wish);
  expect([roles[0]!.mount?.replace(/^an? /, ''), own]).toEqual([mount, ground]);
});

// The board has to be a role of its own here, with the animal's "on" pointing at its index, and
// not a mount told in words. Being carried along means that the distance between both is the same
// at 1 and at 4 seconds, to within 0.005.
test.each([
  ['my cat riding a skateboard', 'cat', 'skateboard'],
  ['my dog surfing', 'dog', 'waveboard'],
  ['a goat on a snowboard', 'goat', 'slopeboard'],
])('%s: as the animal it is, and carried along', (wish, beast, board) => {
  const script = sceneOf(wish);
  const [own, under] = [beast, board].map(name => script.roles.findIndex(role => role.name === name));
  expect(script.roles[own!]!.on).toBe(under);
  const apart = [0.2, 0.8].map(part => at(script, part).bodies[own!]!.x - at(script, part).bodies[under!]!.x);
  expect(apart[0]).toBeCloseTo(apart[1]!, 2);
});

// The whole list has to match, in order and in length, so a beat too many fails as well as one too
// few. Clauses and beats needn't pair up: "steals a pie" gives a take and a leave, while "a woman
// faints and a man catches her" gives a single hug. The nouns are those of the roles and not of
// the wish, so cops are listed as "policeman", and birds without a number are three.
test.each([
  // Whoever is chased runs by that.
  ['a girl runs through a forest while a wolf chases her', ['wolf chase']],
  ['the queen takes off her crown and throws it into the fire', ['queen doff', 'queen throw']],
  ['two knights fight on a bridge, one of them falls into the river', ['knight,knight fight', 'knight fall']],
  ['A man runs over a bridge and it collapses behind him', ['man go', 'man crumble']],
  ['A soldier kneels and lays down his sword', ['soldier pose', 'soldier place']],
  ['a boy and a girl dance', ['boy,girl dance']],
  ['a man kisses his fiancée', ['man hug']],
  ['a cherry tree blossoms', ['tree grow']],
  ['two orcs crush a hut', ['orc,orc break']],
  ['two cops chase a thief', ['policeman,policeman chase']],
  ['an elf shoots an arrow and hits an apple', ['elf shoot', ' tip']],
  ['a lighthouse in a storm, the lamp goes out', ['lighthouse snuff']],
  ['The king hands his sword to a squire, who kneels before him', ['king give', 'squire pose']],
  ['A spy photographs secret documents', ['spy work']],
  ['He gives her a rose', ['man give']],
  ['A couple argues, she leaves', ['couple,couple speak', 'couple leave']],
  ['A girl beams at a boy', ['girl feel']],
  ['A UFO beams up a cow', ['ufo beam']],
  ['a rocket lifts off from the desert', ['rocket soar']],
  ['a spaceship blasts off from the moon', ['spaceship soar']],
  ['a girl holding a lantern walks through a forest', ['girl go']],
  ['an open book on a desk, its pages turn in the wind', [' leaf']],
  ['the pages of a book flutter', [' leaf']],
  ['a page kneels before the king', ['page pose']],
  // "Him" is whoever sleeps there, and no third one.
  [
    'a knight walks up to a sleeping giant, pokes him with his sword, the giant wakes up and the knight runs away',
    ['knight approach', 'knight work', 'man wake', 'knight leave'],
  ],
  ['a dragon flies over a village and burns down the church', ['dragon go', 'dragon blaze']],
  ['a boy kicks a ball and it breaks a window', ['boy kick', ' break']],
  ['two lovers run towards each other and hug', ['lovers,lovers approach', 'lovers,lovers hug']],
  ['a guy kneels, opens the ring box, a seagull steals the ring', ['guy pose', 'guy open', 'seagull swoop']],
  // Whoever starts to do something does nothing before it.
  ['a sad clown starts to smile', ['clown feel']],
  ['a boy gives his mom flowers', ['boy give']],
  ['a prince kisses a sleeping princess and she wakes up', ['prince hug', 'princess wake']],
  ['a woman faints and a man catches her', ['man hug']],
  ['a lumberjack cuts down a tree', ['lumberjack work', 'tree fall']],
  ['a raccoon steals a pie', ['raccoon take', 'raccoon leave']],
  ['a hawk dives down and catches a fish from the lake', ['hawk swoop']],
  ['waves crash on the rocks', [' surge']],
  ['a dog chases its tail', ['dog turn']],
  // In words that have no row of their own.
  ['a thief prises the lid off a treasure chest', ['thief open']],
  ['a man guzzling beer in a tavern', ['man eat']],
  // What is done to something by nobody, and by something that was thrown.
  ['an astronaut plants a flag and the wind blows it over', ['astronaut place', 'flag fall']],
  ['the wind blows out the candle', [' snuff']],
  ['a ninja throws a star and it hits the poster', ['ninja throw', ' tip']],
  ['a kid feeds a carrot to a snowman', ['kid give']],
  ['an assassin poisons the soup of the king', ['assassin pour']],
  // Deeds that nobody has foreseen are one of a few kinds.
  ['a smuggler heaves a barrel', ['smuggler push']],
  ['a snail overtakes a turtle', ['snail go']],
  ['a nun scolds a pirate', ['nun speak']],
  ['a crab pinches a tourist', ['crab work', 'tourist feel']],
  // It happens to whoever it is done to, and not to whoever does it.
  ['a wizard shrinks a knight', ['wizard cast', 'knight grow']],
  ['a hero picks up a sword, behind him the city burns', ['hero take', ' burn']],
  ['a girl pops a balloon', ['girl work', 'balloon burst']],
  ['a man spins a wheel', ['man work', 'wheel turn']],
  ['my grandma does a wheelie past the church', ['grandma go']],
  ['two bakers reach for the same bag of flour', ['baker,baker work']],
  ['a widow irons her husband’s shirt, then hangs it back in the wardrobe', ['widow work', 'widow place']],
  ['a raccoon gets its head stuck in a jar', ['raccoon jam']],
  ['a scarecrow scares the crows away', ['scarecrow approach', 'scarecrow howl', 'crow,crow,crow soar']],
  ['birds fly off the roof of a barn', ['bird,bird,bird soar']],
  ['a penguin wearing sunglasses rides a skateboard down the hill', ['penguinfolk climb']],
])('reads who does what: %s', (wish, deeds) => {
  expect(deedsOf(wish)).toEqual(deeds);
});

// Their distance may vary by less than 0.4 over three moments. The second expectation is needed
// because two who stand still would pass the first: the policeman has to get on by more than 1.
test('whoever walks beside a canal boat is on the bank, and the boat keeps up with them', () => {
  const script = sceneOf('A woman on a canal boat waves while a policeman walks alongside');
  const [boat, policeman] = [idOf(script, 'boat'), idOf(script, 'policeman')];
  const apart = [0, 0.5, 1].map(part => {
    const { bodies } = at(script, part);
    return bodies[boat]!.x - bodies[policeman]!.x;
  });
  expect(Math.max(...apart) - Math.min(...apart)).toBeLessThan(0.4);
  expect(at(script, 1).bodies[policeman]!.x).toBeGreaterThan(at(script, 0).bodies[policeman]!.x + 1);
});

// The lamps belong to the look of the first body, so no window has to be a role. The change falls
// somewhere between 1 and 3.5 seconds, and the last sample catches a lamp that goes out again.
test('one window of a dark house lights up, and stays lit', () => {
  const script = sceneOf('an old house and one of the little windows lights up');
  const lamps = [0, 0.2, 0.7, 1].map(part => at(script, part).bodies[0]!.look.lamps);
  expect(lamps).toEqual(['none', 'none', 'one', 'one']);
  expect(script.setting).toMatch('night');
});

// Two scenes are allowed in both wishes. The office must use only one of them; the cave may use
// one or two, so the check takes the second where there is one and the first otherwise.
test('a later step keeps the place of the one before', () => {
  const [room, ...others] = scenesIn('A detective opens the door of an office and finds a dog', 2)!;
  expect([room!.setting, others.length]).toEqual(['office', 0]);
  const [cave, sight] = scenesIn('A girl walks through a cave and opens a door and finds a dragon', 2)!;
  expect((sight ?? cave)!.setting).toContain('cave');
});

// All three buildings must get a name that ends in "house", and the exit has to point at that
// role. The setting may take neither a ballroom from the prom dress nor the fire, which is told of
// the building.
test.each(['school', 'house', 'hotel'])('whoever runs out of a burning %s is seen before it', house => {
  const { roles, beats, setting } = sceneOf(`a girl runs out of a burning ${house} in her prom dress`);
  const [exit] = beats;
  expect([exit!.deed, roles[exit!.to![0]!]!.name]).toEqual(['exit', expect.stringMatching(/house$/)]);
  expect(setting).not.toMatch(/ballroom|burning/);
});

// Here the fire does go into the setting, since the ruins are the place itself. For the rope
// bridge three fields share the work: the ground is what one runs on, isHanging tells its kind,
// and the setting keeps the canyon below.
test('a place is read with what it is a part of, and with what burns there', () => {
  const settingOf = (wish: string) => scenesIn(wish, 1)![0]!.setting;
  expect(settingOf('a man sweeps the floor of a tavern')).toContain('tavern');
  expect(settingOf('a samurai walks through burning ruins')).toContain('burning');
  expect(scenesIn('a girl runs over a rope bridge over a canyon', 1)![0]).toMatchObject({
    ground: 'bridge',
    isHanging: true,
    setting: expect.stringContaining('canyonbed'),
  });
});

// A tree alone doesn't decide it: the christmas tree leaves the sleeper in a bedroom, the cherry
// tree moves her to a meadow. The bed is looked for among the roles because no wish mentions one;
// settledIn adds it for people who sleep at home.
test.each([
  ['a woman sleeps', 'bedroom', true],
  ['a man sleeps next to a christmas tree', 'bedroom', true],
  ['a man sleeps beside a campfire', 'forest', false],
  ['a woman sleeps under a cherry tree', 'meadow', false],
])('only whoever sleeps at home has a bed: %s', (wish, place, hasBed) => {
  const { setting, roles } = scenesIn(wish, 1)![0]!;
  expect([setting, roles.some(({ name }) => name === 'bed')]).toEqual([place, hasBed]);
});

// Which boy falls is left open, so he is found through the second beat; idOf would give the first
// boy every time. Handing over is seen in "held", which is the index of the rabbit at the end.
test('people act on each other', () => {
  const fight = sceneOf('Two boys have a snowball fight, one gets hit in the face and falls over laughing');
  expect(fight.beats.map(({ deed }) => deed)).toEqual(['pelt', 'fall']);
  expect(fight.setting).toContain('snow');
  const { bodies } = at(fight, 1);
  expect(bodies[fight.beats[1]!.by[0]!]!.look).toMatchObject({ pose: 'lie', feel: 'laugh' });

  const tea = sceneOf('A fox and a rabbit sit by a fire, the fox hands the rabbit a cup');
  expect(at(tea, 1).bodies[idOf(tea, 'cup')]!.held).toBe(idOf(tea, 'rabbit'));
});

// The length is checked before the loop, since a loop over no vikings would pass without testing
// anything. The index 3 is meant as the longship, which rests on the three vikings being roles 0
// to 2. Each of them has to cover the same way as the ship.
test('whoever is on something stands on it, and leaves it when told', () => {
  const cat = sceneOf('a cat jumps off the table');
  const [before, after] = [0, 1].map(part => at(cat, part).bodies[idOf(cat, 'cat')]!.y);
  expect(before).toBeGreaterThan(0.4);
  expect(after).toBeCloseTo(0);

  const ship = sceneOf('three vikings row a longship across the sea');
  const ids = ship.roles.flatMap(({ on }, id) => (on === idOf(ship, 'longship') ? [id] : []));
  const far = (part: number) => at(ship, part).bodies.map(({ x }) => x);
  expect(ids).toHaveLength(3);
  for (const id of ids) expect(far(1)[id]! - far(0)[id]!).toBeCloseTo(far(1)[3]! - far(0)[3]!);
});

// The same "it" goes two ways: to the giver where the gift is a flower, to the gift where that is
// a teddy bear. The second half compares names and not nouns, so the brother is a "person".
test('somebody is hugged, and not the flower that they gave', () => {
  const { beats, roles } = sceneOf('a robot gives a flower to a boy, then the boy hugs it');
  expect(roles[beats[1]!.to![0]!]!.noun).toBe('robot');
  const bear = sceneOf('a girl gives her brother a teddy bear and he hugs it');
  expect(bear.beats.map(({ deed, to }) => [deed, bear.roles[to![0]!]!.name])).toEqual([
    ['give', 'person'],
    ['hug', 'teddybear'],
  ]);
});

// What is held carries a "!" until it is opened and loses it after that. Rain that begins within
// the story gives "pours" a number, while rain that is there from the start leaves it undefined.
test('what opens or begins is not so before', () => {
  const script = sceneOf('a girl opens an umbrella and it starts to rain');
  expect([0, 1].map(part => at(script, part).bodies[0]!.look.holds)).toEqual(['umbrella!', 'umbrella']);
  expect(script.pours).toBeGreaterThan(0.2);
  expect(sceneOf('a girl walks in the rain').pours).toBeUndefined();
});

// Roofs are taken to lie at multiples of GAP. Somebody at 1.3 GAP is 0.3 away from the nearest one
// and passes, at 1.5 GAP it would be 0.5 and fail. Only the first three bodies are looked at, the
// two detectives and the thief, as the bag may lie elsewhere.
test('nobody stops between two roofs', () => {
  const script = sceneOf('two detectives chase a thief across the rooftops, the thief drops a bag');
  for (const { x, y } of at(script, 1).bodies.slice(0, 3)) {
    expect(Math.abs(x / GAP - Math.round(x / GAP))).toBeLessThan(0.36);
    expect(y).toBeCloseTo(0);
  }
});

// A deed that can't be shown goes to "omitted" together with whoever does it, a thing only
// mentioned beside somebody goes to "asides". The empty list matters: the unknown thing must not
// cost the man his wave.
test('names what is told and can not be shown', () => {
  expect(scenesIn('a man walks into a bar and procrastinates', 1)![0]!.omitted).toEqual(['a man procrastinates']);
  expect(scenesIn('a man waves at night beside a zeugma', 1)![0]!).toMatchObject({ omitted: [], asides: ['zeugma'] });
});

// Each wish goes on after the deed in question, because a later beat could bring back an earlier
// state. The wave must not return the crown, and the knight still lies there once the dragon has
// howled. The flower is sampled halfway too, as it passes through two hands.
test('what has been done stays done', () => {
  const queen = sceneOf('a queen takes off her crown, throws it into the fire and waves');
  const [before, after] = [at(queen, 0), at(queen, 1)];
  const crown = idOf(queen, 'crown');
  expect(before.bodies[crown]!.held).toBe(idOf(queen, 'queen'));
  expect(after.bodies[crown]).toMatchObject({ held: undefined, seen: 0 });
  expect(after.bodies[idOf(queen, 'queen')]!.look.wears).toBe('nothing');

  const robot = sceneOf('the robot picks a flower and gives it to the girl');
  expect(at(robot, 0.5).bodies[idOf(robot, 'flower')]!.held).toBe(idOf(robot, 'robot'));
  expect(at(robot, 1).bodies[idOf(robot, 'flower')]!.held).toBe(idOf(robot, 'girl'));

  const knight = sceneOf('a knight falls down and a dragon howls');
  expect(at(knight, 1).bodies[idOf(knight, 'knight')]!.look.pose).toBe('lie');
});

// Ahead means a greater x, at the start, in the middle and at the end, so the wolf may neither
// catch up nor overtake her.
test('whoever is chased is ahead, and whoever throws comes no nearer than they have to', () => {
  const chase = sceneOf('a wolf chases a girl through the snow');
  for (const part of [0, 0.5, 1]) {
    const { bodies } = at(chase, part);
    expect(bodies[idOf(chase, 'girl')]!.x).toBeGreaterThan(bodies[idOf(chase, 'wolf')]!.x);
  }
});

// Height is y, with 0 as the foot of the stairs, so the princess has to be lower after 1.5 seconds
// than at first. On the deck the second pirate is the one who goes, and the first stays in sight.
// The rabbit must change from unseen to held, not just appear beside the hat.
test('stairs, rails and boxes are part of what is played', () => {
  const stairs = sceneOf('a princess runs down the castle stairs and loses a shoe');
  const princess = idOf(stairs, 'princess');
  const ys = [0, 0.3, 1].map(part => at(stairs, part).bodies[princess]!.y);
  expect(ys[0]).toBeGreaterThan(ys[1]!);
  expect(ys[2]).toBeCloseTo(0);
  expect(at(stairs, 1).bodies[idOf(stairs, 'shoe')]!.held).toBeUndefined();

  const deck = sceneOf('two pirates duel on the deck of a ship, one falls overboard');
  expect([deck.ground, at(deck, 1).bodies[1]!.seen, at(deck, 1).bodies[0]!.seen]).toEqual(['deck', 0, 1]);

  const hat = sceneOf('a magician pulls a rabbit out of his hat');
  const rabbit = idOf(hat, 'rabbit');
  expect([0, 1].map(part => at(hat, part).bodies[rabbit]!.seen)).toEqual([0, 1]);
  expect(at(hat, 1).bodies[rabbit]!.held).toBe(idOf(hat, 'magician'));
});

// A chest, a lake, the space under a bed and a drawer all have to behave alike: the thing isn't
// seen at the start and is in its owner's hands at the end. Being seen too early would give the
// find away.
test.each([
  ['A detective opens an old chest and finds a skull inside', 'skull', 'detective'],
  ['A diver pulls a golden crown out of the lake', 'crown', 'diver'],
  ['a girl pulls a letter from under the bed', 'letter', 'girl'],
  ['a woman opens a drawer and takes out a gun', 'gun', 'woman'],
])('nobody sees what is in something before it is taken out: %s', (wish, thing, owner) => {
  const scene = sceneOf(wish);
  const [before, after] = [at(scene, 0), at(scene, 1)].map(({ bodies }) => bodies[idOf(scene, thing)]!);
  expect([before!.seen, after!.held]).toEqual([0, idOf(scene, owner)]);
});

// The breaking is read as "shed" and not as "break", so the hull ends unbroken and in full view
// while its shedding has run to 1. The kite's string is no body but an effect of the kind "rope",
// so it is counted: one after 1 second, none from 3 seconds on.
test('what happens to a part leaves the rest whole', () => {
  const ship = sceneOf('a pirate ship in a storm, lightning hits the mast and it breaks');
  expect(ship.beats.map(({ deed }) => deed)).toEqual(['struck', 'shed', 'surge']);
  const [hull] = at(ship, 1).bodies;
  expect([hull!.broken, hull!.seen, hull!.shed!.part]).toEqual([0, 1, 1]);

  const kite = sceneOf('a boy flies his kite, the string snaps and the kite drifts away');
  const ropesAt = (part: number) => at(kite, part).effects.filter(({ kind }) => kind === 'rope').length;
  expect([0.2, 0.6, 1].map(ropesAt)).toEqual([1, 0, 0]);
});

// Rider and horse are one picture at first: the mount is part of the knight's look and the horse's
// own body is unseen. At the end it is the other way round, so no horse is there twice. In the
// second wish the car itself is the doer of the leaving, as settledIn hands that on to whatever
// was boarded.
test('whoever gets off a horse was on it, and whoever gets into a car drives off with it', () => {
  const knight = sceneOf('a knight gets off his horse and kneels');
  const [rider, horse] = [idOf(knight, 'knight'), idOf(knight, 'horse')];
  const [before, after] = [at(knight, 0).bodies, at(knight, 1).bodies];
  expect([before[rider]!.look.mount, before[horse]!.seen]).toEqual(['a horse', 0]);
  expect([after[rider]!.look.mount, after[horse]!.seen]).toEqual([undefined, 1]);

  expect(deedsOf('a man gets into his car and drives away')).toEqual(['man board', 'car leave']);
});

// The single scene stays on the hill, so the woods have no place in it and are reported. Beach and
// sea fit into one picture, and then the list must be empty.
test('a place that nothing on the stage shows is named', () => {
  const missingIn = (wish: string) => unshownIn(scenesIn(wish, 1)!);
  expect(missingIn('a werewolf howls on a hill and runs into the woods')).toEqual(['woods']);
  expect(missingIn('a man runs along the beach beside the sea')).toEqual([]);
});

// The side is compared with the sign of the distance, 1 if the ghost has the greater x and -1 if
// the smaller, so the test holds wherever the two are placed. Going away is measured without a
// sign for the same reason.
test('whoever has nothing to do looks at those who have, and goes away from whoever they leave', () => {
  const scare = sceneOf('a ghost comes out of the mirror and the woman screams and runs away');
  const [woman, ghost] = [idOf(scare, 'woman'), idOf(scare, 'ghost')];
  const [before, after] = [0.3, 1].map(part => at(scare, part).bodies) as [Body[], Body[]];
  expect(before[woman]!.side).toBe(Math.sign(before[ghost]!.x - before[woman]!.x));
  expect(Math.abs(after[woman]!.x - after[ghost]!.x)).toBeGreaterThan(Math.abs(before[woman]!.x - before[ghost]!.x));
});

// Up to two scenes are asked for, as with a limit of one no cut could show. In the second wish
// only the later scene has to be in the street.
test('a cut that is asked for is another picture, and so is what is seen out of a window', () => {
  const settingsOf = (wish: string) => scenesIn(wish, 2)!.map(({ setting }) => setting);
  expect(settingsOf('an airplane flies through the clouds, then we see the pilot sweating')).toHaveLength(2);
  expect(settingsOf('a woman looks out of the window and sees a black car')[1]).toContain('street');
});

// Throwing water is read as one "pour" aimed at the knight, with no beat for the bucket or the
// window. The height is compared between the two, so the test doesn't depend on which of them is
// moved up or down.
test('whoever is at a window is above those on whom something falls, and inside while it rains outside', () => {
  const bucket = sceneOf('an old woman throws a bucket of water out of the window onto a knight');
  const heights = at(bucket, 1).bodies.map(({ y }) => y);
  expect(heights[idOf(bucket, 'woman')]! - heights[idOf(bucket, 'knight')]!).toBeGreaterThan(0.8);
  expect(bucket.beats.map(({ deed, to }) => [deed, to])).toEqual([['pour', [idOf(bucket, 'knight')]]]);
  expect(scenesIn('a woman drinks tea, rain falls outside', 1)![0]!.setting).toContain('livingroom');
});

// The jar starts on the ground and has to be lifted by 4 seconds. It may then be half the
// raccoon's width plus 0.1 away from its middle: a raccoon 0.6 wide would allow 0.4.
test('a jar in which a head is stuck goes where the head goes', () => {
  const scene = sceneOf('a raccoon gets its head stuck in a jar');
  const [raccoon, jar] = [idOf(scene, 'raccoon'), idOf(scene, 'jar')];
  const [before, after] = [0, 0.8].map(part => at(scene, part).bodies) as [Body[], Body[]];
  expect(before[jar]!.y).toBeCloseTo(0);
  expect(after[jar]!.y).toBeGreaterThan(0.1);
  expect(Math.abs(after[jar]!.x - after[raccoon]!.x)).toBeLessThan(scene.roles[raccoon]!.wide / 2 + 0.1);
});

// Anything lower than 0.8 is marked as small. The friends are compared with the penguin of a
// simpler wish, so the test doesn't fix what it is called, but there must be exactly three of them
// and no further role. The sister is told without an age and has to take her size from the boy.
test('the friends of an animal are of its kind, and those of a child are children', () => {
  const kinds = (wish: string) => sceneOf(wish).roles.map(({ name, high }) => `${name}${high < 0.8 ? ' small' : ''}`);
  expect(kinds('a penguin slides down a hill and crashes into his friends').slice(1)).toEqual(
    Array.from({ length: 3 }, () => kinds('a penguin slides down a hill')[0]),
  );
  expect(kinds('a boy hugs his sister')).toEqual(['person small', 'person small']);
});

// Flying off is seen by a greater y and a smaller width at 4.5 seconds than at 1.5. It must not be
// marked as gone by then, since she is still watching it.
test('whoever is let go stays in the picture as long as somebody looks after it', () => {
  const girl = sceneOf('a little girl lets go of a red balloon and watches it fly away');
  const balloon = idOf(girl, 'balloon');
  const [early, late] = [0.3, 0.9].map(part => at(girl, part).bodies[balloon]!);
  expect([late!.y > early!.y, late!.wide < early!.wide, late!.isGone]).toEqual([true, true, undefined]);
});

// The flames are looked for on the body of the wearer, and the pose shows that he still stands.
// His noun is his name in small letters.
test('a hat burns on the head of whoever has it on', () => {
  const fire = sceneOf('a dragon sets Grimsby’s hat on fire');
  const { bodies } = at(fire, 1);
  expect(bodies[idOf(fire, 'grimsby')]).toMatchObject({ flames: 1, look: { pose: 'up' } });
});

// The name has to give way to "a woman", while the coat is kept word for word.
test('somebody with a name looks as they were described', () => {
  expect(sceneOf('Ilse in a red coat dances').roles[0]!.told).toBe('a woman in a red coat');
});
