/*
 * Draws four scenes of machines as SVG: a tin dog or cat walking, a rover driving off until its
 * lamp is a dot, an overgrown starship with its finder, and a ship coming down on the sea. Each
 * scene function reads the told text with its own patterns to choose colours and variants, turns
 * time into a few progress values, and joins shapes from back to front, so the order of the
 * strings decides what hides what. The result goes through seen for the framing and gets edges on
 * top. The table at the end ties each scene function to the word patterns that describe it.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  flock,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { jointOf, type Spot } from './spacers';
import { above } from './worlds';

/** Machines that go on alone, and those that have stopped. */

const [TIN, PALE, DARK, RUST] = ['#8A98A4', '#C0CCD4', '#3A4450', '#B8602E'];
/**
 * How far a foot travels while it is on the ground, in the units of the dog before scaling. The
 * ground, the rocks and the footprints take their speed from it as well, so the feet would slide
 * if only one side changed.
 */
const STRIDE = 120;
const STEPS = 6;

/** How a foot of it goes: on the ground for half of the time, and through the air for the other half. */
function pawAt(phase: number): Spot {
  // The second remainder brings a negative phase into 0 to 1 too: -0.25 becomes 0.75.
  const own = ((phase % 1) + 1) % 1;
  // Both halves meet at their ends, so the foot doesn't jump: on the ground it goes from 60 to
  // -60, then back through the air from -60 to 60, and is 46 up at 0.75. Going backwards at an
  // even pace on the ground is what lets the land move with it.
  return own < 0.5
    ? [STRIDE * (0.5 - own * 2), 0]
    : [STRIDE * ((own - 0.5) * 2 - 0.5), -46 * Math.sin((own - 0.5) * 2 * Math.PI)];
}

/** A dog of tin from the side, 420 long; it looks to the right. */
function tindog(time: number, isCat: boolean, glow: string) {
  const phase = time * STEPS;
  // The body goes up and down twice in each cycle of the legs, once for each diagonal pair.
  const bob = 6 * Math.sin(phase * Math.PI * 4);
  const leg = (x: number, ahead: number, isNear: boolean) => {
    const [fx, fy] = pawAt(phase + ahead);
    const foot: Spot = [x + fx, fy - 14];
    const hip: Spot = [x, -190 + bob];
    // Thigh and shin are 98 each, so the leg can span 196. The furthest it has to is about 192,
    // with the foot 60 away and the hip at the top of its bob; a longer STRIDE or a higher hip
    // soon goes beyond that. Front and hind knees bend to opposite sides.
    const knee = jointOf(hip, foot, 98, 98, x > 0 ? 1 : -1);
    const [tone, edge] = isNear ? [TIN, PALE] : ['#5E6A76', TIN];
    return (
      line(`M${hip[0]} ${hip[1]}L${knee[0]} ${knee[1]}L${foot[0]} ${foot[1]}`, tone, 34) +
      line(`M${hip[0] - 7} ${hip[1]}L${knee[0] - 7} ${knee[1]}`, edge, 7) +
      disc(...knee, 20, DARK) +
      disc(...knee, 9, edge) +
      rect(foot[0] - 28, foot[1] - 12, 66, 26, DARK, 12)
    );
  };
  // The wag has the same rhythm as the bob. In the dog's tail it grows with i, so the root stays
  // on the body while the last disc moves by up to 5 / 9 of 16, which is about 9.
  const wag = 16 * Math.sin(time * Math.PI * 2 * STEPS * 2);
  // The far legs are drawn before the body and the near ones after it. They stay outside the
  // bobbing group because the hip already has the bob in it; inside, the feet would leave the
  // ground. Legs across from each other share an offset: near hind and far front have 0.75, the
  // other two 0.25, so that the pairs take turns.
  return (
    leg(-118, 0.25, false) +
    leg(112, 0.75, false) +
    place(
      (isCat
        ? line(`M-170 -240Q-270 -260 ${-270 + wag} -370`, DARK, 17)
        : times(6, i => disc(-184 - i * 13, -262 - i * 15 + (i * wag) / 9, 13 - i, i % 2 ? PALE : DARK))) +
        rect(-184, -284, 360, 128, TIN, 44) +
        rect(-184, -284, 360, 46, PALE, 30) +
        fill('M-60 -160Q-70 -220 -10 -226Q40 -210 30 -158Z', RUST) +
        fill('M110 -284Q150 -270 176 -240V-200Q120 -220 110 -284Z', RUST) +
        times(5, i => disc(-150 + i * 70, -176, 6, DARK)) +
        rect(-120, -256, 84, 40, DARK, 8) +
        times(3, i =>
          disc(-102 + i * 24, -236, 7, ['#FF6A4A', '#FFD25A', '#7CE08A'][i]!, 7, {
            opacity: 0.5 + 0.5 * sway(time, 3, i / 3),
          }),
        ) +
        line('M150 -250L206 -310', DARK, 44) +
        place(
          (isCat
            ? fill('M-34 -60L-20 -124L16 -70ZM22 -70L52 -124L62 -54Z', TIN)
            : fill('M-44 -44Q-84 -40 -74 44Q-50 56 -34 20Z', DARK)) +
            rect(-56, -76, 134, 112, TIN, 34) +
            rect(-56, -76, 134, 40, PALE, 26) +
            rect(50, -18, isCat ? 50 : 88, 50, PALE, 20) +
            rect(isCat ? 84 : 118, -16, 22, 22, DARK, 9) +
            disc(24, -22, 24, DARK) +
            disc(26, -22, 17, glow) +
            shine(26, -22, 110, glow, 0.8) +
            (isCat ? '' : line('M20 -76V-112', DARK, 7) + disc(20, -116, 9, '#FF6A4A')),
          { x: 236, y: -330, turn: 4 + 4 * Math.sin(phase * Math.PI * 2) },
        ),
      { y: bob },
    ) +
    leg(-134, 0.75, true) +
    leg(130, 0.25, true)
  );
}

