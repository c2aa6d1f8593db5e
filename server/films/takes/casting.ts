import { blank, hashOf, read } from '../../drawing/reading';
import type { Thing, ThingName } from '../../drawing/things';
import { places as placeWords } from '../../drawing/words';
import { isAlive } from '../doers';
import { lookOf, whoIs } from '../people/casting';
import { isInRoom, isWalled } from '../scenes/grounds';
import type { Beat, Role, Script } from '../scenes/script';
import { isPerson } from '../scenes/world';
import { stagingFor } from './deeds';
import { highOf } from './drawn';
import { moodOf } from './moods';
import { isForAll, isRepeated } from './repeated';
import { sceneOf } from './stage';
import type { Cast, Take } from './take';

/** Makes the takes of a film out of what a wish tells: who is in them, how they look, and where it is. */

/** What is told of a thing: its colour, its pattern, how large it is. */
function thingIn(told: string, name?: string): Thing | undefined {
  const { things } = read(/^(?:an?|the|my|his|her|their|our) /i.test(told) ? told : `a ${told}`, blank(), 7);
  return name ? things.find(one => one.name === name) : things[0];
}

function castOf(role: Role, film: number, text: string): Cast {
  const { told, noun, name, scale = 1 } = role;
  const plain = { told, noun, name, part: role };
  if (isPerson(role)) {
    const described = whoIs(role, film, text);
    const mount = role.mount ? thingIn(role.mount) : undefined;
    return { ...plain, mount, look: lookOf(described), high: described.high * scale };
  }
  // Something written is named by its words.
  const named: Thing = { name: (name === 'writing' ? told : name) as ThingName };
  const thing = thingIn(told, name) ?? named;
  return { ...plain, thing, high: highOf(thing.name) * (thing.size ?? 1) * scale };
}

/** With other hair they are still the same. */
function asBefore(cast: Cast, id: number, all: readonly Cast[], { roles, beats }: Script): Cast {
  const before = beats.find(({ deed, to }) => deed === 'become' && to?.[0] === id)?.by[0];
  const own = cast.look?.described;
  const known = before === undefined || before === id ? undefined : all[before]?.look?.described;
  if (!own || !known || roles[before!]!.noun !== cast.noun) return cast;
  const hairColour = /\b(?:red|blond|black|brown|white|gr[ae]y|pink|green|blue|purple|orange)\w* hair\b/.test(cast.told)
    ? own.hairColour
    : known.hairColour;
  return { ...cast, look: lookOf({ ...own, skin: known.skin, hairColour, eyes: known.eyes }) };
}

const placeIn = (setting: string) =>
  setting
    .toLowerCase()
    .split(/[^a-z]+/)
    .find(word => placeWords.has(word)) ?? '';

const BRIDGE = /^(?:ropebridge|stonebridge|archbridge|bridge|riverbridge)$/;
const CROSSED = /\b(?:across|over|on|onto|along|from) (?:an?|the|that|this|our) (?:[\w-]+ ){0,3}(?:\w*bridge)\b/;
/** What is crossed is what they stand on. */
function onBridge(script: Script): Script {
  const at = script.roles.findIndex(({ name }) => BRIDGE.test(name));
  if (at < 0 || script.ground !== 'flat' || !script.beats.some(({ told = '' }) => CROSSED.test(told))) return script;
  const isHanging = script.isHanging || script.roles[at]!.name === 'ropebridge';
  const roles = script.roles.map((role, id) => (id === at ? { ...role, isHidden: true } : role));
  return { ...script, ground: 'bridge', isHanging, roles };
}

/** "Puts on a mask": nobody has to see first how they pick it up. */
const atOnce = (script: Script): Script => ({
  ...script,
  beats: script.beats.filter(({ deed, what, told }, i) => {
    const next = script.beats[i + 1];
    return !(deed === 'take' && next?.deed === 'don' && next.what === what && next.told === told);
  }),
});

/** Who is seen in a take: those who act in it, and those who only stand there. */
function seenIn(take: Take): ReadonlySet<number> {
  const scene = sceneOf(take, 0.5, 2, 800, 820);
  const { by = [], to = [], what } = take.beat ?? {};
  const seen = new Set([...by, ...to, ...(what === undefined ? [] : [what])]);
  for (const [id, player] of scene.players.entries()) {
    const { act } = player;
    player.act = put => {
      seen.add(id);
      return act(put);
    };
    player.draw = put => player.act(put).drawing;
  }
  const shown = stagingFor(scene)?.play(scene);
  const isOpen = typeof shown === 'string' || (shown && !shown.isAlone && !shown.isNear && !shown.isWhole);
  return isOpen ? new Set(scene.players.keys()) : seen;
}

