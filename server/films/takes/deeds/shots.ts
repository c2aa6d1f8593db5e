/*
 * Plays scenes in which somebody is shot at, held at gunpoint or pelted, and lists under shots
 * which scene gets which play. A play reads the scene's progress as a script with fixed moments:
 * raise the weapon, let go, hit, recoil. Hands are worked out first, and weapon, muzzle and shot
 * are placed from them, so a change to a hand carries through to what it holds. Flashes, recoil
 * and pain are ramps that start at the moment of the shot.
 */
import { place } from '../../../../art/lib/svg';
import { held } from '../holding';
import { disc, fill, line, many, mix, type Point, shine } from '../kit';
import type { Player, Scene, Shown } from '../stage';
import { GUNS, isWeapon, weapon, weaponIn } from '../weapons';
import { isBeast } from './animals/bodies';
import { clash, sidesOf } from './fights';
import { isOnFoot } from './moving';

/** Guns, bows and whatever is thrown at somebody. */

const isBow = (name: string) => /^(?:bow|bowandarrow|crossbow|arrow)$/.test(name);
const isRay = ({ beat, players }: Scene) =>
  /\b(?:laser|ray|blaster|plasma|phaser)\b/.test(`${beat.told} ${players.map(({ told }) => told).join(' ')}`);
/**
 * Ray words in the beat or in what is told of any player win over the weapon found. After that a
 * rifle is recognised by its name or by the beat's words, and the rest is a plain gun.
 */
export function gunIn(scene: Scene): keyof typeof GUNS {
  const { name } = weaponIn(scene, 'gun');
  if (isRay(scene)) return 'raygun';
  return name === 'rifle' || /\b(?:rifle|shotgun|sniper|musket)\b/.test(scene.beat.told ?? '') ? 'rifle' : 'gun';
}

/**
 * The origin is near the feathers and the tip is at x = 204, so placing and turning an arrow
 * happens around its rear end.
 */
const ARROW =
  line('M0 0H170', '#8A5A34', 7) +
  fill('M166 -13L204 0L166 13Z', '#D8E0EA') +
  fill('M-4 0L-26 -14H6L24 0L6 14H-26Z', '#D8343E');
/** Drawn in the hand that is stretched out; the string is where the other hand is. */
const bow = (drawn: number) =>
  line(`M0 -118Q46 -60 34 0Q46 60 0 118`, '#7A4A2A', 12) + line(`M0 -118L${-110 * drawn} 0L0 118`, '#F4EAD8', 3);

/** Whoever is hit: it throws them back, and they hold the place. */
function hurt(one: Player, x: number, part: number, isShown = true): string {
  // Whatever isn't a person has no pose to show pain with. On foot it is tipped back by up to 10
  // degrees, and otherwise it wobbles, with a swing that is gone again at part 1.
  if (!one.isPerson)
    return one.draw({
      x: x + 40 * part,
      flip: isOnFoot(one),
      turn: isOnFoot(one) ? 10 * part : 6 * Math.sin(part * 20) * (1 - part),
    });
  const at = x + 56 * part;
  // One hand goes to the chest and the other just beside it, but only once part passes 0.05. Until
  // then the hands are left to the default stance.
  const chest: Point = [at - 6 * one.high, -one.tall * 0.6];
  return one.draw({
    x: at,
    flip: true,
    hands: part > 0.05 ? [[chest[0] - 14, chest[1] + 14], chest] : undefined,
    pose: {
      legs: [
        [mix(10, 36, part), mix(4, 16, part)],
        [mix(-10, -28, part), mix(-6, -14, part)],
      ],
      lean: -18 * part,
      nod: -8 * part,
      face: part > 0.1 ? 'pain' : isShown ? 'fear' : 'calm',
      gaze: 0.8,
    },
  });
}

/**
 * The moment of firing as a share of the scene. The string's release, flash, flight and pain all
 * hang on it.
 */
