/*
 * Carries things between hands, water and air: what is dropped or snatched, fished up, bitten by
 * or swum after. Each play gets the deck, its turn and a part from 0 to 1, and changes the deck in
 * place, setting stance, position, face and pose on the bodies and appending drawings to before
 * and over. Nothing is remembered between two moments, so each picture follows from part and now
 * alone. The hull's half decides where beside the boat a line, splash or floating thing lies, and
 * headOf gives the height that hands and noses are measured from.
 */
import { soft, within } from '../../easing';
import { held } from '../holding';
import { disc, fill, line, mix, type Point, place, shine } from '../kit';
import { sized } from './beings';
import { type Body, type Deck, headOf } from './bodies';
import { flies, type Play, react, somebodyIn, standUp, those } from './overboard';
import { rings, sinking, splash } from './water';

/** What is dropped, caught, fetched and stolen. */

/** Out of a hand, down, and under: one sees it sink, and so does whoever has had it. */
export const drop: Play = (deck, turn, part) => {
  const { tone, now, bodies } = deck;
  // If the turn names nobody, somebodyIn picks the owner. If names are given but none is found,
  // body stays undefined, and the thing falls from x 0, y -300.
  const owner = turn.by.length ? undefined : somebodyIn(deck);
  const [body = owner] = those(deck, turn.by);
  const thing = bodies.get(turn.what ?? -1)?.one;
  // Ids are places in the list of players, so -1 finds nothing. Without a thing only a snatch goes
  // on, as it is the rod that is lost.
  if (!thing) return turn.pose === 'snatch' && body ? snatched(deck, body, part) : undefined;
  const isThrown = /^(?:throw|snatch)$/.test(turn.pose ?? '');
  const at: Point = body ? [body.x + (body.flip ? -1 : 1) * 110, headOf(body)[1] + 130] : [0, -300];
  const goal = at[0] + (body?.flip ? -1 : 1) * (isThrown ? 420 : 60);
  // It leaves the hand at 0.12, meets the water at 0.34, and sinks for all the rest.
  const [air, down] = [within(part, 0.12, 0.34), within(part, 0.34, 1)];
  // Small things are enlarged up to 2.6 times, and large ones shrunk to 260. A longer side of 46
  // gives 2; 20 would give 4.6 and is held at 2.6; 400 gives size 1 and then small 0.65.
  const size = Math.min(2.6, Math.max(1, 92 / Math.max(thing.tall, thing.wide)));
  const small = Math.min(size, 260 / Math.max(thing.tall, thing.wide));
  // The term air * (1 - air) is 0 at both ends, so the arc starts at the hand and ends at the
  // water however high it goes. Halfway it adds 225 of height to a throw and 60 to a plain fall.
  const [x, y] = down
    ? [goal + 26 * Math.sin(down * 9), mix(30, 150, down ** 0.7)]
    : [mix(at[0], goal, air), mix(at[1], 20, air ** 2) - (isThrown ? 900 : 240) * air * (1 - air)];
  const seen = thing.draw({
    x,
    y: y + (thing.tall * small) / 2,
    scale: small,
    turn: 200 * air + 60 * down,
    isAloft: true,
  });
  // Until it leaves, hold shows it in the hand, as deckAt does before the turn begins, so nothing
  // jumps at the start. Without an owner it is drawn in the air from the first.
  if (part < 0.12 && body) hold(deck, body, turn.what!);
  else
    deck.over +=
      shine(x, y, 130, '#FFF3C0', 0.55 * (1 - down * 0.4)) +
      (down > 0 ? `<g opacity="${(1 - 0.35 * down).toFixed(2)}">${seen}</g>` : seen) +
      (down > 0 ? sinking(x, y, now, tone) : '');
  deck.over += splash(goal, 110, within(part, 0.33, 0.62), tone) + (down > 0 ? rings(goal, 90, now, tone) : '');
  if (body) {
    body.isBusy = true;
    if (air > 0 && !isThrown) {
      const [hx, hy] = headOf(body);
      // The reach fades between 0.5 and 0.62 while the horror grows. The hands go to the face only
      // once the reach is down to 0.1, so the two never compete for them.
      const grabs = soft(part, 0.12, 0.26) * (1 - soft(part, 0.5, 0.62));
      const way = body.flip ? -1 : 1;
      const aghast = soft(part, 0.5, 0.64);
      body.hands =
        grabs > 0.1
          ? [
              [body.x + way * 150 * grabs, hy + 190],
              [body.x + way * 170 * grabs, hy + 230],
            ]
          : aghast > 0.1
            ? [
                [hx + way * 62, hy + 10],
                [hx - way * 62, hy + 10],
              ]
            : undefined;
      body.face = 'scream';
      body.pose = { ...body.pose, lean: 20 * grabs, nod: 16, gaze: 0.7 };
    } else if (turn.pose === 'snatch') {
      // A snatch counts as thrown too, so it has to be asked for before isThrown.
      body.face = part > 0.2 ? 'shocked' : body.face;
    } else if (isThrown) {
      // The arm swings from 0.06 to 0.2, and the thing flies off at 0.12, in the middle of it.
      const swing = soft(part, 0.06, 0.2);
      body.face = turn.face ?? 'stern';
      body.pose = {
        ...body.pose,
        arms: [
          [20, 20],
          [mix(-150, 100, swing), mix(-190, 90, swing)],
        ],
      };
    }
  }
  deck.points.push([goal, 150]);
  react(deck, turn.by, [x, y], 'shocked', part);
};

