/*
 * Draws two street scenes around a shop: noses at a lit window until the keeper looks up and comes
 * over, and a stand whose seller waits until guests arrive. Both choose their goods from the words
 * told, and they share the awning. In the second, guests either buy, and one piece passes from
 * hand to hand, or help themselves, and pieces fly off the desk; the two ways exclude each other.
 * Without guests the later stages stay at 0, and the seller just stands there.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { only } from '../../insert';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { answering, clockOf, extra, going, isUpright, passerby, seenAs, shown } from '../kit';
import { shopIn } from './wares';

/** Shops, from the street: a window full of good things, and a stand at which somebody sells. */

/** What of it is drawn, so high. */
const good = (name: string, high: number) => {
  // A name for which no thing is found gives an empty drawing, so a shelf shows a gap and the
  // scene goes on.
  const found = thingFor(name);
  return found ? propOf(found.thing, high) : '';
};

const awning = (left: number, right: number, y: number, tone: string, high = 96) => {
  // The stripes are as near to 84 as a whole number of them allows, and fill the width exactly:
  // 580 gives 7 stripes of about 82.9. Below a width of 42 there would be none, only the rail.
  const count = Math.round((right - left) / 84);
  const wide = (right - left) / count;
  return (
    times(count, i => {
      const x = left + i * wide;
      const own = i % 2 ? '#FFF6E8' : tone;
      // The stripes fan out from the middle: with 7 of them the first leans by -21, the fourth by
      // 0 and the last by 21.
      const lean = (i + 0.5 - count / 2) * 7;
      return (
        fill(`M${x - lean * 0.4} ${y}h${wide}L${x + wide + lean * 0.2} ${y + high}h${-wide}Z`, own) +
        disc(x + wide / 2 + lean * 0.2, y + high, wide / 2, own, 22)
      );
    }) + rect(left - 14, y - 14, right - left + 28, 18, shade(tone, 0.3), 6)
  );
};