const SHOT = 0.42;
/** They aim, it flashes, and there it hits. */
function shooting(scene: Scene): Shown {
  const { by, to, time, from, beat } = scene;
  const one = by[0]!;
  const [target] = to;
  const { name } = weaponIn(scene, 'gun');
  const isArchery = isBow(name);
  const isUp = beat.way === 'up';
  const x = target ? -330 : -150;
  // Wide targets stand further away, up to 470: a width of 200 gives 360. Without a target the
  // shot goes far off to the side.
  const there = target ? Math.min(470, 300 + target.wide * 0.3) : 900;
  const aim = from(0.04, 0.24);
  // Jumps to 1 at the shot and falls back to 0 by 0.56, and drives recoil, flash and the line of
  // the bullet. The test of time is needed because the ramp is still 0 before SHOT, which would
  // give 1 here.
  const after = time < SHOT ? 0 : 1 - from(SHOT, SHOT + 0.14);
  const back = 16 * after;
  // The aim is slightly in front of the target's middle and at 0.6 of its height. The cap of 420
  // keeps the shot from climbing out of the picture with very tall targets.
  const goal: Point = [
    there - (target?.isPerson ? 30 : (target?.wide ?? 0) * 0.3),
    target ? -Math.min(target.tall * 0.6, 420) : isUp ? -900 : -one.tall * 0.72,
  ];
  const hand: Point = [x + (isArchery ? 150 : 168) * one.high - back, mix(-one.tall * 0.45, -one.tall * 0.74, aim)];
  // Degrees for placing the weapon. It is turned back into radians below to find the muzzle along
  // the same direction.
  const turn = (Math.atan2(goal[1] - hand[1], goal[0] - hand[0]) * 180) / Math.PI;
  const gun = GUNS[gunIn(scene)];
  const ray = gunIn(scene) === 'raygun';
  // The string is pulled between 0.1 and 0.36 and is slack again at once when the arrow leaves.
  const drawn = isArchery ? from(0.1, 0.36) * (time < SHOT ? 1 : 0) : 0;
  const size = 1.31 * one.high;
  const muzzle = (isArchery ? 20 : gun.muzzle) * size;
  const way = (turn * Math.PI) / 180;
  const end: Point = [hand[0] + muzzle * Math.cos(way), hand[1] - (isArchery ? 0 : 16 * size) + muzzle * Math.sin(way)];
  // An arrow needs 0.14 of the scene and lands at 0.56, a bullet only 0.05 and lands at 0.47. The
  // clamp holds the shot at the goal afterwards.
  const fly = Math.min(1, Math.max(0, (time - SHOT) / (isArchery ? 0.14 : 0.05)));
  const isHit = time >= SHOT && fly >= 1;
  // The shift of 110 times drawn matches how far bow pulls its string back, so the arrow stays on
  // the string. Both numbers have to change together.
  const arrow = place(ARROW, { x: -110 * drawn * size, scale: size });
  const shooter = one.draw({
    x: x - back * 0.6,
    hands: isArchery
      ? [hand, [mix(hand[0] - 30, hand[0] - 116 * size, drawn), hand[1] + 4]]
      : [hand, [hand[0] - 22 * size, hand[1] + 16]],
    pose: {
      legs: [
        [26, 10],
        [-24, -22],
      ],
      lean: -3 - 4 * after,
      gaze: 0.95,
      face: 'stern',
    },
  });
  // The nocked arrow is shown until SHOT and the flying one from then on, so there is one arrow at
  // a time. The bow turns up from level, while a gun comes up from pointing 50 degrees down.
  const arms = isArchery
    ? place(place(bow(drawn), { scale: size }) + (time < SHOT ? arrow : ''), {
        x: hand[0],
        y: hand[1],
        turn: turn * aim,
      })
    : place(gun.drawing, { x: hand[0], y: hand[1], scale: size, turn: mix(50, turn, aim) });
  const [fx, fy] = [mix(end[0], goal[0], fly), mix(end[1], goal[1], fly)];
  // The flying arrow rises up to 60 units above the straight line halfway. Once it hits it is set
  // back by 150, because its tip is 204 ahead of its origin and would otherwise go far through the
  // target. A bullet or ray is a line over the whole distance that fades with after.
  const bolt =
    time < SHOT
      ? ''
      : isArchery
        ? place(ARROW, {
            x: fx - (isHit ? 150 : 0) * size,
            y: fy - (isHit ? 8 : 60 * Math.sin(fly * Math.PI)),
            turn,
            scale: size,
          })
        : ray
          ? line(`M${end[0]} ${end[1]}L${goal[0]} ${goal[1]}`, '#5AFFB0', 26, { opacity: 0.5 * after }) +
            line(`M${end[0]} ${end[1]}L${goal[0]} ${goal[1]}`, '#E8FFF4', 10, { opacity: after })
          : line(`M${end[0]} ${end[1]}L${goal[0]} ${goal[1]}`, '#FFF6D0', 5, { opacity: after * 0.8 });
  const flash = isArchery
    ? ''
    : shine(end[0], end[1], 260 * after, ray ? '#5AFFB0' : '#FFD27A', 0.9) +
      clash(end[0] + 26, end[1], after, 0.7, ray ? '#B8FFE0' : '#FFC84A');
  const smoke =
    isArchery || ray
      ? ''
      : many(6, 3, ({ between }, i) =>
          disc(end[0] + i * 10, end[1] - between(20, 130) * from(SHOT, 1), between(9, 24), '#E8E8EE', undefined, {
            opacity: time < SHOT ? 0 : 0.4 * (1 - from(SHOT, 0.95)),
          }),
        );
  // Held at 0 until the shot has landed, even though the ramp itself starts at 0.46, before an
  // arrow is there.
  const pain = isHit ? from(SHOT + 0.04, SHOT + 0.2) : 0;
  return {
    drawing:
      (target ? hurt(target, there, pain) : '') +
      shooter +
      arms +
      bolt +
      flash +
      smoke +
      (target && isHit ? clash(goal[0], goal[1], 1 - from(SHOT + 0.05, SHOT + 0.24), isArchery ? 0.4 : 0.8) : '') +
      (target?.name === 'person' && target.look?.described?.machine && isHit ? sparks(goal, time) : ''),
    view: target
      ? {
          x: mix(-60, 40, from(0.3, 0.6)),
          y: -Math.max(290, target.tall * 0.5),
          zoom: Math.min(1.12, 640 / target.tall),
        }
      : { x: mix(-60, 60, from(0.3, 0.6)), y: -290, zoom: 1.3 },
    isAlone: true,
  };
}
/**
 * Rounding down lets the number passed to many change once per thirtieth of the scene and not in
 * each frame, so a spray stands for a moment before the next.
 */
