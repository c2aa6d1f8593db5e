import type { ThingName } from '../../../../server/drawing/things';
import type { Point } from '../body';
import type { FaceName } from '../faces';
import { own as carried } from '../holds';
import type { Wear } from '../people';
import type { Person } from '../person';
import type { Worn, WornAt } from '../worn';
import { belongings } from './belongings';
import { gear } from './gear';
import { own, thing } from './keeping';

/** What somebody has about them as they stand there: it has to be true at any moment of their story. */
export interface About
  extends Pick<Person, 'grasps' | 'worn' | 'hairpin' | 'bag' | 'perched' | 'pendant' | 'slung' | 'isPacked'> {
  wear?: Wear[];
  gloves?: string;
}

type Placing = Omit<Worn, 'at' | 'drawing'>;
const on = (at: WornAt, drawing: string, how: Placing = {}): About => ({ worn: [{ at, drawing, ...how }] });
const put = (at: WornAt, name: ThingName, long: number, { by, ...how }: Placing & { by?: Point } = {}): About =>
  on(at, thing(name, long, [0, 0]).drawing, { by, ...how });
const all = (...some: About[]): About => ({
  ...Object.assign({}, ...some),
  worn: some.flatMap(one => one.worn ?? []),
});

/** In the near hand: on the ground before them, or hanging beside them. */
const leaning = (drawing: string, at: Point = [148, 312], right = 60): About => ({
  grasps: [{ ...own(drawing, at), span: { left: -60, right, top: -60 } }],
});
const hanging = (drawing: string): About => ({ grasps: [own(drawing, [112, 330], { isHung: true })] });

/** Under the arm that is farther away: one sees what stands out on both sides. */
const clamped = (drawing: string, turn = 8, by: Point = [-22, 40]) =>
  on('farArmpit', drawing, { layer: 'behind', turn, by });

const pin = (x: number, y: number, turn: number, drawing = gear.pencil) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(3.1)">${drawing}</g>`;