/** Outside, with a nose at the glass; then whoever is in there looks up. */
export function peering(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  const { goods, keeper, tone } = shopIn(told);
  const [left, right, top, low] = isUpright(scene) ? [-60, 400, -640, -170] : [-170, 560, -640, -170];
  const [wide, high] = [right - left, low - top];
  const seesThem = from(0.4, 0.5);
  const comes = from(0.56, 0.78);
  // The goods repeat along the shelf for as long as there is room, so the list must not be empty.
  // The start is moved on by ahead, which keeps the two shelves from showing the same row.
  const shelf = (y: number, ahead: number) =>
    rect(left, y, wide, 16, '#8A5A3A') +
    times(Math.floor(wide / 118), i =>
      place(good(goods[(i + ahead) % goods.length]!, 82), { x: left + 74 + i * 118, y: y + 1 }),
    );
  // Painted from back to front: the lower shelf comes last and stands before the keeper. The
  // keeper's foot is 130 below the glass, which is why the whole inside is later handed to only
  // with the measures of the pane.
  const inside =
    rect(left, top, wide, high, beam(['#FFE3A0', '#F6B868'], 0, top, 0, low)) +
    shelf(top + 128, 3) +
    extra(keeper).draw({
      x: mix(right - 110, left + 300, comes),
      y: low + 130,
      scale: 0.86,
      flip: true,
      hands: comes > 0.5 ? [[left + 210, low - 190], undefined] : undefined,
      pose: {
        gaze: 0.85,
        ...answering('startle', clock, seesThem * (1 - comes)),
        face: comes > 0.4 ? 'laugh' : seesThem > 0.3 ? 'shocked' : 'calm',
      },
    }) +
    (comes > 0.5 ? place(good(goods[0]!, 96), { x: left + 204, y: low - 160 }) : '') +
    shelf(low - 22, 0);
  const wall = '#D8C4A8';
  const facade =
    rect(-1700, -2300, 3400, 2230, wall) +
    times(16, j =>
      times(18, i => rect(-1700 + i * 200 + (j % 2) * 100, -2300 + j * 140, 96, 30, shade(wall, 0.06), 4)),
    ) +
    rect(-1700, -110, 3400, 44, shade(wall, 0.3)) +
    rect(left - 34, top - 34, wide + 68, high + 68, shade(tone, 0.25), 10) +
    only(inside, left, top, wide, high) +
    line(`M${left + wide * 0.68} ${top}V${low}`, shade(tone, 0.25), 14) +
    fill(`M${left + 30} ${low}L${left + 190} ${top}H${left + 270}L${left + 110} ${low}Z`, '#FFFFFF', {
      opacity: 0.14,
    }) +
    rect(left - 44, low, wide + 88, 34, shade(tone, 0.1), 6) +
    awning(left - 60, right + 60, top - 110, tone) +
    disc((left + right) / 2, top - 230, 92, '#FFF6E8') +
    disc((left + right) / 2, top - 230, 80, light(tone, 0.1)) +
    place(good(goods[0]!, 92), { x: (left + right) / 2, y: top - 186 });
  const lookers = by.slice(0, 3).map((one, i) => {
    const size = one.isPerson ? 1 : seenAs(one, 300, isUpright(scene) ? 480 : 640);
    const half = one.isPerson ? 60 : (one.wide * size) / 2;
    // Half the width is taken off, so that the front edge of the first looker, not the middle,
    // lands 40 inside the window whatever their size. The others queue 130 apart to the left, and
    // the list is turned round at the end to put the first in front.
    const x = left + 40 - half - i * 130 + 6 * Math.sin(clock * 1.3);
    const bob = 5 * Math.sin(clock * 2.2 + i);
    const seen = one.act({
      x,
      y: 40 + i * 8,
      scale: size,
      hands: one.isPerson
        ? [
            [left + 70, -one.tall * 0.66],
            [left + 30, -one.tall * 0.6],
          ]
        : undefined,
      pose: { gaze: 0.95, face: comes > 0.3 ? 'laugh' : seesThem > 0.3 ? 'surprise' : 'love', lean: 9, nod: bob * 0.5 },
      turn: one.isPerson ? 0 : -1.5 - 0.4 * bob,
    });
    // The breath on the glass needs the head as it is after posing, hence act and its result above
    // rather than a plain draw.
    const fog = disc(seen.head[0] + 66, seen.head[1] + 20, 46 + 8 * Math.sin(clock * 3), '#FFFFFF', 38, {
      opacity: 0.34,
    });
    return fog + seen.drawing;
  });
  return shown(
    scene,
    facade + lookers.reverse().join(''),
    { left: isUpright(scene) ? -400 : -640, right: right + 20, top: top - 320, low: 90 },
    { glow: shine((left + right) / 2, (top + low) / 2, 460, '#FFD890', 0.42) },
  );
}

