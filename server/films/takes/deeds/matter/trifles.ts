/*
 * Sorts out small deeds that are shown from very near. The conditions look at who and what is in
 * the scene and at its wording, and trifles lists them by deed, each with the function that plays
 * it. Several entries hand on a changed copy of the scene, so that a staging made for another deed
 * can be used. asTaken stands apart: it wraps a staging lookup given by the caller, for things
 * light enough to be taken in one hand.
 */
import { type Player, playerOf, type Scene, type Shown, type Staging } from '../../stage';
import { thingFor } from '../../things';
import type { Deeds } from '..';
import { isBeast } from '../animals/bodies';
import { together } from '../animals/fond';
import { atWindow } from '../animals/resting';
import { dressed } from '../animals/wearing';
import { lampOf } from '../lights';
import { living } from './alive';
import { planting } from './fingers';
import { burnt, defused, dialled, drizzled, handed, onPalm, PAPER, says, stirred, thingsIn } from './handling';
import { lamp } from './lights';
import { turning } from './motions';
import { awake, clocks, misty, risen, starry } from './sights';
import { eye } from './still';
import { isWeeping, weeping } from './tears';

/** Small things that are done so near that one sees nothing else, and that other stagings would take for something else. */

const POTS =
  /^(?:cauldron|pot|bowl|cup|mug|teacup|bucket|glass|flat-(?:pot-of-food|shallow-pan-of-food|curry-rice|teacup-without-handle))$/;
/**
 * The count comes first because every is true for an empty list. A single clock is left to other
 * stagings.
 */
const areClocks = ({ by, to }: Scene) =>
  by.length + to.length > 1 && [...by, ...to].every(one => /clock|watch/.test(one.name) && !one.isPerson);
const isBurnt = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  says(scene, /\b(?:burn(?:s|ing|t|ed)?|sets? fire|on fire)\b/) &&
  thingsIn(scene).some(one => PAPER.test(one.name));
const isStirred = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  says(scene, /\bstir(?:s|red|ring)?\b/) &&
  thingsIn(scene).some(one => POTS.test(one.name) || /\b(?:soup|stew|tea|coffee|potion|pot)\b/.test(one.noun));
const isCracked = (scene: Scene) =>
  says(scene, /\b(?:crack\w*|dial\w*|combination)\b/) &&
  thingsIn(scene).some(one => one.name === 'safe' || /\b(?:safe|vault)\b/.test(one.noun));
const isCoffin = (scene: Scene) => thingsIn(scene).some(one => one.name === 'coffin');
/**
 * Exactly one thing may be there, since with two it would be unclear which of them lies on the
 * palm. Both its own description and the wording of the scene have to fit.
 */
const isTiny = (scene: Scene) => {
  const all = thingsIn(scene);
  return (
    all.length === 1 &&
    /\b(?:tiny|miniature|little|thumb-sized)\b/.test(all[0]!.told) &&
    says(scene, /\b(?:hands?|palms?|the sand|dust)\b/)
  );
};
/**
 * The figure has to count as a person, so a statue that is only a thing doesn't pass, though its
 * noun fits.
 */
const isSleeper = ({ by }: Scene) =>
  by.length === 1 &&
  /\b(?:robot|android|statue|armou?r|golem|cyborg|droid|mannequin)\b/.test(`${by[0]!.noun} ${by[0]!.told}`) &&
  by[0]!.isPerson;
const areStars = ({ by }: Scene) =>
  by.length > 0 && by.every(one => /^stars?$/.test(one.noun)) && (by.length > 1 || by[0]!.part.isCrowd === true);