export const about: Partial<Record<FaceName, About>> = {
  'hollin-moor/ottoline': { hairpin: pin(450, 128, -22) },
  'hollin-moor/bram': { bag: gear.satchel('#8A5A34') },
  'hollin-moor/isaure': clamped(gear.book('#6A3AA8')),
  'kestrel-bridge/dax': on('armpit', gear.parcel, { by: [14, 50], turn: -6 }),
  'kestrel-bridge/wren': put('belt', 'walkietalkie', 110),
  'kestrel-bridge/heron': { gloves: '#14121C' },
  'wrong-window/theo': clamped(gear.roll(400, '#DCE8F4'), 66, [-26, 30]),
  'wrong-window/abara': on('farBelt', belongings.keys, { by: [16, 0] }),
  'second-violin/julian': { grasps: [thing('violin', 330, [112, 330], { by: [0.5, 0.1], turn: 6, isHung: true })] },
  'second-violin/petra': { grasps: [own(belongings.baton, [104, 330], { turn: 150 })] },
  'borrowed-winters/sorrel': put('belt', 'sack', 96, { by: [0, 34] }),
  'borrowed-winters/ysolt': { grasps: [thing('handfan', 130, [20, 262], { by: [0.5, 0.95], turn: 150 })] },
  'thorn-ambassador/ashkir': clamped(gear.roll(420), 62, [-30, 20]),
  'thorn-ambassador/nettle': { grasps: [thing('suitcase', 200, [104, 320], { by: [0.5, 0.04], isHung: true })] },
  'orrin-deep/ilse': leaning(gear.lampPole, [196, 236], 110),
  'orrin-deep/pym': { grasps: [own(gear.ladle('#C8844A'), [104, 170], { middle: [104, 150] })] },
  'orrin-deep/kestin': on('chest', gear.coil('#F2E2B8'), { by: [0, 20] }),
  'used-dragon/grimsby': clamped(gear.roll(220), 78),
  'used-dragon/brisket': clamped(gear.book('#8A3A2A', 170), 6, [-30, 50]),
  'villain-probation/malgrath': on('shoulder', gear.cloth('#F4EEE0', '#D8344E'), { by: [-26, -8], layer: 'over' }),
  'villain-probation/dottie': on('belly', gear.pocketed(gear.spoon), { by: [-8, 104] }),
  'villain-probation/finch': put('armpit', 'jar', 150, { by: [0, 56] }),
  'map-draws-back/zahra': on('farBelt', belongings.spyglass, { turn: 70, by: [0, -50] }),
  'map-draws-back/tobias': on('back', gear.roll(460, '#C8965A'), { layer: 'behind', turn: 56, by: [-6, -40] }),
  'last-season/vivian': { gloves: '#F6EEDC' },
  'last-season/cassius': on('farBelt', gear.roll(120), { turn: 78, by: [12, 0] }),
  'last-season/june': on('belt', gear.tape, { by: [0, 24] }),
  'tideglass/noor': { pendant: gear.pendant(gear.badge) },
  'tideglass/ruiz': put('farBelt', 'wrench', 220, { turn: 170, by: [10, 40] }),
  'quiet-between/imre': put('breast', 'envelope', 70, { by: [0, -6], turn: -6 }),
  'house-count/edith': {
    grasps: [
      own(`<g transform="scale(0.72)">${gear.bag('#4A4A5A')}</g>`, [26, 290], { isHung: true, and: [-12, 292] }),
    ],
  },
  'house-count/wick': { grasps: [thing('doll', 200, [78, 340], { by: [0.5, 0.02], isHung: true })] },
  'flat-nine/milo': on('belt', belongings.keys),
  'flat-nine/agnes': { grasps: [thing('bucket', 170, [98, 330], { by: [0.5, 0.02], isHung: true })] },
  'ninth-log/maud': clamped(gear.book('#8A5A34', 110), 4, [-34, 80]),
  'ninth-log/elias': { grasps: [own(gear.cap('#6A7C94'), [70, 236], { middle: [14, 250], and: [-44, 240] })] },
  'snow-line/bela': on('farBelt', thing('key', 150, [0, 0], { by: [0.5, 0.1] }).drawing, { by: [30, 0], turn: 90 }),
  'snow-line/irena': { gloves: '#F4EEFA' },
  'snow-line/finlay': hanging(gear.bag()),
  'snow-line/odile': { gloves: '#14201E' },
  'interpreter/adaeze': on('armpit', gear.cap('#2A4030'), { by: [24, 70], turn: -74 }),
  'interpreter/tomas': clamped(gear.book('#B8A888', 170)),
  'plum-third/hana': { hairpin: pin(480, 120, 18) + pin(480, 120, -30) },
  'plum-third/gus': { bag: gear.satchel('#3A4A5A') },
  'ferrywoman/morwenna': leaning(gear.oar, [196, 140]),
  'ferrywoman/auditor': clamped(gear.book('#7A1E2A', 190), 4, [-22, 50]),
  'quiet-fist/shan': { grasps: [thing('broom', 560, [160, 110], { by: [0.92, 0.08], turn: -45 })] },
  'quiet-fist/kuo': on('neck', gear.beads),
  'broken-sky/ruolan': on('back', gear.sheath, { layer: 'behind', turn: -38, by: [-6, -20] }),
  'broken-sky/qiao': on('belt', gear.gourd, { by: [0, 40] }),
  'old-iron/ines': on('back', thing('rifle', 620, [0, 0]).drawing, { layer: 'behind', turn: -62 }),
  'old-iron/rook': { grasps: [thing('wrench', 460, [96, 110], { by: [0.5, 0.82], turn: 24, isBehind: true })] },
  'fallow-road/bernie': { pendant: gear.pendant(thing('whistle', 76, [0, 0]).drawing) },
  'fallow-road/saoirse': put('armpit', 'football', 150, { by: [24, 86] }),
  'fallow-road/tilly': { gloves: '#F8F6F0' },
  'room-zero/helene': clamped(carried.clipboard),
  'saffron-clerk/farrukh': put('belt', 'sack', 120, { by: [-10, 50] }),
  'saffron-clerk/nasrin': { bag: gear.satchel('#6A3A5A') },
  'saffron-clerk/matteo': leaning(gear.crook, [144, 290]),
  'velvet-knives/sabine': { gloves: '#1A0A14' },
  'velvet-knives/pip': put('belt', 'pocketwatch', 80, { by: [0, 40] }),
  'second-shadow/orsolya': clamped(gear.roll(300), 76),
  'second-shadow/tam': leaning(gear.spear, [216, 150]),
  'luciernaga/silvestre': all(leaning(gear.cane('#1A1420')), {
    perched: thing('dove', 130, [0, 0], { by: [0.5, 0.95] }).drawing,
  }),
  'amayadori/asagiri': { gloves: '#F8F6F0' },
  'amayadori/koharu': { isPacked: true, ...put('back', 'backpack', 300, { layer: 'behind', by: [-60, 0] }) },
  'lindenau/mathilda': put('belt', 'pocketwatch', 90, { by: [-6, 44] }),
  'lindenau/emil': put('farBelt', 'pocketwatch', 90, { by: [0, 34] }),
  'tamarind-house/shirin': leaning(gear.cane()),
  'tamarind-house/rafiq': on('shoulder', gear.cloth('#D8E4DC', '#C8842E'), { layer: 'over' }),
  'tamarind-house/tuli': { pendant: gear.pendant(belongings.keys, 110) },
  'last-horse/nolwenn': on('chest', gear.coil(), { by: [0, 20] }),
  'last-horse/corentin': { perched: thing('crab', 90, [0, 0], { by: [0.5, 0.9] }).drawing },
  'last-horse/tanguy': leaning(gear.knobbed('#2A1A20')),
  'school-of-losing/zabel': leaning(gear.rapier),
  'small-sun/oru': { grasps: [own(carried.clipboard, [66, 150], { and: [-46, 156], middle: [8, 140] })] },
  'small-sun/joss': { wear: ['shawl'] },
  'small-sun/vint': put('breast', 'sun', 76, { by: [0, 60] }),
  'milk-round/dilys': all(
    { grasps: [own(gear.torch, [104, 330], { isHung: true })] },
    clamped(gear.book('#E87A4A', 120)),
  ),
  'milk-round/pellow': hanging(gear.crate),
  'seven-minutes/emeric': put('belly', 'duck', 86, { by: [0, -86] }),
  'seven-minutes/perpetua': put('farBelt', 'envelope', 96, { by: [34, -26], turn: -16 }),
  'seven-minutes/bodkin': put('armpit', 'helmet', 210, { by: [26, 56] }),
  'upper-marl/maris': { grasps: [own(belongings.baton, [104, 330], { turn: 150 })] },
  'upper-marl/rooster': clamped(gear.book('#F4ECD8', 170)),
  'no-such-monday/keziah': all(leaning(gear.knobbed()), on('chest', gear.coil(), { by: [0, 20] })),
  'no-such-monday/lusk': put('belt', 'pocketwatch', 70, { by: [-30, 0] }),
  'four-miles/bea': on('farShoulder', gear.cloth('#F4EEE0', '#3A9A8A')),
  'four-miles/ros': all(put('belt', 'handcuffs', 90, { by: [0, 30] }), put('farBelt', 'walkietalkie', 110)),
  'four-miles/gudgeon': on('neck', gear.lifejacket, { by: [0, 10] }),
  'storm-called-mildred/mildred': clamped(gear.book('#2A6A8A', 150)),
  'storm-called-mildred/augusta': all(
    { pendant: gear.pendant(thing('key', 76, [0, 0]).drawing, 120) },
    put('breast', 'medal', 70),
  ),
  'storm-called-mildred/norris': put('farBelt', 'slingshot', 130, { turn: 14, by: [10, -10] }),
};