const sparks = ([x, y]: Point, time: number) =>
  many(12, Math.floor(time * 30), ({ between }) =>
    line(`M${x} ${y}l${between(-90, 90)} ${between(-90, 70)}`, '#FFE07A', 6, { opacity: between(0.3, 1) }),
  );

/** They stand and wait, with a hand over the holster; then both draw. */
function dueling(scene: Scene): Shown {
  const { time, seconds, from, after, players } = scene;
  // Takes only the first of each side, and both sides need one.
  const [[one], [other]] = sidesOf(scene) as unknown as [[Player], [Player]];
  const DRAW = 0.52;
  const isRayed = gunIn(scene) === 'raygun';
  // The hands leave the holsters just before DRAW and are level exactly then, which is when both
  // guns flash.
  const draw = from(DRAW - 0.07, DRAW);
  const shot = time < DRAW ? 0 : 1 - from(DRAW, DRAW + 0.12);
  // Who loses is read from the beats that follow: the one who falls there is hit here. If nobody
  // falls, both stay standing.
  const loser = after.find(({ deed }) => deed === 'fall')?.by[0];
  const side = (who: Player, flip: boolean) => {
    const way = flip ? -1 : 1;
    const x = -way * 400;
    // loser is an index into players and may be 0, so it is compared with undefined and not tested
    // for truth.
    const isHit = loser !== undefined && players[loser] === who;
    const pain = isHit ? from(DRAW + 0.04, DRAW + 0.2) : 0;
    // The fingers twitch over the holster while they wait. The factor 1 - draw stops it, so the
    // gun hand is steady at the shot.
    const twitch = 7 * Math.sin(time * seconds * 13) * (1 - draw);
    const hand: Point = [
      mix(x + way * (66 + twitch * 0.3), x + way * 166 * who.high, draw),
      mix(-who.tall * 0.43, -who.tall * 0.7, draw),
    ];
    const size = 1.31 * who.high;
    const gun = GUNS[gunIn(scene)];
    // Has to follow the same hand and size as the gun placed below, or the flash comes away from
    // the barrel. way mirrors it for the right-hand one.
    const muzzle: Point = [hand[0] + way * gun.muzzle * size, hand[1] - 16 * size];
    return (
      who.draw({
        x: x - way * 30 * pain,
        flip,
        hands: [hand, [x - way * 70, -who.tall * 0.46]],
        pose: {
          legs: DUEL,
          gaze: 0.95,
          lean: -16 * pain,
          nod: 3 - 10 * pain,
          face: pain > 0.2 ? 'pain' : 'stern',
          wind: 0.25,
          wave: time * seconds,
        },
      }) +
      (draw > 0 ? place(gun.drawing, { x: hand[0], y: hand[1], scale: size, flip, turn: way * 50 * (1 - draw) }) : '') +
      shine(muzzle[0], muzzle[1], 230 * shot, isRayed ? '#5AFFB0' : '#FFD27A', 0.9) +
      clash(muzzle[0] + way * 24, muzzle[1], shot, 0.65, isRayed ? '#B8FFE0' : '#FFC84A')
    );
  };
  // The tumbleweed crosses from -700 to 700 in about 3.1 seconds, and the loop starts again after
  // about 4.4.
  const ball = (time * seconds * 0.32) % 1.4;
  return {
    drawing:
      side(one, false) +
      side(other, true) +
      // Tumbleweed.
      (scene.isIndoors || isRayed
        ? ''
        : place(
            disc(0, 0, 34, 'none', 34, { stroke: '#B08A4E', strokeWidth: 6 }) +
              line('M-30 -12Q0 20 30 -14M-24 20Q6 -20 26 18M-8 -32Q14 0 -6 32', '#B08A4E', 5),
            { x: mix(-700, 700, ball), y: -40 - 40 * Math.abs(Math.sin(ball * 14)), turn: ball * 900 },
          )),
    view: { x: 0, y: -270, zoom: 1.06 },
    isAlone: true,
  };
}
/**
 * Shared by both duellists. It is read only when a duel is drawn, by which time the module has
 * loaded, so it can stand below its use.
 */
