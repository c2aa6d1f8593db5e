/*
 * Draws five moving outdoor scenes as SVG strings, one frame per call, and lists them in a table
 * beside their word patterns. Each draw function picks its variant by testing stage.told against
 * regular expressions, works out positions from time, and joins shapes from back to front, because
 * later SVG shapes cover earlier ones. No draw function stores anything between calls, so movement
 * comes from time alone. Two scenes also ask stage.player for figures, and the names and looks
 * they ask for must match those that the players functions in the table return. None of the
 * patterns ignores case, so told has to arrive in lower case.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Player, Stage, Tableau } from './kit';
import { disc, done, edges, fill, flock, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { grass } from './lands';
import { falling } from './rain';

/** Hooves, oars and wings. */

const COAT = /\b(white|black|brown|grey|gray|golden)\b(?= (?:\w+ )?(?:horses?|stallion|mare|mustangs?))/;

/** They aren't going anywhere. They are just going. */
function gallops(time: number, stage: Stage) {
  const { told } = stage;
  // The word "wild" alone is enough for the herd of six, even when told speaks of one horse.
  const isMany = /\b(?:horses|mustangs|herd|wild)\b/.test(told);
  const isBeach = /\b(?:beach|shore|sand|surf|sea)\b/.test(told);
  const isCanyon = /\b(?:canyon|desert|gorge)\b/.test(told);
  const isSnow = /\bsnow\w*|\bwinter/.test(told);
  const isNight = /\b(?:night|moon\w*)\b/.test(told);
  // Ground covered so far. Everything that passes uses a share of it, and the smaller the share,
  // the farther off the thing looks: streaks take all of it, canyon rocks 0.12, hills 0.06 and the
  // grass all of it again.
  const gone = time * 5200;
  // Snow is tested before beach here, but the backdrop further down tests beach first. Snow on a
  // beach therefore gets pale ground with the sea behind it. The first colour is the ground and
  // also the dust away from the beach; the second is for the streaks.
  const land = isSnow
    ? ['#EEF3FB', '#D0DCEE']
    : isBeach
      ? ['#E8C8A0', '#D0A882']
      : isCanyon
        ? ['#D8905E', '#B8704A']
        : ['#C8B05E', '#A8924A'];
  // Each entry is x, the height of the feet on the canvas, and the size of the horse. The entries
  // run from far to near, with y growing from 250 to 450, so that nearer horses are painted over
  // farther ones. Keep that order when adding one.
  const spots: readonly (readonly [number, number, number])[] = isMany
    ? [
        [-430, 250, 300],
        [330, 262, 320],
        [-120, 300, 370],
        [420, 390, 460],
        [-380, 400, 470],
        [30, 450, 540],
      ]
    : [[0, 424, 620]];
  const herd = spots
    .map(([x, y, high], i) => {
      // The phase i * 0.17 lets each horse gain and lose ground at its own moment, so the herd
      // doesn't slide as one block. Shadow, horse and dust all add the same lead and stay
      // together.
      const lead = 50 * sway(time, 1, i * 0.17);
      return (
        disc(x + lead, y + 4, high * 0.6, '#1E1420', high * 0.045, { opacity: 0.3 }) +
        stage.player(`horse${i % 3}`, { x: x + lead, y, high: high * 0.94, look: 'run', step: time * 9 + i * 0.23 }) +
        many(12, i + 4, ({ between }) => {
          // Age of one puff of dust from 0 to 1, starting over nine times per unit of time, the
          // same rate as the horse's step. The random offset keeps the twelve puffs from rising
          // together.
          const own = (time * 9 + between(0, 1)) % 1;
          // A puff drifts back to the left as it ages and fades out before it starts again. own *
          // (1 - own) is an arc that peaks at 0.25 halfway, so behind the lone horse, 620 high,
          // dust rises at most 0.25 * 620 * 0.7, about 108 units.
          return disc(
            x + lead - high * (0.2 + own * 0.9) * between(0.5, 1.1),
            y - own * (1 - own) * high * 0.7,
            high * between(0.014, 0.05),
            isBeach ? '#FFFFFF' : land[0]!,
            undefined,
            { opacity: 0.9 * (1 - own) },
          );
        })
      );
    })
    .join('');
  // Sea, rocks and hills reach down past y 240 on purpose: the ground rectangle painted after them
  // starts there and hides their lower edges. Night is tested before snow for the sky, so a snowy
  // night is dark above and white below.
  const scene =
    sky(
      isNight ? ['#101640', '#3A3E7A', '#8A7AA8'] : isSnow ? ['#8AA4CC', '#DCE6F2'] : ['#5A5AA0', '#E88A6E', '#FFD898'],
      -450,
      150,
    ) +
    shine(-260, 40, 640, isNight ? '#E8ECFF' : '#FFF0B8', 0.9) +
    disc(-260, 40, 92, isNight ? '#F4F2E4' : '#FFF6D0') +
    (isBeach
      ? rect(-1300, 90, 2600, 160, isNight ? '#2E3A74' : '#8A6AA0') +
        times(6, i =>
          rect(-400 - i * 20 + 30 * sway(time, 1, i / 5), 102 + i * 22, 280 + i * 40, 8, '#FFE8B8', 4, {
            opacity: 0.6,
          }),
        ) +
        fill(
          `M-1300 ${226 + 10 * sway(time, 2)}Q-600 ${246 - 10 * sway(time, 2)} 0 232T1300 ${238 + 10 * sway(time, 2)}V290H-1300Z`,
          '#FFFFFF',
          { opacity: 0.85 },
        )
      : isCanyon
        ? times(9, i => {
            // Nine rocks 360 apart fill exactly 3240, the number they wrap at, so they come round
            // evenly spaced. Changing the count or the gap means changing 3240 too. A rock leaves
            // at about -1740 and returns at 1500, beyond the sides of the ground.
            const x = 1500 - ((i * 360 + gone * 0.12) % 3240);
            return (
              fill(
                `M${x - 190} 260L${x - 150} ${-190 - (i % 3) * 70}H${x + 130}L${x + 190} 260Z`,
                i % 2 ? '#B8644A' : '#A0543E',
              ) + times(4, k => rect(x - 150 + k * 4, -120 + k * 80, 290, 12, '#D88A62', 0, { opacity: 0.5 }))
            );
          })
        : times(8, i => {
            // The same wrapping with other numbers: 8 hills times 420 is 3360.
            const x = 1600 - ((i * 420 + gone * 0.06) % 3360);
            return fill(`M${x - 330} 250Q${x} ${40 - (i % 3) * 50} ${x + 330} 250Z`, isSnow ? '#C4D2E8' : '#8A6A82');
          })) +
    rect(-1300, 240, 2600, 1300, land[0]!) +
    times(12, i => {
      // Twelve streaks times 270 is 3240 again. The row and length depend on i, so a streak keeps
      // its shape for as long as it crosses.
      const x = 1500 - ((i * 270 + gone) % 3240);
      return rect(x, 280 + (i % 5) * 40, 190 + (i % 3) * 60, 9, land[1]!, 5, { opacity: 0.7 });
    }) +
    herd +
    (isBeach || isCanyon || isSnow ? '' : place(grass(470, 120, 96, '#7E6A34', time), { x: -(gone % 100) }));
  // Math.sin takes radians, so 120 gives about 19 small shakes per unit of time, 4 units up and
  // down. The edges are added outside place and stay still while the scene shakes.
  return place(seen(scene, 1.02, 0, 10), { y: 4 * Math.sin(time * 120) }) + edges(0.45);
}

