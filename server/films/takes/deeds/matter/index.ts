/*
 * Matches each deed in which things rather than people play the main part with the functions that
 * can draw it. The tests at the top ask who or what is in a scene, mostly by exact names and by
 * words in what is told, and the table joins them to plays under the name of the deed. Its lists
 * are written to be read from the top: narrow cases stand before wide ones, and an entry without a
 * test stands last. Moving an entry can therefore hide the ones below it.
 */
import type { Scene } from '../../stage';
import type { Deeds } from '..';
import { isBeast } from '../animals/bodies';
import { atSea, inAir, onRails, onRoad } from '../rides/kinds';
import { writing } from '../writing';
import { living, waddling } from './alive';
import { burning, floating, freezing, growing, melting } from './changing';
import { coloursIn, recolouring } from './colouring';
import { doubled } from './doubles';
import { breaking, falling, isLight, isRound, rolling } from './falling';
import { handle, isFootwear, stepsIn } from './feet';
import { planting, striking, turningCard } from './fingers';
import { frosted, isFrost } from './frost';
import { gates, isGate } from './gates';
import { altering, fuming, quaking, snapping } from './ground';
import { isHouseFront, litHouse } from './housefront';
import { glowing, isInRow, lamp, row, windows } from './lights';
import { appearing, becoming, casting, looming, portal, trodden } from './magic';
import { moving, turning } from './motions';
import { eclipse, heavenly, lightning, wall, wave } from './nature';
import { litWindow, ropes, searching } from './nightlights';
import { isHidingDoor, passage } from './passages';
import { pouringOut } from './pouring';
import { isBag, ripping } from './ripping';
import { eye, resting, thereIn, within } from './still';
import { subjectOf } from './table';
import { isWeeping, weeping } from './tears';

/** What happens to things, whether somebody is there or not. */

/** Only things have to do with it, and nobody sits in them. */
const isDead = (scene: Scene) => {
  // Needs a subject that is neither person nor beast, and nobody living among those who act; an
  // empty by passes. A true answer also proves that there is a subject, which is why entries in
  // the table may write subjectOf(scene)! after it. The order around && matters there, and lamp
  // and windows rely on it too.
  const one = subjectOf(scene);
  return Boolean(one && !one.isPerson && !isBeast(one) && !scene.by.some(each => each.isPerson || isBeast(each)));
};
/** Nobody may do it: "it goes to the moon". */
const isAdrift = (scene: Scene) => {
  // The first of by must exist and be light itself, since isDead looks at the subject and not at
  // this one in particular. Without anybody in by the answer is false.
  const [one] = scene.by;
  return one !== undefined && isDead(scene) && (isLight(one) || one.name === 'drop');
};
const isPart = ({ beat }: Scene) => beat.at !== undefined;
const isCarrier = (scene: Scene) => onRoad(scene) || onRails(scene) || atSea(scene) || inAir(scene);
const LAMPS =
  /^(?:candle|candlestub|candelabra|torch|jackolantern|lantern|paperlantern|desklamp|streetlamp|lightbulb|television|computer|laptop|chandelier|flat-diya-lamp|flashlight|fireplace|campfire|christmastree|lamp|trafficlight|headlights)$/;
const isLamp = (scene: Scene) => LAMPS.test(subjectOf(scene)?.name ?? '');
const BUILT =
  /^(?:house|cottage|cabin|mansion|castle|castletower|skyscraper|window|nightwindow|barn|store|church|modernhouse|flat-(?:hotel|hospital|office-building|derelict-house|school|bank)|farmhouse|lighthouse)$/;
/**
 * The lighthouse stays in BUILT because a fall tests that list directly and lets it break like
 * other buildings. It is taken out here so that in a glow it gets past windows and reaches
 * glowing, which has a turning beam for it.
 */
const isHouse = (scene: Scene) => BUILT.test(subjectOf(scene)?.name ?? '') && subjectOf(scene)!.name !== 'lighthouse';
const isBridge = ({ by, to, ground, beat }: Scene) =>
  [...by, ...to].some(({ name }) => /^(?:\w*bridge|plank)$/.test(name)) &&
  (ground === 'bridge' || /\b(?:rope|planks?|hanging)\b/.test(beat.told ?? ''));
const isIce = ({ by, to, beat }: Scene) =>
  [...by, ...to].some(({ name }) => name === 'icewall') || /\b(?:the|thin) ice\b/.test(beat.told ?? '');
