/*
 * Draws a story's places as SVG strings: a tool wall above a workbench under the empty key, a lit
 * shop corner at dusk, and a bench view that is imported whole. The two views written here take
 * amounts such as dance, lid or open, which default to 0 and so give the scene at rest. The same
 * names are keys in the does maps passed to markMovablePart, beside their word stems, so renaming
 * an amount means changing both. Array entries run from back to front, and later shapes cover
 * earlier ones.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { gradientFillBetween, place, stop } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawGround, drawRain, drawSky } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { shiftAroundPoint, swingDoor } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';
import { drawWindow } from './kit/rooms';
import { drawHouse } from './kit/town';
import { drawTeddy } from './kit/toys';
import { drawBench } from './plum-third-bench';

/**
 * Changing PLUM recolours the music box and the numbered tags, but not the magnifier handle or the
 * corner's rocking horse, which spell out the same hex value themselves.
 */
const [INK, WOOD, CREAM, PLUM] = ['#1E3A3A', '#B8743E', '#FFF4DA', '#8A4A7A'];

export const plumThirdPlaces: StoryPlaces = {
  manner: {
    screen: 'brush',
    rough: 0.3,
    shadow: '#1E2E3E',
    inks: [INK, '#5A7A6A', '#E0A05A', '#FFE0A8', '#FFFBEE'],
    pull: 0.16,
    stray: 1.4,
  },
  views: {
    '': ({ lid = 0, dance = 0, wave = 0, ...now } = {}) => {
      // The time is read from now and not destructured with the other amounts, because now is
      // passed on whole to drawTeddy and would otherwise arrive there without its seconds.
      const seconds = now.seconds ?? 0;
      // Draws a tool twice in one spot: a cream silhouette that stays put, then the coloured tool,
      // which alone is moved by dance. When the tool jumps, its outline is left behind on the
      // wall.
      const kept = (drawing: string, x: number, y: number, turn = 0) => {
        // Recolours only quoted six-digit hex values, so a colour written as a name, as none or in
        // three digits would keep its own look inside the silhouette. $1 puts back whichever
        // attribute matched.
        const shape = drawing.replaceAll(/(fill|stroke)="#[0-9A-F]{6}"/gi, `$1="${CREAM}"`);
        // The 22-wide stroke shows 11 units beyond the shape's edge as a cream rim. At dance 1 the
        // tool turns up to 16 either way and rises up to 26; Math.abs keeps it from dipping below
        // its rest position. Adding x and y to the angles puts the tools out of step.
        return place(
          `<g stroke="${CREAM}" stroke-width="22" stroke-linejoin="round">${shape}</g>${shiftAroundPoint(0, 0, { turn: 16 * dance * Math.sin(seconds * 7 + x), y: -26 * dance * Math.abs(Math.sin(seconds * 5 + y)) }, drawing)}`,
          {
            x,
            y,
            turn,
          },
        );
      };
      // One path serves for both layers of the hand: cream at scale 1.08, then green at .98 on
      // top. At x = -120 the edges fall at 340.4 and 352.4, which leaves a cream line about 12
      // wide.
      const hand =
        'M-70 150C-84 90 -104 40 -120 -10C-128 -40 -96 -50 -82 -26L-58 20V-120C-58 -152 -20 -152 -18 -120V-20V-156C-16 -188 22 -188 22 -156V-20L28 -140C32 -170 66 -166 64 -136L56 0L74 -90C82 -118 112 -108 108 -80C100 10 90 90 76 150Z';
      // The hand is drawn inside the tool part, while its wave words sit on the empty part that
      // follows. The blue circle near the teddy depends on whether now has a key starting with
      // teddy, not on its value, so a teddy amount of 0 also removes it. The box flap stretches
      // from y 790, the top of the box, so that the two stay joined while lid grows.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#4E9080'),
          drawRepeatedly(7, i => rect(i * 160 - 8, 0, 8, 960, '#45836F')),
          drawLine('M-20 70C120 20 210 40 210 120', INK, 16) +
            drawPlacedThing('bell', 210, 290, 180, { colour: '#E8B04A' }),
          markMovablePart(
            'tool hammer screwdriver knife saw magnifier',
            [
              kept(
                fill('M-24 -60H24V190H-24Z', WOOD) + fill('M-100 -120H60C100 -120 110 -90 110 -60H-100Z', '#5E7A84'),
                420,
                240,
                -8,
              ),
              kept(rect(-12, -150, 24, 150, '#8A9AA0') + rect(-30, 0, 60, 140, '#D8583E', 22), 610, 230, 6),
              kept(
                fill('M-60 -40L140 -120V-60L-20 30Z', '#A8B8BC') +
                  fill('M-60 -50L-20 40L-90 70C-130 80 -140 10 -110 -20Z', WOOD),
                830,
                250,
                12,
              ),
              kept(
                fill('M-14 -150L14 -150L20 40H-20Z', '#A8B8BC') + fill('M-20 40H20L26 150H-26Z', '#E8B04A'),
                140,
                560,
                4,
              ),
              shiftAroundPoint(
                470,
                750,
                { turn: 20 * wave * Math.sin(seconds * 6) },
                fill(hand, CREAM, { transform: 'translate(470 600) scale(1.08)' }) +
                  fill(hand, '#45836F', { transform: 'translate(470 602) scale(.98)' }),
              ),
              kept(
                fill(`${circle(0, -70, 74)}`, '#8A9AA0') +
                  fill(circle(0, -70, 46), '#4E9080') +
                  rect(-18, 0, 36, 150, '#8A4A7A', 12),
                800,
                580,
                -10,
              ),
            ].join(''),
            { does: { dance: 'danc mov fly flies shak jump wak float rattl swing' } },
          ),
          markMovablePart('hand outline shape', '', { does: { wave: 'wav mov wiggl greet' } }),
          rect(0, 880, 1000, 60, '#D8925A') + rect(0, 940, 1000, 840, '#8A5A38') + rect(0, 940, 1000, 18, '#6E4428'),
          drawTeddy(160, 890, 230, now),
          Object.keys(now).some(so => so.startsWith('teddy')) ? '' : fill(circle(139, 712, 13), '#4AA0D8'),
          markMovablePart(
            'box musicbox music',
            rect(640, 790, 190, 96, PLUM, 8) +
              shiftAroundPoint(735, 790, { tall: 1 + 0.5 * lid }, fill('M640 790L680 690H870L830 790Z', '#A8649A')) +
              fill(circle(735, 838, 24), '#E8B04A') +
              drawRepeatedly(lid > 0.2 ? 5 : 0, i => {
                // Each note loops from 0 to 1 in about 3.3 seconds, and the five are a fifth of a
                // loop apart. For i = 3 at 2 seconds, 0.6 + 0.6 wraps to 0.2, which puts the note
                // at y 656 with opacity 0.8.
                const far = (i / 5 + seconds * 0.3) % 1;
                const [x, y] = [740 + 90 * Math.sin(far * 5 + i), 740 - far * 420];
                // Head and stem fade by the same amount and reach nothing at the top, which hides
                // the jump back to the box when far wraps to 0.
                return (
                  fill(circle(x, y, 17, 13), CREAM, { opacity: 1 - far }) +
                  drawLine(`M${x + 15} ${y}V${y - 54}q20 8 20 28`, CREAM, 7, { opacity: 1 - far })
                );
              }),
            { does: { lid: 'open play sing mus start sound tinkl' } },
          ),
          drawManyRandomly(22, 6, ({ between, pick }, i) => {
            // Spreads the 22 small parts from x 300 to 930 in two rows: even ones land at y 980 to
            // 1010, odd ones 90 higher.
            const [x, y] = [300 + i * 30, between(980, 1010) - (i % 2) * 90];
            return i % 3
              ? fill(circle(x, y, between(9, 17)), pick(['#E8B04A', '#C8D2D0', '#E8B04A']))
              : rect(x - 15, y - 5, 30, 10, '#C8D2D0', 3);
          }),
          drawPlacedThing('cup', 910, 888, 110, { colour: CREAM }) + drawLine('M880 812L900 840L888 868', '#E8B04A', 6),
          rect(60, 1080, 400, 260, '#7A4C2E', 8) +
            rect(540, 1080, 400, 260, '#7A4C2E', 8) +
            [260, 740].map(x => fill(circle(x, 1210, 22), '#E8B04A')).join(''),
          rect(0, 1440, 1000, 340, '#C89A6A') + rect(0, 1440, 1000, 14, '#6E4428'),
          drawGroundShadow(500, 1660, 440, 0.3),
          drawPlacedThing('rockinghorse', 240, 1660, 360, { colour: '#E8B04A' }) +
            drawPlacedThing('umbrella', 560, 1656, 400, { colour: '#D8583E', turn: 14 }) +
            drawPlacedThing('alarmclock', 820, 1660, 230, { colour: '#4AA0D8' }),
          [
            [300, 1450],
            [590, 1500],
            [880, 1560],
          ]
            .map(([x, y], i) =>
              place(
                rect(-44, -34, 88, 68, CREAM, 8) +
                  writing(`${i + 1}`, 4, 0, 40, PLUM, 7) +
                  fill(circle(-32, 0, 6), PLUM),
                { x: x!, y: y!, turn: 12 - i * 10 },
              ),
            )
            .join(''),
        ],
        {
          dark: [drawEdgeShadow('foot', 200, 0.25), drawEdgeShadow('right', 120, 0.2)],
          light: [drawLightShaft('0 0,180 0,900 1000,420 1000', '#FFF2C8', 0.3, 0.05)],
        },
      );
    },
    // The amount out works in two ways that have to agree: it goes to darkenPicture and it scales
    // both lights by 1 - out, so at 0.5 the shop glow drops from 0.55 to 0.275.
    corner: ({ out = 0, open = 0, ...now } = {}) => {
      // Paints the window and the door opening in one glow colour. The bars at 380 and 520 split
      // the 420-wide window into three panes of 140.
      const front = (glow: string) =>
        rect(240, 250, 420, 380, glow) +
        rect(700, 270, 130, 400, glow) +
        [380, 520].map(x => rect(x - 5, 250, 10, 380, '#1E3A44')).join('') +
        rect(240, 350, 420, 9, '#1E3A44');
      // The pale band over the window comes after the front and hides its bars above y 350. The
      // bright doorway is added only once open passes 0, and before the door, so that it shows
      // behind the moving leaf. The toys stand at 604, just inside the sill that starts at 600.
      // darkenPicture comes last so that it also dims the rain and the cat.
      return createPlaceDrawing(
        [
          drawSky(['#1A1E4A', '#4A3A78', '#B8628A'], 800),
          drawHouse(-90, 800, 270, 620, '#26305A', {
            rows: [2, 4],
            top: 'gable',
            roof: '#161C3E',
            glass: '#1A2248',
            part: 0.1,
            door: null,
            trim: '#3A4674',
          }),
          drawHouse(880, 800, 280, 520, '#2A2C58', {
            rows: [2, 3],
            top: 'gable',
            roof: '#161C3E',
            glass: '#1A2248',
            part: 0.2,
            door: null,
            trim: '#3A4674',
          }),
          rect(180, -20, 700, 820, '#23606A'),
          [270, 480, 690].map(x => drawWindow(x, -60, 110, 130, '#14303E', { frame: '#3E8088' })).join(''),
          front('#FFC65A'),
          rect(240, 250, 420, 100, '#FFE29A'),
          rect(240, 600, 420, 34, '#7A4426'),
          drawTeddy(310, 604, 170, now) +
            drawPlacedThing('alarmclock', 450, 604, 130, { colour: '#D8483E' }) +
            drawPlacedThing('rockinghorse', 580, 604, 160, { colour: '#8A4A7A' }),
          markMovablePart(
            'door',
            (open > 0 ? rect(700, 270, 130, 530, '#FFE29A') : '') +
              swingDoor(
                700,
                540,
                open,
                rect(700, 270, 130, 530, '#1E3A44') +
                  rect(716, 290, 98, 250, '#FFE29A') +
                  fill(circle(806, 600, 8), '#FFD07A'),
              ),
            { does: { open: 'open creak swing' } },
          ),
          drawRepeatedly(10, i => fill(`M${200 + i * 66} 170h66l6 76q-36 46 -72 0Z`, i % 2 ? CREAM : '#E0523E')),
          rect(190, 150, 680, 26, '#1E3A44'),
          rect(0, 800, 1000, 30, '#5A4A78') + drawGround(830, ['#3A2E62', '#141436']),
          fillArea(
            '200 830,870 830,1010 1700,60 1700',
            gradientFillBetween([stop(0, '#FFC05A', 0.85), stop(1, '#F2786A', 0)], 0, 830, 0, 1640),
          ),
          drawManyRandomly(60, 7, ({ between }) =>
            rect(between(-80, 960), between(850, 1640), between(60, 260), between(5, 13), '#2A2454', 6, {
              opacity: 0.8,
            }),
          ),
          markMovablePart(
            'streetlamp lamp light lantern shop window',
            drawStandingThing('streetlamp', 100, 1010, 830, { colour: '#12142E' }),
            { does: { out: EXTINGUISH_VERBS } },
          ),
          fill('M560 1030H700L760 1420H520Z', '#1E1A40', { opacity: 0.5, blur: 12 }),
          drawCreature('tomcat', 630, 1040, 210, now, { names: 'cat kitten hero', colour: '#16142E' }),
          drawRain(170, '#D8D2F8'),
          darkenPicture(out),
        ],
        {
          dark: [drawEdgeShadow('foot', 420, 0.4)],
          light: [
            drawShine(450, 440, 470, '#FFC85A', 0.55 * (1 - out)),
            drawShine(100, 260, 190, '#FFE9B8', 0.8 * (1 - out)),
          ],
        },
      );
    },
    bench: drawBench,
  },
};
