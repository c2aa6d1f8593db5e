/*
 * Works out how a thing that is handed over looks when worn, and changes whoever puts it on or
 * takes it off. The kind is found by testing words in a fixed order where the first match returns,
 * so special cases have to stay ahead of general ones. The result holds a drawing and a grip, both
 * measured from beside the eyes and scaled to the taker, and perhaps a wear or a cape. Those two
 * go on to wearing, which gives back a Player with altered clothes, while wornBy puts the drawing
 * itself on a head that moves.
 */
import type { Face, Wear } from '../../../../../art/heads/people';
import { lookOf } from '../../../../../art/heads/visage/look';
import { place } from '../../../../../art/lib/svg';
import { frameOf } from '../../../people/frames';
import { gearOf } from '../../../people/headgear';
import { skullOf } from '../../../people/skull';
import { scarfOf } from '../../../people/worn';
import { headSize } from '../../couples';
import { disc, fill, line, type Point, times } from '../../kit';
import { type Player, playerOf, propOf, type Seen } from '../../stage';
import { seenAs } from '../kit';

/** What goes from one to another and is worn: it looks the same on the one, between them and on the other. */

export interface Attire {
  /** Beside the eyes of whoever has it on, who looks to the right. */
  drawn: (wind: number, wave: number) => string;
  /** Where one takes hold of it, from there. */
  grip: Point;
  /** What they are without, or have from then on. */
  wear?: Wear;
  /** A cloak hangs down behind them, in that colour. */
  cape?: string;
}

/**
 * Only one of these is on a head at a time, which wearing relies on. The set holds plain strings,
 * so the compiler does not notice a name that differs from those in Wear.
 */
const HEADGEAR = new Set<string>(
  'crown tiara cap beanie pointedHat brimmed tricorn tophat helmet hood cook laurel leaves fez sombrero ricehat bearskin mortarboard furhat headphones mask horncap headband catears bunnyears halo horns veil visor galea goggles'.split(
    ' ',
  ),
);
/**
 * The first match wins, so the plain hat has to stay last: "straw hat" would otherwise become
 * brimmed instead of sombrero.
 */