/** Nobody falls to pieces who isn't made of something that does. */
const isBrittle = (scene: Scene) => {
  // Whatever isn't a person passes; a person needs a brittle material in the words told of them.
  // So a stone golem breaks and a plain knight doesn't. Without a subject nothing is brittle.
  const one = subjectOf(scene);
  return Boolean(
    one &&
      (!one.isPerson ||
        /\b(?:golem|stone|ice|glass|statue|robot|android|skeleton|clay|porcelain|snowman)\b/.test(one.told)),
  );
};
/**
 * One list for break, crumble and split, so a change here reaches all three. A scene that names
 * neither doer nor target counts as the ground itself and quakes. The bag has to come before the
 * brittle things, because it is a thing as well and would shatter instead of tearing.
 */
const breaks = [
  { when: isBridge, play: snapping },
  { when: (scene: Scene) => isIce(scene) || scene.by.length + scene.to.length === 0, play: quaking },
  { when: (scene: Scene) => isDead(scene) && isBag(scene), play: ripping },
  { when: (scene: Scene) => isBrittle(scene) && !isPart(scene), play: breaking },
];

/** These have a face that may look at us. */
const FACED =
  /^(?:doll|robot|snowman|scarecrow|statue|skeleton|mummy|mech|ghost|monster|teddybear|nutcracker|painting|mask|jackolantern|armourstand)$/;
/** "The light in the window": it isn't the lamp that one sees. */
const isWindow = (scene: Scene) => {
  // Three ways lead to yes: the words "lit window", a subject that is a window by name, or a light
  // as subject with a window in the telling. In "the light in the window" the noun is light, so
  // the window is meant. A cat in the window stays a cat.
  const one = subjectOf(scene);
  if (/\blit window\b/.test(scene.beat.told ?? '')) return true;
  // This is a yes or no about the noun and hides the imported isLight, which is a function, within
  // this test. Having no subject counts as a light, so the telling alone can decide.
  const isLight = !one || /^(?:light|lamp|bulb)s?$/.test(one.noun);
  return /^(?:window|nightwindow)$/.test(one?.name ?? '') || (isLight && /\bwindow\b/.test(scene.beat.told ?? ''));
};
const lit = (scene: Scene) => (isHouseFront(scene) ? litHouse : litWindow)(scene);
/**
 * The length is asked first because every is true for an empty list, and a scene with nobody in it
 * would otherwise count as shoes.
 */
const hasShoes = ({ by, to }: Scene) => by.length + to.length > 0 && [...by, ...to].every(isFootwear);
const isHandle = ({ by, to }: Scene) => [...by, ...to].some(one => one.name === 'doorhandle');
const isSearching = (scene: Scene) => [...scene.by, ...scene.to].some(one => one.name === 'searchlight');
const HEAVENLY = /^(?:sun|moon|planet|earth|star)$/;
const isHeavenly = ({ by }: Scene) => by.length > 0 && by.some(one => HEAVENLY.test(one.name));
const isPortal = ({ by, to, what }: Scene) => [...by, ...to, what].some(one => one?.name === 'portal');
/**
 * Snow, sand, dust or fog in the telling or the pose rules water out, even by the sea: "a wave of
 * dust" in a harbour by the ocean is no water, and engulf goes on to its wall. The setting can
 * only speak for water, never against it.
 */
const isWater = ({ beat, setting }: Scene) =>
  !/\b(?:snow|avalanche|sand(?:storm)?s?|dust|fog|mist|smoke)\b/.test(`${beat.told} ${beat.pose}`) &&
  /\b(?:waves?|sea|ocean|tsunami|water|flood\w*|tide|river)\b/.test(`${beat.told} ${setting}`);

/** Nobody is there who could do anything, or who would. */
const areDead = (scene: Scene) => {
  const all = thereIn(scene);
  const isStill = scene.by.length + scene.to.length === 0 && all.length > 1;
  // Where they would be cut off, the camera steps back.
  const isRoomy = all.reduce((sum, one) => sum + one.wide, 0) > 1400;
  // An empty scene isn't dead. Beasts are let in only if nobody is named as doer or target, at
  // least two are there, and they are either low, under 0.8, or too wide together. Three of 500
  // make 1500, which is over 1400, so even tall ones pass. One beast by itself never does.
  return (
    all.length > 0 &&
    all.every(one => !one.isPerson && !one.mount && (!isBeast(one) || (isStill && (one.high < 0.8 || isRoomy))))
  );
};
const hasCard = ({ to, by, what }: Scene) =>
  [...to, ...by, what].some(one => one && /^(?:cards|tarotcard)$/.test(one.name));