/** Behind their stand, and first nobody comes. */
export function selling(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  const seller = by[0]!;
  // Takes one or two words before the trade: "ice cream seller" gives "ice cream". If nothing is
  // found for them, the first of the shop's goods is used, and that one has to exist.
  const named = /\b([\p{L}-]+(?: [\p{L}-]+)?) (?:seller|vendor)/u.exec(told)?.[1];
  const goods = what
    ? (what.thing ?? { name: 'money' as const })
    : ((named && thingFor(named)) || thingFor(shopIn(told).goods[0]!)!).thing;
  // The colour hangs on the length of the words and the number of sellers, so it stays the same
  // throughout a scene: 21 letters and one seller give 22 % 4 = 2, the third colour.
  const tone = ['#E2543E', '#2E8EC8', '#E8A02E', '#4EA05A'][(told.length + by.length) % 4]!;
  // The desk and the roof are measured from the seller, held to 470 at most: at 470 the desk is at
  // about -263 and the roof at -720.
  const high = Math.min(seller.isPerson ? seller.tall : 400, 470);
  const [desk, roof] = [-high * 0.56, -high - 250];
  const guests = to.slice(0, 3);
  const comes = guests.length ? from(0.3, 0.56) : 0;
  const eats = guests.length ? from(0.58, 0.86) : 0;
  const isAll = /\b(?:all|everything|whole|every)\b/.test(told) || guests.some(one => !one.isPerson);
  // Whoever buys gets it from hand to hand; others help themselves.
  const buys =
    guests[0]?.isPerson === true &&
    !/\b(?:steal\w*|stolen|drinks?|eats?|swallow\w*|gobbl\w*|slurp\w*|all|everything|soul)\b/.test(told) &&
    what?.isPerson !== true;
  // Only one of gives and eaten can leave 0. Everything further down relies on this to tell a
  // purchase from a raid.
  const gives = buys ? from(0.56, 0.68) : 0;
  const eaten = buys ? 0 : eats;
  // With isAll the five pieces go down to none. Otherwise 5 * 0.7 = 3.5 is rounded to 4, so a
  // single one goes missing.
  const left = Math.round(5 * (1 - (isAll ? eaten : eaten * 0.3)));
  const wide = isUpright(scene) ? 230 : 290;
  const waits = 1 - from(0.3, 0.42);
  const joy = guests.length ? from(0.8, 0.9) : 0;
  // Boredom needs guests still to come, or words that speak of being alone or sad; any happy word
  // rules it out.
  const isBored =
    !/\b(?:happy|smil\w*|glad)\b/.test(told) &&
    (guests.length > 0 || /\b(?:nobody|no one|alone|sad|bored)\b/.test(told));
  // The order of the poses is that of the story told backwards: joy is asked for first, then
  // fright, then waiting, so a later stage wins over an earlier one.
  const sellers = by.slice(0, 2).map((one, i) =>
    one.act({
      x: (i ? 110 : -20) + 4 * Math.sin(clock),
      y: -30,
      scale: one.isPerson ? Math.min(1, 470 / one.tall) : seenAs(one, 300, 420),
      hands:
        one.isPerson && i === 0 && (gives > 0 || joy < 0.05)
          ? [undefined, [mix(86, 150, gives * (1 - joy)), -high * mix(0.8, 0.74, gives)]]
          : undefined,
      pose: buys
        ? { face: gives > 0 ? 'laugh' : 'glad', gaze: 0.9, nod: 3 * Math.sin(clock * 2) }
        : joy > 0.05
          ? answering('cheer', clock, joy)
          : comes > 0.2
            ? answering('startle', clock, comes)
            : isBored
              ? { face: 'bored', nod: 8 + 3 * Math.sin(clock * 1.4), gaze: 0.3 }
              : { face: 'glad', gaze: 0.6 * Math.sin(clock * 1.1), nod: 3 * Math.sin(clock * 2) },
    }),
  );
  const stand =
    rect(-wide, desk, wide * 2, -desk, beam([light(tone, 0.1), shade(tone, 0.16)], 0, desk, 0, 0), 8) +
    times(6, i => rect(-wide + 24 + i * 100, desk + 20, 46, -desk - 20, '#FFFFFF', 0, { opacity: 0.2 })) +
    rect(-wide - 22, desk - 22, wide * 2 + 44, 30, '#A8703E', 6) +
    rect(-96, desk + 34, 192, -desk - 62, '#FFF6E0', 10) +
    place(propOf(goods, -desk - 90), { x: 0, y: -40 });
  const poles = line(`M${-wide + 6} ${desk}V${roof + 40}M${wide - 6} ${desk}V${roof + 40}`, '#8A5A34', 16);
  // "Sells her brother": he sits there, and doesn't like it.
  const onDesk =
    what && !what.thing
      ? what.draw({
          x: 130,
          y: desk - 26,
          scale: 0.86,
          isAloft: true,
          pose: { isAloft: true, ...postures.sit(), face: eaten > 0.3 ? 'scream' : 'bored', gaze: 0 },
        })
      : times(left, i => place(propOf(goods, 88), { x: -wide + 62 + i * ((wide * 2 - 124) / 4), y: desk - 20 }));
  const inHand = ([x, y]: Point) => place(propOf(goods, 104), { x: x + 4, y: y + 34 });
  const guest = (one: Player, i: number) => {
    const size = one.isPerson ? 1 : Math.min(1, seenAs(one, 260, 800));
    const half = one.isPerson ? 70 : (one.wide * size) / 2;
    // Each guest stops with their near edge 10 beyond the stand, plus 120 for every place in the
    // queue, and sets out 1100 further to the right.
    const goal = wide + half + 10 + i * 120;
    const x = mix(goal + 1100, goal, comes);
    if (comes < 1) return going(one, { x, y: 30, scale: size, flip: true }, clock * 260, false).drawing;
    if (buys && i === 0) {
      // The hand starts at 0.74 of the stand's measure, the height at which the seller's ends, and
      // begins at 0.68, just when gives is full. The piece changes hands at that moment: the
      // seller's copy goes as the buyer's appears, so it is neither doubled nor lost.
      const taken = from(0.68, 0.8);
      const seen = one.act({
        x: x - 10,
        y: 30,
        flip: true,
        hands: [undefined, [mix(178, x - 96, taken), -mix(high * 0.74, one.tall * 0.72, taken)]],
        pose: { face: taken > 0.3 ? 'laugh' : 'glad', gaze: 0.9, nod: taken * 4 * Math.sin(clock * 4) },
      });
      return seen.drawing + (gives >= 1 ? inHand(seen.near) : '');
    }
    const sip = Math.sin(clock * 7);
    return one.draw({
      x: x - 26 - 6 * sip,
      y: 30,
      scale: size,
      flip: true,
      turn: one.isPerson ? 0 : -4 + 1.5 * sip,
      hands: one.isPerson ? [[x - 90, -one.tall * 0.84], undefined] : undefined,
      pose: { face: eaten > 0.9 ? 'laugh' : 'glad', gaze: 0.9 },
    });
  };
  // One after the other is on its way into somebody.
  const flying =
    eaten > 0 && eaten < 1
      ? times(5, i => {
          // Each piece flies during its own fifth of eaten, the rightmost first. At eaten 0.5
          // piece 2 has 2.5 - 2 = 0.5 and is halfway, piece 3 has landed and piece 1 has not left.
          // Unless all is taken, only piece 4 flies.
          const own = eaten * 5 - (4 - i);
          if (own <= 0 || own >= 1 || (!isAll && i < 4)) return '';
          const x = -wide + 62 + i * ((wide * 2 - 124) / 4);
          return place(propOf(goods, 88 * (1 - own * 0.4)), {
            x: mix(x, wide + 90, own),
            y: desk - 20 - 170 * Math.sin(own * Math.PI) - 90 * own,
            turn: 120 * own,
          });
        })
      : '';
  // Others pass, and don't even look.
  const strangers = times(2, i => {
    // They cross from -900 to 1000 and start over, the second 900 ahead of the first. They are
    // gone once waits has run out, and a scene with a buyer has none.
    const x = -900 + ((time * 1700 + i * 900) % 1900);
    return waits > 0 && !buys ? going(passerby(i + 4), { x, y: -96, scale: 0.8 }, clock * 260 + i * 90).drawing : '';
  });
  return shown(
    scene,
    strangers +
      poles +
      sellers
        .map(({ drawing }) => drawing)
        .reverse()
        .join('') +
      stand +
      onDesk +
      // It is in their hand, for everybody to see.
      (what?.isPerson || !seller.isPerson || gives >= 1 || (!buys && joy > 0.05) ? '' : inHand(sellers[0]!.near)) +
      awning(-wide - 50, wide + 50, roof, tone) +
      guests.map(guest).reverse().join('') +
      flying,
    {
      left: -wide - 70,
      right: guests.some(one => one.tall > 600) ? (isUpright(scene) ? 560 : 800) : wide + (guests.length ? 190 : 70),
      top: Math.min(roof - 40, ...guests.map(one => -Math.min(one.tall, 800))),
      low: 50,
    },
  );
}
