/*
 * Draws a wonder of the sky or the land as one frame of SVG text. A caller asks isSpectacle first
 * and then spectacle. Both go through sightOf, which searches SIGHTS by name or by wording and
 * gives back the function that draws. Those functions work from the scene alone: time multiplied
 * by seconds gives the elapsed seconds for what loops, and from gives a share between 0 and 1 for
 * what happens once. Nothing is stored between frames, and up is negative y throughout.
 */
import { disc, fill, line, many, mix, rect, shine, times } from '../../kit';
import { faded, type Player, type Scene, type Shown } from '../../stage';

/** What one runs out of the house for: fireworks, volcanoes, whirlwinds, comets, rainbows and northern lights. */

const watchers = ({ by, to, others }: Scene) => [...by, ...to, ...others].filter(one => one.isPerson).slice(0, 3);
/**
 * Up to three people, taken from by, then to, then others, stand 150 apart with their backs to us.
 * With the default x they are at -330, -180 and -30. With nobody there this is an empty string and
 * the sight is shown without onlookers.
 */
const seenFromBehind = (scene: Scene, x = -330) =>
  watchers(scene)
    .map((one, i) =>
      one.draw({
        x: x + i * 150,
        y: 46,
        pose: { isBehind: true, nod: -7, wind: 0.12, wave: scene.time * scene.seconds },
      }),
    )
    .join('');

const TONES = ['#FFD46A', '#FF6A7A', '#7AD0FF', '#B88AFF', '#8AF0B0', '#FFFFFF'];
export function fireworks(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  // A shell repeats every 2.8 seconds: 0.5 rising, 1.4 bursting and 0.9 dark. Starts lie 0.24
  // apart and begin a second before the shot, so at now = 0 shell 0 has own = 1 and is already in
  // its burst, while shell 5, with start 0.2, is still to come.
  const shells = many(9, 17, ({ between }, i) => {
    const start = i * 0.24 - 1;
    const own = (now - start) % 2.8;
    const [x, y, size] = [between(-640, 640), between(-760, -430), between(260, 430)];
    // Before its start a shell has a negative own, because % keeps the sign. That would pass the
    // second test and put the shell below the ground, so the first test has to stay.
    if (now < start || own > 1.9) return '';
    const rise = Math.min(1, own / 0.5);
    const tone = TONES[i % TONES.length]!;
    if (rise < 1) return line(`M${x} ${mix(0, y, rise)}v${60 * (1 - rise * 0.5)}`, '#FFE9B0', 5);
    const part = (own - 0.5) / 1.4;
    // The burst is fast at first and then slows: at part = 0.5 the sparks have already gone 1 -
    // 0.125 = 0.875 of their way.
    const grown = 1 - (1 - part) ** 3;
    return (
      times(26, k => {
        const a = (k * 6.283) / 26 + i;
        // Odd sparks fly the full radius and even ones 0.66 of it, which makes two rings. The sag
        // added to y grows with the square of part, up to 90, so the sparks drop faster the longer
        // they burn.
        const r = size * grown * (k % 2 ? 1 : 0.66);
        const [px, py] = [x + Math.cos(a) * r, y + Math.sin(a) * r + 90 * part * part];
        return line(
          `M${px} ${py}l${-Math.cos(a) * 26 * (1 - part)} ${-Math.sin(a) * 26 * (1 - part)}`,
          tone,
          7 * (1 - part) + 1,
          { opacity: 1 - part ** 2 },
        );
      }) + shine(x, y, size * 1.5, tone, 0.5 * (1 - part))
    );
  });
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#070A20', 0, { opacity: scene.isNight ? 0.2 : 0.62 }) +
      seenFromBehind(scene, -180),
    glow: shells,
    view: { x: 0, y: -395, zoom: mix(1, 1.06, scene.time), isExact: true },
    isAlone: true,
  };
}