/** He has said that he'll be back, and everybody knows. */
function ridesOff(time: number, stage: Stage) {
  // In a loop the ride is kept around 0.3 and drifts back and forth, because a rider who went all
  // the way to the horizon would have to jump back to the front at the seam.
  const t = stage.isLoop ? 0.3 + 0.1 * sway(time, 1) : time;
  // The span begins before 0 and ends after 1, so the rider is already moving in the first frame
  // and hasn't stopped in the last.
  const away = done(t, -0.1, 1.2);
  // Place and size share one progress, which makes the shrinking read as distance. The end point x
  // 130 is also the centre of the sun and of the path's narrow end, 90 to 170, so these have to be
  // moved together.
  const at = { x: mix(-180, 130, away), y: mix(420, 244, away), high: mix(560, 130, away) };
  // The rider comes after the sun, the path and both shadows, and the dust comes after the rider.
  // The long shadow falls towards the viewer because the sun is behind him, and it is built from
  // at, so it shrinks with him.
  const scene =
    sky(['#3E2A62', '#B84A5E', '#F58A4E', '#FFD27A'], -450, 200) +
    shine(130, 130, 760, '#FFE9A0', 1) +
    disc(130, 130, 200, '#FFF0B0') +
    many(9, 5, ({ between }, i) =>
      disc(-900 + ((i * 240 + 60 * time) % 1900), between(-330, 30), between(130, 260), '#E86A5A', 15, {
        opacity: 0.6,
      }),
    ) +
    fill('M-1300 220V110L-900 100V30H-700V100L-560 110V220ZM1300 220V90L940 80V-30H760V90L600 110V220Z', '#7A3A52') +
    rect(-1300, 214, 2600, 1300, '#8A4A4E') +
    fill('M90 214H170L520 900H-560Z', '#A85E54') +
    disc(130, 240, 420, '#FFCB84', 16, { opacity: 0.5 }) +
    [-560, 480, 720]
      .map((x, i) =>
        place(line('M0 0V-230M0 -90H-60V-170M0 -130H56V-200', '#3A2438', 34), {
          x,
          y: 300 + i * 40,
          scale: 0.8 + i * 0.25,
        }),
      )
      .join('') +
    disc(at.x, at.y + 3, at.high * 0.55, '#2A1428', at.high * 0.04, { opacity: 0.45 }) +
    fill(
      `M${at.x - at.high * 0.4} ${at.y}L${at.x - at.high * 0.9} ${at.y + at.high * 0.7}H${at.x + at.high * 0.5}L${at.x + at.high * 0.4} ${at.y}Z`,
      '#2A1428',
      { opacity: 0.2 },
    ) +
    stage.player('rider', { ...at, look: 'rides', step: time * 5 }) +
    many(18, 6, ({ between, next }) => {
      const own = (next() + time * 3) % 1;
      // Every distance is a share of at.high, so the dust shrinks with the rider. It trails from
      // 0.3 to 1 of his height: 168 to 560 units at the start, where he is 560 high, but only 39
      // to 130 at the far end.
      return disc(
        at.x - at.high * (0.3 + 0.7 * own),
        at.y - own * (1 - own) * at.high * 0.5,
        at.high * between(0.02, 0.06),
        '#F4C08A',
        undefined,
        { opacity: 0.6 * (1 - own) },
      );
    }) +
    flock(9, 3, (time * 0.7 + 0.15) % 1, { x: 400, y: -60, far: 600, size: 0.6, colour: '#4A2440' });
  // The camera follows t and not time, so in a loop it drifts with the rider and has no full zoom
  // to undo at the seam.
  return seen(scene, mix(1, 1.14, t), mix(0, 40, t), mix(0, -10, t)) + edges(0.5);
}

