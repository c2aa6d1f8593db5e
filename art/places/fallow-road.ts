/*
 * Paints the football ground scenes: a muddy pitch under a floodlight, a goal seen from the
 * kicker's place, and the dressing room imported from its own module. Shared helpers build the
 * mast, grass, ball and ball-stealing hound, so both pitch views react to kick and steal in the
 * same way. Each view splits off the values it uses itself and hands the rest on as now, which the
 * helpers read with a fallback of 0.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { circle, smooth } from '../lib/path';
import { place } from '../lib/svg';
import { drawDressingRoom } from './fallow-road-dressing-room';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawGround, drawRain, drawSky } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawSkyline, drawTerracedHouses } from './kit/town';

const [NIGHT, GRASS, MUD, LIGHT, RED] = ['#16221E', '#3E8A3A', '#5A4A34', '#F6FBE0', '#D8342E'];

/**
 * foot is the ground line and high the height of the pole. Braces are rounded down to whole
 * 70-unit steps, so a 400 pole gets five and none runs past the foot. The lamp box overlaps the
 * pole by 12. The glow and beam in each view use hand-matched coordinates, so moving a mast means
 * moving those too.
 */
const mast = (x: number, foot: number, high: number) =>
  rect(x - 9, foot - high, 18, high, '#2A3430') +
  drawRepeatedly(Math.floor(high / 70), i =>
    drawLine(`M${x - 9} ${foot - high + i * 70}L${x + 9} ${foot - high + i * 70 + 70}`, '#4A5650', 4),
  ) +
  rect(x - 96, foot - high - 92, 192, 104, '#222C2A', 8) +
  drawRepeatedly(8, i => fill(circle(x - 68 + (i % 4) * 45, foot - high - 66 + Math.floor(i / 4) * 48, 18), LIGHT));
/**
 * Only even steps paint a stripe, at 0, 152 and 608 below y with heights 30, 158 and 286, so the
 * bands widen towards the viewer.
 */
const pitch = (y: number) =>
  drawGround(y, [GRASS, '#2A6430', '#1E4626']) +
  drawRepeatedly(5, i => (i % 2 ? '' : rect(0, y + i * i * 38, 1000, 30 + i * 64, '#4A9A42', 0, { opacity: 0.5 })));
/**
 * x is the centre of the left post and w the distance to the right one. Passing false for isWhole
 * stops the crossbar at 45 per cent of w and leaves posts and net alone.
 */
const goal = (x: number, foot: number, w: number, h: number, isWhole = true) =>
  drawRepeatedly(13, i => drawLine(`M${x + (w * i) / 12} ${foot - h}V${foot - 10}`, '#DDE6DC', 2, { opacity: 0.6 })) +
  drawRepeatedly(8, i => drawLine(`M${x} ${foot - h + (h * i) / 8}H${x + w}`, '#DDE6DC', 2, { opacity: 0.6 })) +
  rect(x - 9, foot - h, 18, h, '#FFFFFF') +
  rect(x + w - 9, foot - h, 18, h, '#FFFFFF') +
  rect(x - 9, foot - h - 9, isWhole ? w + 18 : w * 0.45, 18, '#FFFFFF');

/**
 * x, foot and high place the ball at rest; to holds the target x, foot and size factor of a kick.
 * The movements are added together, so several can act on the ball at once.
 */
function football(
  x: number,
  foot: number,
  high: number,
  now: MovementProgress,
  to: readonly [x: number, foot: number, size: number],
) {
  const { kick = 0, roll = 0, bounce = 0, steal = 0 } = now;
  // The first 0.22 of a kick leaves the ball still, which gives the boot in the goal view time to
  // swing.
  const fly = span(kick, 0.22, 0.75);
  // The 0.45 start and the 1.4 power must equal those in thief, or hound and ball drift apart.
  const taken = span(steal, 0.45, 1) ** 1.4;
  // After kick 0.75 the ball makes small hops that die away: at 0.85 the height is about 9, and at
  // 1 the last factor brings it to 0.
  const [size, hop] = [1 + (to[2] - 1) * fly, Math.abs(Math.sin(Math.max(0, kick - 0.75) * 18)) * 60 * (1 - kick)];
  // steal moves the ball but has no words here, because the hound's part carries them.
  return markMovablePart(
    'ball football soccer goal hero',
    shiftAroundPoint(
      x,
      foot - high / 2,
      {
        x: (to[0] - x) * fly + roll * 460 + taken * 1100,
        y: (to[1] - foot) * fly - 90 * arc(fly) - bounce * 300 - hop,
        size,
        turn: fly * 900 + roll * 260 + taken * 600,
      },
      drawStandingThing('football', x, foot, high),
    ),
    {
      does: { kick: 'kick shoot shot fly flies scor hit go land enter', roll: 'roll mov splash' },
      keeps: { bounce: 'bounc jump hop' },
    },
  );
}