/** There is no one to fetch anything for. */
function tinwalks(time: number, stage: Stage) {
  const { told } = stage;
  const isCat = /\bcat\b/.test(told);
  const isSnowy = /\b(?:snow\w*|ice|icy|winter)\b/.test(told);
  const isNight = /\b(?:night|stars|dark)\b/.test(told);
  // Snow goes before night here and in the ground colours below, so a snowy night keeps the snow
  // colours and only adds the stars.
  const [top, middle, low] = isSnowy
    ? ['#3E5A8A', '#8AA4CC', '#F0DCD8']
    : isNight
      ? ['#0C0A24', '#3A1C44', '#8E4250']
      : ['#4A2A5A', '#B8544E', '#F8B47A'];
  const [far, land, near, deep] = isSnowy
    ? ['#A4B8D4', '#C8D6EA', '#EEF3FC', '#A0B2D0']
    : isNight
      ? ['#4A2440', '#6A3440', '#8A4644', '#4E2430']
      : ['#9A4A50', '#B85E48', '#D07A50', '#8A4036'];
  const size = 0.98;
  // The ground goes by as fast as the feet on it.
  const gone = STRIDE * 2 * STEPS * time * size;
  const dune = (y: number, tone: string, speed: number, high: number, wide: number) => {
    const total = wide * 4;
    // A shift by one whole hump looks the same as none, so the remainder hides the jump back. The
    // speed is in humps for each unit of time: the far dunes cover 700, the nearer ones 1120, and
    // the ground in front about 1411, which gives the depth.
    const shift = (speed * wide * time) % wide;
    return fill(
      `M-1400 ${y}${times(12, i => `Q${-1400 + i * wide - shift + wide * 0.62} ${y - high * (i % 1 ? 1 : 1)} ${-1400 + (i + 1) * wide - shift} ${y}`)}H${total}V1300H-1400Z`,
      tone,
    );
  };
  const tracks = times(26, i => {
    const each = (STRIDE * 2 * size) / 2;
    // The row jumps back after two prints and not after one, because the prints alternate between
    // two heights; a jump of one would swap left and right. Two prints are 235.2 apart, as far as
    // the land moves in one cycle of the legs.
    const x = 60 + (i % 2) * 0 - i * each - (gone % (each * 2)) + each * 2;
    // Prints appear only behind the hind legs: the near one hangs at 20 - 134 * 0.98, which is
    // about -111.
    return x < -110
      ? place(disc(0, 0, 27, deep, 12) + times(3, j => disc(24 + j * 2, -12 + j * 12, 9, deep, 6)), {
          x: x - 30,
          y: 372 + (i % 2) * 17,
        })
      : '';
  });
  // If the text names neither sun nor moon, a moon is added to what above is given.
  const moons = /\b(?:suns?|moons?)\b/.test(told) ? told : `${told} moon`;
  const scene =
    sky([top, middle, low], -450, 230) +
    (isNight || /\bmoons?\b/.test(told) ? starlight(90, 0, { time }) : '') +
    above(moons, '#FFE8D0') +
    dune(170, far, 1, 70, 700) +
    dune(240, land, 2, 50, 560) +
    rect(-1300, 296, 2600, 1200, near) +
    times(11, i => {
      // The rocks leave on the left and come back on the right. Eleven of them 260 apart make
      // 2860, the length of the loop, so the gaps stay even across the seam. Adding 2860 before
      // the second remainder is needed because gone makes the first one negative: -300 becomes
      // 2560, and so x = 1130.
      const x = ((((i * 260 - gone) % 2860) + 2860) % 2860) - 1430;
      return disc(x, 326 + (i % 3) * 46, 46 + (i % 3) * 18, land, 10) + disc(x + 90, 322 + (i % 4) * 34, 13, deep, 9);
    }) +
    tracks +
    disc(30, 384, 230, deep, 20, { opacity: 0.5 }) +
    place(tindog(time, isCat, /\bred eyes?\b/.test(told) ? '#FF6A4A' : '#7FF0FF'), { x: 20, y: 388, scale: size }) +
    many(34, 4, ({ between, next }) => {
      // Each speck starts at its own point of the way and crosses from right to left twice in each
      // unit of time, against the walk, like the land.
      const own = (next() + time * 2) % 1;
      return disc(1000 - 2000 * own, between(180, 450), between(2, 6), isSnowy ? '#FFFFFF' : '#FFD8B0', undefined, {
        opacity: 0.6,
      });
    });
  return seen(scene, 1.05, 20, 10) + edges(0.5);
}