/** "Takes him out again", "sets down one more little tree": nobody pulls at what they have in one hand. */
const isLight = (scene: Scene) => {
  // Only the first thing is judged. From a height of 0.75 on it passes only if it is put down in
  // so many words, and a teddybear passes though it is a beast. Words of pulling rule it out even
  // beside a word of taking.
  const one = thingsIn(scene)[0];
  return (
    scene.by[0]?.isPerson === true &&
    ![...scene.to, scene.what].some(each => each?.isPerson) &&
    !!one &&
    (!isBeast(one) || one.name === 'teddybear') &&
    (one.high < 0.75 || says(scene, /\b(?:sets?|puts?|lays?) (?:it |him |her |them )?down\b/)) &&
    !isGiantHand(scene) &&
    says(scene, /\b(?:takes?|took|lifts?|picks?|sets?|puts?|lays?|gets?|fishes|removes?)\b/) &&
    !says(scene, /\b(?:pull|drag|tow|haul|lead|tug)\w*\b/)
  );
};
const lifted =
  (staging: (scene: Scene) => Staging | undefined) =>
  (scene: Scene): Shown | string => {
    const one = thingsIn(scene)[0]!;
    const isDown = says(scene, /\b(?:sets?|puts?|lays?)\b/);
    // The scene as if it had been said plainly: no target, the thing as what, and the deed place
    // or take. The beat names the thing by its index, so with the players man and cup the cup
    // becomes 1.
    const own: Scene = {
      ...scene,
      to: [],
      what: one,
      beat: { ...scene.beat, deed: isDown ? 'place' : 'take', to: [], what: scene.players.indexOf(one) },
    };
    const taking: Scene = { ...own, beat: { ...own.beat, deed: 'take' } };
    // If there is no staging for placing, the one for taking is used, but it still plays own,
    // where the deed remains place. The lookup must therefore know at least take, or this throws.
    return (staging(own) ?? staging(taking))!.play(own);
  };
/** As it would be played if they had said it so. */
export const asTaken = (staging: (scene: Scene) => Staging | undefined): Staging => ({
  when: isLight,
  play: lifted(staging),
});

/**
 * The sweet stuff has to come before the verb: honey that drips fits, somebody who pours honey
 * doesn't.
 */
const isDrizzled = (scene: Scene) =>
  says(scene, /\b(?:honey|syrup|chocolate|caramel|cream)\b.*\b(?:pour\w*|drip\w*|drizzl\w*|runs?|flows?)\b/) &&
  !scene.by.some(one => one.isPerson);
const isMisty = (scene: Scene) =>
  !scene.isIndoors && scene.by.length === 1 && /^(?:water|lake|river|sea|pond|steam|mist)$/.test(scene.by[0]!.noun);
const isPlanted = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  says(scene, /\bplant(?:s|ing|ed)?\b/) &&
  thingsIn(scene).some(one => /\b(?:seed|acorn|bulb|bean|sprout|flower|sapling)\b/.test(one.noun));
/**
 * The wording alone is enough here, so the picture may be missing among the players; wept makes up
 * for that.
 */
const isTearOn = (scene: Scene) =>
  scene.by.some(one => one.noun === 'tear') && says(scene, /\b(?:canvas|portrait|painting|picture)\b/);
/** The picture was seen before, and is meant here. */
const wept = (scene: Scene): Shown => {
  const found = thingFor('portrait')!;
  const told = { told: 'a portrait', noun: 'portrait' };
  const picture = playerOf({ ...told, ...found, name: found.thing.name, part: { ...scene.by[0]!.part, ...told } });
  // weeping looks for a player named portrait, so one is added when the scene doesn't pass
  // isWeeping. It goes to the end, and a portrait that is already there is found first. The given
  // scene isn't changed.
  return weeping(isWeeping(scene) ? scene : { ...scene, players: [...scene.players, picture] });
};
const isGiantEye = (scene: Scene) => says(scene, /\b(?:an?|one|giant|huge|enormous|single) eye\b/);
const tears = [{ when: isTearOn, play: wept }];
const waters = [{ when: isMisty, play: misty }];
const honey = [{ when: isDrizzled, play: drizzled }];
const isWire = (scene: Scene) => says(scene, /\b(?:cut\w*|snip\w*|clip\w*)\b.*\bwires?\b/);
/** The director's word for whatever has no deed of its own is "look": what is told of it says more. */
const isPutOn = (scene: Scene) =>
  scene.by.length === 1 &&
  !scene.by[0]!.isPerson &&
  scene.to.length === 1 &&
  !scene.to[0]!.isPerson &&
  says(scene, /\b(?:puts? on|wears?|wearing|tries on)\b/);
const isShared = ({ by, to, beat }: Scene) =>
  by.length > 1 && by.every(isBeast) && to.length === 1 && /\bshar(?:es?|ing)\b/.test(beat.told ?? '');
/**
 * Parts of words count too, so streetlamp and candlestub are lamps.
 */