const DUEL = [
  [24, 6],
  [-24, -10],
] as const;

/** One has it aimed at them, and the other raises their hands. */
export function threatening(scene: Scene, one: Player, other: Player, drawing: (size: number) => string): Shown {
  // The caller's drawing gets the size that fits the hand and has to be drawn around the grip,
  // since it is placed and turned there. It sinks from 40 degrees to level while the other's hands
  // go up a little later. The trembling grows with aim.
  const { from, time, seconds } = scene;
  const aim = from(0, 0.25);
  const shake = 2.5 * Math.sin(time * seconds * 22) * aim;
  const x = -230;
  const there = 210;
  const hand: Point = [x + 168 * one.high, mix(-one.tall * 0.45, -one.tall * 0.74, aim)];
  const size = 1.31 * one.high;
  const up = from(0.2, 0.45);
  return {
    drawing:
      other.draw({
        x: there + 16 * up + shake,
        flip: true,
        hands: [
          [there - 90 * other.high, mix(-other.tall * 0.45, -other.tall * 0.93, up)],
          [there + 118 * other.high, mix(-other.tall * 0.45, -other.tall * 0.93, up)],
        ],
        pose: { face: up > 0.2 ? 'fear' : 'surprise', lean: -7 * up, gaze: 0.8 },
      }) +
      one.draw({
        x,
        hands: [hand, [x - 60 * one.high, -one.tall * 0.45]],
        pose: { gaze: 0.95, face: 'stern', lean: 4 * aim },
      }) +
      place(drawing(size), { x: hand[0], y: hand[1], turn: 40 * (1 - aim) }),
    view: { x: 0, y: -320, zoom: mix(1.3, 1.5, from(0, 1)) },
    isAlone: true,
  };
}
/**
 * Needs a first attacker and a first target, which the rule in shots checks. A weapon that
 * isWeapon knows is turned by 86 degrees to point forward, while the drawings in GUNS are used as
 * they lie.
 */
