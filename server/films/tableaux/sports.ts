/*
 * Draws single frames of four sports scenes as strings of SVG: a shot at goal, a dunk, a boxing
 * match and a ride through a wave. The told sentence decides the outcome, such as saved or scored,
 * and the time decides how far things have got. Unlike scenes that pose their own figures, these
 * ask stage.player for a named player in a named look; the table at the end describes those
 * players, so the names in both places have to agree. Crowd, lights, ball and rain are small
 * helpers that return strings and can be joined in paint order.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';

/** The moment for which everybody has come. */

const crowd = (time: number, y: number, rows: number, cheers: number) =>
  times(rows, row =>
    times(34, i => {
      // Every other row is shifted by 30, about half a seat of 62, so the heads show between those
      // in front.
      const x = -1020 + i * 62 + (row % 2) * 30;
      // The offsets by seat and row keep the crowd from jumping as one. With cheers at 0 nobody
      // moves, and above 0.3 every third person throws both arms up.
      const up = cheers * 22 * Math.abs(sway(time, 6, i * 0.13 + row * 0.3));
      // Shirt and skin come from the seat number and not from chance, so a person keeps the same
      // colours in every frame. Seat 1 in row 1 gives 12 % 6 = 0, the first shirt.
      const tone = ['#C8484A', '#3A6EA8', '#E8C05A', '#F0ECE4', '#4A9A6A', '#8A5AA8'][(i * 7 + row * 5) % 6]!;
      return (
        fill(`M${x - 24} ${y + row * 46 + 46 - up}q0 -40 24 -42q24 2 24 42Z`, tone) +
        disc(x, y + row * 46 - 12 - up, 15, ['#E8BC94', '#8A5A3E', '#C88E64', '#F4D2B0'][(i * 3 + row) % 4]!) +
        (cheers > 0.3 && i % 3 === 0
          ? line(`M${x - 20} ${y + row * 46 + 18 - up}l-8 -46M${x + 20} ${y + row * 46 + 18 - up}l8 -46`, tone, 9)
          : '')
      );
    }),
  );
/**
 * The eight lamps on a mast form two rows of four: the remainder gives the column and the whole
 * part the row. By day it returns an empty string, which can be joined like any other piece.
 */
const floodlights = (isNight: boolean) =>
  isNight
    ? [-1, 1]
        .map(
          side =>
            rect(side * 760 - 8, -420, 16, 500, '#3A4258') +
            times(8, i => disc(side * 760 - 54 + (i % 4) * 36, -430 + Math.floor(i / 4) * 34, 13, '#FFFFFF')) +
            shine(side * 760, -410, 620, '#E8F0FF', 0.6),
        )
        .join('')
    : '';

/**
 * Five dark patches, 72 degrees apart. They reach out to 0.78 + 0.2 = 0.98 of the radius and so
 * stay just inside the rim at any size.
 */
const ballOf = (turn: number, r: number) =>
  place(
    disc(0, 0, r, '#FFFFFF') +
      disc(0, 0, r * 0.3, '#1E1E28') +
      times(5, i => place(disc(0, -r * 0.78, r * 0.2, '#1E1E28'), { turn: i * 72 })),
    { turn },
  );

const rainIn = (told: string, time: number) =>
  /\brain|\bpouring/.test(told)
    ? many(100, 12, ({ between }) => {
        // The number of falls is rounded to a whole one, so over a run of the time from 0 to 1 a
        // drop ends where it began. An uneven number would make the rain jump when the film
        // repeats.
        const own = (time * Math.round(between(9, 14)) + between(0, 1)) % 1;
        return line(`M${between(-1000, 1000) - 60 * own} ${-470 + 960 * own}l-8 46`, '#D8E8F4', 3, { opacity: 0.5 });
      })
    : '';

/**
 * The colour has to stand directly before the word: "red jersey" counts, "red football jersey"
 * leaves the usual colour.
 */
const shirtOf = (told: string, usual: string) =>
  /\b(red|blue|yellow|green|white|black|orange|purple) (?:shirt|jersey|kit|team)/.exec(told)?.[1] ?? usual;
