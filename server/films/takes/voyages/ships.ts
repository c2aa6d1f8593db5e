/*
 * Each play here turns `part`, the progress of one action, into changes on the shared deck: its
 * pace, tilt, depth and flames, the bodies, and the drawing strings `over` and `before`. Going,
 * burning, sinking and hitting first ask `isOffing`; when the turn means the distant ship, they
 * change `deck.offing` and leave the crew's own craft alone. Otherwise the craft moves, and
 * whoever `aboard` finds gets a face and a pose. Depth and flames are raised with `Math.max`, so a
 * play never lowers a larger value already there, while tilt is added to what it finds.
 */
import { mix as blend } from '../../../../art/lib/colour';
import { beam } from '../../../../art/lib/svg';
import { soft, within } from '../../easing';
import { disc, fill, flame, line, mix, type Point, place, shine, times } from '../kit';
import { smoke } from '../ways';
import { type Body, type Deck, headOf } from './bodies';
import { floats, type Play, raised, react, those } from './overboard';
import type { Turn, Voyage } from './voyage';
import { rings, splash } from './water';

/** What becomes of a boat with everybody in it: she goes, burns, sinks or turns over. */

export const aboard = ({ bodies }: Deck) =>
  [...bodies.values()].filter(({ at, stance }) => at === 'aboard' && stance !== 'gone');

/** Both hands on an oar, and all of them at once. */
export function rowing(deck: Deck, rowers: readonly Body[]) {
  // `lift` runs a quarter cycle ahead of `pull`, so hands and blade go round in loops: the blade
  // is low while it sweeps back and high while it returns. Everybody reads the same `now`, which
  // keeps the strokes together.
  const { now, hull, tone } = deck;
  const pull = Math.sin(now * 3);
  const lift = Math.cos(now * 3);
  for (const body of rowers) {
    // Hands already holding something are left alone. As rowing sets `hands` itself, a second call
    // on the same body draws no second oar.
    if (!body.one.isPerson || body.stance !== 'sit' || body.hands || body.isBusy) continue;
    const way = body.flip ? -1 : 1;
    const [hx, hy] = headOf(body);
    const grip: Point = [hx + way * (104 + 36 * pull), hy + 176 - 12 * lift];
    body.hands = [
      [grip[0] - way * 20, grip[1] + 12],
      [grip[0] + way * 10, grip[1] - 4],
    ];
    body.pose = { ...body.pose, lean: (body.pose.lean ?? 0) - 4 - 13 * pull };
    // The blade swings against the hands: at `pull` 1 the grip is 140 before the head and the
    // blade 300 behind the body.
    const blade: Point = [body.x - way * (150 + 150 * pull), 44 + 34 * lift];
    deck.before +=
      line(`M${grip[0] + way * 30} ${grip[1] - 20}L${blade[0]} ${blade[1]}`, tone('#C89A62'), 15) +
      place(fill('M-14 -20H14L22 66Q0 84 -22 66Z', tone('#D8AE74')), {
        x: blade[0],
        y: blade[1],
        turn: way * (38 + 34 * pull),
      }) +
      disc(body.x + way * 34, hull.rim + 12, 12, tone('#4A3428'));
    // Larger y is deeper, so rings show only around a blade in the low part of its stroke.
    if (lift > 0.2) deck.over += rings(blade[0], 46, now, tone);
  }
}

export const go: Play = (deck, turn, part) => {
  if (isOffing(deck, turn)) {
    // The distant ship slides through its place: 184 short of it at the start, on it at 0.4, 276
    // past it at the end.
    deck.offing.x += (deck.voyage.craft === 'none' ? 260 : 460) * (part - 0.4);
    return react(deck, turn.by, offingAt(deck), turn.face, part);
  }
  deck.pace = 2.4;
  if (deck.hull.hasOars) rowing(deck, turn.by.length ? those(deck, turn.by) : aboard(deck));
};

/** They mean the ship out there, and not what they are in. */
const isOffing = ({ voyage }: Deck, { by }: Turn) =>
  voyage.offing !== undefined && (!by.length || by.includes(voyage.offing) || !voyage.crew.length || isAshore(voyage));
/**
 * With a ship in the offing, these crafts make `isOffing` true whoever the turn names.
 */
export const isAshore = ({ craft }: Voyage) => /^(?:pier|floe|cliff|beach|none)$/.test(craft);
const offingAt = ({ offing }: Deck): Point => [offing.x, offing.y - 120];