/**
 * Something other than a person must be there to hold them, and it can't be one of those inside: a
 * thing that is also in by isn't its own vessel.
 */
const hasVessel = ({ by, to, what }: Scene) =>
  by.length > 0 && [...to, what].some(one => one && !one.isPerson && !by.includes(one));
const isEye = ({ beat, by, to }: Scene) => beat.pose === 'eye' || [...by, ...to].some(one => one.name === 'eyeball');

export const matter: Deeds = {
  within: [
    {
      // Three or more, or one that stands for a crowd, pour out. Fewer fall through to the next
      // entry, which has the same test without the number.
      when: scene => hasVessel(scene) && (scene.by.length > 2 || scene.by.some(one => one.part.isCrowd)),
      play: pouringOut,
    },
    { when: hasVessel, play: within },
  ],
  reflect: [{ when: ({ by }) => by.length > 0, play: doubled }],
  stay: [
    { when: scene => isWindow(scene) && scene.isNight, play: lit },
    {
      // Has to stand before the last entry of this list, since areDead is true there as well and
      // the lighthouse would only rest without its beam.
      when: scene => areDead(scene) && thereIn(scene).some(one => one.name === 'lighthouse') && !scene.isIndoors,
      play: glowing,
    },
    { when: hasShoes, play: stepsIn },
    { when: isWeeping, play: weeping },
    { when: isAdrift, play: falling },
    { when: isSearching, play: searching },
    { when: isEye, play: eye },
    { when: areDead, play: resting },
  ],
  stand: [
    { when: isHeavenly, play: heavenly },
    { when: areDead, play: resting },
  ],
  look: [
    { when: scene => scene.by.length === 1 && isDead(scene) && /\blooks?\b/.test(scene.beat.told ?? ''), play: living },
    { when: isSearching, play: searching },
    { when: isEye, play: eye },
    {
      // Things with a gait or a face are kept out, as they could do the looking themselves. With
      // nobody in by both of these tests pass, so a scene that only has things standing about
      // rests.
      when: scene =>
        areDead(scene) && scene.by.every(one => one.thing?.gait === undefined) && !FACED.test(scene.by[0]?.name ?? ''),
      play: resting,
    },
  ],
  wake: [
    { when: isEye, play: eye },
    { when: isDead, play: living },
  ],
  feel: [{ when: isDead, play: living }],
  speak: [{ when: isDead, play: living }],
  don: [{ when: scene => scene.by.length === 1 && isDead({ ...scene, to: [], what: undefined }), play: living }],
  dance: [{ when: isDead, play: waddling }],
  open: [
    { when: isEye, play: eye },
    { when: ({ to, by }) => [...to, ...by].some(isGate), play: gates },
    { when: hasCard, play: turningCard },
    {
      // Targets come before doers, so the wardrobe is left out only if it is the first target, or
      // the first doer where there is no target.
      when: ({ to, by }) => [...to, ...by].some(isHidingDoor) && [...to, ...by][0]?.name !== 'wardrobe',
      play: passage,
    },
  ],
  leaf: [{ when: hasCard, play: turningCard }],
  write: [{ when: ({ by }) => by[0]?.isPerson === true, play: writing }],
  plant: [{ when: ({ by }) => by.length > 0, play: planting }],
  close: [
    { when: ({ to, by }) => [...to, ...by].some(isGate), play: gates },
    {
      // The noun is searched for parts of words, so a sunflower closes too. It is read from the
      // first of by, though isDead asks about the subject.
      when: scene => isDead(scene) && /flower|rose|tulip|lotus|daisy|petal/.test(scene.by[0]?.noun ?? ''),
      play: resting,
    },
  ],
  cast: [{ when: ({ by }) => by.length === 1 && by[0]!.isPerson, play: casting }],
  become: [
    {
      // One alone becomes something, and that must be named, either as a target or as what. A beat
      // with a pose is left to others.
      when: ({ by, to, beat, what }) => by.length === 1 && to.length + (what ? 1 : 0) > 0 && !beat.pose,
      play: becoming,
    },
  ],
  appear: [
    { when: isHeavenly, play: heavenly },
    { when: ({ by }) => by[0]?.name === 'footprint', play: trodden },
    { when: isPortal, play: portal },
    { when: ({ by, to }) => by.length + to.length > 0, play: appearing },
  ],
  enter: [{ when: isPortal, play: portal }],
  loom: [{ when: ({ by }) => by.length > 0, play: looming }],
  struck: [{ play: lightning }],
  engulf: [{ when: isWater, play: wave }, { play: wall }],
  surge: [
    { when: scene => isWater(scene) && scene.beat.pose !== 'breakers', play: wave },
    { when: ({ beat }) => beat.pose !== 'breakers', play: wall },
  ],
  eclipse: [{ play: eclipse }],
  soar: [{ when: isHeavenly, play: heavenly }],
  sink: [{ when: isHeavenly, play: heavenly }],
  land: [{ when: isHeavenly, play: heavenly }],
  fall: [
    { when: isWeeping, play: weeping },
    { when: scene => isDead(scene) && subjectOf(scene)!.name === 'rope', play: ropes },
    { when: isBridge, play: snapping },
    { when: scene => isDead(scene) && BUILT.test(subjectOf(scene)!.name), play: breaking },
    { when: scene => isDead(scene) && !isCarrier(scene), play: falling },
  ],
  break: breaks,
  crumble: breaks,
  split: breaks,
  quake: [{ play: quaking }],
  alter: [{ play: altering }],
  fume: [{ when: isDead, play: fuming }],
  arrive: [{ when: hasShoes, play: stepsIn }],
  go: [
    { when: hasShoes, play: stepsIn },
    { when: isWeeping, play: weeping },
    { when: isAdrift, play: falling },
    { when: isSearching, play: searching },
    { when: scene => isDead(scene) && scene.by.length === 1 && isRound(scene.by[0]!), play: rolling },
    { when: scene => isDead(scene) && FACED.test(scene.by[0]?.name ?? ''), play: waddling },
    { when: isDead, play: moving },
  ],
  shake: [
    { when: isHandle, play: handle },
    { when: isSearching, play: searching },
    { when: isDead, play: moving },
  ],
  tick: [{ when: isDead, play: moving }],
  turn: [
    { when: scene => isDead(scene) && coloursIn(scene) !== undefined, play: recolouring },
    { when: hasCard, play: turningCard },
    { when: isDead, play: turning },
  ],
  burn: [{ when: scene => isDead(scene) && !isPart(scene), play: burning }],
  vanish: [
    { when: scene => scene.beat.pose === 'melt' && Boolean(subjectOf(scene)), play: melting },
    { when: ({ by, to }) => by.length + to.length > 0, play: appearing },
  ],
  freeze: [
    { when: scene => isFrost(scene) || /^(?:window|nightwindow)$/.test(subjectOf(scene)?.name ?? ''), play: frosted },
    { when: scene => Boolean(subjectOf(scene)), play: freezing },
  ],
  grow: [
    { when: isFrost, play: frosted },
    { when: scene => Boolean(subjectOf(scene)), play: growing },
  ],
  hover: [{ when: scene => Boolean(subjectOf(scene)) && !isCarrier(scene), play: floating }],
  glow: [
    { when: isSearching, play: searching },
    { when: isWindow, play: lit },
    { when: isInRow, play: row(true) },
    { when: scene => isDead(scene) && isHouse(scene), play: windows },
    { when: scene => isDead(scene) && isLamp(scene), play: lamp(true) },
    { when: isDead, play: glowing },
  ],
  flicker: [{ when: isDead, play: glowing }],
  kindle: [
    { when: isWindow, play: lit },
    { when: ({ to }) => to.some(({ name }) => /^(?:litmatch|matches)$/.test(name)), play: striking },
    { when: isInRow, play: row(true) },
    { when: scene => isDead(scene) && isHouse(scene), play: windows },
    { when: scene => isDead(scene) && !scene.by.some(one => one.isPerson), play: lamp(true) },
  ],
  snuff: [
    { when: isWindow, play: lit },
    { when: isInRow, play: row(false) },
    { when: scene => isDead(scene) && isHouse(scene), play: windows },
    { when: scene => isDead(scene) && !scene.by.some(one => one.isPerson), play: lamp(false) },
  ],
};
