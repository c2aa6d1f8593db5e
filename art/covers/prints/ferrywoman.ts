/*
 * Builds the SVG text of a boat floating under a bridge arch while walkers and a tram use the road
 * above. The caller passes a time and a record of movement amounts, and an absent amount counts as
 * 0, which leaves that movement at rest. One helper frame positions the people on the bridge and
 * another the boat with its load, so things that travel together share a formula. The pieces are
 * tagged with word lists for their movements and joined in painting order.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, circle, parsePathPoints, smooth } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';
import { drawBoatPassengers, drawDog, drawFinnInBoat, drawLantern, drawRower, hullDrawing } from './ferrywoman-boat';

const [DUSK, STONE, NIGHT, RIVER, MIST, PALE, GOLD] = [
  '#F0803C',
  '#16202E',
  '#0B2A36',
  '#12505A',
  '#BFE6D8',
  '#F6FFF8',
  '#FFD25A',
];
const WATER = 850;
const ARCH = `M90 ${WATER}C90 560 270 410 500 410C730 410 910 560 910 ${WATER}Z`;

/**
 * The feet stand at y 0, so the caller places the soles. pace counts whole leg cycles: at 0.25 the
 * cosine is 0 and the legs pass each other, at 0.5 they have swapped sides. hand runs from 0 to 1
 * and stretches the arm out to (38, -120).
 */
const drawWalkingPerson = (colour: string, { hat = '', stride = 18, pace = 0, hand = 0 } = {}) => {
  const swing = pace ? Math.cos(pace * 2 * Math.PI) * stride : stride;
  return (
    path(`M-14 -52L${-swing} 0h12L2 -36L${swing - 8} 0h12L14 -52Z`, { fill: colour }) +
    path('M-17 -44C-20 -84 -14 -94 0 -94C14 -94 20 -84 17 -44Z', { fill: colour }) +
    path(circle(1, -108, 13), { fill: colour }) +
    path(hat, { fill: colour }) +
    (hand > 0.02
      ? path(`M12 -84L${12 + 26 * hand} ${-84 - 36 * hand}`, { stroke: colour, strokeWidth: 9, strokeLinecap: 'round' })
      : '')
  );
};
const UMBRELLA =
  'M-56 -116C-50 -168 60 -168 66 -116Q46 -126 26 -116Q5 -126 -16 -116Q-36 -126 -56 -116ZM2 -160h6v90h-6Z';
const HAT = 'M-22 -116H24V-110H-22ZM-12 -134H14V-112H-12Z';

const tram = group(
  {},
  path(box(-190, -150, 380, 140, 18), { fill: STONE }),
  [-164, -86, -8, 70].map(x => path(box(x, -130, 66, 62, 6), { fill: GOLD })).join(''),
  path(`${circle(-110, -8, 20)}${circle(110, -8, 20)}`, { fill: STONE }),
  path('M0 -150L-40 -206M0 -150L40 -206', { stroke: STONE, strokeWidth: 7 }),
);

const onBridge = (
  x: number,
  draw: (pace: number) => string,
  { seconds = 0, ...now }: MovementProgress,
  who: number,
) => {
  // who picks both the keys and the speed: person 1 reads stroll1 and jump1 and covers 1150 * 1.2
  // = 1380 units. Even the slowest ends at 110 + 1035 = 1145, beyond the right edge at 1000.
  const [stroll = 0, jump = 0, speed = 1] = [now[`stroll${who}`], now[`jump${who}`], [0.9, 1.2, 1][who]];
  // By 0.86 the fall has added about 606 to y 322, which is past the water line at 850, so the
  // figure can vanish behind the splash that began at 0.78.
  if (jump > 0.86) return '';
  const isWalking = stroll > 0 && stroll < 1;
  const drawing = place(draw(isWalking ? seconds * speed : 0), { x: x + stroll * 1150 * speed, y: 322 });
  // The squared term is the fall and the arc term a hop before it. The hop stops counting at 0.5,
  // where its argument jump * 2 reaches 1.
  return transformAroundPoint(drawing, [x, 322], {
    x: 60 * jump,
    y: 820 * jump ** 2 - 120 * arc(jump * 2) * (jump < 0.5 ? 1 : 0),
    turn: 200 * jump,
  });
};

