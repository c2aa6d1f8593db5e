import sharp from 'sharp';
import type { Actor } from '../drawing/stage';
import type { Staged } from './cutouts';
import { type Deed, isGoing } from './deeds';
import { LONGEST } from './moment';
import type { Play } from './play';
import { builtFor, DECK } from './sets';

/** What is done with something small is done on a table. */
const ON_TABLE: Partial<Record<Deed, 'thing' | 'other'>> = {
  pour: 'other',
  snuff: 'thing',
  work: 'thing',
  close: 'thing',
};
const MOST_ON_BRIDGE = 0.42;
const MOST_ON_SLOPE = 0.46;
/** One sits in it, and not on its back. */
const SOFT = /^(?:sofa|armchair|chair|bench|throne)$/;
const MADE = /^(?:snowman|sandcastle|robot|boat|rowboat|scarecrow|statue|kite)$/;
const WOOD = '#B9803F';
/** Where the floor of a room meets its wall, and how high a door is in it. */
const [WALL_FOOT, DOOR_HIGH] = [0.655, 0.54];
/** Beside the sofa. */
const DOOR_LEFT = 0.58;
/** How high a table is beside whoever stands at it, and how wide for its height. */
const [TABLE_HIGH, TABLE_WIDE] = [0.46, 1.5];

/** The first row of a picture that goes from one side to the other. */
async function surfaceOf({ moments }: Actor) {
  const { data, info } = await sharp(moments[0]!).extractChannel(3).raw().toBuffer({ resolveWithObject: true });
  for (let row = 0; row < info.height * 0.7; row++) {
    let full = 0;
    for (let x = 0; x < info.width; x++) full += data[row * info.width + x]! > 128 ? 1 : 0;
    if (full > info.width * 0.84) return row / info.height;
  }
  return 0;
}