/** The mountain opens: a fountain of fire, rivers of it, and a cloud that has no end. */
export function erupting(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  // How far the mountain has opened. Shaking, cloud, crater, glow and sparks all hang on this one
  // value, so they set in together and the picture is still before it.
  const part = from(0.12, 0.34);
  const shake = 5 * Math.sin(now * 53) * part;
  const river = (x: number, bend: number, late: number) => {
    // The dash is the visible length of the river: it grows from the crater downwards, and the gap
    // of 2000 is longer than the path, so no second dash can show at the foot. A later river
    // starts later but ends at the same 0.9, so it runs faster.
    const own = from(0.26 + late, 0.9);
    return (
      line(`M${x * 0.2} -470C${x * 0.5} ${-400 + bend} ${x * 0.7} -260 ${x} -60`, '#FF7A2E', 26, {
        strokeDasharray: `${620 * own} 2000`,
      }) +
      line(`M${x * 0.2} -470C${x * 0.5} ${-400 + bend} ${x * 0.7} -260 ${x} -60`, '#FFE07A', 9, {
        strokeDasharray: `${620 * own} 2000`,
      })
    );
  };
  const cloud = many(34, 8, ({ between }, i) => {
    // Puffs come one after another, since each has its own threshold of up to 0.6: one with 0.6
    // shows only once part passes 0.46, and stands at 0.7 when part is 1. From then on time adds
    // up to 0.5 more, so the late ones still grow, with 1 as the limit.
    const own = Math.min(1, Math.max(0, part * 1.3 - between(0, 0.6)) + (part >= 1 ? time * 0.5 : 0));
    return own <= 0
      ? ''
      : disc(
          between(-1, 1) * 330 * own + 16 * Math.sin(now + i),
          -520 - 420 * own * between(0.4, 1),
          between(70, 150) * (0.4 + own),
          i % 3 ? '#3E3442' : '#564656',
          undefined,
          { opacity: 0.9 },
        );
  });
  // Painted from back to front: the cloud is behind the mountain, the rivers lie on its slopes,
  // and the people stand before everything. The shake moves x and y of the camera alike, so the
  // picture jolts along a diagonal.
  return {
    drawing:
      cloud +
      fill('M-760 40L-330 -300L-150 -478H150L330 -300L760 40Z', '#3E2E3A') +
      fill('M60 -478H150L330 -300L760 40H200L130 -260Z', '#2A1E2A') +
      fill('M-150 -478Q0 -440 150 -478L118 -452Q0 -418 -118 -452Z', part > 0 ? '#FFB04A' : '#1E161E') +
      river(-330, 20, 0) +
      river(260, -10, 0.08) +
      river(-90, 30, 0.14) +
      seenFromBehind(scene, -560),
    glow:
      shine(0, -490, 760 * part, '#FF7A2A', 0.85) +
      many(60, 5, ({ between }) => {
        // A spark lives 1.25 seconds and starts again at the crater, each at its own point of the
        // cycle. Its height is a throw: with up = 1 it is highest near own = 0.29, at about -555,
        // and has fallen to -100 at the end, where its opacity reaches 0 and hides the jump back.
        const own = (now * 0.8 + between(0, 1)) % 1;
        const [way, up] = [between(-1, 1), between(0.5, 1.1)];
        return part <= 0
          ? ''
          : disc(
              way * 420 * own,
              -480 - up * 520 * own + 900 * own * own,
              between(5, 15) * (1 - own * 0.6),
              own < 0.4 ? '#FFF0A8' : '#FF8A3A',
              undefined,
              { opacity: part * (1 - own ** 3) },
            );
      }),
    view: { x: shake, y: -385 + shake, zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}

/** It comes over the land, and takes along whatever is loose. */
export function whirling(scene: Scene): Shown {
  const { time, seconds, from } = scene;
  const now = time * seconds;
  const x = mix(520, -40, from(0, 1));
  const rings = times(22, i => {
    // Dividing by 21 makes the last of the 22 rings exactly 1, the top. The width goes from 34 at
    // the ground to 454 there, and because the phase of the sway shifts with height, the funnel
    // bends instead of moving stiffly from side to side.
    const up = i / 21;
    const wide = 34 + 420 * up ** 1.7;
    const sway = 46 * Math.sin(now * 2.2 + up * 4);
    return `<ellipse cx="${(x + sway + 90 * up).toFixed(1)}" cy="${(10 - up * 900).toFixed(1)}" rx="${wide.toFixed(1)}" ry="${(16 + wide * 0.16).toFixed(1)}" fill="${i % 2 ? '#5E5868' : '#726C7C'}" opacity="0.72"/>`;
  });
  const loose = many(26, 6, ({ between }, i) => {
    // The angle turns once in about 1.4 seconds, while the height climbs for about 4.5 seconds and
    // then starts again at the ground. The radius follows the height, so that the pieces stay
    // around the widening funnel.
    const [a, up] = [between(0, 6.28) + now * 4.6, ((between(0, 1) + now * 0.22) % 1) * 0.9];
    const r = 80 + 440 * up;
    return fill(i % 3 ? 'M-14 -5L12 -8L15 5L-10 8Z' : 'M-8 0L0 -12L9 2L1 11Z', i % 2 ? '#3A3038' : '#8A6A4A', {
      transform: `translate(${x + Math.cos(a) * r} ${-up * 860 + Math.sin(a) * r * 0.2}) rotate(${a * 90})`,
    });
  });
  // The first thing that is neither a person nor the whirlwind itself is carried off. If there is
  // none, nothing is lifted and the rest plays as before.
  const house = [...scene.by, ...scene.to].find(one => !one.isPerson && one.name !== 'tornado');
  // At 0 the thing stands on the ground 200 to the left of the funnel; at 1 it circles 420 above
  // the ground. Both places are blended by this share, so there is no jump when it takes off.
  const lifted = from(0.4, 1);
  return {
    drawing:
      rings +
      loose +
      (house
        ? house.draw({
            x: x + 260 * Math.cos(now * 1.6) * lifted - 200 * (1 - lifted),
            y: -lifted * 420,
            scale: Math.min(1, 260 / house.tall),
            turn: 50 * lifted * Math.sin(now),
            isAloft: lifted > 0,
          })
        : '') +
      many(18, 3, ({ between }) =>
        disc(x + between(-1, 1) * 230, 20 - between(0, 70), between(40, 100), '#8A7C78', undefined, { opacity: 0.5 }),
      ) +
      watchers(scene)
        .map((one, i) =>
          one.draw({
            x: -470 + i * 150,
            y: 40,
            pose: {
              face: 'fear',
              gaze: 0.9,
              lean: -8,
              arms: [
                [60, 130],
                [-50, -100],
              ],
              wind: -0.8,
              wave: now,
            },
          }),
        )
        .join(''),
    over: rect(-1600, -1600, 3200, 3200, '#12162A', 0, { opacity: 0.24 }),
    view: { x: 0, y: -385, zoom: 1.02, isExact: true },
    isAlone: true,
  };
}

/** One that is large and slow, or many that are small and quick. */
export function shootingStars(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const now = time * seconds;
  const isMany =
    by.length > 1 || by.some(one => one.part.isCrowd) || /\b(?:shower|stars|meteors)\b/.test(scene.beat.told ?? '');
  const streaks = many(isMany ? 14 : 1, 7, ({ between }, i) => {
    // Many stars loop: a cycle takes 2.4 / 0.7, about 3.4 seconds, and is visible up to own = 1.1.
    // A single one crosses once, and its limit of 1.1 keeps it from being dropped by the next
    // test.
    const own = isMany ? (now * 0.7 + i * 0.37) % 2.4 : Math.min(1.1, time * 1.15);
    if (own > 1.1) return '';
    const [sx, sy, size] = isMany ? [between(-300, 1000), between(-980, -560), between(0.3, 0.7)] : [760, -900, 1.5];
    // They fly down to the left, and the tails drawn from this point reach up to the right, back
    // along the way they came. A single star ends at x = 760 - 1265 = -505.
    const [x, y] = [sx - own * (isMany ? 620 : 1150), sy + own * (isMany ? 330 : 520)];
    return (
      fill(`M${x} ${y}L${x + 420 * size} ${y - 236 * size}L${x + 436 * size} ${y - 208 * size}Z`, '#CFE2FF', {
        opacity: 0.6,
      }) +
      fill(`M${x} ${y}L${x + 260 * size} ${y - 150 * size}L${x + 268 * size} ${y - 132 * size}Z`, '#FFFFFF', {
        opacity: 0.8,
      }) +
      disc(x, y, 15 * size, '#FFFFFF') +
      shine(x, y, 130 * size, '#CFE2FF', 0.9)
    );
  });
  return {
    drawing: seenFromBehind(scene, -200),
    glow: streaks,
    view: { x: 0, y: -395, zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}

const BOW = ['#E8505A', '#F2943A', '#F2D44A', '#5ABF6A', '#4A94E0', '#8A5AD0'];
/** From one side of the land to the other. */
export function rainbow(scene: Scene): Shown {
  const part = scene.from(0.05, 0.75);
  const arc = BOW.map((tone, i) => {
    // Bands lie 25 apart but are 26 wide, so they overlap by 1 and no sky shows between them.
    const r = 760 - i * 25;
    // Half a circle is pi times r long, so the dash lets the bow grow from its left foot to its
    // right. With r = 760 and part = 0.5 it is 1194 long, which ends at the top.
    return `<path d="M${-r} 40A${r} ${r} 0 0 1 ${r} 40" fill="none" stroke="${tone}" stroke-width="26" stroke-dasharray="${(Math.PI * r * part).toFixed(0)} 9999" opacity="0.62"/>`;
  }).join('');
  return {
    drawing: faded(arc, 0.9) + seenFromBehind(scene, -130),
    glow: shine(0, -560, 900, '#FFF0C8', 0.25 * part),
    view: { x: 0, y: -370, zoom: mix(1, 1.05, scene.time), isExact: true },
    isAlone: true,
  };
}

/** Curtains of light that nobody moves. */
export function aurora(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  const curtain = (name: string, tone: string, up: number, ahead: number) => {
    // The lower edge of a curtain at x. Two waves run across it in opposite directions, so the
    // folds don't simply slide along; ahead keeps the three curtains out of step.
    const low = (x: number) =>
      -400 - up + 80 * Math.sin(x * 0.0042 + now * 0.5 + ahead) + 26 * Math.sin(x * 0.011 - now * 0.8);
    return (
      `<linearGradient id="${name}" x1="0" y1="1" x2="0" y2="0"><stop offset="0" stop-color="${tone}" stop-opacity="0.75"/><stop offset="0.25" stop-color="${tone}" stop-opacity="0.4"/><stop offset="1" stop-color="${tone}" stop-opacity="0"/></linearGradient>` +
      times(110, i => {
        const x = -1100 + i * 20;
        const high = 330 + 120 * Math.sin(i * 0.13 + now * 0.7 + ahead) + 40 * Math.sin(i * 0.71 + now);
        // The right edge of a strip is taken where the next one begins, which makes the hem
        // continuous from strip to strip.
        const [y, next] = [low(x), low(x + 20)];
        // A strip is 20.6 wide on a step of 20, so that no seams show. Its opacity stays between
        // 0.06 and 0.94. The gradient is found by its id, so each curtain needs a name of its own.
        return `<path d="M${x} ${y.toFixed(0)}L${x + 20.6} ${next.toFixed(0)}L${x + 20.6} ${(next - high).toFixed(0)}L${x} ${(y - high).toFixed(0)}Z" fill="url(#${name})" opacity="${(0.5 + 0.3 * Math.sin(i * 0.21 + now * 0.9 + ahead) + 0.14 * Math.sin(i * 1.3 - now)).toFixed(2)}"/>`;
      })
    );
  };
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#060A24', 0, { opacity: scene.isNight ? 0.1 : 0.6 }) +
      seenFromBehind(scene, -200),
    glow:
      curtain('polar-a', '#4AF0A8', 0, 0) +
      curtain('polar-b', '#6A8AFF', 130, 2) +
      curtain('polar-c', '#E06AD0', 250, 4),
    view: { x: 0, y: -395, zoom: mix(1, 1.05, scene.time), isExact: true },
    isAlone: true,
  };
}

/**
 * The first row that fits wins. A name has to match in full, while the wording may contain the
 * phrase anywhere.
 */
const SIGHTS: readonly (readonly [name: RegExp, told: RegExp, play: (scene: Scene) => Shown])[] = [
  [/^fireworks$/, /\bfireworks?\b/, fireworks],
  [/^volcano$/, /\bvolcano\b/, erupting],
  [/^tornado$/, /\b(?:tornado|whirlwind|twister|hurricane)\b/, whirling],
  [/^comet$/, /\b(?:shooting stars?|meteor shower|falling stars?|comet)\b/, shootingStars],
  [/^rainbow$/, /\brainbow\b/, rainbow],
  [/^aurora$/, /\b(?:northern lights|aurora|polar lights)\b/, aurora],
];
/** Somebody who paints a rainbow or carries fireworks home isn't before one. */
const WATCHED = new Set(['look', 'stay', 'stand', 'flee', 'feel', 'point', 'go', 'turn', 'gather', 'sit']);
const sightOf = ({ by, to, beat }: Scene) => {
  const isSeen = WATCHED.has(beat.deed);
  // Stars that fall are no gold paper.
  if (beat.deed === 'fall' && by.some(one => one.name === 'star')) return shootingStars;
  // What the deed is done to counts only when the deed is in WATCHED: looking at a rainbow finds
  // it here, painting one doesn't. The wording is asked only when by and to are both empty.
  const named = [...by, ...(isSeen ? to : [])].filter((one: Player) => !one.isPerson);
  return SIGHTS.find(
    ([name, told]) =>
      named.some(one => name.test(one.name)) || (by.length + to.length === 0 && told.test(beat.told ?? '')),
  )?.[2];
};
export const isSpectacle = (scene: Scene) => sightOf(scene) !== undefined;
/**
 * Only for a scene that isSpectacle accepts; for others sightOf gives undefined and the call
 * throws.
 */
export const spectacle = (scene: Scene) => sightOf(scene)!(scene);