const isWoman = (told: string) => /\b(?:women\w*|woman|girls?|she|her)\b/.test(told);

/** From behind the one who shoots: the net is what counts. */
function goal(time: number, stage: Stage) {
  const { told } = stage;
  const isSaved = /\bsav(?:es?|ed|ing)\b|\bcatch\w*|\bstops?\b/.test(told);
  const isNight = /\bnight|\bfinal|\blast minute|\bfloodlight/.test(told);
  // The ball leaves at 0.34, shortly after the run-up ends at 0.32, and arrives at 0.56. Net,
  // cheering and the ball's drop all start from that arrival or later, so moving it means moving
  // them too.
  const fly = within(time, 0.34, 0.56);
  const after = done(time, 0.56, 0.66);
  const [gx, gy] = isSaved ? [170, -40] : [330, -110];
  // Halfway to a scored goal the ball is at x 100 and at y 121 - 60 = 61, with a radius of 30. The
  // sine lifts the path and is 0 at both ends, so start and aim stay exact; the shrinking radius
  // makes the distance.
  const ball = { x: mix(-130, gx, fly), y: mix(352, gy, fly) - 60 * Math.sin(fly * Math.PI), r: mix(40, 20, fly) };
  const drop = isSaved ? 0 : done(time, 0.62, 0.8);
  const dive = done(time, 0.4, 0.56);
  // The net gives way by 46 and settles at 0.4 of that, 18.4, as the ball drops. A saved ball
  // never touches it, so it stays flat.
  const bulge = isSaved ? 0 : 46 * after * (1 - 0.6 * drop);
  // Only the middle points of the strings move, while their ends stay tied to the frame. The
  // strings from the nineteenth on, x 224 and beyond, are pushed sideways as well, since the ball
  // comes in at 330.
  const net =
    times(25, i =>
      line(
        `M${-460 + i * 38} -190Q${-460 + i * 38 + (i > 17 ? bulge * 0.4 : 0)} ${-40 - bulge * (i > 14 ? 0.6 : 0.1)} ${-460 + i * 38} 120`,
        '#FFFFFF',
        2.4,
        { opacity: 0.6 },
      ),
    ) +
    times(9, i =>
      line(
        `M-460 ${-184 + i * 38}Q${200 + bulge} ${-184 + i * 38 - bulge * 0.5} 460 ${-184 + i * 38}`,
        '#FFFFFF',
        2.4,
        { opacity: 0.6 },
      ),
    );
  // For a save he goes right, towards the ball at 170, and cheers after 0.78. Otherwise he is
  // flipped and dives to -170, the wrong side, while the ball goes in at 330.
  const keeper = isSaved
    ? stage.player('keeper', {
        x: mix(0, 60, dive),
        y: mix(128, 60, dive) + 70 * done(time, 0.64, 0.76),
        high: 260,
        look: dive < 0.1 ? 'waits' : time < 0.78 ? 'dives' : 'cheers',
        turn: 0,
      })
    : stage.player('keeper', {
        x: mix(0, -170, dive),
        y: mix(128, 90, dive) + 40 * done(time, 0.6, 0.7),
        high: 260,
        look: dive < 0.1 ? 'waits' : 'dives',
        flip: true,
      });
  const run = done(time, 0.04, 0.32);
  const cheer = done(time, 0.6, 0.74);
  // Net and keeper lie behind the posts, and the ball in front of them. A caught ball changes to a
  // second path once its flight is over: that path starts at the same spot and size, so the change
  // doesn't show, and takes it into the keeper's arms. The crowd cheers either way, and only the
  // striker's look depends on the outcome.
  const scene =
    sky(isNight ? ['#0A1230', '#1E2C5A', '#3A4A7A'] : ['#4E9AD0', '#A8D4EC', '#E8F4F0'], -450, -100) +
    rect(-1300, -330, 2600, 420, isNight ? '#1C2440' : '#5A6880') +
    crowd(time, -290, 8, cheer) +
    rect(-1300, 84, 2600, 44, '#E8ECF0') +
    times(10, i => rect(-1280 + i * 262, 92, 240, 28, ['#C8343A', '#2E5AA8', '#E8B03A'][i % 3]!, 3)) +
    floodlights(isNight) +
    rect(-1300, 124, 2600, 1200, '#4E9A4A') +
    times(8, i =>
      fill(`M${-1600 + i * 400} 124H${-1400 + i * 400}L${-2100 + i * 620} 900H${-2420 + i * 620}Z`, '#58A652'),
    ) +
    line('M-720 130L-980 330H980L720 130', '#FFFFFF', 8) +
    net +
    keeper +
    line('M-470 128V-196H470V128', '#FFFFFF', 18) +
    (fly < 1 || !isSaved
      ? place(ballOf(time * 900, ball.r), { x: ball.x - 10 * drop, y: ball.y + 200 * drop })
      : place(ballOf(20, 20), { x: mix(gx, 130, done(time, 0.6, 0.76)), y: mix(gy, -30, done(time, 0.6, 0.76)) })) +
    disc(-200, 452, 150, '#2E6A34', 16, { opacity: 0.5 }) +
    stage.player('striker', {
      x: mix(-520, -230, run),
      y: 452,
      high: 560,
      look:
        run < 1
          ? 'runs'
          : time < 0.44
            ? 'kicks'
            : isSaved
              ? cheer > 0.4
                ? 'sorry'
                : 'watches'
              : cheer > 0.3
                ? 'cheers'
                : 'watches',
      step: time * 8,
    }) +
    rainIn(told, time);
  return seen(scene, mix(1.02, 1.12, time), mix(-20, 40, time), 0) + edges(0.42);
}