/** What a play needs besides what was drawn: small things stand on something, and nobody on a shelf leaves the picture. */
export async function settled({ actors, acts, isOpen, built = {} }: Play, edge: number): Promise<Staged[]> {
  let all: Staged[] = [...(await builtFor(built)), ...actors];
  const change = (one: Staged, news: Partial<Staged>) => {
    all = all.map(actor => {
      if (actor.name !== one.name || actor.left !== one.left) return actor;
      const stature = news.stature ?? actor.stature;
      const by = (news.left ?? actor.left) - actor.left;
      return { ...actor, ...news, ...(stature && { stature: { ...stature, x: stature.x + by } }) };
    });
  };
  const named = (name?: string) => all.find(one => one.name === name);
  /** As high as `share` of what bears it, and so far along its top. */
  const putOn = (name: string | undefined, base: Staged, share: number, along: number) => {
    const one = named(name);
    if (!one || one.moments.length > 1) return;
    const size = Math.min(1, (share * base.height) / one.height);
    const [width, height] = [one.width * size, one.height * size];
    const left = base.left + base.width * along - width / 2;
    const top = base.top + base.height * ((base.surface ?? 0) + 0.02) - height;
    change(one, { left, top, width, height, isLoose: true });
  };
  // An audience stands at the side, and looks on.
  const [first, ...others] = all.filter(({ name }) => name === 'person');
  if (first && acts.some(({ deed }) => deed === 'cheer') && !acts.some(({ deed }) => deed === 'snuff'))
    for (const [i, one] of others.entries()) change(one, { left: 0.98 - one.width * (1 + i * 0.8) });
  // Whoever fights from afar has room for what flies between them.
  const isFar = acts.some(
    ({ deed, tool }) =>
      /^(?:throw|shoot|hurl)$/.test(deed) || (deed === 'fight' && /^(?:magicwand|gun|bowandarrow)$/.test(tool ?? '')),
  );
  const fighters = all.filter(({ name }) => name === 'person');
  if (isFar && fighters.length === 2)
    for (const [i, one] of fighters.entries()) change(one, { left: i ? 0.95 - one.width : 0.05 });
  // Whoever is chased runs before whoever chases them.
  const hunter = all.find(({ name }) => acts.some(({ isAfter, by }) => isAfter && by === name));
  const prey = hunter && all.find(one => one.moments.length > 1 && one.name !== hunter.name);
  if (hunter && prey && hunter.left > prey.left) {
    change(prey, { left: 0.95 - prey.width });
    change(hunter, { left: 0.04 });
  }
  // Whoever runs to somebody has a way to go.
  for (const { by, nth } of acts.filter(({ deed }) => deed === 'charge' || deed === 'splash')) {
    const first = all.find(one => one.name === by && (nth === undefined || one.nth === nth));
    const last = all.find(one => one !== first && one.moments.length > 1);
    if (first) change(first, { left: 0.03 });
    if (first && last) change(last, { left: Math.max(last.left, 0.95 - last.width) });
  }
  // Whoever goes down a hill is small enough to be seen on all of it.
  if (built.slope || built.hasCliff)
    for (const one of all.filter(({ moments, isFree }) => moments.length > 1 && !isFree)) {
      const size = Math.min(1, MOST_ON_SLOPE / one.height);
      const [width, height] = [one.width * size, one.height * size];
      const stature = one.stature && { ...one.stature, tall: one.stature.tall * size };
      change(one, { width, height, stature, top: one.top + one.height - height });
    }
  // Whatever drives needs a road that is longer than itself.
  if (acts.some(isGoing))
    for (const one of all.filter(({ moments, width, isFree }) => moments.length > 1 && !isFree && width > LONGEST)) {
      const [width, height] = [LONGEST, (one.height * LONGEST) / one.width];
      change(one, { width, height, left: one.left + (one.width - width) / 2, top: one.top + one.height - height });
    }
  // Whoever crosses a bridge is on it, and small enough for it to be seen.
  if (built.hasBridge)
    for (const one of all.filter(({ moments, isFree }) => moments.length > 1 && !isFree)) {
      const size = Math.min(1, MOST_ON_BRIDGE / one.height);
      const [width, height] = [one.width * size, one.height * size];
      const stature = one.stature && { ...one.stature, tall: one.stature.tall * size };
      change(one, { width, height, stature, left: one.left + (one.width - width) / 2, top: DECK - height, foot: DECK });
    }
  for (const [i, { deed, thing, other, by }] of acts.entries()) {
    const doer = named(by) ?? all.find(({ moments }) => moments.length > 1);
    if (!doer) continue;
    // Nobody builds a snowman that is taller than their house.
    const made = deed === 'build' && MADE.test(thing ?? '') ? named(thing) : undefined;
    if (made && made.height > doer.height * 1.15) {
      const [width, height] = [(made.width * doer.height * 1.15) / made.height, doer.height * 1.15];
      change(made, { width, height, top: doer.foot - height, foot: doer.foot });
    }
    if (deed === 'onto') {
      for (const base of [named(thing), named(other)]) {
        const most = doer.foot - doer.height - 0.04;
        if (base && base !== doer) change(base, { surface: SOFT.test(base.name) ? 0.44 : await surfaceOf(base) });
        if (base && base.height > most && base !== doer) change(base, { top: base.foot - most, height: most });
      }
      // What is knocked over next stands up there.
      const next = acts.slice(i + 1).find(act => act.deed === 'tip');
      const base = named(thing);
      // There has to be room for both of them.
      if (next && base) {
        change(base, { width: Math.max(base.width, Math.min(0.97 - base.left, doer.width * 1.6)) });
        putOn(next.thing, named(thing)!, 0.5, 0.86);
      }
    }
    // Indoors a door is in the wall, and whoever opens it stands before it.
    const door = deed === 'open' && thing === 'door' && !isOpen ? named(thing) : undefined;
    if (door && door !== doer) {
      const size = Math.min(1, DOOR_HIGH / door.height);
      const [width, height] = [door.width * size, door.height * size];
      change(door, { width, height, left: DOOR_LEFT, top: WALL_FOOT - height, foot: WALL_FOOT, isLoose: true });
    }
    const seat = (deed === 'rouse' || deed === 'sleep') && by === 'person' ? named(thing) : undefined;
    if (seat) change(doer, { left: seat.left + (seat.width - doer.width) / 2 });
    // Whoever somebody has to do with stands before them.
    const faced = APART.has(deed) && thing !== by ? named(thing) : undefined;
    if (faced && faced.moments.length > 1 && faced.name !== 'person' && doer.name === 'person') {
      const left = Math.min(doer.left, 0.07);
      change(doer, { left });
      const room = 0.97 - left - doer.width;
      const size = Math.min(1, room / faced.width);
      const [width, height] = [faced.width * size, faced.height * size];
      const top = faced.top + faced.height - height;
      change(faced, {
        width,
        height,
        top,
        left: Math.min(0.97 - width, left + doer.width * 1.02 + (room - width) * 0.4),
      });
    }
    const anvil = named('anvil') ?? named('stump');
    if (anvil && deed === 'work') {
      const height = 1.2 * TABLE_HIGH * tallOf(doer, edge);
      const width = (anvil.width * height) / anvil.height;
      change(anvil, {
        surface: 0.02,
        height,
        width,
        top: doer.foot - height,
        foot: doer.foot,
        left: doer.left + doer.width,
      });
      putOn(other, named(anvil.name)!, 1.1, 0.36);
      continue;
    }
    const which = ON_TABLE[deed];
    const name = which === 'other' ? other : thing;
    const on = which && thing !== 'wateringcan' ? named(name) : undefined;
    if (!on || on.isLoose || on.height > tallOf(doer, edge) * 0.5) continue;
    const high = Math.max(
      0.2,
      TABLE_HIGH * Math.max(...all.filter(one => one.name === 'person').map(one => tallOf(one, edge))),
    );
    const width = (high * TABLE_WIDE) / edge;
    const left = Math.min(0.97 - width, doer.left + doer.width * 0.8);
    const height = deed === 'snuff' ? Math.min(high, tallOf(doer, edge) * 0.55) : high;
    const table = { left, top: doer.foot - height, width, height, foot: doer.foot, name: 'counter' };
    const base: Actor = { ...table, moments: [await tableOf(WOOD)], isFree: false, isAfloat: false, isLoose: false };
    // Whoever else is there stands behind it.
    all = [...all.filter(one => one.name === 'person'), base, ...all.filter(one => one.name !== 'person')];
    putOn(name, base, deed === 'snuff' ? 0.8 : 0.5, deed === 'snuff' ? 0.3 : 0.45);
  }
  return all;
}

const APART = new Set<Deed>(['fight', 'feed', 'talk', 'look', 'shoot', 'give', 'howl']);

/** From head to foot, though the feet may be below the picture. */
const tallOf = ({ height, stature }: Staged, edge: number) =>
  stature ? stature.tall * edge * (stature.build === 'child' ? 0.66 : 1) : height;

const tableOf = (colour: string) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><g fill="${colour}" stroke="#1A1020" stroke-width="10" stroke-linejoin="round"><path d="M50 50h44v342h-44zM506 50h44v342h-44z"/><rect x="6" y="6" width="588" height="56" rx="14"/></g><path d="M24 22h552" stroke="#E2B272" stroke-width="8" stroke-linecap="round"/></svg>`,
    ),
  )
    .png()
    .toBuffer();