/** The rod goes without whoever had it. */
function snatched(deck: Deck, body: Body, part: number) {
  const { tone, half } = deck;
  const [hx, hy] = headOf(body);
  // The same threshold as in rod: with a half of 300, whoever is at x -30 still faces right, and
  // at -40 left.
  const way = body.x > -half * 0.12 ? 1 : -1;
  const own = within(part, 0.12, 0.42);
  // It ends at y 120, under the surface, where it is no longer drawn. The splash starts at 0.38,
  // before the flight is over at 0.42, and covers that.
  const [x, y] = [mix(hx + way * 130, way * (half + 190), own), mix(hy + 170, 120, own ** 1.6) - 320 * own * (1 - own)];
  if (own < 1)
    deck.over += place(
      line('M-40 30Q90 -60 260 -150', tone('#5E3E28'), 12) +
        disc(0, 0, 17, tone('#C8402E')) +
        line('M260 -150L330 40', tone('#F4F4F8'), 4),
      { x, y, flip: way < 0, turn: way * 50 * own },
    );
  deck.over += splash(way * (half + 190), 190, within(part, 0.38, 0.7), tone);
  body.isBusy = true;
  body.face = part > 0.3 ? 'shocked' : body.face;
  if (part > 0.3) {
    const reach = soft(part, 0.3, 0.42);
    body.flip = way < 0;
    body.pose = {
      ...body.pose,
      lean: 14 * reach,
      nod: 0,
      gaze: 0.8,
      arms: [
        [100 * reach, 104],
        [80 * reach, 96],
      ],
    };
  }
  react(deck, [body.id], [way * (half + 190), 0], part > 0.6 ? 'laugh' : 'shocked', part);
}

/** They have it in their hand, before them. */
export function hold({ bodies }: Pick<Deck, 'bodies'>, body: Body, what: number) {
  const thing = bodies.get(what)?.one;
  if (!thing || !body.one.isPerson) return;
  const way = body.flip ? -1 : 1;
  const [hx, hy] = headOf(body);
  // Only the second hand holds it; the first keeps whatever place it had.
  body.holds = [undefined, held(thing, { size: thing.high < 0.2 ? 1.7 : 1 })];
  body.hands = [body.hands?.[0], [hx + way * 118, hy + 120]];
}