/** Higher than anybody else in the hall. */
function dunk(time: number, stage: Stage) {
  const { told } = stage;
  const breaks = /\bbreak|\bshatter|\bglass\b/.test(told);
  // Rise, hang and landing join without a gap at 0.58 and 0.8. The run in x goes on through the
  // jump until 0.58, so he doesn't stop in the air.
  const up = within(time, 0.2, 0.58);
  const hang = within(time, 0.58, 0.8);
  const land = done(time, 0.8, 0.95);
  const x = mix(-560, 92, done(time, 0, 0.58));
  // A quarter of a sine makes the rise fast at first and flat at the top: halfway through it he is
  // at about 255, already 157 of the 222 up. The outer mix takes over for the landing.
  const y = mix(mix(412, 190, Math.sin((up * Math.PI) / 2)), 412, land);
  const burst = breaks ? within(time, 0.58, 0.95) : 0;
  // The rim trembles only while he hangs on it, and less and less. The value moves the board and
  // later the whole picture.
  const shake = hang > 0 && hang < 1 ? 5 * Math.sin(time * 150) * (1 - hang) : 0;
  // Until 0.57 the ball is in his hand. At the end of his run that is x 92 + 144 = 236, the very x
  // at which it then falls, so it doesn't jump sideways. The squared progress speeds up the fall:
  // halfway through, it has covered a quarter of the 540.
  const ball = time < 0.57 ? { x: x + 144, y: y - 404 } : { x: 236, y: mix(-150, 390, within(time, 0.58, 0.8) ** 2) };
  // The glass is left out as soon as it bursts, because the shards take its place. The net is
  // stretched most, by 30, in the middle of the hang; hang * (1 - hang) * 4 is 0 at both ends and
  // 1 at the half.
  const board = place(
    (burst > 0
      ? ''
      : rect(0, -190, 26, 250, '#F4F8FC', 4, { opacity: 0.9 }) +
        rect(0, -190, 26, 250, '#8AC0E0', 4, { opacity: 0.3 })) +
      rect(26, -80, 130, 26, '#5A6474') +
      rect(150, -90, 40, 700, '#4A5464') +
      rect(-134, 0, 140, 13, '#F2672A', 5) +
      times(6, i => line(`M${-128 + i * 24} 12L${-106 + i * 15} ${100 + 30 * hang * (1 - hang) * 4}`, '#FFFFFF', 4)) +
      times(3, i => line(`M${-122 + i * 7} ${36 + i * 26}H${-8 - i * 7}`, '#FFFFFF', 4)),
    { x: 310, y: -130 + shake, turn: hang > 0 && hang < 1 ? 4 : 0 },
  );
  // Sideways the shards fly evenly, and downwards by the square, which looks like falling. They
  // start spread around the board and are painted last, in front of the player.
  const shards =
    burst > 0
      ? many(54, 5, ({ between }) =>
          place(fill('M-16 -12L20 -4L2 18Z', '#CFE8F8', { opacity: 0.9 }), {
            x: 320 + between(-420, 160) * burst,
            y: -220 + between(-130, 130) + 760 * burst * burst,
            turn: 900 * burst * between(-1, 1),
            scale: between(0.7, 2),
          }),
        )
      : '';
  // The half-clear dark sheet over the crowd dims it, so the player stands out. The shadow stays
  // on the floor at 418 and shrinks from 110 to 66 as he rises.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#241E34') +
    crowd(time, -250, 11, within(time, 0.56, 0.7)) +
    rect(-1300, -1300, 2600, 2600, '#1A1430', 0, { opacity: 0.45 }) +
    times(5, i => shine(-640 + i * 320, -430, 360, '#FFF4D8', 0.5)) +
    rect(-1300, 330, 2600, 1200, '#C8864A') +
    times(16, i => line(`M${-1200 + i * 160} 330L${-1900 + i * 252} 900`, '#B4743C', 5)) +
    line('M-1300 372H1300', '#FFFFFF', 8) +
    disc(x, 418, 110 * (1 - 0.4 * up), '#5A3420', 14, { opacity: 0.5 }) +
    board +
    stage.player('player', {
      x,
      y,
      high: 560,
      look: up <= 0 ? 'runs' : land > 0.6 ? 'cheers' : 'dunks',
      step: time * 10,
    }) +
    place(disc(0, 0, 34, '#F2782E') + line('M-34 0H34M0 -34V34M-24 -24Q0 0 -24 24M24 -24Q0 0 24 24', '#5A2A14', 4), {
      x: ball.x,
      y: ball.y,
      turn: time * 700,
    }) +
    shards;
  return (
    place(
      seen(
        scene,
        mix(1, 1.14, done(time, 0.3, 0.8)),
        mix(0, 70, done(time, 0.3, 0.8)),
        mix(0, -30, done(time, 0.3, 0.8)),
      ),
      { y: shake },
    ) + edges(0.55)
  );
}