/** From behind: a cart with six wheels, a mast, and one lamp. 300 high. */
const cart = (time: number, spin: number) =>
  [-1, 1]
    .map(side =>
      times(2, i => {
        const x = side * (130 + i * 26);
        // The bars slide down over the wheel as spin grows and start again at the top. The
        // remainder is taken from the height of that wheel, 104 or 78, so a bar doesn't run out
        // below the tyre.
        return (
          rect(x - 36, -118 + i * 26, 72, 118 - i * 26, i ? '#2A2630' : '#3A3440', 20) +
          times(5, j => rect(x - 32, -112 + i * 26 + ((j * 24 + spin) % (104 - i * 26)), 64, 7, '#5E5664', 3))
        );
      }),
    )
    .join('') +
  line('M-130 -90H130', '#6E6878', 17) +
  rect(-108, -196, 216, 104, '#D8DCE4', 16) +
  rect(-108, -196, 216, 34, '#F4F6FA', 12) +
  rect(-80, -150, 160, 42, '#E0A83A', 6) +
  times(5, i => line(`M${-70 + i * 34} -112l22 -36`, '#8A6420', 6)) +
  rect(-190, -216, 380, 26, '#2E5AA8', 4) +
  times(9, i => line(`M${-168 + i * 42} -216v26`, '#8AB0E8', 3)) +
  line('M60 -214V-330', '#C8CCD4', 13) +
  rect(20, -368, 82, 46, '#F4F6FA', 10) +
  disc(40, -345, 12, '#2A2630') +
  disc(78, -345, 12, '#2A2630') +
  line('M-70 -214L-84 -310', '#C8CCD4', 6) +
  disc(-84, -314, 9 + 2 * sway(time, 4), '#FF5A4A');