const isLamp = ({ name, noun }: Player) => /lamp|lantern|light|candle|torch/.test(`${name} ${noun}`);
const isSwitched = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  thingsIn(scene).some(isLamp) &&
  says(scene, /\b(?:switch\w*|turn\w*|put\w*)\b.*\b(?:on|off|out)\b/);
/**
 * Here the thing goes on by itself, whereas isSwitched needs a person who does it. The last word
 * is on or up, so going out isn't covered.
 */
const isSwitchedOn = (scene: Scene) =>
  scene.by.length === 1 &&
  !scene.by[0]!.isPerson &&
  !isBeast(scene.by[0]!) &&
  says(scene, /\b(?:switch|turn|flick|com|light)\w* (?:itself )?(?:on|up)\b/);
const isTurned = (scene: Scene) =>
  scene.by.length === 1 &&
  !scene.by[0]!.isPerson &&
  !isBeast(scene.by[0]!) &&
  says(scene, /\bturn\w* (?:its|her|his) head\b/);
const isOnSill = (scene: Scene) =>
  scene.by.length === 1 &&
  isBeast(scene.by[0]!) &&
  scene.by[0]!.high < 0.8 &&
  !scene.to.length &&
  says(scene, /\b(?:window\w*|sill)\b/);
/**
 * Waking is left out because it has its own entry, which asks the wording for an eye instead of
 * the pose.
 */
const isEye = ({ beat, by }: Scene) => beat.pose === 'eye' && by.length > 0 && beat.deed !== 'wake';
const eyes = [{ when: isEye, play: eye }];
/**
 * isLight asks this too and steps back for a giant hand. It may be written further up because it
 * is called only when a scene is played, after all constants are set.
 */
const isGiantHand = (scene: Scene) => says(scene, /\b(?:huge|giant|gigantic|enormous|massive) (?:\w+ )?hand\b/);
const giants = [{ when: isGiantHand, play: handed }];
const alight = [{ when: isBurnt, play: burnt }];
const stirs = [{ when: isStirred, play: stirred }];
const cracks = [{ when: isCracked, play: dialled }];
const held = [{ when: isTiny, play: onPalm }];
const ticks = [{ when: areClocks, play: clocks }];
const sky = [{ when: areStars, play: starry }];
/**
 * The lists above are shared between deeds, so a change to one reaches each deed that spreads it.
 * In look, a beast that puts something on meets two conditions, and the narrower one stands first;
 * the other entry plays the scene with the deed don. Planting drops the target and keeps the rest.
 * The constants used here must be declared before this point, since the lists are spread at once.
 */
export const trifles: Deeds = {
  haul: giants,
  take: giants,
  drop: giants,
  arrive: giants,
  wield: [...giants, ...alight, ...stirs],
  burn: alight,
  kindle: alight,
  place: [{ when: isPlanted, play: (scene: Scene) => planting({ ...scene, to: [] }) }, ...giants, ...alight],
  pour: [...stirs, ...honey],
  turn: [...stirs, ...cracks, ...ticks],
  tick: ticks,
  go: [...tears, ...honey, ...ticks],
  shake: ticks,
  work: [
    { when: isSwitched, play: scene => lampOf(!says(scene, /\boff|out\b/))(scene) },
    { when: isWire, play: defused },
    ...stirs,
    ...cracks,
    ...alight,
  ],
  break: cracks,
  split: cracks,
  open: [{ when: isCoffin, play: risen }, ...cracks],
  appear: [...giants, ...held],
  become: held,
  dance: held,
  wake: [
    { when: isGiantEye, play: eye },
    { when: isSleeper, play: awake },
  ],
  fume: waters,
  fall: tears,
  stay: [...eyes, ...waters, ...honey, ...sky, ...held],
  glow: sky,
  flicker: sky,
  look: [
    ...eyes,
    { when: scene => isPutOn(scene) && isBeast(scene.by[0]!), play: dressed },
    { when: isPutOn, play: scene => living({ ...scene, beat: { ...scene.beat, deed: 'don' } }) },
    { when: isOnSill, play: scene => atWindow(scene, scene.by[0]!) },
    { when: isShared, play: together },
    { when: isSwitchedOn, play: lamp(true) },
    { when: isTurned, play: turning },
    ...sky,
    ...waters,
    ...honey,
  ],
};