/** One of them is down, and the other one counts on it. */
function boxing(time: number, stage: Stage) {
  const { told } = stage;
  // Whoever gets up must have gone down, so getsUp alone is enough for a fall.
  const getsUp = /\bgets? (?:back )?up|\bstands? (?:back )?up|\brises/.test(told);
  const falls = getsUp || /\bknock|\bfalls?|\bdown\b|\bk\.?o/.test(told);
  // Without a fall the hit is put at 2, past the end of the film. Everything timed by it, the
  // fall, the cheering and the winner's pose, then never starts and needs no check of its own.
  const hit = falls ? 0.34 : 2;
  const down = done(time, hit, hit + 0.12) - (getsUp ? done(time, 0.74, 0.9) : 0);
  // Switches between 0 and 1 nine times in a run. Red uses it as it is and blue half a step later,
  // so they don't move in the same frame: at 0.15 red hits while blue guards.
  const trade = (at: number) => Math.floor(time * 9 + at) % 2;
  // For a knockdown this is one spike, 1 at the hit and 0 from a sixteenth of the time before or
  // after. In a plain fight the peaks of the sway above 0.8 give small flashes again and again. It
  // drives both the star and the shaking.
  const pow = falls ? Math.max(0, 1 - Math.abs(time - hit) * 16) : Math.max(0, sway(time, 5) - 0.8) * 5;
  // Counts ten times as fast as the boxer has time for: 0.6 gives 1 + 4 = 5, and 9 is reached at
  // about 0.73, just as he starts to rise. 0 means that no number is drawn.
  const count = getsUp && time > 0.46 && time < 0.76 ? Math.min(9, 1 + Math.floor((time - 0.46) * 30)) : 0;
  // Blue passes through the hurt look between standing and lying, and again on the way up, because
  // both follow the same value down. Red is painted after him and stays in front.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#14101E') +
    crowd(time, -160, 9, within(time, hit, hit + 0.1)) +
    rect(-1300, -1300, 2600, 2600, '#100C1C', 0, { opacity: 0.6 }) +
    fill('M-330 -1000L330 -1000L760 420H-760Z', '#FFF4D8', { opacity: 0.16 }) +
    rect(-900, 262, 1800, 900, '#E4E0D4') +
    rect(-900, 262, 1800, 16, '#B8B4A8') +
    [-820, 820].map(px => rect(px - 20, -150, 40, 430, px < 0 ? '#C8343A' : '#2E5AA8', 8)).join('') +
    [-110, 10, 130].map((y, i) => line(`M-820 ${y}H820`, ['#F4F0E8', '#C8343A', '#F4F0E8'][i]!, 13)).join('') +
    disc(0, 404, 560, '#8A867A', 26, { opacity: 0.4 }) +
    (down > 0.5
      ? stage.player('blue', { x: 230, y: 408, high: 600, look: 'lies', flip: true })
      : stage.player('blue', {
          x: mix(170, 250, down),
          y: 408,
          high: 600,
          look: down > 0.1 ? 'hurt' : trade(0.5) ? 'guards' : 'hits',
          flip: true,
        })) +
    stage.player('red', {
      x: mix(-150, -330, done(time, 0.5, 0.62)),
      y: 408,
      high: 600,
      look:
        time > hit + 0.14 ? (getsUp && time > 0.88 ? 'guards' : 'cheers') : trade(0) || pow > 0.2 ? 'hits' : 'guards',
    }) +
    (pow > 0.05
      ? place(
          times(10, i =>
            line(
              `M${40 * Math.cos(i * 0.63)} ${40 * Math.sin(i * 0.63)}L${(60 + 90 * pow) * Math.cos(i * 0.63)} ${(60 + 90 * pow) * Math.sin(i * 0.63)}`,
              '#FFE08A',
              11,
            ),
          ),
          { x: 90, y: -90 },
        )
      : '') +
    (count ? place(digit(count), { x: 0, y: -260 }) : '');
  return place(seen(scene, mix(1, 1.14, time), 0, 40), { x: 10 * pow * Math.sin(time * 400) }) + edges(0.62);
}
/**
 * Plain SVG text, centred on x. It is a constant below its user, which works because boxing isn't
 * called until the module has loaded.
 */