export const drawFerrywomanCover = (time = 0, now: MovementProgress = {}) => {
  const { leave = 0, back = 0, sink = 0, lift = 0, tip = 0, drive = 0, off = 0, greet = 0, seconds = 0 } = now;
  const jump = Math.max(now.jump0 ?? 0, now.jump1 ?? 0, now.jump2 ?? 0);
  // One unit of time is a full circle, so the rocking, glints and lantern finish where they
  // started and the loop closes without a jerk.
  const turn = time * Math.PI * 2;
  const rock = Math.sin(turn) * 1.6;
  const glints = Array.from({ length: 12 }, (_, i) => {
    const y = WATER + 40 + i * 44;
    const wide = 330 * Math.sqrt(Math.max(0.04, 1 - (i / 12) ** 2));
    const drift = Math.sin(turn + i * 1.3 + seconds * 2.2) * 22;
    return path(box(500 - wide + drift, y, wide * 2, 15, 7), { fill: MIST, opacity: 0.75 - i * 0.05 });
  });
  // Hull, rower, guests, dog, boy and lantern all pass through here, so they must share one set of
  // local coordinates to stay together. Leaving adds two overlapping stages, 90 and 300 units to
  // the left, while the boat grows to 1.45 times its size. Going back shrinks it to a fifth.
  const boated = (drawing: string) => {
    const afloat = transformAroundPoint(
      place(drawing, { x: 524, y: WATER + 8 + Math.sin(turn) * 5, scale: 1.16, turn: rock }),
      [524, WATER + 8],
      {
        x: -90 * progressOfMovementStage(leave, 0, 0.6) - 300 * progressOfMovementStage(leave, 0.4, 1) + 40 * back,
        y:
          250 * progressOfMovementStage(leave, 0, 0.7) -
          60 * back +
          430 * sink -
          1200 * lift ** 1.6 -
          40 * tip * Math.abs(Math.sin(seconds * 4)) +
          (seconds ? 5 * Math.sin(seconds * 2.4) : 0),
        turn: 22 * sink - 12 * lift + 8 * tip * Math.sin(seconds * 4) + (seconds ? 1.2 * Math.sin(seconds * 1.9) : 0),
        wide: (1 + 0.45 * progressOfMovementStage(leave, 0, 0.7)) * (1 - 0.8 * back),
        opacity: 1 - progressOfMovementStage(back, 0.8, 1),
      },
    );
    // The clip wraps the boat after it has been transformed, so its edge stays at y 916 while the
    // hull goes down through it. Inside the transform the edge would sink and tilt too.
    return sink ? group({ clip: `M-500 -500H1500V${WATER + 66}H-500Z` }, afloat) : afloat;
  };
  // The oars work while the boat travels even if no row amount was given: leave 0.5 forces row to
  // 1, and at 0 or 1 the caller's own value counts again.
  const rows = { ...now, row: Math.max(now.row ?? 0, leave > 0 && leave < 1 ? 1 : 0, back > 0 && back < 1 ? 1 : 0) };
  const sails = { leave: 'row sail leav go out com float drift mov glid travel paddl steer cross pass' };
  // off takes the tram away for good, whereas drive brings it round again. In its first half drive
  // moves the tram 1000 to the right, then 2100 is subtracted while it is out of sight, and the
  // last 1100 carry it in from the left to an offset of 0.
  const rails = { off: 'away leav depart', drive: 'driv go pass cross mov leav rid roll com rattl run' };
  // The number must match the one given to onBridge, which reads these same keys. The splash names
  // jump0 to jump2 itself, so a further walker has to be added there as well.
  const walks = (who: number) => ({
    [`jump${who}`]: 'jump fall dive',
    [`stroll${who}`]: 'walk go cross leav run stroll mov pass hurr com',
  });
  const hand = (phase: number) => greet * (0.7 + 0.3 * Math.sin(seconds * 10 + phase));
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: DUSK }),
    place(
      [
        path(circle(770, 150, 84), { fill: '#FFD9A0' }),
        path('M0 330H1000V1000H0Z', { fill: STONE }),
        path('M0 322H1000V346H0Z', { fill: '#34485A' }),
        path(ARCH, { fill: MIST }),
        group(
          { clip: ARCH },
          path(smooth(parsePathPoints('60 760, 240 700, 420 740, 600 690, 800 730, 960 700, 960 900 0, 60 900 0')), {
            fill: '#8FCABE',
          }),
        ),
        Array.from({ length: 13 }, (_, i) => {
          // Each stone sits in the middle of one of 13 equal slices of the half circle. For i = 6
          // the angle is a right angle, giving the keystone from y 398 up to 350.
          const angle = Math.PI * (1 - (i + 0.5) / 13);
          return path(
            `M${500 + Math.cos(angle) * 422} ${WATER - Math.sin(angle) * 452}L${500 + Math.cos(angle) * 470} ${WATER - Math.sin(angle) * 500}`,
            { stroke: '#34485A', strokeWidth: 9 },
          );
        }).join(''),
        path(`M0 ${WATER}H1000V1667H0Z`, { fill: RIVER }),
        path(`M0 ${WATER}H90V1667H0ZM910 ${WATER}H1000V1667H910Z`, { fill: NIGHT }),
        path(`M90 ${WATER}C90 1140 270 1270 500 1270C730 1270 910 1140 910 ${WATER}Z`, { fill: '#2A7E80' }),
        glints.join(''),
        markMovablePart(
          'tram train bus trolley',
          transformAroundPoint(place(tram, { x: 690, y: 322 }), [690, 322], {
            x:
              1000 * off ** 1.6 +
              1000 * progressOfMovementStage(drive, 0, 0.5) ** 1.6 -
              (drive > 0.5 ? 2100 : 0) +
              1100 * progressOfMovementStage(drive, 0.5, 1),
            y: Math.max(drive, off) > 0 && Math.max(drive, off) < 1 ? 2 * Math.sin(seconds * 30) : 0,
          }),
          { does: rails },
        ),
        markMovablePart(
          'woman umbrella person walker people passenger lady',
          onBridge(110, pace => drawWalkingPerson(STONE, { hat: UMBRELLA, pace, hand: hand(0) }), now, 0),
          {
            does: walks(0),
            keeps: { greet: 'wav greet' },
          },
        ),
        markMovablePart(
          'man hat person walker people',
          onBridge(236, pace => drawWalkingPerson(STONE, { hat: HAT, stride: 24, pace, hand: hand(1) }), now, 1),
          {
            does: walks(1),
            keeps: { greet: 'wav greet' },
          },
        ),
        markMovablePart(
          'mother child kid person walker people',
          onBridge(
            350,
            pace =>
              place(drawWalkingPerson(STONE, { pace, hand: hand(2) }), { scale: 0.94 }) +
              place(drawWalkingPerson(STONE, { pace: pace * 1.4, hand: hand(3) }), { x: 46, scale: 0.64 }),
            now,
            2,
          ),
          { does: walks(2), keeps: { greet: 'wav greet' } },
        ),
        markMovablePart('guest ghost passenger people family sailor', boated(drawBoatPassengers(now)), {
          keeps: { greet: 'wav greet danc sing talk laugh mov cheer' },
        }),
        markMovablePart('dog cat pet', boated(drawDog(now)), { keeps: { bark: 'bark howl wag shak jump speak' } }),
        markMovablePart('finn boy child kid', boated(drawFinnInBoat(now)), {
          keeps: { wave: 'wav greet hello say shout', hop: 'jump hop danc laugh' },
        }),
        markMovablePart(
          'ferrywoman morwenna woman rower ferryman hood cloak reaper grim figure hero',
          boated(drawRower(rows)),
          {
            does: { back: 'away back insid', ...sails, nod: 'nod bow look turn' },
            keeps: { row: 'row paddl', hail: 'wav greet hello' },
          },
        ),
        markMovablePart('boat ferry ship gondola', boated(hullDrawing), {
          does: {
            sink: 'sink drown',
            lift: 'fly flies ris lift',
            back: 'away back insid disappear vanish fade',
            ...sails,
          },
          keeps: { tip: 'rock sway swing wobbl bounc jump danc shak spin turn' },
        }),
        markMovablePart(
          'lantern lamp light',
          boated(drawLantern(Math.sin(turn + 1) * 7 + (seconds ? 9 * Math.sin(seconds * 2.7) : 0), now)),
          {
            does: { dark: 'out off dark', bright: 'on light lit glow shin bright burn flicker' },
          },
        ),
        jump > 0.78 &&
          drawFlungPieces([300, 1180], (jump - 0.78) / 0.22, { count: 30, far: 260, up: 330, colours: [MIST, PALE] }),
      ]
        .filter(Boolean)
        .join(''),
      { y: 44 },
    ),
  );
};