/** A rod, its line, and what is on it. */
export const fish: Play = (deck, turn, part) => {
  // A finished turn is still played with part 1, so they go on fishing unless the turn is marked
  // as over.
  if (turn.isOver && part >= 1) return;
  const { tone, now } = deck;
  for (const body of those(deck, turn.by)) {
    const found = rod(deck, body, 0);
    if (!found) continue;
    const { tip, end, drawing } = found;
    const y = 8 + 6 * Math.sin(now * 2.4);
    deck.before +=
      drawing + line(`M${tip[0]} ${tip[1]}Q${mix(tip[0], end, 0.4)} ${tip[1] * 0.3} ${end} ${y}`, tone('#F4F4F8'), 4);
    deck.over += disc(end, y, 15, tone('#E0402E')) + rings(end, 60, now, tone);
  }
};

/**
 * Besides giving the drawing, this turns the body, marks it busy and puts both hands on the rod.
 * Whoever isn't aboard gets undefined, and the callers then draw nothing. With bent at 1 the tip
 * hangs 170 lower than at 0.
 */
function rod({ half, tone, voyage }: Deck, body: Body, bent: number) {
  if (body.at !== 'aboard') return undefined;
  const way = voyage.craft === 'pier' || body.x > -half * 0.12 ? 1 : -1;
  body.flip = way < 0;
  body.isBusy = true;
  const [hx, hy] = headOf(body);
  const grip: Point = [hx + way * 120, hy + 165];
  body.hands = [[grip[0] - way * 34, grip[1] + 26], grip];
  const end = way * (half + 150);
  const tip: Point = [mix(grip[0] + way * 260, end, 0.6), grip[1] - 250 + 170 * bent];
  const drawing =
    line(
      `M${grip[0] - way * 60} ${grip[1] + 44}Q${grip[0] + way * 120} ${grip[1] - 190 - 30 * bent} ${tip[0]} ${tip[1]}`,
      tone('#5E3E28'),
      10,
    ) + disc(grip[0] - way * 14, grip[1] + 22, 15, tone('#C8402E'));
  return { tip, end, drawing };
}

/** It is heavy, it comes, and then one sees what it is. */
export const catching: Play = (deck, turn, part) => {
  const { now, tone, bodies } = deck;
  const [body] = those(deck, turn.by);
  const caught = bodies.get(turn.what ?? -1);
  if (!body) return;
  const up = soft(part, 0.42, 0.62);
  // While it pulls, the bend shakes between 0.2 and 1; as the catch rises it eases from 1 to 0.5.
  const strain = part < 0.42 ? 0.6 + 0.4 * Math.sin(now * 13) : 1 - up * 0.5;
  // This comes before rod, which takes the place of the hands from the stance and height of the
  // body.
  standUp(deck, body);
  const fishing = rod(deck, body, strain);
  if (!fishing) return;
  const { tip, end, drawing } = fishing;
  body.pose = { ...body.pose, lean: mix(-22, -4, up), gaze: 0.8 };
  body.face = up > 0.7 ? (turn.face ?? 'shocked') : 'squeeze';
  deck.before += drawing;
  if (!caught) {
    deck.before += line(`M${tip[0]} ${tip[1]}L${end} 10`, tone('#F4F4F8'), 4);
    return;
  }
  caught.isBusy = true;
  caught.at = 'water';
  caught.stance = up > 0 ? 'air' : 'gone';
  caught.scale = sized(caught, 190, 560);
  const tall = caught.one.tall * caught.scale;
  const x = mix(end, tip[0], up);
  // The top of the catch rises from 60 under the surface to at least 150 above it, or to 90 below
  // the tip if that is higher: a tip at -500 gives -410. Its y is the lower end, hence top + tall.
  const top = mix(60, Math.min(-150, tip[1] + 90), up);
  caught.x = x;
  caught.y = top + tall;
  caught.turn = 9 * Math.sin(now * 5) * up;
  deck.before += line(`M${tip[0]} ${tip[1]}L${x} ${top + 6}`, tone('#F4F4F8'), 4);
  deck.over +=
    splash(end, 200, within(part, 0.4, 0.72), tone) +
    rings(end, 120, now * 1.6, tone) +
    (up > 0.2
      ? [0, 1, 2]
          .map(i => {
            // Three drops, a third of a cycle apart, fall 150 and fade as they go.
            const own = (now * 1.6 + i / 3) % 1;
            return fill(`M${x - 30 + i * 30} ${top + tall + own * 150}q-9 20 0 26q9 -6 0 -26Z`, tone('#E8F8FC'), {
              opacity: 1 - own,
            });
          })
          .join('')
      : '');
  react(deck, [...turn.by, turn.what!], [x, top + tall / 2], turn.face === 'puzzled' ? 'laugh' : 'cheer', part);
};