const digit = (count: number) =>
  `<text x="0" y="40" font-size="220" font-weight="bold" font-family="sans-serif" text-anchor="middle" fill="#FFE08A">${count}</text>`;

/** Inside it there is a green light, and not much time. */
function surf(time: number, stage: Stage) {
  const { told } = stage;
  const hasShark = /\bshark/.test(told);
  // One swell for board, spray, shark and the water in front, so they ride up and down together.
  const bob = 16 * sway(time, 2);
  const x = mix(-220, 150, time) + 20 * sway(time, 1);
  // Sixty overlapping discs on a flat ellipse, from about x -865 at the left over the rider to 639
  // at the right. Dividing by 59 lets the last disc reach the end of the arc.
  const lip = times(60, i => {
    const a = (i / 59) * Math.PI * 1.05 - 0.2;
    const [px, py] = [-120 - 760 * Math.cos(a), -20 - 400 * Math.sin(a)];
    return disc(
      px + 12 * sway(time, 4, i / 7),
      py + 12 * sway(time, 5, i / 5),
      34 + ((i * 17) % 30),
      i % 3 ? '#FFFFFF' : '#D8EEF0',
      undefined,
      { opacity: 0.95 },
    );
  });
  // The shark's place is tied to the surfer's: 330 behind at the start and 260 at the end, so it
  // gains on him slowly without reaching him.
  const shark = hasShark
    ? place(
        fill(
          'M-330 0Q-160 -110 80 -84L150 -170L190 -70Q330 -40 420 10Q300 70 60 76L-20 140L-70 70Q-220 60 -330 0Z',
          '#24424E',
        ) +
          fill('M-420 -80L-320 0L-410 90L-340 0Z', '#24424E') +
          disc(310, -8, 11, '#F4F8F8') +
          disc(313, -8, 5, '#0A1418') +
          line('M300 40Q350 36 384 20', '#F4F8F8', 9, { strokeDasharray: '8 7' }),
        { x: x - 330 + 70 * time, y: 70 + bob, scale: 0.8 },
      )
    : '';
  // The front water is painted last and half hides the board's lower edge, which sets the surfer
  // into the wave and not onto it.
  const scene =
    sky(
      /\bsunset|\bevening|\bdawn/.test(told) ? ['#6A4A8A', '#F08A6A', '#FFD08A'] : ['#2E8AC8', '#8AD0EC', '#F0FAF4'],
      -450,
      100,
    ) +
    shine(560, -160, 420, '#FFF8DC', 0.9) +
    rect(-1300, 40, 2600, 1300, '#1E7A8A') +
    fill('M-1300 1300V-420Q-700 -520 -200 -420Q330 -300 560 40Q700 220 1300 260V1300Z', '#1E8A96') +
    times(15, i =>
      line(
        `M${-1300 + i * 30} ${-330 + i * 46}Q${-400 + i * 60 + 20 * sway(time, 3, i / 5)} ${-330 + i * 50} ${300 + i * 60} ${140 + i * 34}`,
        i % 2 ? '#5AC0BE' : '#34A0A8',
        13,
        { opacity: 0.7 },
      ),
    ) +
    shine(-60, 20, 620, '#8AF0D8', 0.45) +
    shark +
    lip +
    many(60, 8, ({ between }) => {
      // Five whole rounds in a run let the spray repeat cleanly. own * (1 - own) * 4 makes an arc
      // that is highest at the half, and the drop fades as it falls behind the board.
      const own = (time * 5 + between(0, 1)) % 1;
      return disc(
        x - 60 - between(0, 420) * own,
        262 + bob - 150 * own * (1 - own) * 4 * between(0.2, 1),
        between(5, 17),
        '#FFFFFF',
        undefined,
        { opacity: 1 - own },
      );
    }) +
    place(
      fill('M-190 0Q-60 24 120 18Q200 8 236 -22Q120 -14 -60 -14Q-150 -12 -190 0Z', '#FFE28A') +
        line('M-170 2Q20 14 210 -12', '#F2672A', 7) +
        stage.player('surfer', { x: 10, y: -8, high: 430, look: Math.floor(time * 6) % 4 ? 'rides' : 'leans' }),
      { x, y: 270 + bob, turn: 7 + 6 * sway(time, 2, 0.2) },
    ) +
    fill(`M-1300 1300V360Q-700 ${330 + bob} 0 ${372 + bob}T1300 350V1300Z`, '#146A7A', { opacity: 0.9 });
  return place(seen(scene, 1.06, 0, 0), { turn: 1.6 * sway(time, 1) }) + edges(0.45);
}