/** Until only its lamp is left of it. */
function roverleaves(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isMoon = /\bmoon\b/.test(told) && !/\bmars|\bred\b/.test(told);
  const dusk = done(t, 0.2, 0.96);
  // The size of the rover, from 1 close by to 1 / 47 at the end; halfway it is already about 0.09,
  // as things shrink fast at first when they drive off. Math.max holds it at 1 for the first
  // moments and keeps the base from going below zero, where a power of 2.1 would give NaN.
  const far = 1 / (1 + 46 * Math.max(0, t * 1.04 - 0.04) ** 2.1);
  const [hx, hy] = [70, 24];
  // Place and size follow the same value, so the rover keeps to one straight line towards the
  // point on the horizon. At far = 1 it is at -60, 392; near 0 it closes in on 70, 32.
  const at = { x: mix(hx, -60, far), y: mix(hy + 8, 392, far) };
  const [land, near, deep] = isMoon ? ['#8A8E9E', '#A8ACBA', '#5E6274'] : ['#B8603E', '#C87048', '#7E3A2C'];
  const bumps = 5 * far * Math.sin(t * 90);
  const rut = (side: number) => {
    const [x0, x1] = [at.x + side * 134 * far, -60 + side * 134 + side * 60];
    return (
      fill(`M${x0 - 24 * far} ${at.y}L${x1 - 62} 620H${x1 + 62}L${x0 + 24 * far} ${at.y}Z`, deep, { opacity: 0.55 }) +
      times(22, i => {
        // Squaring crowds the marks together near the horizon and spreads them out close to us.
        const own = (i / 22) ** 2;
        const y = mix(hy + 12, 470, own);
        // The marks lie still on the ground, and one shows only when the rover has passed it.
        // Halfway, at.y is about 65: the mark at y = 144.5 is there, the one at 58 is not yet. The
        // 4 also keeps the share along the rut above zero.
        return y > at.y + 4
          ? rect(mix(x0, x1, (y - at.y) / (620 - at.y)) - 30 * own - 2, y, 60 * own + 4, 10 * own + 1, near, 3, {
              opacity: 0.5,
            })
          : '';
      })
    );
  };
  const lit = 0.35 + 0.65 * dusk;
  // Night falls in two sheets, one over the sky before the stars and one over the ground after the
  // ruts. Rover, dust and lamp come later and are not darkened by them. The lamp never gets
  // smaller than 4.5, so it remains when the rover, which fades once far is below 1 / 22, can
  // hardly be made out.
  const scene =
    sky(isMoon ? ['#05060F', '#0A0C1C', '#14162A'] : ['#6A3A4A', '#C8784E', '#F8C48A'], -450, 40) +
    rect(-1300, -1300, 2600, 1340, '#0E0A24', 0, { opacity: 0.82 * dusk }) +
    `<g opacity="${(isMoon ? 1 : dusk).toFixed(2)}">${starlight(130, 0, { time })}</g>` +
    (isMoon
      ? disc(-420, -250, 66, '#4A8AD0')
      : shine(hx, hy, 420, '#BFE0FF', 0.5 * (1 - dusk)) + disc(hx - 300, mix(-60, 60, dusk), 26, '#F4FAFF')) +
    fill(
      'M-1300 40L-900 -30L-700 10L-480 -50L-260 20L0 6L260 22L520 -40L760 4L980 -34L1300 30V90H-1300Z',
      isMoon ? '#6A6E80' : '#8E4A3A',
    ) +
    rect(-1300, 24, 2600, 1300, land) +
    fill('M-1300 110Q-400 60 300 96T1300 90V1300H-1300Z', near) +
    many(30, 6, ({ between }, i) => {
      const own = between(0, 1) ** 1.6;
      const [x, y] = [between(-900, 900), mix(50, 440, own)];
      // No stone lies where the rover drives. The lane follows the same line from horizon to
      // foreground as the rover does, and gets wider towards us.
      return Math.abs(x - mix(hx, -60, own)) < 260 * own + 20
        ? ''
        : fill(
            `M${x - 40 * own - 4} ${y}l${14 * own + 3} ${-30 * own - 3}l${36 * own + 3} ${-6 * (i % 3)}l${24 * own + 3} ${36 * own + 3}Z`,
            deep,
          );
    }) +
    rut(-1) +
    rut(1) +
    rect(-1300, 24, 2600, 1300, '#120A22', 0, { opacity: 0.66 * dusk }) +
    disc(at.x, at.y + 3, 210 * far, '#2A1218', 20 * far, { opacity: 0.5 }) +
    // What its wheels throw up stays in the air for a while.
    many(26, 3, ({ between, next }) => {
      // One puff from birth to end: with own it spreads, rises and grows while it fades to
      // nothing, so that its return to 0 isn't seen. Multiplying by far keeps the cloud in
      // proportion to the rover.
      const own = (next() + time * 5) % 1;
      return disc(
        at.x + between(-230, 230) * far * (1 + own),
        at.y - 90 * own * far,
        (14 + 50 * own) * far,
        isMoon ? '#C0C4D0' : '#F0B088',
        undefined,
        { opacity: 0.4 * (1 - own) * (1 - 0.6 * dusk) },
      );
    }) +
    (far > 0.012
      ? `<g opacity="${Math.min(1, far * 22).toFixed(2)}">${place(cart(time, t * 900), { x: at.x, y: at.y + bumps, scale: far * 1.06, turn: 1.4 * Math.sin(t * 40) * far })}</g>`
      : '') +
    shine(at.x, at.y - 150 * far, 60 + 420 * far, '#FFE8B0', lit * 0.8) +
    disc(at.x, at.y - 150 * far, Math.max(4.5, 13 * far), '#FFFBE8', undefined, { opacity: lit }) +
    (dusk > 0.6
      ? line(`M${at.x - 34} ${at.y - 150 * far}h68M${at.x} ${at.y - 150 * far - 34}v68`, '#FFF4D0', 3, {
          opacity: (dusk - 0.6) * (0.8 + 0.4 * sway(time, 5)),
        })
      : '');
  return seen(scene, mix(1, 1.08, t), 0, 0) + edges(0.5);
}

