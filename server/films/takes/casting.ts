import { blank, read } from '../../drawing/reading';
import type { Thing, ThingName } from '../../drawing/things';
import { places as placeWords } from '../../drawing/words';
import { lookOf, whoIs } from '../people/casting';
import { isInRoom, isWalled } from '../scenes/grounds';
import type { Beat, Role, Script } from '../scenes/script';
import { isPerson } from '../scenes/world';
import { stagingFor } from './deeds';
import { highOf } from './drawn';
import { sceneOf } from './stage';
import type { Cast, Take } from './take';

/** Makes the takes of a film out of what a wish tells: who is in them, how they look, and where it is. */

function castOf(role: Role): Cast {
  const { told, noun, name, scale = 1 } = role;
  const plain = { told, noun, name, part: role };
  if (isPerson(role)) {
    const described = whoIs(role);
    return { ...plain, look: lookOf(described), high: described.high * scale };
  }
  const { things } = read(/^(?:an?|the|my|his|her|their|our) /i.test(told) ? told : `a ${told}`, blank(), 7);
  // Something written is named by its words.
  const named: Thing = { name: (name === 'writing' ? told : name) as ThingName };
  const thing = things.find(one => one.name === name) ?? named;
  return { ...plain, thing, high: highOf(thing.name) * (thing.size ?? 1) * scale };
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

/** The takes of these scripts, or nothing if something in them can't be shown. */
export function takesOf(scripts: readonly Script[], most = 4, isDraft = false): Take[] | undefined {
  const takes: Take[] = [];
  for (const script of scripts.map(onBridge)) {
    const cast = script.roles.map(castOf);
    const common = {
      setting: script.setting,
      place: placeIn(script.setting),
      ground: script.ground,
      isHanging: script.isHanging,
      isIndoors: Boolean(script.isIndoors) || isWalled(script.setting) || isInRoom(script.setting),
      isNight: script.isNight ?? /\b(?:night|midnight|moon|stars|dark)\b/.test(script.setting),
      cast,
    };
    const beats: readonly (Beat | undefined)[] = script.beats.length ? script.beats : [undefined];
    for (const [i, beat] of beats.entries())
      takes.push({ ...common, beat, before: script.beats.slice(0, i), after: script.beats.slice(i + 1) });
  }
  const areShown = isDraft || takes.every(take => stagingFor(sceneOf(take, 0, 2, 800, 820)));
  return takes.length <= most && areShown ? takes : undefined;
}