/**
 * Words shared by goal, dunk and boxing. The templates put a space after it, so it has neither a
 * leading nor a trailing one.
 */
const PITCH =
  'football soccer match game stadium field pitch crowd fan team rain pour night minute final people audience cup world floodlight grass';

/**
 * An entry's players must offer every look its draw function asks for; a new look in goal, for
 * example, needs a line under the striker or keeper as well.
 */
export const sports = {
  goal: {
    tells: [
      /\b(?:goal\w*|penalty|striker|soccer|football\w*|footballer)\b/,
      /\b(?:scor\w*|shoot\w*|shot|sav\w*|kick\w*|penalty|goal)\b/,
    ],
    unless:
      /\b(?:basketball|hockey|dog|cat|robot|slides?|tent|circus|american|dragon|table|eyes?|face|accident|pile\w*|kids|children|window|celebrat\w*)\b/,
    shows: `${PITCH} goal goalkeeper keeper penalty striker player footballer ball net score shoot shot save kick win cheer shut eye accident catch dive hit corner free jersey shirt woman man girl boy hand twelve watch last top mud fly mad overhead`,
    // The striker wears the colour named in the text, or red. The keeper's yellow is fixed and
    // doesn't follow the told shirt.
    players: (told): Record<string, Player> => ({
      striker: {
        told: isWoman(told)
          ? `a woman soccer player with black hair in ${shirtOf(told, 'red')}`
          : `a soccer player in ${shirtOf(told, 'red')}`,
        size: 0.62,
        looks: {
          runs: { pose: 'run', count: 6 },
          kicks: { pose: 'kick' },
          watches: { pose: 'stand' },
          cheers: { pose: 'up', feel: 'laugh' },
          sorry: { pose: 'muse', feel: 'sorrow' },
        },
      },
      keeper: {
        told: isWoman(told)
          ? 'a woman with blond hair in a yellow shirt and shorts'
          : 'a man with blond hair in a yellow shirt and shorts',
        size: 0.4,
        looks: { waits: { pose: 'crouch' }, dives: { pose: 'dive' }, cheers: { pose: 'up', feel: 'laugh' } },
      },
    }),
    draw: goal,
  },
  dunk: {
    tells: [/\bbasketball|\bslam|\bdunk\w*/, /\b(?:dunk\w*|basket|hoop|jump\w*|scor\w*)\b/],
    unless: /\b(?:dog|cat|robot|frog|kid|street|giraffe|misses)\b/,
    shows: `${PITCH} basketball player basket hoop dunk slam jump score glass board break shatter ball hall arena net fly last second win slowmo air man woman boy girl`,
    players: told => ({
      player: {
        told: isWoman(told)
          ? `a woman basketball player in ${shirtOf(told, 'blue')}`
          : `a basketball player with black hair in ${shirtOf(told, 'blue')}`,
        looks: {
          runs: { pose: 'run', count: 6 },
          dunks: { pose: 'throw', feel: 'shout' },
          cheers: { pose: 'up', feel: 'laugh' },
        },
      },
    }),
    draw: dunk,
  },
  boxing: {
    tells: [/\bbox(?:er|ers|ing)\b/, /\b(?:knock\w*|fight\w*|ring|punch\w*|falls?|hit\w*|down|match)\b/],
    unless: /\b(?:kangaroo|robot|dog|cat|grandma|training|bag|mirror|alone|dressing)\b/,
    shows: `${PITCH} boxer boxing ring fight punch knock fall hit down get up stand nine ten count referee opponent glove round win last corner man woman rope again other`,
    // Both boxers share one set of looks, since either text pair differs only in the person
    // described. The keys red and blue are the names by which boxing asks for them.
    players: told => {
      const looks: Player['looks'] = {
        guards: { pose: 'guard', feel: 'anger' },
        hits: { pose: 'punch', feel: 'anger' },
        hurt: { pose: 'recoil', feel: 'worry' },
        lies: { pose: 'lie', feel: 'asleep' },
        cheers: { pose: 'up', feel: 'shout' },
      };
      return isWoman(told)
        ? {
            red: { told: 'a woman boxer with black hair in red', looks },
            blue: { told: 'a woman boxer in blue', looks },
          }
        : {
            red: { told: 'a bald boxer', looks },
            blue: { told: 'a boxer', looks },
          };
    },
    draw: boxing,
  },
  surf: {
    tells: [/\bsurf\w*/, /\bwaves?\b|\btube\b|\bbarrel\b/],
    unless: /\b(?:dog|cat|falls?|train|lava|robot|penguin|two|crowd|sand|city|snow)\b/,
    shows:
      'surfer surf surfboard board wave tube barrel sea ocean water shark giant huge ride behind man woman girl boy sunset sun inside through under hawaii foam catch',
    players: told => ({
      surfer: {
        told: isWoman(told) ? 'a woman with blond hair in a red swimsuit' : 'a young man with blond hair in red shorts',
        looks: { rides: { pose: 'guard', feel: 'smile' }, leans: { pose: 'crouch', feel: 'laugh' } },
      },
    }),
    draw: surf,
  },
} satisfies Record<string, Tableau>;