const aiming = (scene: Scene) => {
  const { name, colour } = weaponIn(scene, 'gun');
  return threatening(scene, scene.by[0]!, scene.to[0]!, size =>
    isWeapon(name)
      ? place(weapon(name, colour), { scale: size, turn: 86 })
      : place(GUNS[gunIn(scene)].drawing, { scale: size }),
  );
};

/** Snowballs, tomatoes and pies fly, and burst where they hit. */
function pelting(scene: Scene): Shown {
  const { by, to, what, time, seconds } = scene;
  // Targets who also throw don't count as foes. If none are left, the throwers are split into two
  // sides, the larger half on the left: three become two and one. Then both sides throw, and
  // otherwise only the left does.
  const foes = to.filter(one => !by.includes(one));
  const [left, right] = foes.length
    ? [by, foes]
    : [by.slice(0, Math.ceil(by.length / 2)), by.slice(Math.ceil(by.length / 2))];
  const areBoth = !foes.length;
  const isSnow = what?.name === 'snowball';
  const ball = isSnow
    ? disc(0, 0, 24, '#FFFFFF') + disc(6, 6, 16, '#DCE8F6')
    : place(held(what!, { size: 1 }).drawing, { scale: 1.1, y: 20 });
  const tone = isSnow ? '#FFFFFF' : (what?.thing?.colour ?? '#E0503A');
  const gap = 360;
  const side = (all: readonly Player[], flip: boolean) =>
    all
      .slice(0, 3)
      .map((one, i) => {
        const way = flip ? -1 : 1;
        // A throw takes about 1.05 seconds. The right side is half a throw away from the left and
        // neighbours are 0.3 apart, so the throws don't all come at once.
        const clock = time * seconds * 0.95 + (flip ? 0.5 : 0) + i * 0.3;
        const turn = clock % 1;
        const throws = areBoth || !flip;
        // The second and third stand 130 further out and 54 higher per place. The list is reversed
        // before joining, so the front one is painted last and covers those behind.
        const [at, y] = [-way * (gap + (i ? 130 : 0)), i * -54];
        // The arm is drawn back until turn 0.34 and then swings forward as out takes over, coming
        // to rest at 0.75.
        const wind = throws ? (turn < 0.34 ? turn / 0.34 : Math.max(0, 1 - (turn - 0.34) / 0.08)) : 0;
        const out = throws && turn > 0.34 ? Math.max(0, 1 - (turn - 0.4) / 0.35) : 0;
        // The last test keeps them from flinching in the first 0.7 seconds, before the throwing is
        // under way.
        const isHit = (clock + (areBoth ? 0.5 : 0.25)) % 1 < 0.3 && (areBoth || flip) && time * seconds > 0.7;
        const hand: Point = [
          at + way * mix(mix(-70, -130, wind), 130, out) * one.high,
          y - one.tall * mix(mix(0.6, 0.86, wind), 0.82, out),
        ];
        // The ball leaves at turn 0.42 and arrives at 0.78, just after it disappears from the hand
        // at 0.4. From 1 on, fly drives the splatter, which spreads, falls and fades until the
        // next throw.
        const fly = (turn - 0.42) / 0.36;
        const [sx, ex] = [at + way * 130 * one.high, way * (gap - 40)];
        return (
          one.draw({
            x: at,
            y,
            flip,
            hands: [undefined, hand],
            pose: {
              lean: isHit ? -14 : mix(0, -9, wind) + 15 * out,
              legs: [
                [24, 8],
                [-24, -20],
              ],
              face: isHit ? 'squeeze' : isSnow || areBoth ? 'laugh' : flip ? 'pain' : 'shout',
              gaze: 0.9,
            },
          }) +
          (throws && turn < 0.4 ? place(ball, { x: hand[0], y: hand[1] - 16 }) : '') +
          (throws && fly > 0 && fly < 1
            ? place(ball, {
                x: mix(sx, ex, fly),
                y: y - 420 * one.high - 110 * Math.sin(fly * Math.PI) + 60 * fly,
                turn: 400 * fly,
              })
            : '') +
          (throws && fly >= 1 && fly < 1.7
            ? many(12, 5, ({ between }) =>
                disc(
                  ex + between(-80, 80) * (fly - 0.9) * 1.6,
                  y - 360 * one.high + between(-80, 80) * (fly - 0.9) * 1.6 + 90 * (fly - 1) ** 2,
                  between(6, 19),
                  tone,
                  undefined,
                  { opacity: 1.7 - fly },
                ),
              )
            : '')
        );
      })
      .reverse()
      .join('');
  return { drawing: side(left, false) + side(right, true), view: { x: 0, y: -270, zoom: 1.15 }, isAlone: true };
}

