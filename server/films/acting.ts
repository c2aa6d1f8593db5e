/*
 * Draws the figures and things of a play into its ground, one moment at a time. What holds for the
 * whole film, such as the cast, the paces and the scenery, is worked out once and kept by the
 * function that rehearsed answers. For each moment that function copies the ground, shifts it,
 * draws what lies behind, then goes through inOrder: a move, a picture, and the effects under and
 * over it. Places are shares of the picture's width or height, but a move's x is in heights, which
 * is why edge, width over height, turns up in so many sums.
 */
import { settled } from './blocking';
import { middleOf, moved, bodyOf as placed } from './bodies';
import { castOf, readied } from './casting';
import { lay, type Ready } from './cutouts';
import type { Deed } from './deeds';
import { blaze, pourOut, splash, steam, surge } from './effects';
import { flames } from './fire';
import { fromAbove } from './flyover';
import { eased, headOf, REST, within } from './grips';
import { handsAt } from './hands';
import { glare, happen, partsOf } from './happening';
import type { Layer } from './lens';
import { IDLE, type Moment, PACE, PASSING, SLOW, SPINS, whole } from './moment';
import { actedBy, added, FIRES, fallOf, flaring, GLOWING, sparksOf } from './motions';
import { onlookers } from './onlookers';
import { openUp, withoutLid } from './opening';
import { overhead } from './overhead';
import { paneOf } from './pane';
import { lingering, swingAt } from './passages';
import { FAR, leftBelow, manyOf, mirrored, passed, shine, snuffed, widthsAt } from './passing';
import type { Play, Seen } from './play';
import { beatAt, nameOf, partOf } from './roles';
import { groundwork, puddle, ropes, splashes } from './scenery';
import { ARCH } from './sets';
import type { Spot } from './spot';
import { isTurning } from './stances';
import { spatter, swell, tossed } from './swell';

/**
 * A share of how tall somebody is: whoever is posed lying is lowered by that much.
 */
const LYING = 0.3;
/** How high above somebody's feet they sit, for how tall they are. */
const SEAT = 0.2;