/** Its nose is in the ground at 0, 0, and its engines are 1100 to the right and 600 up. */
const giantwreck = (isDesert: boolean, time: number) => {
  const [leaf, moss] = isDesert ? ['#D8AE74', '#C09458'] : ['#5A9A5A', '#3E7A4C'];
  // The parts go from the far wing and tail over the hull to the near wing and the hole, and the
  // growth comes last to lie on top. The blobs climb 16.5 for every 37 to the right, along the
  // slope of the hull.
  return (
    // The wing on the far side, and the tail.
    fill('M520 -330L760 -760L880 -780L860 -420Z', '#3E4A56') +
    fill('M860 -560L1010 -940L1130 -960L1120 -600Z', '#B8503E') +
    fill('M860 -560L1010 -940L1050 -946L960 -570Z', '#DE7A5C') +
    fill(
      'M-70 60Q60 -210 420 -390Q800 -580 1060 -640Q1210 -650 1220 -520Q1190 -360 900 -200Q480 20 60 130Z',
      '#64727E',
    ) +
    fill('M-70 60Q60 -210 420 -390Q800 -580 1060 -640Q760 -440 430 -260Q140 -90 -20 100Z', '#94A4AE') +
    fill('M60 130Q480 20 900 -200Q1190 -360 1220 -520Q1020 -330 640 -150Q320 0 60 130Z', '#3E4A56') +
    // Each window of it is as large as a house.
    times(15, i => disc(150 + i * 56, -150 - i * 27, 9, i % 5 === 2 ? '#8ADCE8' : '#26303A', 13)) +
    times(9, i =>
      line(
        `M${130 + i * 110} ${-250 - i * 42}Q${190 + i * 108} ${-110 - i * 44} ${170 + i * 104} ${40 - i * 40}`,
        '#39434A',
        7,
        { opacity: 0.6 },
      ),
    ) +
    fill(
      'M240 -210Q300 -280 360 -230L380 -130Q300 -90 240 -210ZM760 -420Q840 -470 900 -420L890 -330Q800 -310 760 -420Z',
      '#A8582E',
      { opacity: 0.8 },
    ) +
    [0, 1, 2]
      .map(i =>
        place(disc(0, 0, 74, '#2A333C', 92) + disc(-8, 0, 56, '#4A5660', 72) + disc(-12, 0, 34, '#161C22', 46), {
          x: 1180 - i * 24,
          y: -600 + i * 104,
          turn: -28,
        }),
      )
      .join('') +
    // The wing that is left on this side.
    fill('M430 -120L700 210L830 200L770 -190Z', '#56646E') +
    fill('M430 -120L700 210L740 208L520 -140Z', '#8496A2') +
    fill(
      'M440 -250L500 -330L580 -300L640 -350L650 -260L700 -220L620 -180L600 -120L530 -160L470 -140L480 -210Z',
      '#10161A',
    ) +
    line(
      'M440 -250L500 -330L580 -300L640 -350L650 -260L700 -220L620 -180L600 -120L530 -160L470 -140L480 -210Z',
      '#B4C0C6',
      6,
    ) +
    // What has grown on it since.
    many(30, 6, ({ between }, i) =>
      disc(
        20 + i * 37 + between(-14, 14),
        -170 - i * 16.5 - between(0, 26),
        between(16, 40),
        i % 2 ? leaf : moss,
        between(10, 20),
      ),
    ) +
    (isDesert
      ? ''
      : times(13, i => {
          const x = 90 + i * 74;
          // The upper end is fixed to the hull, and only the bend and the tip sway. The length
          // comes from i alone, so it varies from vine to vine but not from one picture to the
          // next.
          return line(
            `M${x} ${-90 - i * 22}q${9 + 5 * sway(time, 1, i / 7)} 50 ${3 * sway(time, 1, i / 7)} ${80 + ((i * 37) % 70)}`,
            '#4E8A50',
            7,
          );
        }))
  );
};

/** It has been there for longer than the trees. */
function shipwreck(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isDesert = /\b(?:desert|sand|dunes?)\b/.test(told);
  const up = done(t, 0.06, 0.86);
  const [skyTones, haze, tones] = isDesert
    ? [['#4E8AB8', '#E0C8A0', '#F8E0B0'], '#FFF0D0', ['#DCB47A', '#CCA064', '#B4864C']]
    : [['#5E94A4', '#B4D0BC', '#F8EAC0'], '#F8F8E0', ['#7CA888', '#4E8262', '#2A5644']];
  // One layer of land, larger i being nearer and darker. Sand is a single curve; a forest is a row
  // of 58 crowns, 44 apart, with a solid block below them to close the gaps.
  const land = (y: number, i: number) =>
    isDesert
      ? fill(`M-1400 ${y}Q-900 ${y - 90} -400 ${y}T500 ${y - 14}T1400 ${y}V1700H-1400Z`, tones[i]!)
      : many(58, i + 3, ({ between }, j) =>
          disc(-1260 + j * 44, y + between(-16, 20), between(24, 46), tones[i]!, between(24, 40)),
        ) + rect(-1400, y + 10, 2800, 1700, tones[i]!);
  const birds = /\bbirds?|\bparrots?|\bcrows?|\bbats?\b/.test(told);
  // Whoever has found it: first they are all that there is to measure it by.
  const finder =
    line('M-9 -52L-14 0M9 -52L14 0', '#2A2A34', 13) +
    fill('M-18 -104Q0 -114 18 -104L15 -48H-15Z', '#E0703A') +
    disc(0, -122, 13, '#C88E64', 15) +
    fill('M-24 -126Q0 -136 24 -126Q14 -146 0 -146Q-14 -146 -24 -126Z', '#D8B070') +
    line('M-16 -98L-22 -62M16 -98L30 -128', '#E0703A', 10);
  const wreck = { x: -560, y: 250 };
  // The wreck stands between the first and second layers of land: its nose is at y = 250, and the
  // layer from 296 on buries what lies lower. The finder, about 44 high at this scale, is put in
  // front of that layer, and the last one comes up to the feet.
  const scene =
    rect(-2600, -2600, 5200, 2600, skyTones[0]!) +
    sky(skyTones, -450, 260) +
    shine(-420, -300, 700, '#FFFBE0', 0.9) +
    times(4, i =>
      fill(`M${-760 + i * 150} -900h60L${160 + i * 260} 900H${-40 + i * 260}Z`, '#FFFBE0', {
        opacity: 0.12 + 0.03 * sway(time, 1, i / 4),
      }),
    ) +
    land(170, 0) +
    shine(0, 180, 900, haze, 0.5) +
    place(giantwreck(isDesert, time), { ...wreck, scale: 0.92 }) +
    (birds
      ? flock(30, 4, done(t, 0.22, 0.96), { x: wreck.x + 530, y: wreck.y - 220, size: 0.62, far: 660 }) +
        flock(18, 9, done(t, 0.36, 1.1), { x: wreck.x + 530, y: wreck.y - 210, size: 0.9, far: 820, colour: '#2A1E2C' })
      : '') +
    land(296, 1) +
    times(6, i => shine(-800 + i * 330 + 40 * sway(time, 1, i / 6), 280, 300, haze, 0.5)) +
    place(finder, { x: -250, y: 366, scale: 0.3 }) +
    land(380, 2);
  // Zoom and framing share one value, so they start and stop together. It begins at 2.7, close to
  // the finder, and ends below 1 unless fits makes up for it; the large sheet of sky behind
  // everything covers what the wider view brings in.
  const near = mix(2.7, 0.76 * fits(stage, 600), up);
  return seen(scene, near, mix(-190, 0, up), mix(238, -70, up)) + edges(0.45);
}