const NAMES: readonly (readonly [RegExp, Wear])[] = [
  [/\btiara|diadem/, 'tiara'],
  [/crown/, 'crown'],
  [/helmet/, 'helmet'],
  [/\b(?:witch|wizard|pointed|pointy|magic|sorcerer)\w*(?:'s)? hat|witchhat/, 'pointedHat'],
  [/\btop ?hat/, 'tophat'],
  [/\bpirate(?:'s)? hat|tricorn/, 'tricorn'],
  [/\bstraw hat|sombrero/, 'sombrero'],
  [/\bfur hat/, 'furhat'],
  [/\bbeanie|\b(?:woolly|wool|knitted|bobble|winter) (?:hat|cap)/, 'beanie'],
  [/\bcap\b/, 'cap'],
  [/\bhalo\b/, 'halo'],
  [/\bhorns\b/, 'horns'],
  [/\bveil\b/, 'veil'],
  [/\bheadphones\b/, 'headphones'],
  [/\bmask\b/, 'mask'],
  [/\bhat\b/, 'brimmed'],
];
/** "His hat" is the one that he has on. */
const ownOf = (giver: Player | undefined, called: string) => {
  // Crowns and tiaras are matched only by words for those, and other headgear only by the other
  // words. If the giver has a top hat on, "his hat" and even "his cap" give the top hat. If it is
  // a crown, "his hat" finds nothing here and NAMES decides.
  const worn = giver?.look?.described?.wear?.filter(one => HEADGEAR.has(one)) ?? [];
  return /\b(?:hat|cap|helmet|crown|tiara)\b/.test(called)
    ? worn.find(one => /crown|tiara/.test(one) === /crown|tiara/.test(called))
    : undefined;
};

/**
 * Tested before the names of headgear, as "flower crown" would otherwise be taken for a crown of
 * metal.
 */
export const GARLAND =
  /\b(?:flower|floral|daisy|rose) (?:crown|wreath|garland)|\b(?:garland|wreath)|crown of (?:flowers|roses|daisies)/;
/**
 * These words keep a thing out of the headgear branch, so a flower told of together with a hat
 * still ends up behind the ear. A feather or a leaf counts here too, but is drawn as its own prop.
 */
const FLOWERS = /\b(?:flower|rose|daisy|tulip|lily|poppy|blossom|sunflower|orchid|feather|leaf)\b/;
const CAPES = /\b(?:cloak|cape|mantle)\b/;
const CLOTHS = /\b(?:coat|blanket|shawl|jacket|robe|towel|fur|sweater|jumper|quilt)\b/;

const STONE = fill('M0 -15L13 -3L0 17L-13 -3Z', '#4AC8F0') + fill('M0 -15L13 -3H-13Z', '#C8F4FF');
/**
 * Nine flowers on an arc, built once and shared. x runs from -39 to 39, and y from about -83 at
 * the ends up to -96 in the middle. A step of 1.257 is a fifth of a full turn, for five petals.
 * Yellow flowers get a brown centre, since the usual yellow one would not show.
 */
const garland = times(9, i => {
  const way = i / 8 - 0.5;
  const [x, y] = [78 * way, -82 - 14 * Math.cos(way * 3)];
  const tone = ['#F26A8A', '#FFFFFF', '#FFC83A', '#B88AF0'][i % 4]!;
  return (
    disc(x, y + 5, 8, '#4E9A48', 6) +
    times(5, j => disc(x + 5.4 * Math.cos(j * 1.257), y + 5.4 * Math.sin(j * 1.257), 4.6, tone)) +
    disc(x, y, 3.4, tone === '#FFC83A' ? '#B8642A' : '#F2B63A')
  );
});

/** Animals are as large as it takes to see what is on them. */
export const scaleOf = (one: Player) =>
  one.isPerson ? 1 : seenAs(one, 300, one.high > 0.9 ? 1000 : one.name === 'snowman' ? 560 : 640);
/** The same for what has no bones like people: by its head. */
const sizeOn = (one: Player) =>
  (Math.min(one.wide, one.tall, one.high > 0.9 ? 300 : 900) * scaleOf(one)) / (one.name === 'snowman' ? 190 : 130);

/** How that is worn, by the words for it. */
export function attireOf(what: Player | undefined, told: string, giver: Player, taker: Player): Attire {
  // With no thing at all it is a crown, or the tiara or crown that the giver has on.
  const called = what ? `${what.told} ${what.noun} ${what.name}`.toLowerCase() : 'crown';
  const isPerson = taker.look?.described !== undefined;
  const size = isPerson ? headSize(taker) : sizeOn(taker);
  const tone = what?.thing?.colour;
  const onHead = (drawing: string) =>
    place(drawing, { x: -1.8 * size, y: (isPerson ? 29 : 22) * size, scale: 0.6 * size });
  // The giver comes first, so that a hat looks the same after it has changed heads. If neither has
  // a described face, the branches for headgear and scarf are passed over and the later ones
  // decide.
  const face: Face | undefined = giver.look?.described ?? taker.look?.described;
  if (GARLAND.test(`${called} ${told}`)) return { drawn: () => onHead(garland), grip: [36 * size, -26 * size] };
  const own = ownOf(giver, called) ?? NAMES.find(([name]) => name.test(called))?.[1];
  if (own && face && !FLOWERS.test(called)) {
    const look = { ...lookOf(face), glasses: undefined };
    // A coloured thing recolours the hat, except for crowns. Only this one piece is put in wear
    // below, so nothing else that the giver has on is drawn with it.
    const coloured = tone && !/crown/.test(own) ? { ...face, colour: tone, trim: tone } : face;
    const { behind, before } = gearOf({ ...coloured, wear: [own] }, look as never, skullOf(look as never, 40, false));
    return { drawn: () => onHead(behind + before), grip: [34 * size, -24 * size], wear: own };
  }
  // Clothes are scaled by the body but hung at a height measured in heads. A broad person thus
  // gets a broader coat that still starts at the neck.
  const body = isPerson ? frameOf(taker.look!.described!).size * taker.high * 1.31 : size * 0.55;
  const below = (drawing: string, y: number) => place(drawing, { x: -2 * size, y, scale: body });
  if (/\bscarf\b/.test(called) && face) {
    const worn: Face = { ...face, wear: ['scarf'], trim: tone ?? '#D8342E' };
    return {
      drawn: (wind, wave) => below(scarfOf(worn, { x: 0, y: 0 }, wind, wave), 42 * size),
      grip: [24 * size, 46 * size],
      wear: 'scarf',
    };
  }
  // The colour of the thing itself comes first, then that of the giver's cape, then red. Both
  // cloaks and coats use it.
  const cloth = tone ?? (giver.look?.described?.cape || '#A8382E');
  if (CAPES.test(called))
    return {
      drawn: () =>
        below(
          fill('M-44 6Q-20 -14 0 -10Q20 -14 44 6Q56 26 52 44Q30 22 0 22Q-30 22 -52 44Q-56 26 -44 6Z', cloth) +
            disc(0, 12, 8, '#F2C23A'),
          44 * size,
        ),
      grip: [40 * size, 56 * size],
      cape: cloth,
    };
  // Neither wear nor cape is returned here, so wearing leaves the person as they are and the
  // drawing alone shows the coat.
  if (CLOTHS.test(called)) {
    return {
      drawn: () =>
        below(
          fill('M-46 4Q0 -20 46 4Q62 60 58 142Q30 152 14 146L3 34L-10 146Q-34 152 -58 142Q-62 60 -46 4Z', cloth) +
            fill('M14 -9Q34 -6 46 4Q62 60 58 142Q44 150 34 148Q44 50 14 -9Z', '#1E0838', { opacity: 0.18 }) +
            disc(2, 20, 7, '#F2C23A'),
          44 * size,
        ),
      grip: [44 * size, 62 * size],
    };
  }
  if (/\b(?:necklace|amulet|pendant|locket|beads|pearls|chain)\b/.test(called))
    return {
      drawn: () => below(line('M-22 0Q0 62 22 0', '#F2C23A', 5) + place(STONE, { y: 40 }), 44 * size),
      grip: [20 * size, 48 * size],
    };
  // Has to come before plain ribbons, or a "ribbon of honour" would be drawn as a bow.
  if (/\b(?:medal|badge|star|brooch|pin|ribbon of honou?r|order)\b/.test(called))
    return {
      drawn: () =>
        below(
          fill('M-13 -4H13V22L0 34L-13 22Z', '#D8342E') +
            fill('M-4 -4H4V29L0 33L-4 29Z', '#FFFFFF') +
            disc(0, 46, 18, '#C8942A') +
            disc(0, 45, 14, '#FFD34A') +
            fill('M0 35L3 42H10L4.600 46.500L7 54L0 49.500L-7 54L-4.600 46.500L-10 42H-3Z', '#FFF6D0'),
          68 * size,
        ),
      grip: [8 * size, 74 * size],
    };
  if (/\b(?:ribbon|bow|bow ?tie|collar|bandana|kerchief)\b/.test(called)) {
    const cloth = tone ?? '#E0324A';
    const knot =
      fill('M0 0Q-34 -26 -44 -12Q-48 6 -38 18Q-20 16 0 0Q34 -26 44 -12Q48 6 38 18Q20 16 0 0Z', cloth) +
      fill('M-3 2L-22 46L-8 42L2 8L12 42L26 44Z', cloth) +
      disc(0, 0, 9, '#FFFFFF', 9, { opacity: 0.35 });
    // The told words decide the place: with hair or head among them the bow sits on top, otherwise
    // it is on a band round the neck.
    return /\bhair\b|\bhead\b/.test(told)
      ? { drawn: () => place(knot, { x: -6 * size, y: -34 * size, scale: 0.7 * size }), grip: [0, -30 * size] }
      : {
          drawn: () => below(line('M-24 -6Q0 8 24 -6', cloth, 12) + place(knot, { y: 6 }), 44 * size),
          grip: [8 * size, 48 * size],
        };
  }
  // A flower is behind an ear, and whatever else it is lies on their hair.
  const isFlower = FLOWERS.test(called);
  // Things wider than tall are asked for smaller in proportion: at 200 by 50 it is 60 * 0.25 = 15
  // heads' units instead of 60. Without a thing to draw this is an empty drawing.
  const prop = what?.thing ? propOf(what.thing, (isFlower ? 74 : 60 * Math.min(1, what.tall / what.wide)) * size) : '';
  return isFlower
    ? {
        drawn: () =>
          place(
            /rose|flower|daisy|blossom|poppy|lily|orchid/.test(called)
              ? times(6, i =>
                  disc(
                    13 * Math.cos(i * 1.047),
                    13 * Math.sin(i * 1.047),
                    11,
                    tone ?? (/rose/.test(called) ? '#E0324A' : '#FF7AA8'),
                  ),
                ) + disc(0, 0, 8, '#FFD34A')
              : prop,
            { x: -13 * size, y: -20 * size, scale: size * (isPerson ? 0.62 : 0.5) },
          ),
        grip: [0, -10 * size],
      }
    : {
        // Glasses go down to the eyes, and the rest goes up on the hair.
        drawn: () => place(prop, { y: (/glasses|spectacles|goggles/.test(called) ? 14 : -26) * size }),
        grip: [20 * size, -40 * size],
      };
}

/**
 * Kept by the face object, so entries can go once nothing else holds that face. The same request
 * gives the same Player again, whose own face then serves as a stable key for the next change.
 */
const changed = new WeakMap<object, Map<string, Player>>();
/** The same person with that on, or without. */
export function wearing(one: Player, { wear, cape }: Pick<Attire, 'wear' | 'cape'>, isOn: boolean): Player {
  const face = one.look?.described;
  // Whoever was built has no clothes to change.
  if (!face || face.machine || !(wear || cape)) return one;
  const known = changed.get(face) ?? new Map<string, Player>();
  changed.set(face, known);
  // Whatever may differ between players with the same face and matters to the result has to be in
  // this key, because a hit returns the Player built first.
  const key = `${wear} ${cape} ${isOn} ${one.high} ${one.lit}`;
  if (!known.has(key)) {
    const isHat = wear !== undefined && HEADGEAR.has(wear);
    // The piece itself is dropped so that it is never on twice, and a hat pushes out any other.
    // From crown and scarf, putting on a top hat leaves scarf and top hat; taking it off leaves
    // only the scarf.
    const rest = (face.wear ?? []).filter(each => each !== wear && !(isHat && HEADGEAR.has(each)));
    // The cape is touched only when the attire has one. Taking it off writes undefined over the
    // old colour, which the spread would otherwise keep.
    const described = {
      ...face,
      wear: isOn && wear ? [...rest, wear] : rest,
      ...(cape && { cape: isOn ? cape : undefined }),
    };
    known.set(key, playerOf({ ...one, look: { ...one.look!, described } }));
  }
  return known.get(key)!;
}

/** On them, wherever their head is. */
export const wornBy = ({ head }: Pick<Seen, 'head'>, isLeft: boolean, attire: Attire, turn: number, clock: number) =>
  place(place(attire.drawn(0.12, clock * 0.5), { turn }), { x: head[0], y: head[1], flip: isLeft });