/**
 * One ship around its own origin, bow to the right. tone colours the sail stripes and every third
 * shield; ahead shifts the oar stroke so that ships needn't row in step.
 */
const ship = (time: number, tone: string, ahead: number) => {
  // Sideways swing of the blades. The oars at the end divide by the same 26 to get the stroke back
  // as a share: at row 0 a blade reaches down to 96, at 26 either way it lifts to 84. Change both
  // numbers together.
  const row = 26 * sway(time, 3, ahead);
  // The crew is painted before the hull, which hides their bodies from about y -92 down. Shields
  // come after the hull and the oars last. In the sail path the left edge has its minus sign
  // written in the text, so the number after it must stay positive.
  return (
    line('M0 -120V-520', '#4A3228', 17) +
    line('M-190 -500H190', '#4A3228', 13) +
    fill(
      `M-180 -494H180Q${214 + 8 * sway(time, 1)} -330 176 -190Q0 ${-150 + 8 * sway(time, 1)} -176 -190Q-${150 + 8 * sway(time, 1)} -330 -180 -494Z`,
      '#F0E4CC',
    ) +
    times(4, i =>
      fill(
        `M${-150 + i * 88} -494h44Q${-96 + i * 92 + 8 * sway(time, 1)} -330 ${-104 + i * 86} -172h-44Q${-150 + i * 92 + 8 * sway(time, 1)} -330 ${-150 + i * 88} -494Z`,
        tone,
      ),
    ) +
    times(
      9,
      i =>
        disc(-230 + i * 56, -128, 13, ['#D8A080', '#E8B490'][i % 2]!) +
        fill(`M${-246 + i * 56} -130Q${-230 + i * 56} -166 ${-214 + i * 56} -130Z`, '#8A8E9A') +
        fill(
          `M${-250 + i * 56} -80Q${-246 + i * 56} -120 ${-230 + i * 56} -120Q${-214 + i * 56} -120 ${-210 + i * 56} -80Z`,
          ['#5A4A3E', '#6A5A4A', '#4A4E5A'][i % 3]!,
        ),
    ) +
    fill(
      'M-420 -250Q-390 -110 -290 -92H290Q390 -110 430 -280Q470 -300 460 -250Q430 0 280 30H-270Q-420 0 -450 -220Q-450 -290 -420 -250Z',
      '#6E4632',
    ) +
    line('M-400 -70Q0 -30 400 -74M-370 -30Q0 6 370 -34', '#54342A', 7) +
    // The head that goes first, and is asked nothing.
    fill(
      'M428 -270Q440 -360 500 -372Q560 -376 566 -346L530 -336L556 -322Q520 -306 486 -318Q466 -300 462 -250Z',
      '#6E4632',
    ) +
    disc(508, -352, 7, '#F4C84A') +
    fill('M470 -350L452 -392L492 -372Z', '#6E4632') +
    line('M-440 -240Q-490 -330 -440 -370Q-400 -380 -404 -346', '#6E4632', 20) +
    times(
      9,
      i =>
        disc(-250 + i * 62, -76, 31, [tone, '#E8C05A', '#3A4E6E'][i % 3]!, 33) +
        disc(-250 + i * 62, -76, 10, '#C8CCD4'),
    ) +
    times(8, i => line(`M${-210 + i * 62} -50L${-270 + i * 62 + row} ${96 - 12 * Math.abs(row / 26)}`, '#8A6248', 9))
  );
};