export const burn: Play = (deck, turn, part) => {
  const lit = soft(part, 0, 0.3);
  if (isOffing(deck, turn)) {
    deck.offing.flames = Math.max(deck.offing.flames, lit);
    return react(deck, turn.by, offingAt(deck), deck.voyage.crew.length > 1 ? 'shocked' : 'sorrow', part);
  }
  deck.flames = Math.max(deck.flames, lit);
  // Only a missing face is filled in; one that is already set stays.
  for (const body of aboard(deck)) if (!turn.by.includes(body.id)) body.face ??= 'fear';
  react(deck, turn.by, [0, -300], 'fear', part);
};

/** Tongues of fire along her edge and up her sails. */
export const fire = (deck: Deck) => {
  const { flames, half, hull, now } = deck;
  // One flame for about every 75 of half length: a `half` of 600 gives 8, spread evenly from -504
  // to 504. Their sizes depend on the index alone, so they differ along the edge without jumping
  // from frame to frame.
  const count = Math.round(half / 75);
  return flames <= 0
    ? ''
    : smoke(-40, hull.rim - 380, now * 0.35, { colour: '#3A3440', size: 150, drift: -420, rise: 700, count: 9 }) +
        times(count, i => {
          const x = -half * 0.84 + (i * half * 1.68) / (count - 1);
          return place(flame(now * 0.5, i * 0.37), {
            x,
            y: hull.rim + 24,
            scale: flames * (0.9 + 0.7 * Math.abs(Math.sin(i * 2.3))),
          });
        });
};
export const firelight = ({ flames, hull, half, now }: Deck) =>
  flames > 0 ? shine(0, hull.rim - 160, half * 1.9, '#FF8A2E', flames * (0.42 + 0.06 * Math.sin(now * 13))) : '';

/** Her stern comes up, and the water closes over her. */
export const sink: Play = (deck, turn, part) => {
  const down = soft(part, 0.05, 1);
  if (isOffing(deck, turn)) {
    deck.offing.sunk = Math.max(deck.offing.sunk, 0.7 * down);
    deck.offing.tilt += 30 * soft(part, 0, 0.6);
    return react(deck, turn.by, offingAt(deck), 'shocked', part);
  }
  // The rim has a negative y above the water. At -100 the depth becomes 290, which leaves the rim
  // 190 under; a low rim still goes down by 230.
  deck.sunk = Math.max(deck.sunk, down * Math.max(230, -deck.hull.rim + 190));
  deck.tilt += 22 * soft(part, 0, 0.5);
  for (const body of aboard(deck)) {
    body.face = 'scream';
    // `react` passes over busy bodies, so this must come before it or the scream could be
    // replaced.
    body.isBusy = true;
    if (body.one.isPerson) {
      const shake = 16 * Math.sin(deck.now * 10 + body.id);
      body.hands = undefined;
      body.pose = { arms: raised(shake) };
    }
  }
  deck.over += rings(0, deck.half * 0.8, deck.now, deck.tone);
  react(deck, turn.by, [0, 0], 'shocked', part);
};

/** Ice, rocks or a pier in her way: nobody turns in time. */
export const hit: Play = (deck, turn, part) => {
  const { half, bodies, tone, voyage, now } = deck;
  const isOut = isOffing(deck, turn);
  const what = bodies.get(turn.what ?? turn.to[0] ?? -1);
  // Squaring makes it close in faster and faster, with contact at 0.5; the shock and the splash
  // start just before that.
  const near = part < 0.5 ? soft(part, 0, 0.5) ** 2 : 1;
  const shock = within(part, 0.48, 0.8);
  const shake = shock > 0 ? Math.sin(part * 90) * 9 * (1 - shock) : 0;
  const edge = isOut ? deck.offing.x + (voyage.craft === 'none' ? 470 : 250) : half * 1.1;
  if (what) {
    what.at = 'water';
    what.stance = 'swim';
    what.isBusy = true;
    // Scaled to a fixed height whatever its own size: something 310 tall gets scale 2 to reach
    // 620.
    what.scale = (isOut && voyage.craft !== 'none' ? 260 : 620) / what.one.tall;
    // x is its middle, so half its width is added: at contact its near side lies exactly on
    // `edge`.
    what.x = edge + (what.one.wide * what.scale) / 2 + 340 * (1 - near);
    what.y = isOut && voyage.craft !== 'none' ? -96 : 70;
  }
  deck.over += splash(edge, 260, within(part, 0.47, 0.8), tone);
  if (isOut) {
    deck.offing.tilt += shake - 7 * soft(part, 0.48, 0.6);
    return react(deck, turn.by, [edge, -100], 'shocked', part);
  }
  // The shaking dies out by 0.8, but the 8 degrees of lifted bow remain.
  deck.tilt += shake - 8 * soft(part, 0.48, 0.6);
  for (const body of aboard(deck)) {
    body.face = shock > 0 ? 'scream' : 'fear';
    body.flip = false;
    if (shock > 0 && body.one.isPerson)
      body.pose = {
        ...body.pose,
        lean: 24 * (1 - shock),
        arms: [
          [120, 130],
          [-130, -140 + 10 * Math.sin(now * 9)],
        ],
      };
  }
};