/** Where there is no ground, it takes the sea. */
function splashdown(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isCapsule = /\b(?:capsule|parachut\w*|pod|splashdown|splashes)\b/.test(told);
  const isNight = /\b(?:night|moon\w*|stars|dark)\b/.test(told);
  const isStrange = /\b(?:alien|planet|two (?:suns|moons))\b/.test(told);
  const [tones, sea, foam] = isNight
    ? [['#070A20', '#16204A', '#3A4A7E'], ['#14284E', '#0E1C3A'], '#A8C8F0']
    : isStrange
      ? [['#3A2A6E', '#9A5A9E', '#F8B490'], ['#4A4A8E', '#2E2E66'], '#F8D0E0']
      : [['#3A6AA0', '#E0A080', '#FFE0A8'], ['#2E6E92', '#1C4A6E'], '#F4FAFF'];
  // Starting at -0.2 means that the ship is already on its way down in the first picture.
  const down = done(t, -0.2, 0.5);
  // The blow of the landing: it jumps to 1 just after 0.47 and fades evenly to 0 at 0.87. It
  // raises the waves and shakes the picture, whereas splash runs the other way, from 0 to 1 by
  // 0.81, as the clock for the spray.
  const hit = t > 0.47 ? Math.max(0, 1 - (t - 0.47) / 0.4) : 0;
  const splash = Math.min(1, Math.max(0, (t - 0.47) / 0.34));
  // The ship dips and rises with less force each time. The sine starts at 0, so there is no jump
  // at 0.5; the first dip is about 17 deep.
  const bob = t > 0.5 ? 20 * Math.exp(-(t - 0.5) * 3) * Math.sin((t - 0.5) * 30) : 0;
  const sealine = 150;
  // Whoever hangs on parachutes comes down slowly, and with all of them in the picture.
  const y = mix(isCapsule ? -30 : -300, sealine + 10, down) + bob;
  // The thrust swells before the ship touches the water and dies away after it. Flames, glow,
  // rings and mist depend on it.
  const push = done(t, 0.2, 0.46) * (1 - done(t, 0.5, 0.62));
  const flame = 0.85 + 0.15 * Math.sin(time * 330);
  // Both ships are drawn around their own 0, 0 near the waterline. The capsule has its three
  // parachutes until 0.56, and after that one lies flat on the water beside it. The other ship
  // burns from the same four x values at which its engine plates sit, so the two lists must be
  // changed together.
  const ship = isCapsule
    ? (t < 0.56
        ? [-1, 0, 1]
            .map(
              s =>
                line(`M0 -170L${s * 190} -330`, '#E8E4DC', 4) +
                place(
                  fill(
                    'M-120 0Q-120 -110 0 -116Q120 -110 120 0Q90 -22 60 0Q30 -22 0 0Q-30 -22 -60 0Q-90 -22 -120 0Z',
                    '#E8603A',
                  ) + fill('M-60 0Q-50 -90 0 -116Q50 -90 60 0Q30 -22 0 0Q-30 -22 -60 0Z', '#FFF4E4'),
                  { x: s * 190, y: -330 - (s ? 0 : 40), turn: s * 16 + 3 * sway(time, 2) },
                ),
            )
            .join('')
        : place(disc(0, 0, 210, '#E8603A', 26) + disc(-40, -4, 110, '#FFF4E4', 15), { x: 380, y: 6 })) +
      fill('M-130 20L-66 -150Q0 -186 66 -150L130 20Q0 60 -130 20Z', '#E8ECF0') +
      fill('M30 -170Q50 -166 66 -150L130 20Q90 40 30 44Z', '#A8B2C0') +
      fill('M-136 6Q0 50 136 6L130 34Q0 76 -130 34Z', '#5A4A44') +
      disc(-16, -66, 30, '#2A3444') +
      disc(-16, -66, 21, '#FFD88A')
    : (push > 0.02
        ? [-230, -80, 90, 220]
            .map(
              x =>
                fill(
                  `M${x - 34} 20Q${x - 30} ${120 * flame} ${x} ${230 * flame}Q${x + 30} ${120 * flame} ${x + 34} 20Z`,
                  '#8AE0FF',
                  { opacity: 0.85 * push },
                ) + shine(x, 70, 190, '#BFF0FF', push),
            )
            .join('')
        : '') +
      fill(
        'M-400 -10Q-430 -60 -380 -80L-170 -160Q40 -220 230 -150Q380 -90 440 -20Q380 50 150 52H-300Q-380 40 -400 -10Z',
        '#C8D0DA',
      ) +
      fill('M-404 -14H440Q380 50 150 52H-300Q-380 40 -404 -14Z', '#7E8A9C') +
      fill('M130 -176Q260 -140 330 -78L170 -84Z', '#2A4A66') +
      fill('M150 -164Q230 -144 276 -108L180 -112Z', '#8AD8F0') +
      fill('M-390 -76L-500 -230H-400L-230 -140Z', '#E0703A') +
      rect(-420, -70, 60, 70, '#4A5466', 12) +
      times(8, i => disc(-190 + i * 44, -56, 12, '#FFE08A')) +
      line('M-330 -14H400', '#E0703A', 9) +
      [-230, -80, 90, 220].map(x => rect(x - 36, 34, 72, 26, '#3A4456', 8)).join('');
  // Thirteen waves of 200 reach from -1300 to 1300. The t mirrors the bend before it, so each
  // crest is followed by a trough of equal depth. With another value for ahead, two rows don't
  // heave in step.
  const waves = (from: number, tone: string, high: number, ahead: number) =>
    fill(
      `M-1300 ${from}${times(13, i => `q50 ${-high * (1 + 0.5 * sway(time, 1, i / 5 + ahead))} 100 0t100 0`)}V1300H-1300Z`,
      tone,
    );
  // The height follows 4 * splash * (1 - splash), which is 0 at both ends and 1 in the middle: a
  // drop with high = 400 gets 360 up at 0.5. Meanwhile it moves outwards, odd ones to the right
  // and even ones to the left.
  const drops = many(46, 7, ({ between }, i) => {
    const side = i % 2 ? 1 : -1;
    const high = between(200, 620);
    return splash > 0 && splash < 1
      ? disc(
          side * (200 + between(0, 520) * (0.3 + splash)),
          sealine + 20 - high * 4 * splash * (1 - splash) * 0.9,
          between(7, 20) * (1 - splash * 0.5),
          foam,
          undefined,
          { opacity: 1 - splash * 0.8 },
        )
      : '';
  });
  // A sheet of water on either side, whose outer foot runs from 470 to 730 while it rises and
  // falls. It has faded to 0 by the time splash is 1, so it doesn't vanish all at once.
  const curtain =
    splash > 0 && splash < 1
      ? [-1, 1]
          .map(s =>
            fill(
              `M${s * 200} ${sealine + 40}Q${s * (330 + 120 * splash)} ${sealine - 330 * Math.sin(Math.PI * splash)} ${s * (470 + 260 * splash)} ${sealine + 40}Z`,
              foam,
              { opacity: 0.75 * (1 - splash) },
            ),
          )
          .join('')
      : '';
  // The ship lies between two layers of water. The bottom of the large one comes to rest at 160 +
  // 60 * 0.92, about 215, and the wave line in front begins at 200, so it sits in the sea and not
  // on it. The drops fly in front of that line but behind the nearest waves.
  const scene =
    sky(tones, -450, 140) +
    (isNight ? starlight(90, 60, { time }) : '') +
    above(isStrange || isNight ? `${told} ${isNight ? 'moon' : ''}` : 'sun', '#FFF0C8') +
    times(5, i =>
      place(disc(0, 0, 110, '#FFFFFF', 19, { opacity: 0.45 }), {
        x: -700 + i * 360 + 30 * time,
        y: -130 + (i % 3) * 60,
      }),
    ) +
    rect(-1300, 96, 2600, 1200, sea[0]!) +
    times(16, i =>
      rect(-900 + ((i * 347) % 1800) + 18 * sway(time, 1, i / 7), 108 + i * 9, 90 + i * 8, 5, foam, 3, {
        opacity: 0.4,
      }),
    ) +
    (push > 0
      ? shine(0, sealine + 20, 620 * push, '#DFF8FF', 0.7 * push) +
        times(4, i =>
          disc(0, sealine + 26, 190 + 130 * ((time * 5 + i / 4) % 1) + i * 40, 'none', 26 + 16 * i, {
            stroke: foam,
            strokeWidth: 8,
            opacity: 0.6 * push,
          }),
        )
      : '') +
    disc(0, sealine + 34, 420 * down, '#0E2A44', 28, { opacity: 0.35 * down }) +
    curtain +
    place(ship, { x: 0, y, turn: mix(-9, 0, down) + bob * 0.14, scale: isCapsule ? 0.86 : 0.92 }) +
    waves(sealine + 50, sea[0]!, 22 + 60 * hit, 0) +
    drops +
    (push > 0 || hit > 0
      ? many(22, 4, ({ between }) =>
          shine(
            between(-520, 520),
            sealine + 20 - 90 * between(0, 1) * Math.max(push, hit),
            between(90, 190),
            '#FFFFFF',
            0.3 * Math.max(push, hit),
          ),
        )
      : '') +
    waves(sealine + 130, sea[1]!, 26 + 50 * hit, 0.4) +
    times(8, i =>
      line(`M${-800 + i * 210 + 20 * sway(time, 1, i / 5)} ${sealine + 190 + (i % 3) * 40}q50 -16 110 0`, foam, 6, {
        opacity: 0.4,
      }),
    );
  // The shake weakens with the square of hit, so it is gone well before the waves have calmed. The
  // edges are added outside it and hold still.
  return (
    place(seen(scene, fits(stage, 520) * mix(0.98, 1.1, done(t, 0.3, 1)), 0, mix(-50, 20, down)), {
      y: 10 * hit * hit * Math.sin(time * 300),
    }) + edges(0.42)
  );
}