/** First there are only the oars. */
function longships(time: number, stage: Stage) {
  const { told } = stage;
  // A loop holds the arrival at one point, with the ships partly out of the fog. Oars, waves and
  // fog still run on time, so the picture keeps moving.
  const t = stage.isLoop ? 0.6 : time;
  const comes = done(t, -0.05, 0.9);
  // Allows one word between "a" and the boat: "a viking ship" gives a single ship, while
  // "longships" brings two more behind the first.
  const isOne = /\ba (?:\w+ )?(?:longship|ship|boat)\b/.test(told);
  // The seed also sets the direction: odd banks drift right, even ones left. The added 2400 keeps
  // the sum positive when drifting left, since % in JavaScript keeps a minus sign. The first cloud
  // of an even bank is at 2160 after one unit of time, not at -240.
  const fog = (y: number, strength: number, seed: number) =>
    many(16, seed, ({ between }, i) =>
      disc(
        -1200 + ((i * 170 + 240 * time * (seed % 2 ? 1 : -1) + 2400) % 2400),
        y + between(-50, 50),
        between(190, 340),
        '#DCE4EA',
        between(50, 90),
        { opacity: strength },
      ),
    );
  // Opacity sits on a group around the whole ship, so it fades as one picture and the hull doesn't
  // show the crew through it. near may go above 1 and is capped here; the first ship gets there at
  // 0.75 of its approach. The 0.2 puts the tilt out of step with the rise.
  const seen1 = (x: number, y: number, scale: number, near: number, tone: string, ahead: number) =>
    `<g opacity="${Math.min(1, near)}">${place(ship(time, tone, ahead), { x, y: y + 7 * sway(time, 1, ahead), scale, turn: 1.2 * sway(time, 1, ahead + 0.2) })}</g>`;
  // The first ship appears in two ways at once: its own opacity grows while the fog in front of it
  // thins from 0.85 to 0.25. The reflection repeats the ship's x and scale ranges, so a change to
  // its course has to be made in both.
  const scene =
    sky(['#7E8E9E', '#A8B4BE', '#CBD3D6'], -450, 150) +
    disc(-330, -190, 80, '#F0F0E4', undefined, { opacity: 0.6 }) +
    fill('M-1300 130L-900 -60L-640 40L-300 -130L60 60L460 -90L860 40L1300 -60V300H-1300Z', '#98A6B0', {
      opacity: 0.7,
    }) +
    rect(-1300, 130, 2600, 1300, '#7A8E98') +
    (isOne
      ? ''
      : seen1(mix(-620, -380, comes), 170, 0.42, 0.15 + 0.6 * comes, '#5A7A8A', 0.3) +
        seen1(mix(220, 430, comes), 190, 0.5, 0.15 + 0.7 * comes, '#8A6A3E', 0.6)) +
    fog(150, 0.6 - 0.2 * comes, 3) +
    times(8, i =>
      rect(-900 + i * 240 + 30 * sway(time, 1, i / 5), 230 + (i % 4) * 46, 200, 7, '#A8B8C0', 4, { opacity: 0.7 }),
    ) +
    seen1(mix(-360, 30, comes), mix(300, 366, comes), mix(0.6, 0.92, comes), 0.1 + 1.2 * comes, '#C23A36', 0) +
    times(3, i =>
      disc(mix(-360, 30, comes), mix(320, 392, comes) + i * 9, 430 * mix(0.6, 0.92, comes), '#C4D2D8', 12, {
        opacity: 0.3,
      }),
    ) +
    fog(330, mix(0.85, 0.25, comes), 4) +
    fog(440, 0.5, 7);
  return seen(scene, mix(1, 1.08, t), 0, 0) + edges(0.45);
}