/** Out of what they have caught, or of the water, and on to their nose. */
export const bite: Play = (deck, turn, part) => {
  const [beast] = those(deck, turn.by);
  const body = those(deck, turn.to)[0] ?? somebodyIn(deck);
  if (!beast || !body) return;
  const [hx, hy] = headOf(body);
  const way = body.flip ? -1 : 1;
  const from = turn.what === undefined ? undefined : deck.bodies.get(turn.what);
  const leapt = within(part, 0.14, 0.36);
  // It leaps from the top of what was caught if that is to be seen, and otherwise out of the water
  // 420 to the side.
  const start: Point =
    from && from.stance !== 'gone' ? [from.x, from.y - from.one.tall * from.scale] : [hx + way * 420, 40];
  beast.scale = Math.min(3, 150 / Math.max(beast.one.wide, beast.one.tall));
  const tall = beast.one.tall * beast.scale;
  const hurt = soft(part, 0.36, 0.44);
  // One shake drives the animal, the lean and the arms, so they move together. It is 0 until the
  // teeth are in, at 0.36.
  const shake = Math.sin(deck.now * 15) * hurt;
  beast.stance = part > 0.04 ? 'air' : 'gone';
  beast.at = hurt > 0 ? 'aboard' : 'water';
  beast.isBusy = true;
  beast.flip = way > 0;
  beast.x = mix(start[0], hx + way * 74 + 14 * shake, leapt);
  beast.y = mix(start[1], hy + 16, leapt) - 300 * leapt * (1 - leapt) + tall / 2;
  beast.turn = 14 * shake;
  body.isBusy = true;
  body.face = hurt > 0.3 ? 'pain' : 'shocked';
  body.holds = undefined;
  body.hands = undefined;
  body.pose = {
    ...body.pose,
    lean: -10 * hurt + 4 * shake,
    nod: -4,
    gaze: 0.5,
    arms:
      hurt > 0.2
        ? [
            [120 + 24 * shake, 140 + 30 * shake],
            [-120 + 24 * shake, -140 + 30 * shake],
          ]
        : [
            [30, 40],
            [-30, -40],
          ],
  };
  react(deck, [...turn.by, body.id, turn.what ?? -1], [hx, hy], 'laugh', part);
};

/** It floats out there, and they swim to it. */
export const fetch: Play = (deck, turn, part) => {
  const { half, now, tone } = deck;
  const thing = deck.bodies.get(turn.what ?? -1);
  const [body] = those(deck, turn.by);
  if (!thing) return;
  const goal = half + 420;
  thing.scale = Math.min(3.4, Math.max(1, 84 / Math.max(thing.one.wide, thing.one.tall)));
  const tall = thing.one.tall * thing.scale;
  [thing.at, thing.stance, thing.isBusy] = ['water', 'swim', true];
  const got = soft(part, 0.6, 0.7);
  if (body?.at === 'aboard') flies(deck, body, within(part, 0, 0.7), { face: 'stern', isWild: false, after: 'glad' });
  // Asked anew after flies, and not as an else, so that whoever is swimming by then moves on in
  // the same call.
  if (body?.at === 'water' && body.stance === 'swim') {
    const k = body.one.tall * body.scale;
    body.x = mix(body.x, goal - body.one.wide * 0.3, soft(part, 0, 0.6));
    body.y = k * (body.one.isPerson ? 0.66 : 0.5);
    body.isBusy = true;
  }
  thing.x = goal + 30;
  // They arrive at 0.6, and from then to 0.7 the thing is lifted out of the water.
  thing.y = mix(26 + tall * 0.3, -20, got) + 8 * Math.sin(now * 2.2);
  deck.over += rings(thing.x, 70, now, tone);
};