/**
 * x is the resting x of the ball. Set isOther when the view already shows a hound of its own, so
 * that general words like run and come are left off this one.
 */
const thief = (
  foot: number,
  high: number,
  { steal = 0, seconds = 0 }: MovementProgress,
  x: number,
  isOther = false,
) => {
  // Both branches give x - 60 at steal 0.45, so the run has no jump. With x 400 the hound goes
  // from -180 to 340, then on to 1490, while the ball it took ends at 1500.
  const at = steal < 0.45 ? -180 + (x + 120) * span(steal, 0, 0.45) : x - 60 + 1150 * span(steal, 0.45, 1) ** 1.4;
  return markMovablePart(
    'dog puppy hound',
    steal > 0 ? drawStandingThing('hound', at, foot, high, { as: { gait: 'run', phase: (seconds * 2) % 1 } }) : '',
    { does: { steal: `steal tak grab catch fetch get snatch bit${isOther ? '' : ' run com enter chas jump appear'}` } },
  );
};

/**
 * The absolute sine keeps every jump upward, at most 46 at full cheer. Heads and bodies with the
 * same index get the same height, and 1.7 per index breaks up the rhythm.
 */
const leap = (i: number, cheer: number, seconds = 0) => cheer * 46 * Math.abs(Math.sin(seconds * 5 + i * 1.7));
const confetti = (cheer: number, seconds = 0) =>
  cheer > 0
    ? drawManyRandomly(90, 12, ({ between, pick }, i) => {
        const [x, y] = [between(0, 1000), between(0, 700)];
        // Pieces fall 170 a second and wrap inside a band from 330 to 1030. One with y 600 is at
        // 400 after a second.
        return rect(
          x + 20 * Math.sin(seconds * 3 + i),
          330 + ((y + seconds * 170) % 700),
          13,
          13,
          pick([RED, LIGHT, '#E8B23A', '#4A8AD8']),
          2,
          { opacity: cheer },
        );
      })
    : '';

/**
 * In the main view the mud is painted after the ball and hides its lower edge, and the hound comes
 * after both so that it runs in front. The crossbar ends in a torn edge near x 560, well short of
 * the right post. Darkening goes last to cover the whole list, while the lamp glow fades
 * separately through 1 - out.
 */