/** It has looked at that fish for a while. */
function eagleCatch(time: number, stage: Stage) {
  const { told } = stage;
  const isOsprey = /\b(?:osprey|falcon|hawk)\b/.test(told);
  // In a loop t goes from 0 to 1 and back: time 0.25 gives about 0.5, time 0.5 gives 1. The dive
  // then runs backwards and ends where it began, which closes the loop.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The stages share their borders with the tests on t below. The dive ends at 0.46, the grab
  // starts a little earlier at 0.42, and the climb waits until 0.5, so the bird stays at the water
  // for a moment.
  const [dives, grabs, climbs] = [done(t, 0, 0.46), done(t, 0.42, 0.5), done(t, 0.5, 1)];
  // Dive and climb meet at x 0 and y 190. Both formulas must keep that point, or the bird jumps
  // when t passes 0.46.
  const x = t < 0.46 ? mix(-620, 0, dives) : mix(0, 480, climbs);
  // The power holds the drop back at first and steepens it later. Halfway through the dive x is at
  // -310, but 0.5 ** 1.7 is about 0.31, so y has only come down to about -170.
  const y = t < 0.46 ? mix(-330, 190, dives ** 1.7) : mix(190, -230, climbs);
  // Wings stay low in the dive, go fully up for the strike and beat after that.
  const flap = t < 0.3 ? 0.2 : t < 0.5 ? 1 : 0.5 + 0.5 * sway(time, 5);
  const [body, dark, headTone] = isOsprey ? ['#8A6A52', '#5E4638', '#C8B098'] : ['#5A3E32', '#3E2A26', '#FFFFFF'];
  // Both are swept back, and the far one is darker.
  const wing = (side: number, tone: string) => {
    // Height of the wing tip: -146 while diving, -290 at the strike. side only stretches the wing
    // sideways, and both callers pass a negative number, so both wings point back to the left.
    const up = mix(-110, -290, flap);
    return (
      fill(
        `M${side * 20} -20Q${side * 150} ${up - 60} ${side * 350} ${up}L${side * 330} ${up + 40}L${side * 360} ${up + 60}L${side * 310} ${up + 80}L${side * 330} ${up + 110}Q${side * 190} ${mix(40, -90, flap)} ${side * 30} 50Z`,
        tone,
      ) + line(`M${side * 60} 0Q${side * 170} ${up + 20} ${side * 310} ${up + 40}`, '#120C16', 6, { opacity: 0.2 })
    );
  };
  // The legs are fully out at 0.42, just when the grab begins.
  const legs = mix(0.2, 1, done(t, 0.28, 0.42));
  // Drawn around its own origin because it is placed twice, once under the water and once below
  // the claws.
  const fish =
    fill('M-110 0Q-50 -44 30 -30Q70 -20 96 0Q70 22 30 30Q-50 44 -110 0Z', '#9AB8C8') +
    fill('M-96 0L-160 -40V40Z', '#7A9AAC') +
    fill('M-100 4Q-20 34 90 4Q40 36 -20 34Z', '#E4F0F4') +
    disc(62, -8, 7, '#1E2A34') +
    line('M30 -26Q20 0 30 26', '#5E7E90', 5);
  // Far wing, tail and body, then legs, then the near wing across the body, and the head on top.
  // The claws are drawn from the same leg ends as the lines above them, so they follow when the
  // legs stretch.
  const bird =
    wing(-0.62, dark) +
    fill('M-150 30L-230 10L-226 70L-130 62Z', headTone) +
    fill('M-160 46Q-60 -50 70 -44Q140 -40 150 -10Q90 60 -60 74Q-140 74 -160 46Z', body) +
    line(`M10 60L${10 + 30 * legs} ${60 + 90 * legs}M50 54L${54 + 30 * legs} ${54 + 92 * legs}`, '#F2B83A', 15) +
    [10, 54]
      .map(fx =>
        times(3, i => line(`M${fx + 30 * legs} ${58 + 90 * legs}q${-14 + i * 16} 10 ${-18 + i * 20} 30`, '#3A2A24', 9)),
      )
      .join('') +
    wing(-0.9, body) +
    fill('M110 -40Q130 -84 186 -80Q226 -70 224 -40Q190 -14 130 -6Z', headTone) +
    fill('M216 -60Q262 -56 256 -20Q236 -34 214 -34Z', '#F2B83A') +
    disc(194, -54, 7, '#1A1216') +
    line('M180 -68L212 -60', '#1A1216', 6);
  // The fish in the lake gets a half-clear sheet of water over it, so it looks sunk. The shadow
  // grows as the bird nears y 300: radius 0 at the start, where the distance of 630 is capped to
  // 1, and about 131 at the strike, where it is 110.
  const scene =
    sky(['#6A9AC8', '#B4D4E4', '#F4E8CC'], -450, 150) +
    shine(-330, -60, 560, '#FFF6D8', 0.8) +
    fill('M-1300 150L-960 -160L-700 -20L-420 -250L-60 20L330 -190L700 10L1300 -130V260H-1300Z', '#7E9AB0') +
    fill('M-420 -250L-340 -180L-400 -150L-480 -190ZM330 -190L400 -140L320 -110L260 -140Z', '#F4F8FB') +
    times(19, i =>
      fill(
        `M${-1000 + i * 112} ${40 - (i % 3) * 26}L${-950 + i * 112} 190H${-1050 + i * 112}Z`,
        i % 2 ? '#3E6A5E' : '#34584E',
      ),
    ) +
    rect(-1300, 180, 2600, 1300, '#4E8AA4') +
    times(9, i =>
      rect(-900 + i * 220 + 40 * sway(time, 1, i / 6), 210 + (i % 5) * 44, 230, 8, '#A4D0DE', 4, { opacity: 0.6 }),
    ) +
    (t < 0.46
      ? place(fish, { x: 30 + 40 * sway(time, 2), y: 330, scale: 0.7 }) +
        rect(-1300, 270, 2600, 900, '#4E8AA4', 0, { opacity: 0.45 })
      : '') +
    disc(x, 300, 160 * (1 - Math.min(1, Math.abs(300 - y) / 600)), '#1E3E50', 16, { opacity: 0.3 }) +
    (grabs > 0 ? place(fish, { x: x + 56, y: y + 216, turn: 10 * sway(time, 7), scale: 0.9 }) : '') +
    place(bird, { x, y, turn: t < 0.46 ? mix(22, 4, dives) : mix(-4, -22, climbs), scale: 1.02 }) +
    many(grabs > 0 ? 46 : 0, 6, ({ between }) => {
      // All drops share this one age, so the splash is a single burst, unlike the drips below,
      // which keep repeating.
      const own = done(t, 0.43, 0.8);
      // Drops spread from x 20 while the sine carries them up and back to y 330. Halfway they are
      // 80 to 460 units above it, and they have faded out when they land.
      return disc(
        between(-260, 260) * own + 20,
        330 - between(80, 460) * Math.sin(own * 3.14),
        between(5, 20) * (1 - own * 0.5),
        '#EAF6FB',
        undefined,
        { opacity: 1 - own },
      );
    }) +
    times(3, i =>
      disc(20, 340, 330 * done(t, 0.44 + i * 0.08, 1), 'none', 40 * done(t, 0.44 + i * 0.08, 1), {
        stroke: '#EAF6FB',
        strokeWidth: 7,
        opacity: t > 0.44 + i * 0.08 ? 1 - done(t, 0.5, 1) : 0,
      }),
    ) +
    (grabs > 0
      ? many(9, 3, ({ between, next }) => {
          // Runs on time, not t, so the drips still fall downwards while a loop plays the climb in
          // reverse.
          const own = (next() + time * 4) % 1;
          return disc(x + between(-30, 130), y + 240 + 200 * own, 6, '#EAF6FB', 11, { opacity: 1 - own });
        })
      : '');
  // The grab stays finished during the climb, so its zoom of 1.16 is eased back to 1.08 and its
  // shift of 30 down to 0.
  return (
    seen(scene, mix(1, 1.16, grabs) - 0.08 * climbs, mix(0, 20, grabs), mix(0, 30, grabs) - 30 * climbs) + edges(0.4)
  );
}

