import { read } from '../../drawing/reading';
import { places } from '../../drawing/words';
import { table } from '../../kit/table';
import { singular } from './nouns';
import type { Script } from './script';

/** What a wish names, and nothing on the stage shows: counted on what stands there, and not on what was read. */

/** These are seen with that, or are built before it. */
const SHOWN = table<Readonly<Record<string, RegExp>>>({
  burningvillage: /^(?:village|city|street)$/,
  village: /^(?:street|meadow)$/,
  city: /^(?:street|road)$/,
  street: /^(?:city|road|village)$/,
  beach: /^(?:sea|harbour)$/,
  sea: /^(?:beach|harbour)$/,
  harbour: /^(?:sea|beach|lake)$/,
  hall: /^(?:castle|ballroom|chamber|corridor)$/,
  chamber: /^(?:castle|hall)$/,
  castle: /^(?:hall|mountains)$/,
  ballroom: /^(?:stage|hall)$/,
  bamboo: /^(?:forest|jungle)$/,
  jungle: /^forest$/,
  clifftop: /^(?:mountains|sea|meadow)$/,
  snowfield: /^(?:mountains|meadow|lake)$/,
  wheatfield: /^meadow$/,
});
/** The stage itself is that, or it is only said where in a room or above the land. */
const ANYWAY = /^(?:clouds|shipdeck|starship|rooftop|wall|livingroom|room|tabletop|studio)$/;

function unplacedIn({ lands, roles, setting, ground }: Script): string[] {
  const drawn = read(setting).place ?? '';
  return lands.filter(told => {
    const head = singular(told.split(' ').at(-1)!);
    const place = places.get(head);
    if (!place || place === drawn || read(head).place === drawn || ANYWAY.test(place) || SHOWN[drawn]?.test(place))
      return false;
    if (/^(?:cliff|hill)$/.test(head) && ground !== 'flat') return false;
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

export function unshownIn(scripts: readonly Script[]): string[] {
  const places = scripts.map(unplacedIn);
  // What one picture lacks, another may show.
  const missing = places.flatMap((own, i) =>
    own.filter(told => scripts.every((other, at) => at === i || !other.setting.includes(told))),
  );
  return [...new Set([...missing, ...scripts.flatMap(unusedIn)])];
}