/** Whoever is told of and seen in none of the others has a take of their own. */
function idle({ roles, beats }: Script, takes: readonly Take[]): Beat[] {
  const seen = new Set(takes.flatMap(take => [...seenIn(take)]));
  /** "The neighbour's window": nobody has to see the neighbour. */
  const isOwner = (noun: string) => beats.some(({ told = '' }) => told.includes(`${noun}'s `));
  const left = roles.flatMap(({ name, noun, isHidden, isTool, isScenery, isCrowd, heldBy, before }, id) =>
    seen.has(id) ||
    isHidden ||
    isTool ||
    isScenery ||
    isCrowd ||
    heldBy !== undefined ||
    before !== undefined ||
    isOwner(noun)
      ? []
      : isAlive(name)
        ? id
        : [],
  );
  return left.length && !beats.some(isForAll) ? [{ deed: 'stay', by: left, from: 1, till: 1 }] : [];
}

/** In a film of five seconds. */
const MOST = 5;

/** Which of its beats can be shown. */
export function stagedIn(script: Script): boolean[] {
  const draft = takesOf([script], 99, true) ?? [];
  return script.beats.map(
    beat => isRepeated(beat, script.beats) || draft.some(take => take.beat === beat && isStaged(take)),
  );
}

/** The takes of these scripts, or nothing if something in them can't be shown; as a draft, all that would be needed. */
export function takesOf(scripts: readonly Script[], most = MOST, isDraft = false): Take[] | undefined {
  const takes: Take[] = [];
  const film = hashOf(scripts.map(({ setting, beats }) => setting + beats.map(({ told }) => told)).join(' ')) % 997;
  const looks = new Map<string, NonNullable<Cast['look']>>();
  const text = scripts
    .flatMap(({ setting, roles, beats }) => [setting, ...[...roles, ...beats].map(({ told }) => told)])
    .join(' ');
  for (const script of scripts.map(onBridge).map(atOnce)) {
    const first = script.roles.map((role, id) => {
      // Two of whom no more is told than that they are men.
      const alike = script.roles.slice(0, id).filter(one => one.told === role.told).length;
      return castOf(alike && role.before === undefined ? { ...role, nth: role.nth ?? alike } : role, film, text);
    });
    const cast = first.map((one, id) => {
      const own = asBefore(one, id, first, script);
      // Wherever they get, they look as they did.
      const key = `${one.told} ${one.part.nth ?? ''}`;
      const known = one.part.before === undefined ? undefined : looks.get(key);
      if (own.look) looks.set(key, known ?? own.look);
      return known ? { ...own, look: known } : own;
    });
    const common = {
      setting: script.setting,
      place: placeIn(script.setting),
      ground: script.ground,
      isHanging: script.isHanging,
      isIndoors: Boolean(script.isIndoors) || isWalled(script.setting) || isInRoom(script.setting),
      isNight: script.isNight ?? /\b(?:night|midnight|moon|stars|dark)\b/.test(script.setting),
      cast,
      mood: moodOf(script.asides.join(' ')),
    };
    const takeOf = (beat?: Beat, i = 0): Take => ({
      ...common,
      beat,
      before: script.beats.slice(0, i),
      after: script.beats.slice(i + 1),
    });
    const beats = script.beats.filter(beat => !isRepeated(beat, script.beats));
    const own = beats.length ? beats.map(beat => takeOf(beat, script.beats.indexOf(beat))) : [takeOf()];
    // Of what was told once, and is two deeds, one is enough; weather that nobody told of is seen anyway.
    const told = new Set(own.flatMap(take => (isStaged(take) ? (take.beat?.told ?? []) : [])));
    const needed = own.filter(
      take => isStaged(take) || (take.beat?.told ? !told.has(take.beat.told) : own.every(one => !isStaged(one))),
    );
    takes.push(...needed);
    if (takes.length < most && needed.every(isStaged))
      takes.push(...idle(script, needed).map(beat => takeOf(beat, script.beats.length)));
  }
  return isDraft || (takes.length <= most && takes.every(isStaged)) ? takes : undefined;
}

const isStaged = (take: Take) => stagingFor(sceneOf(take, 0, 2, 800, 820)) !== undefined;