/** There is one in there who has been laughing at him since May. */
function dawnFishing(time: number, stage: Stage) {
  const { told } = stage;
  const jumps = /\bjump\w*|\bleap\w*/.test(told);
  const pulls = /\b(?:pull\w*|catch\w*|big fish|bites?)\b/.test(told);
  // The same there-and-back course as the eagle's, so the leap and the pull also undo themselves
  // in a loop.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const leap = done(t, 0.34, 0.74);
  // Without a bite the rod only gives a little, around 0.12. With one it bends fully between 0.24
  // and 0.5, and the leap starts at 0.34, while the rod is still bending.
  const bend = pulls ? done(t, 0.24, 0.5) : 0.12 + 0.05 * sway(time, 1);
  // Number turns pulls into 0 or 1, so the quick rocking is there only when something is on the
  // line.
  const rock = 1.4 * sway(time, 1) + 3 * bend * sway(time, 5) * Number(pulls);
  // Rod tip in the boat's own coordinates, from 268, -120 when straight to 208, 90 when fully
  // bent.
  const tip = { x: 268 - 60 * bend, y: -120 + 210 * bend };
  const sinks = { x: mix(400, 330, bend), y: 250 };
  const fish =
    fill('M-80 0Q-36 -34 24 -22Q54 -14 72 0Q54 16 24 22Q-36 34 -80 0Z', '#3A3E5A') +
    fill('M-70 0L-120 -32V32Z', '#3A3E5A') +
    disc(46, -6, 5, '#FFE9B8');
  // The rod ends at tip, but the fishing line is drawn in the scene's coordinates and repeats the
  // boat's scale 1.05 and height 250. At full bend it starts at about 218, 344. Change these
  // numbers in both places.
  const boat =
    fill('M-230 30Q-210 96 -130 100H140Q220 96 250 14Q140 40 0 40T-230 30Z', '#2A2440') +
    line('M-226 34Q0 54 246 18', '#4A3E5E', 9) +
    // He has a hat, and time.
    fill('M-60 40Q-76 -60 -30 -84Q20 -90 30 -40L36 40Z', '#2E2A46') +
    disc(4, -112, 32, '#3A2E44', 34) +
    fill('M-56 -122Q4 -150 70 -116Q30 -104 4 -106T-56 -122Z', '#221C36') +
    fill('M-28 -126Q-26 -170 8 -170Q40 -168 40 -122Z', '#221C36') +
    line('M10 -50L86 -46', '#2E2A46', 26) +
    line(`M60 -30Q${170 - 20 * bend} ${-130 + 40 * bend} ${tip.x} ${tip.y}`, '#221C36', 8);
  // The fish exists only while leap is strictly between 0 and 1. A hooked one is moved 640 to the
  // right, near the line, and made larger. leap * 2 % 1 plays the spray twice: first where the
  // fish comes out, then, from the middle of the leap, where it goes in.
  const scene =
    sky(['#5A5A94', '#E08A84', '#FFCB94', '#FFE9BC'], -450, 120) +
    shine(-200, 70, 680, '#FFF4C8', 0.95) +
    disc(-200, 70, 96, '#FFF8DC') +
    fill('M-1300 120Q-900 20 -560 90Q-300 30 0 96Q400 10 760 84Q1000 40 1300 100V200H-1300Z', '#8A6A8A') +
    fill('M-1300 124Q-700 80 -200 116T1300 110V190H-1300Z', '#6E5478') +
    rect(-1300, 130, 2600, 1300, '#C8848A') +
    rect(-1300, 260, 2600, 1300, '#7A5A86', 0, { opacity: 0.55 }) +
    times(11, i =>
      rect(-330 - i * 12 + 30 * sway(time, 1, i / 6), 142 + i * 28, 260 + i * 24, 9, '#FFF0C4', 5, {
        opacity: 0.65 - i * 0.04,
      }),
    ) +
    many(9, 3, ({ between }, i) =>
      disc(-1100 + ((i * 260 + 90 * time) % 2300), between(110, 170), between(200, 330), '#FFE4D0', 26, {
        opacity: 0.4,
      }),
    ) +
    disc(30, 352, 300, '#2A2440', 24, { opacity: 0.4 }) +
    place(boat, { x: 0, y: 250 + 5 * sway(time, 1), turn: rock, scale: 1.05 }) +
    line(`M${tip.x * 1.05} ${250 + tip.y * 1.05}L${sinks.x} ${sinks.y + 70}`, '#FFF4DC', 3) +
    times(2, i =>
      disc(sinks.x, sinks.y + 74, 40 + 60 * ((time * 2 + i / 2) % 1), 'none', 8 + 12 * ((time * 2 + i / 2) % 1), {
        stroke: '#FFF4DC',
        strokeWidth: 4,
        opacity: 1 - ((time * 2 + i / 2) % 1),
      }),
    ) +
    (jumps || pulls
      ? (leap > 0 && leap < 1
          ? place(fish, {
              x: mix(-460, -200, leap) + (pulls ? 640 : 0),
              y: 350 - 300 * Math.sin(leap * 3.14),
              turn: mix(-60, 60, leap),
              scale: pulls ? 1.5 : 1.1,
            })
          : '') +
        many(leap > 0 && leap < 1 ? 20 : 0, 6, ({ between }) =>
          disc(
            (leap < 0.5 ? -460 : -200) + (pulls ? 640 : 0) + between(-70, 70),
            350 - between(10, 120) * Math.sin(((leap * 2) % 1) * 3.14),
            between(4, 11),
            '#FFF4E4',
            undefined,
            { opacity: 0.8 },
          ),
        )
      : '') +
    (/\brain/.test(told) ? falling(70, 4, time) : '') +
    flock(6, 3, (time * 0.6 + 0.1) % 1, { x: 300, y: -60, far: 500, size: 0.6, colour: '#4A3A5E' });
  return seen(scene, mix(1, 1.14, time), 0, 10) + edges(0.45);
}