/** Gets a play ready: what it answers draws everybody into a copy of their ground, as they are at a moment. */
export async function rehearsed(play: Play, width: number, height: number) {
  // hasSwing is taken out here, so groundwork gets only the rest of what is built.
  const { acts, going, built: { hasSwing, ...built } = {} } = play;
  // These two kinds of film are drawn elsewhere and need no cast, so they leave before anybody is
  // settled.
  if (play.isOverhead) return overhead(acts, width, height);
  if (play.aerial) return fromAbove(play.aerial, width, height);
  const actors = await settled(play, width / height);
  const ready = await readied(play, actors, width, height);
  const cast = castOf(play, ready);
  const { able, tallest, still, has, bySize, raised, ownActs, nowOf, partFor, isAtOnce, grasped, becoming, isParty } =
    cast;
  const { handlings, opening, inHands, inOrder, hot } = cast;
  /** Which part of the time the ground passes in: before, and after, they stand. */
  const passing = acts.map(({ deed }) => deed in PASSING || deed === 'away');
  // If the second of three acts is the one that passes, this is 1/3 and till is 2/3. Without such
  // an act indexOf gives -1, which becomes 0, and the range is the whole film; the other Math.max
  // keeps an empty list from dividing by zero.
  const from = Math.max(0, passing.indexOf(true)) / Math.max(1, acts.length);
  const till = passing.includes(true) ? (passing.lastIndexOf(true) + 1) / acts.length : 1;
  const pace = acts.map(({ deed }) => (deed === 'away' ? PASSING.go : PASSING[deed])).find(Boolean);
  const edge = width / height;
  const bodyOf = (one: Ready) => placed(one, edge);
  /** What the waves break on. */
  const broken = has('surge') ? (bySize.at(-1) ?? able[0]) : undefined;
  const released = handlings.find(({ deed }) => deed === 'release')?.thing;
  const others = play.hasOthers && (released ?? bySize[0]) ? manyOf(released ?? bySize[0]!, edge) : undefined;
  const glaze = play.pane && (await paneOf(play.pane, width, height));
  const worked = groundwork(built, width, height);

  /** The camera is with them already: neither do they leave it, nor does the ground pass to the side. */
  const isWithThem = going === 'around' || Boolean(play.isBehind && pace);
  /** Which way somebody looks, in turns: at 0.5 their back is seen. */
  const facing = (one: Ready, { part: whole, time }: Moment) => {
    const part = partFor(one, whole);
    const own = ownActs.get(one) ?? [];
    // True from about a quarter into the turn, and from then on. With a walk and then a turn, part
    // 0.6 gives 0.2, not yet; part 0.7 gives 0.4, turned.
    const turned = part * own.length - own.indexOf('turn') > 0.245 && own.includes('turn');
    return (
      ((play.isBehind || (isTurning(acts) && own[0] === 'turn')) && !turned ? 0.5 : 0) +
      (going === 'around' ? part * 0.9 : 0) +
      (own.includes('spin') ? time * SPINS : 0)
    );
  };

  const cheering = built.isCheered ? await onlookers(width, height) : undefined;

  // Called for each moment with the bare ground. Everything that changes from one moment to the
  // next is declared in here, so a moment doesn't depend on which was drawn before it.
  return (given: Moment, ground: Layer): Seen => {
    // Slow motion is what goes round and round slowly; everything still happens within the film.
    const moment = play.isSlow
      ? { ...given, time: given.time * SLOW, part: lingering(acts, given.part), isSlow: true }
      : given;
    const { time, part, isLoop } = moment;
    // In a loop whoever walks stays in the picture.
    const speed = isWithThem ? undefined : going || isLoop || isParty ? pace : undefined;
    const stays = isWithThem || Boolean(speed);
    // Only the time between from and till counts as walked. If time / part is 6, from 0.25 and
    // till 0.75, then part 0.5 gives 1.5, and from part 0.75 on it stays at 3. Part 0 is answered
    // apart, as it would divide by zero.
    const walked = { ...moment, time: part ? (time / part) * (Math.min(part, till) - Math.min(part, from)) : 0 };
    // How far the ground has passed, in widths of the picture.
    const way = speed ? widthsAt(speed, walked) : 0;
    // The ground given is copied where it doesn't pass, or this moment's figures would be drawn
    // into it for good.
    const layer = {
      ...ground,
      data: way
        ? passed(ground, width, height, way * width, play.isOpen ? (play.isRising ? 0 : FAR) : undefined)
        : Buffer.from(ground.data),
    };
    // Pane and groundwork go in before the others and the cast, which are laid over them.
    glaze?.(layer, moment);
    worked(layer, moment);
    const swing = hasSwing ? swingAt(time, moment.total, isLoop) : undefined;
    for (const one of others ?? []) {
      const [picture, actor, move] = one(moment);
      // The glow comes before the picture, so that it lies under it.
      if (GLOWING.has(actor.name)) shine(layer, actor, move, height);
      lay(layer, picture, actor, move, width, height);
    }
    // Kept before anybody in inOrder is laid: later the layer has the figures in it, and surge is
    // handed the picture as it was without them.
    const water = broken && Buffer.from(layer.data);
    let spot: Spot | undefined;
    let aim: Spot | undefined;
    let face: Seen['face'];
    // Worked out before the loop, because a thing and whoever handles it take their moves from the
    // same answer, whichever of them is drawn first.
    const { handled, held } = handsAt(cast, { bodyOf, edge, stays, start: swing?.move ?? REST }, moment);
    /** What happens to things that are drawn in somebody's hand. */
    const inGrasp: ReturnType<typeof nowOf>[] = [];
    for (const one of inOrder) {
      // What is grasped isn't laid by itself. Its act is kept until the loop is over, when it
      // happens at the hand of whoever holds it.
      if (grasped.includes(one.name)) {
        const own = nowOf(one, part);
        if (own.act) inGrasp.push(own);
        continue;
      }
      const index = able.indexOf(one);
      let move = REST;
      let deed: Deed | undefined;
      if (index >= 0) {
        // One of the same name comes first, as two people are more likely to be doing something
        // together than a person and a horse.
        const other = able.find(role => role !== one && role.name === one.name) ?? able.find(role => role !== one);
        const own = ownActs.get(one)!;
        // Whoever gets off comes out of what has opened or arrived.
        const doing = nowOf(one, part).act;
        const met =
          doing &&
          /^(?:alight|board|crash|charge)$/.test(doing.deed) &&
          ready.find(thing => thing !== one && thing.name === doing.thing);
        // The order matters: whoever gets off heads for what opens even if somebody else is there,
        // and a thing named in the act comes before a partner.
        const goal = (own.includes('alight') && opening) || met || other;
        // Widths become heights, as moves need them: middles at 0.3 and 0.7 with an edge of 1.5
        // give 0.6, to the right. To the left it is below zero.
        const towards = goal ? (middleOf(goal) - middleOf(one)) * edge : 0;
        const isMeeting = own.length > 1 && own.includes('hug');
        const isMutual = Boolean(goal && ownActs.get(goal)?.some(deed => deed === 'crash' || deed === 'charge'));
        const doer = {
          actor: one,
          index,
          stays,
          towards,
          isMeeting,
          isMutual,
          isTurned: one.isTurned,
          below: goal ? goal.top + goal.height / 2 - one.top - one.height / 2 : 0,
          isAtOnce: isAtOnce(one),
          edge,
        };
        // Whoever is held does nothing of their own: they stay at rest until the holder's move is
        // added below.
        if (!held.has(one)) ({ move, deed } = actedBy(own, doer, { ...moment, part: partFor(one, part) }));
        const handed = held.get(one)?.thing ?? handled.get(one)?.doer;
        if (handed) move = added(move, handed);
        else if (swing && one.name === 'person') move = added(move, swing.move);
      } else {
        // Whatever stands on the ground passes with it.
        const gone = way % 2;
        // A thing goes round every two widths. At left 0.4 and 0.2 wide, it has moved 0.5 to the
        // left when gone is 0.5. Past 0.6 it is out of the picture, and is put 2 - gone to the
        // right instead, to come in again and be back in its place at 2.
        move = { ...REST, x: ((gone > one.left + one.width ? 2 - gone : -gone) * width) / height };
        // A span looks the same after each ARCH, so only the remainder is moved and it never runs
        // out of the picture.
        if (one.name === 'span') move = { ...REST, x: -(way % ARCH) * edge };
        if (one === raised) move = { ...move, high: 0.06 + 0.94 * eased(within(part, 0.08, 0.85)) };
        else if (one === bySize[0] && has('knock')) move = fallOf(one, moment);
        // A hand's move replaces the one worked out so far, the passing ground included; an act of
        // its own is added to it.
        const own = held.get(one);
        if (own) move = own.thing;
        else if (ownActs.get(one)!.length) {
          // A balloon rises by itself.
          const doer = { actor: one, index: 0, stays: false, towards: 0, edge };
          const own = actedBy(ownActs.get(one)!, doer, { ...moment, part: partFor(one, part) }).move;
          // A plant that grows was small, and becomes larger than it is drawn.
          const size = ownActs.get(one)!.includes('grow') ? 1.8 : 1;
          move = added(move, { ...own, wide: own.wide * size, high: own.high * size });
        } else if (FIRES.has(one.name)) move = flaring(move, moment);
      }
      const isTossed = built.isRough && one.isAfloat;
      if (isTossed) move = added(move, tossed(moment));
      // Whoever has stopped stands on both feet.
      const isHalted = play.isGoing && index >= 0 && !handled.has(one) && !(deed && PACE[deed]);
      const beat = isHalted ? 0 : whole((deed && PACE[deed]) ?? IDLE, moment);
      const count = one.pictures.length;
      const phase = handled.get(one)?.phase;
      // A hand sets the phase if there is one. Otherwise each actor is a third of a round behind
      // the next, so that they don't step together. With four pictures, 1.25 is always the second
      // one.
      const turn = phase ?? (isHalted ? 1.25 : time * beat + Math.max(0, index) / 3 + 1);
      // The back is seen from a quarter of a turn to three quarters, where the cosine is below
      // zero.
      const isAway = Math.cos(facing(one, moment) * 2 * Math.PI) < 0;
      const stood = isHalted ? (isAway ? one.sides.stoodBehind : one.sides.stood)?.[0] : undefined;
      const shown = (isAway && one.sides.behind) || one.pictures;
      const doing = nowOf(one, part);
      const beats = doing.act && partOf(doing.act);
      const now = beats && beatAt(beats, doing.part);
      const posed = now && one.sides[nameOf(now.view)];
      // The first that exists wins: the pose of the act, the swing, the thing put out, standing
      // still, then the round of pictures. Adding 0.001 keeps a product like 2.9999999 from
      // showing the picture before, and a turn below zero shows the first, as a negative index
      // would find none.
      const picture =
        posed?.[Math.floor(time * (now?.pace ?? 0) * posed.length + 0.001) % posed.length] ||
        (swing && one.sides.swung?.[0]) ||
        ((held.get(one)?.isOut || (doing.act?.deed === 'fade' && doing.part > 0.45)) && snuffed(one)) ||
        stood ||
        shown[Math.round(turn * count * 1000) / 1000 < 0 ? 0 : Math.floor(turn * count + 0.001) % count]!;
      // Seen from the side a body is narrower, but not less than 0.7 of its width, or it would
      // look like a sheet of paper: at part 0.25 the cosine is about 0.16.
      if (going === 'around' && one.sides.behind)
        move = { ...move, wide: move.wide * Math.max(0.7, Math.abs(Math.cos(part * 0.9 * 2 * Math.PI))) };
      if (play.isRising) move = added(move, leftBelow(one, part, edge));
      if (play.isBehind && play.isGoing && one.name === 'person') move = added(move, { ...REST, wide: 0.8, high: 0.8 });
      if (play.isAbove && !one.isLoose) move = { ...move, high: move.high * 0.66 };
      if (one.name === 'campfire') {
        // The warmth is poured before the fire is laid and the sparks after it, so the fire stands
        // between them.
        const fire = { ...sparksOf(bodyOf(one), REST), kind: 'warmth' as const, power: move.high };
        pourOut(layer, fire, height, moment);
      }
      // Whoever goes up to a gate leaves no shadow where they were.
      const isPassing = Boolean(deed && /^(?:enter|exit|alight|ascend|descend|plunge|board)$/.test(deed));
      // What is held throws no shadow of its own.
      const isLifted = held.has(one) && move.y < -0.03;
      if (GLOWING.has(one.name) && isLifted) shine(layer, one, move, height);
      // Both are moved so that their middles meet at the same place. Until 0.4 of the part only
      // the first is seen; by 0.62 it is gone and the second has grown from 0.3 of its final size
      // to all of it.
      for (const { from, to } of becoming) {
        const turned = eased(within(part, 0.4, 0.62));
        if (one === from) move = { ...move, seen: 1 - turned };
        // What somebody was waiting for is large enough to be seen.
        const size = (0.3 + 0.7 * turned) * Math.min(3, Math.max(1, 0.46 / to.height));
        // There has to be room for it, and for whatever it does next.
        const there = has('fire') ? 0.3 : Math.min(0.66, Math.max(able.length > 2 ? 0.66 : 0.38, middleOf(from)));
        if (one === from) move = { ...move, x: (there - middleOf(from)) * edge };
        if (one === to) move = { ...move, x: (there - middleOf(to)) * edge, seen: turned, wide: size, high: size };
      }
      // On the ground, and not on a bed.
      if (posed && now?.view.pose === 'lie') move = { ...move, y: move.y + LYING * (one.stature?.tall ?? 0) * edge };
      if (swing && one.name === 'person') {
        const tall = (one.stature?.tall ?? one.height) * width * (one.stature?.build === 'child' ? 0.6 : 1);
        const seat = {
          x:
            layer.left +
            (one.left + one.width / 2) * width +
            move.x * height +
            SEAT * tall * Math.sin(swing.angle) * -1,
          y: layer.top + (one.top + one.height) * height + move.y * height - SEAT * tall,
        };
        ropes(layer, seat, height, swing.angle);
      }
      // Taken from where somebody was placed, without their move, so puddle and splashes stay put
      // while the body goes up and down.
      const sole = { x: layer.left + (one.left + one.width / 2) * width, y: layer.top + one.foot * height };
      const isStomping = ownActs.get(one)!.includes('stomp');
      if (isStomping) puddle(layer, sole.x, sole.y, height, moment);
      // Undefined is for what doesn't open at all, and 0 for what is still shut: that keeps its
      // lid in the picture, though openUp is called for it already.
      const open = one === opening ? eased(within(partFor(one, part), 0.1, 0.6)) : held.get(one)?.open;
      const apart = doing.act?.deed === 'break' ? eased(within(doing.part, 0.4, 0.7)) : 0;
      if (apart)
        for (const [i, half] of partsOf(one).entries()) {
          // The first half goes to the left and the other to the right. Halfway apart, each has
          // moved 0.03 of the height and turned by 17 degrees.
          const side = i ? 1 : -1;
          lay(
            layer,
            half,
            one,
            added(move, { ...REST, x: 0.06 * side * apart, turn: 34 * side * apart }),
            width,
            height,
          );
        }
      else {
        const shut = open ? withoutLid(one.name, picture, one.pixels.width, one.pixels.height) : picture;
        lay(layer, shut, isLifted || isPassing ? { ...one, isFree: true } : one, move, width, height);
      }
      const { wide, high } = { wide: Math.abs(move.wide), high: move.high };
      // The box in pixels after the move, for the effects that follow. A body narrows about its
      // middle and shrinks down to its feet: 100 wide at 0.8 starts 10 further right, and 200 high
      // at 0.5 starts 100 lower.
      const place = {
        x: layer.left + one.left * width + move.x * height + (one.pixels.width * (1 - wide)) / 2,
        y: layer.top + one.top * height + move.y * height + one.pixels.height * (1 - high),
        width: one.pixels.width * wide,
        height: one.pixels.height * high,
        front: one.isTurned ? 0 : 1,
      };
      if (one.name === built.aflame) flames(layer, place, 0.9 * move.seen, time);
      if (isTossed) spatter(layer, place.x + place.width * 0.8, place.y + place.height * 0.9, height, moment);
      if (open !== undefined) openUp(layer, one.name, { ...place, picture }, open);
      // A doer's stream counts only while inHands is empty; a held thing brings its own.
      const stream = (held.get(one) ?? (inHands.size ? undefined : handled.get(one)))?.stream;
      if (stream) pourOut(layer, stream, height, moment);
      if (one.name === 'campfire')
        pourOut(layer, { kind: 'sparks', ...sparksOf(bodyOf(one), move), power: 1 }, height, moment);
      if (play.isSteaming && one === hot) steam(layer, place, height, moment, move.seen);
      // Things count here only where nobody acts. The first in inOrder gives the face, and later
      // ones don't change it.
      if (index >= 0 || !able.length) {
        const head = headOf(moved(bodyOf(one), move), one.height < tallest * 0.8);
        face ??= { x: head.x / edge, y: head.y, size: head.size };
      }
      // The camera looks at the face of whoever it is about.
      if (index >= 0)
        spot ??= {
          x: one.left + one.width / 2 + (move.x * height) / width,
          y: one.top + move.y + one.height * (Math.abs(move.turn) > 45 ? 0.8 : 0.2),
        };
      // The middle of what is held, also when it is squashed towards its foot: at full height that
      // is 0.5 of the way down, at half height 0.75.
      if (held.has(one))
        aim ??= {
          x: one.left + one.width / 2 + (move.x * height) / width,
          y: one.top + one.height * (1 - move.high / 2) + move.y,
        };
      if (doing.act?.deed === 'glare') glare(layer, moved(bodyOf(one), move), height, doing.part);
      else if (doing.act && !(becoming.length && doing.act.deed === 'fire'))
        happen(layer, doing.act, place, height, doing.part, moment, built.aflame === 'bowandarrow');
      // Before and after the stomping act the part is 1.
      if (isStomping)
        splashes(layer, sole.x, sole.y, height, { ...moment, part: doing.act?.deed === 'stomp' ? doing.part : 1 });
      if (one === broken) surge(layer, water!, place, moment);
      if (index === 0 && has('fire'))
        blaze(layer, place, becoming.length ? { ...moment, part: within(part, 0.55, 1) } : moment);
      if (index === 0 && has('splash')) splash(layer, place, moment);
    }
    // With no person among those who act, what is grasped has no hand to happen at, and is left
    // out.
    const holder = inGrasp.length ? able.find(({ name }) => name === 'person') : undefined;
    for (const { act, part: own } of holder ? inGrasp : []) {
      const hand = {
        x: layer.left + (holder!.left + holder!.width * 0.8) * width,
        y: layer.top + holder!.top * height,
      };
      happen(layer, act!, { ...hand, width: 0.08 * width, height: 0.24 * height }, height, own, moment);
    }
    // Waves and onlookers come last and so lie in front of everybody.
    if (built.isRough && ready.some(({ isAfloat }) => isAfloat)) swell(layer, width, height, moment);
    cheering?.(layer, moment);
    // Hands are seen with whoever they belong to.
    if (aim && spot) aim = { x: (aim.x + spot.x) / 2, y: (aim.y + spot.y) / 2 };
    // toSorted leaves the cast's own list as it was, for the next moment to use. An empty list
    // gives no thing.
    const [largest] = still.toSorted((a, b) => b.height * b.width - a.height * a.width);
    const thing = largest && { x: largest.left + largest.width / 2, y: largest.top + largest.height / 2 };
    // Whoever acts comes first, then what is held, then the largest thing that stands still, and
    // the middle of the picture if there is none of them.
    const looked = spot ?? aim ?? thing ?? { x: 0.5, y: 0.5 };
    if (!play.isLeftward) return { layer, spot: looked, work: aim, face };
    // Everything is drawn as if it went to the right and mirrored at the end, so the points have
    // to be mirrored with it: 0.3 becomes 0.7.
    const turned = <At extends Spot>(at: At): At => ({ ...at, x: 1 - at.x });
    return { layer: mirrored(layer), spot: turned(looked), work: aim && turned(aim), face: face && turned(face) };
  };
}