/** Higher than anybody there: it comes, stands over them, and breaks. */
export const surge: Play = (deck, turn, part) => {
  const { half, tone, now, hull } = deck;
  const comes = soft(part, 0, 0.55);
  // Breaking starts slightly before the wave has fully arrived, so it never stands still. With a
  // `half` of 600, x goes from 1700 to 240 and then on to -260.
  const breaks = within(part, 0.52, 0.86);
  const x = mix(half + 1100, half * 0.4, comes) - 500 * breaks;
  // By now the wave is flat and its splashes are over, so deck and crew are left as they are.
  if (part >= 0.96) return;
  const high = mix(420, 980, comes) * (1 - breaks ** 1.6);
  const water = tone('#1F6E8E');
  const white = blend(tone('#F4FCFF'), '#FFFFFF', 0.7);
  // The overhang grows as the wave nears; body, crest line and foam all use it and so stay joined.
  const lip = 230 * comes;
  deck.over +=
    fill(
      `M${x + 1900} 60V${-high * 0.5}Q${x + 900} ${-high * 1.04} ${x + 260} ${-high}Q${x - 40} ${-high * 0.98} ${x - lip} ${-high * 0.66}Q${x + 30} ${-high * 0.8} ${x + 120} ${-high * 0.46}Q${x + 130} ${-high * 0.1} ${x - 260} 60Z`,
      beam([blend(water, '#8AD4E4', 0.35), water, blend(tone('#123F58'), '#123F58', 0.4)], 0, -high, 0, 60),
    ) +
    line(
      `M${x + 1500} ${-high * 0.72}Q${x + 800} ${-high * 1.02} ${x + 260} ${-high}Q${x - 40} ${-high * 0.98} ${x - lip} ${-high * 0.66}`,
      white,
      34,
    ) +
    times(9, i =>
      disc(x - lip + i * 52, -high * (0.66 + i * 0.045) + 12 * Math.sin(now * 9 + i), 34 + (i % 3) * 12, white),
    ) +
    splash(x - 120, 560, breaks, tone) +
    splash(x - 520, 420, within(part, 0.6, 0.94), tone);
  deck.points.push([half * 0.5, -900 * comes]);
  // The bow is thrown up by as much as 16, then dips by 8 once the wave has broken.
  if (hull.isSeated || deck.voyage.craft !== 'none') deck.tilt -= 16 * comes * (1 - breaks) - 8 * breaks;
  for (const body of aboard(deck)) {
    body.face = 'scream';
    body.flip = false;
  }
  react(deck, turn.by, [x, -high * 0.7], 'scream', part);
};

/** Over she goes, and where there were people there are heads in the water. */
export const tip: Play = (deck, _turn, part) => {
  const over = soft(part, 0.12, 0.46);
  // The list is taken before `floats` moves anybody into the water, so each keeps the same index,
  // and with it the same place, throughout the loop.
  const crew = aboard(deck);
  deck.tilt += 9 * Math.sin(part * 26) * (1 - over) - 176 * over;
  deck.sunk = Math.max(deck.sunk, 40 * over);
  for (const [i, body] of crew.entries()) {
    body.isBusy = true;
    body.face = 'scream';
    const way = i % 2 ? -1 : 1;
    // They go alternately right and left, each pair 190 farther out: with a `half` of 600 that is
    // 490, -490, 680, -680.
    const x = way * (deck.half * 0.5 + 190 + Math.floor(i / 2) * 190);
    // From half over they are in the water but still below the surface; heads rise between 0.5 and
    // 0.68, and `floats` replaces the scream.
    if (over > 0.5) floats(deck, body, x, soft(part, 0.5, 0.68), 'shocked');
    deck.over += splash(x, 210, within(part, 0.3, 0.66), deck.tone);
  }
};