/**
 * Words for the setting, separated by spaces. Only the gallops entry uses them, ahead of its own
 * list.
 */
const SHOWN =
  'beach shore sand sea surf prairie field meadow plain canyon desert snow winter sunset sunrise dawn evening night moon dust wave water';

/**
 * satisfies checks every entry against Tableau but keeps the exact keys in the type. Entries
 * without players draw everything from plain shapes.
 */
export const plains = {
  gallops: {
    tells: [/\b(?:horses?|stallion|mare|mustangs?)\b/, /\b(?:gallop\w*|run\w*|racing|races?|free|wild)\b/],
    unless:
      /\b(?:riders?|jockeys?|cowboy|knight|carriage|cart|girl|boy|man|woman|she|he|unicorn|fence|jump\w*|army|race ?track|rocking|barn|stable|foal|seabed|wedding|groom|king|church|tide|six|bread|kite|city|street|police|ghost|headless|merry|fire)\b/,
    shows: `${SHOWN} horse stallion mare mustang wild white black brown grey gallop run race free across through along herd mane above slow motion wind camera`,
    players: (told): Record<string, Player> => {
      // Takes the first coat colour with at most one word between it and the horse, as in "black
      // wild stallion". No match gives undefined, and the defaults below apply. COAT is shared
      // between calls, so a g flag on it would make exec start from where it last stopped.
      const named = COAT.exec(told)?.[1];
      // Makes the three names that gallops asks for with i % 3, so a herd of six uses each twice.
      // A named coat goes to all three. A lone horse is always horse0, and therefore white when no
      // coat is named.
      return Object.fromEntries(
        ['white', 'black', 'brown'].map((coat, i) => [
          `horse${i}`,
          { told: `a ${named ?? coat} horse`, size: 0.6, looks: { run: { gait: 'run', count: 8 } } },
        ]),
      );
    },
    draw: gallops,
  },
  ridesoff: {
    tells: [
      /\b(?:cowboys?|cowgirl|rider|gunslinger|sheriff)\b/,
      /\b(?:sunset|sunrise|horizon|dusk|evening)\b/,
      /\b(?:rid(?:e|es|ing)|horse|into)\b/,
    ],
    unless: /\b(?:motor\w*|bicycle|bike|canyon|cliff|dragon|bandits?|camel|surf\w*|two|train|cloak|city|space|robot)\b/,
    shows:
      'cowboy cowgirl rider gunslinger sheriff ride horse sunset sunrise sun horizon dusk evening lone away off west western desert prairie end hat slow silhouette distance',
    // A word such as "she" or "her" anywhere in told makes the rider a woman, even when it refers
    // to someone else.
    players: (told): Record<string, Player> => ({
      rider: {
        told: /\b(?:cowgirl|woman|she|her|girl)\b/.test(told)
          ? 'a woman in a brown coat and a hat'
          : 'a cowboy in a brown coat and a hat',
        size: 0.8,
        looks: { rides: { mount: 'a brown horse', gait: 'walk', count: 8 } },
      },
    }),
    draw: ridesOff,
  },
  longships: {
    tells: [/\b(?:viking\w*|longships?|long ?boats?)\b/, /\b(?:ships?|longships?|boats?|sail\w*|row\w*|oars?)\b/],
    unless:
      /\b(?:battle|fight\w*|burn\w*|funeral|fire|dragon|kraken|whale|storm|village|raid\w*|space|land\w*|arrows?|treasure)\b/,
    shows:
      'viking longship longboat ship boat sail row oar fog mist sea fjord water come out slide glide emerge appear move time rhythm horn sound dawn morning quiet dragon head warrior shield cold grey one after',
    draw: longships,
  },
  eaglecatch: {
    tells: [/\b(?:eagle|osprey|hawk|falcon|bird of prey)\b/, /\b(?:fish|salmon|trout)\b/],
    unless: /\b(?:chips|restaurant|market|bear|cat|man|boy|girl|robot|ship|steals?)\b/,
    shows:
      'eagle osprey hawk falcon bird prey fish salmon trout lake river water sea come down swoop dive catch grab snatch fly away out surface slow motion claw talon mountain please',
    draw: eagleCatch,
  },
  dawnfishing: {
    tells: [
      /\bfish(?:es|ing|erman|er)?\b/,
      /\b(?:lake|river|boat|pond|sea)\b/,
      /\b(?:sunrise|dawn|morning|sunset|misty?|fog\w*|calm|early|evening|quiet|jump\w*)\b/,
    ],
    unless:
      /\b(?:eagle|bear|cat|trawler|storm|net|whale|mermaid|shark|harbour|dead|body|market|ice|children|kids|dog|monster|waits? for|pulls the man)\b/,
    shows:
      'fish fishing fisherman fisher man old grandfather lake river boat pond sea sunrise dawn morning sunset mist fog calm early evening quiet rod line sit jump leap pull big catch bite water sun alone hat peaceful loop',
    draw: dawnFishing,
  },
} satisfies Record<string, Tableau>;
