import { shownOf } from '../../drawing/land';
import type { PlaceName } from '../../drawing/places';
import { read } from '../../drawing/reading';
import { places } from '../../drawing/words';
import { table } from '../../kit/table';
import { isHilly, isWalled } from './grounds';
import { singular } from './nouns';
import { setOut } from './placing';
import type { Beat, Ground, Script } from './script';
import { worldAt } from './staging';

/** What a wish names, and nothing on the stage shows: counted on what stands there, and not on what was read. */

/** These are seen with that, or are built before it. */
const SHOWN = table<Readonly<Record<string, RegExp>>>({
  waterfall: /^(?:jungle|forest|river|lake|mountains)$/,
  burningvillage: /^(?:village|city|street)$/,
  mountains: /^(?:hilltop|clifftop|overlook|alp)$/,
  village: /^(?:street|meadow)$/,
  city: /^(?:street|road)$/,
  street: /^(?:city|road|village)$/,
  beach: /^(?:sea|harbour)$/,
  sea: /^(?:beach|harbour)$/,
  harbour: /^(?:sea|beach|lake)$/,
  hall: /^(?:castle|ballroom|chamber|corridor)$/,
  chamber: /^(?:castle|hall)$/,
  castle: /^(?:hall|mountains|courtyard)$/,
  courtyard: /^(?:castle|hall)$/,
  ballroom: /^(?:stage|hall)$/,
  canaltown: /^riverbridge$/,
  bamboo: /^(?:forest|jungle)$/,
  jungle: /^forest$/,
  clifftop: /^(?:mountains|sea|meadow)$/,
  snowfield: /^(?:mountains|meadow|lake)$/,
  wheatfield: /^(?:meadow|field|cornfield)$/,
});
/** What the film builds shows these. */
const BUILT: Partial<Record<Ground, RegExp>> = {
  bank: /^(?:river|lake|pond|sea|ocean|water|stream|brook|creek|canal|lagoon|beach|shore|bank|riverbank)$/,
  water: /^(?:river|lake|pond|sea|ocean|water|stream|canal|lagoon|harbour|bay)$/,
  bridge: /^(?:river|lake|water|stream|valley|canal|bridge)$/,
  gorge: /^(?:river|stream|canyon|chasm|gorge|ravine|abyss|brook|creek)$/,
  deck: /^(?:sea|ocean|water|ship|deck)$/,
  air: /^(?:forest|woods?|jungle|rainforest)$/,
  below: /^(?:sea|ocean|water|reef|seabed)$/,
};
/** The stage itself is that, or it is only said where in a room or above the land. */
const ANYWAY = /^(?:clouds|shipdeck|starship|rooftop|wall|livingroom|room|tabletop|studio)$/;

function unplacedIn(script: Script): string[] {
  const { lands, roles, setting, ground } = script;
  const sketch = read(setting);
  const drawn = sketch.place ?? '';
  const parts = sketch.land ? shownOf(sketch.land) : [];
  return lands.filter(told => {
    const head = singular(told.split(' ').at(-1)!);
    const place = places.get(head);
    if (
      !place ||
      [place, read(head).place, read(told).place].includes(drawn as PlaceName) ||
      ANYWAY.test(place) ||
      SHOWN[drawn]?.test(place)
    )
      return false;
    if (BUILT[ground]?.test(head) || parts.includes(head)) return false;
    // From above it is a land with trees.
    if (ground === 'air' && /^(?:forest|jungle)$/.test(place)) return false;
    if (/^(?:cliff|hill|hilltop)$/.test(head) && (ground !== 'flat' || isHilly(script))) return false;
    return !roles.some(({ noun, isHidden }) => noun === head && !isHidden);
  });
}

/** "With a key": whoever has it in their hand, or nobody has. */
const unusedIn = ({ roles, beats }: Script): string[] =>
  roles.flatMap(({ isTool, name, told, heldBy }, id) =>
    isTool &&
    heldBy === undefined &&
    !beats.some(({ tool, what, to }) => tool === name || what === id || to?.includes(id))
      ? told.replace(/^an? /, '')
      : [],
  );

/** Somewhere in the middle of a deed, and near its end. */
const MOMENTS = [0.2, 0.45, 0.7, 0.95];

/** Whoever does it, what it is done to and what flies there, as it is seen at a moment. */
function seenOf(script: Script, start: ReturnType<typeof setOut>, { by, to = [], what }: Beat, time: number) {
  const { bodies, effects, gap } = worldAt(script, start, time, SECONDS, 2);
  const own = [...by, ...to, ...(what === undefined ? [] : [what])].map(id => {
    const { x, y, z: _, turn, ...body } = bodies[id]!;
    return [Math.round(x * 12), Math.round(y * 12), Math.round(turn / 4), body];
  });
  return JSON.stringify([own, effects.map(({ kind }) => kind), gap !== undefined]);
}
const SECONDS = 5;

/** Deeds without which the film would be the same: nobody sees them done. */
export function unplayedIn(told: Script): string[] {
  const script = { ...told, isIndoors: isWalled(told.setting) };
  const start = setOut(script, SECONDS);
  const seen = new Set<string>();
  const all = script.beats.flatMap(beat => {
    // Whoever looks on is there.
    if (!beat.told || beat.deed === 'look') return [];
    // Whoever smiles already does so.
    const isFelt = () =>
      beat.deed === 'feel' &&
      beat.by.some(id => worldAt(script, start, beat.till * SECONDS, SECONDS, 2).bodies[id]!.look.feel === beat.feel);
    const without = { ...script, beats: script.beats.filter(one => one !== beat) };
    const isSeen = MOMENTS.some(share => {
      const time = (beat.from + (beat.till - beat.from) * share) * SECONDS;
      return seenOf(script, start, beat, time) !== seenOf(without, start, beat, time);
    });
    if (isSeen || isFelt()) seen.add(beat.told);
    return beat.told;
  });
  // What is done in two steps is shown by one of them.
  return [...new Set(all)].filter(one => !seen.has(one));
}

export function unshownIn(scripts: readonly Script[]): string[] {
  const places = scripts.map(unplacedIn);
  // What one picture lacks, another may show.
  const missing = places.flatMap((own, i) =>
    own.filter(told => scripts.every((other, at) => at === i || !other.setting.includes(told))),
  );
  return [...new Set([...missing, ...scripts.flatMap(unusedIn)])];
}