export const fallowRoadPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 9,
    angle: 35,
    rough: 0.34,
    shadow: '#0C1C1E',
    inks: [NIGHT, '#1E4A34', '#6AA05A', LIGHT],
    pull: 0.22,
  },
  views: {
    '': ({ out = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#0A181E', '#1E3E44', '#4E7A70'], 640),
          drawTerracedHouses(610, 150, ['#12262A', '#162E32', '#102226'], {
            roof: '#0A1618',
            glass: '#0E2024',
            wide: 120,
            seed: 5,
            part: 0.35,
            door: null,
            trim: '#1E3A3E',
          }),
          markMovablePart('floodlight light lamp', mast(690, 640, 400), { does: { out: EXTINGUISH_VERBS } }),
          pitch(630),
          fill('M-20 760C200 700 800 700 1020 770V1240C700 1300 300 1300 -20 1230Z', MUD) +
            fill(
              smooth([
                [90, 950],
                [260, 860],
                [520, 890],
                [760, 850],
                [930, 960],
                [790, 1070],
                [560, 1040],
                [300, 1090],
              ]),
              '#7A9A92',
            ) +
            fill(circle(690, 960, 90, 100), LIGHT, { opacity: 0.7, blur: 16 }),
          drawManyRandomly(30, 4, ({ between }) =>
            drawLine(`M${between(110, 780)} ${between(860, 1060)}h${between(30, 110)}`, '#4A6A62', 6),
          ),
          markMovablePart(
            'post crossbar goalpost',
            rect(120, 250, 46, 650, '#FFFFFF') + rect(152, 250, 14, 650, '#9AB0AA'),
          ),
          rect(834, 250, 46, 650, '#FFFFFF') + rect(866, 250, 14, 650, '#9AB0AA'),
          fill('M120 250H560L530 268L574 282L536 296H120Z', '#FFFFFF') + fill('M166 284H545L536 296H166Z', '#9AB0AA'),
          fill('M120 900H166V1130H120ZM834 900H880V1130H834Z', '#FFFFFF', { opacity: 0.25 }),
          drawGroundShadow(400, 1390, 170, 0.6 * (1 - Math.max(now.kick ?? 0, now.steal ?? 0))) +
            football(400, 1396, 270, now, [610, 700, 0.36]),
          fill('M200 1390C260 1350 330 1370 400 1376S560 1350 610 1392C560 1440 260 1440 200 1390Z', '#3E3426'),
          thief(1440, 300, now, 400),
          drawRain(260, '#E6F0EA', { slant: 0.75, opacity: 0.45 }),
          darkenPicture(out),
        ],
        {
          dark: [
            drawEdgeShadow('top', 160, 0.35),
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('left', 160, 0.35),
            drawEdgeShadow('right', 160, 0.35),
          ],
          light: [
            drawShine(690, 210, 470, LIGHT, 0.85 * (1 - out)),
            drawLightShaft('600 210,780 210,1060 1500,-60 1500', LIGHT, 0.5 * (1 - out), 0.04),
          ],
        },
      ),
    'dressing-room': drawDressingRoom,
    // The right boot draws back over the first 0.16 of kick and swings forward between 0.1 and
    // 0.42, overlapping the ball's start at 0.22. The net bulges from 0.65, just before the ball
    // arrives at 0.75. As soon as steal is above 0 the resting hound is left out, so only the
    // running one shows.
    goal: ({ cheer = 0, out = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#0C161C', '#1C3434', '#3E6A58'], 860),
          drawSkyline(800, 160, '#101E22', { lit: '#E8C87A', count: 14 }),
          rect(0, 740, 1000, 130, '#2E3A3C'),
          markMovablePart(
            'crowd people fan audience everyone everybody stadium supporter spectator',
            drawManyRandomly(70, 6, ({ between, pick }, i) =>
              fill(
                circle(between(0, 1000), between(745, 800) - leap(i, cheer, now.seconds), 17, 20),
                pick(['#C8A084', '#8A5E48', '#E2C4AC', '#5E4034']),
              ),
            ) +
              drawManyRandomly(70, 7, ({ between, pick }, i) =>
                rect(
                  between(-10, 980),
                  between(782, 820) - leap(i, cheer, now.seconds),
                  44,
                  66,
                  pick([RED, '#F2EEDC', '#2E4A7A', '#E8B23A', '#3E4A4E']),
                  12,
                ),
              ) +
              confetti(cheer, now.seconds),
            {
              does: {
                cheer:
                  'crazy cheer jump wild celebrat clap scream danc wav sing shout mad applaud go roar stand explod',
              },
            },
          ),
          rect(0, 850, 1000, 60, '#E8E4D2'),
          pitch(905),
          markMovablePart('floodlight light lamp', mast(225, 905, 330), { does: { out: EXTINGUISH_VERBS } }),
          markMovablePart(
            'net goal post',
            shiftAroundPoint(
              740,
              820,
              { size: 1 + 0.05 * arc(span(now.kick ?? 0, 0.65, 1)) },
              goal(150, 1190, 700, 460),
            ),
          ),
          fill('M60 1250H940L1100 1560H-100Z', '#FFFFFF', { opacity: 0 }),
          drawLine('M-20 1200H1020M70 1200L-60 1420H1060L930 1200', '#F2F6EA', 9),
          drawGroundShadow(500, 1500, 130, 0.4 * (1 - Math.max(now.kick ?? 0, now.steal ?? 0))) +
            football(500, 1500, 190, now, [770, 860, 0.5]),
          [-1, 1]
            .map(side =>
              place(
                fill('M-70 220C-84 100 -90 0 -70 -70C-50 -130 30 -136 56 -80C84 -10 80 110 70 220Z', '#1A2224') +
                  fill('M-52 -70C-34 -108 20 -110 40 -74L44 -30H-60Z', '#3A464A') +
                  drawRepeatedly(4, i => drawLine(`M-34 ${10 + i * 40}H30`, '#F2F6EA', 10)),
                {
                  x: 500 + side * 190 - (side > 0 ? 120 * arc(span(now.kick ?? 0, 0.08, 0.4)) : 0),
                  y:
                    1650 +
                    (side > 0
                      ? 110 * arc(span(now.kick ?? 0, 0, 0.16)) - 250 * arc(span(now.kick ?? 0, 0.1, 0.42))
                      : 0),
                  turn: side * 9,
                  flip: side < 0,
                },
              ),
            )
            .join(''),
          now.steal ? '' : drawCreature('hound', 760, 1380, 150, now, { names: 'dog puppy' }),
          thief(1510, 230, now, 500, true),
          darkenPicture(out),
        ],
        {
          lift: 280,
          dark: [drawEdgeShadow('top', 330, 0.5), drawEdgeShadow('foot', 260, 0.3)],
          light: [
            drawLightShaft('165 490,285 490,900 1500,-200 1500', LIGHT, 0.45 * (1 - out), 0),
            drawShine(225, 520, 300, LIGHT, 0.8 * (1 - out)),
          ],
        },
      ),
  },
};
