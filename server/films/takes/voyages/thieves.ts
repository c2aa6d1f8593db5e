/*
 * Stages two raids on those aboard: a thief that makes off with a thing, and a beast that swallows
 * people. Both plays work out the whole moment from how far the turn has got and write it into the
 * deck's bodies; they return nothing. Swallowing also sets `deck.sunk` and appends its rings and
 * splash to `deck.over`.
 */
import { soft, within } from '../../easing';
import { mix, type Point } from '../kit';
import { sized } from './beings';
import { headOf } from './bodies';
import { arcs, type Play, raised, react, somebodyIn, those } from './overboard';
import { rings, splash } from './water';

/** Down from the sky, or up from below, and off with it. */
export const steal: Play = (deck, turn, part) => {
  const { bodies } = deck;
  const [thief] = those(deck, turn.by);
  const body = those(deck, turn.to)[0] ?? somebodyIn(deck);
  // Without a `what` the id -1 is looked up; if that finds nothing, the raid goes on with no thing
  // in it.
  const thing = bodies.get(turn.what ?? -1);
  if (!thief || !body) return;
  const way = body.flip ? -1 : 1;
  const [hx, hy] = headOf(body);
  const hand: Point = [hx + way * 130, hy + 110];
  // It has arrived by 0.36 and leaves from 0.4, so the thing changes from hand to beak while the
  // thief hovers.
  const [comes, goes] = [soft(part, 0, 0.36), within(part, 0.4, 0.92)];
  thief.scale = sized(thief, 300, 520);
  const tall = thief.one.tall * thief.scale;
  thief.at = 'water';
  thief.stance = 'air';
  thief.isBusy = true;
  thief.flip = goes > 0 ? way < 0 : way > 0;
  thief.x = mix(mix(hx + way * 620, hand[0] + way * 60, comes), hx + way * 520, goes ** 1.3);
  thief.y = mix(mix(hy - 420, hand[1] + 30, comes), hy - 220, goes) + tall * 0.4;
  if (thing) {
    // The longer side is brought to 110, but the scale stays between 1 and 3.4: a side of 50 gives
    // 2.2, one of 20 stops at 3.4, one of 200 stays at 1.
    thing.scale = Math.min(3.4, Math.max(1, 110 / Math.max(thing.one.wide, thing.one.tall)));
    const high = thing.one.tall * thing.scale;
    const beak: Point = [thief.x + (thief.flip ? -1 : 1) * thief.one.wide * thief.scale * 0.4, thief.y - tall * 0.42];
    const [x, y] = part < 0.4 ? hand : beak;
    Object.assign(thing, { at: 'water', stance: 'air', isBusy: true, x, y: y + high / 2 });
  }
  body.isBusy = true;
  if (part < 0.4) body.hands = [undefined, hand];
  else {
    const shake = 16 * Math.sin(deck.now * 11);
    body.hands = undefined;
    body.face = 'scream';
    body.flip = way < 0;
    body.pose = {
      ...body.pose,
      arms: raised(shake),
      gaze: 0.8,
    };
  }
  react(deck, [...turn.by, body.id, turn.what ?? -1], [thief.x, thief.y], 'laugh', part);
};

/** Up from below, over the boat, and where she was there is a ring in the water. */
export const swallow: Play = (deck, turn, part) => {
  const { half, now, tone, voyage, bodies } = deck;
  const [beast] = those(deck, turn.by);
  if (!beast) return;
  beast.scale = Math.max(1, 1250 / beast.one.wide);
  const isBoat = voyage.craft !== 'pier';
  arcs(deck, beast, within(part, 0.08, 0.66), isBoat ? 0 : half, 1, 330);
  const gone = part > 0.35;
  for (const body of bodies.values()) {
    // On a pier only those named in `to` are taken; from a boat, everybody aboard.
    if (body.at !== 'aboard' || (!isBoat && !turn.to.includes(body.id))) continue;
    body.isBusy = true;
    body.face = 'scream';
    body.hands = undefined;
    const shake = 14 * Math.sin(now * 11 + body.id);
    body.pose = { arms: raised(shake) };
    if (gone) body.stance = 'gone';
  }
  if (gone && isBoat) deck.sunk = 900;
  // The arc is over at 0.66. What follows overwrites the place that `arcs` gave the beast, so it
  // has to come after that call.
  if (part < 0.66) return;
  // It looks out once more, quite content.
  const up = soft(part, 0.7, 0.84);
  const tall = beast.one.tall * beast.scale;
  Object.assign(beast, {
    stance: 'swim',
    at: 'water',
    isBusy: true,
    x: 0,
    y: mix(tall * 1.1, tall * 0.5, up),
    turn: -8,
  });
  deck.over += rings(0, 420, now, tone) + splash(0, 320, within(part, 0.66, 0.9), tone);
};