/**
 * weaponIn is asked without a fallback here, so a fight counts only if the weapon itself is a gun
 * or a rifle.
 */
const isGunfight = (scene: Scene) => {
  const [a, b] = sidesOf(scene);
  return /^(?:gun|rifle)$/.test(weaponIn(scene).name) && a[0]?.isPerson === true && b[0]?.isPerson === true;
};

/**
 * The conditions under shoot overlap: the last takes any shooter who is a person, including those
 * the two before it describe. It has to stay last to leave them their turn.
 */
export const shots = {
  fight: [{ when: isGunfight, play: dueling }],
  shoot: [
    {
      // Both ends have to be people, because aiming uses the first of each without checking and
      // the target raises their hands.
      when: (scene: Scene) =>
        scene.by[0]?.isPerson === true &&
        scene.to[0]?.isPerson === true &&
        (scene.beat.pose === 'aim' || /\b(?:aims?|holds? up)\b/.test(scene.beat.told ?? '')),
      play: aiming,
    },
    {
      // "At each other"
      when: (scene: Scene) =>
        scene.by.length > 1 &&
        scene.by.every(one => one.isPerson) &&
        scene.to.every(one => scene.by.includes(one)) &&
        !isBow(weaponIn(scene, 'gun').name) &&
        /\beach other\b/.test(scene.beat.told ?? ''),
      play: dueling,
    },
    { when: (scene: Scene) => scene.by[0]?.isPerson === true, play: shooting },
  ],
  pelt: [
    {
      // More than one has to take part, so that there is somebody to throw at. The object is
      // required because pelting draws it as the ball.
      when: (scene: Scene) =>
        scene.what !== undefined &&
        !scene.what.isPerson &&
        scene.by.length + scene.to.length > 1 &&
        [...scene.by, ...scene.to].every(one => one.isPerson || isBeast(one)),
      play: pelting,
    },
  ],
} satisfies import('.').Deeds;