/**
 * The patterns here only concern the choice of a scene; what it looks like is decided again by the
 * tests inside its draw function. Capsule, for instance, stands in both, while a shuttle or rocket
 * gets the winged ship with engines. A new word here may therefore need a test there as well. With
 * satisfies the entries are checked as Tableau and the names of the scenes stay known to the type.
 */
export const wanderers = {
  tinwalks: {
    tells: [
      /\b(?:robot|robotic|mechanical|metal|tin|steampunk|cyber) (?:\w+ )?(?:dog|puppy|cat|wolf|hound)\b/,
      /\b(?:walk\w*|wander\w*|trot\w*|stroll\w*|footprints?|tracks|cross\w*|journey\w*|goes|roam\w*|lost|alone)\b/,
    ],
    unless:
      /\b(?:girl|boy|man|woman|child|kid|fight\w*|ball|city|street|house|kitchen|barks?|sleeps?|flower|two dogs|owner|robot vs)\b/,
    shows:
      'robot robotic mechanical metal tin steampunk cyber dog puppy cat wolf hound old rusty rust walk wander trot stroll go cross roam leave footprint print paw track journey desert red sand dune mars planet alien snow ice moon sun star night evening two alone lonely across through behind tail wag horizon peaceful dust wind',
    draw: tinwalks,
  },
  roverleaves: {
    tells: [
      /\b(?:rover|buggy|moon car|mars car)\b/,
      /\b(?:driv\w*|rolls?|rolling|leav\w*|away|goes|disappear\w*|cross\w*|far)\b/,
    ],
    unless:
      /\b(?:man|woman|girl|boy|astronaut|crash\w*|alien|finds?|discover\w*|range rover|land rover|city|race|dog|towards (?:us|me|the camera))\b/,
    shows:
      'rover buggy car drive roll leave go disappear cross away far camera red plain mars moon planet desert sand dust horizon until only one see light lamp see its dot small smaller tiny star night evening sunset track trail wheel alone lonely distance last',
    draw: roverleaves,
  },
  shipwreck: {
    tells: [
      /\b(?:wreck\w*|crashed|ruins?|remains|abandoned|overgrown|derelict)\b/,
      /\b(?:spaceship|space ?ship|starship|spacecraft|space station|ship)\b/,
      /\b(?:jungle|forest|trees|desert|sand|dunes|rainforest|overgrown)\b/,
    ],
    unless:
      /\b(?:sea|ocean|beach|pirates?|sail\w*|underwater|seed|hand|man|woman|girl|boy|robot|inside|corridor|monster|fire|burn\w*|smok\w*)\b/,
    shows:
      'wreck wreckage crash ruin remain abandoned overgrown derelict spaceship ship starship spacecraft station jungle forest rainforest tree desert sand dune morning fog mist sunrise sun bird parrot crow bat fly out hole hull side vine plant moss huge giant gigantic big massive old ancient camera go tilt rise pan up slowly see rust metal explorer above',
    draw: shipwreck,
  },
  splashdown: {
    tells: [
      /\b(?:spaceship|space ?ship|starship|spacecraft|capsule|shuttle|rocket|space pod|ufo)\b/,
      /\b(?:land\w*|splash\w*|touch\w* down|comes? down|descend\w*|falls?|parachut\w*)\b/,
      /\b(?:ocean|sea|water|waves|lake)\b/,
    ],
    unless:
      /\b(?:crash\w*|sinks?|sinking|explod\w*|astronaut walks|man|woman|girl|boy|monster|whale|underwater|alien comes|takes? off|launch\w*|moon landing|earth gets)\b/,
    shows:
      'spaceship ship starship spacecraft capsule shuttle rocket pod space land touch splash down come descend fall parachute ocean sea water wave lake float planet alien sun sunset moon star night evening slow slowly big huge engine spray steam surface astronaut return home',
    draw: splashdown,
  },
} satisfies Record<string, Tableau>;
