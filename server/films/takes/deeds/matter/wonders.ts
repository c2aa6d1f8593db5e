/*
 * Draws the shots for strange turns of events, such as a beam lifting somebody up, a hand rising
 * from a lake or a tree bursting into leaf. A `when` test reads the players and the words of a
 * scene, and its partner `play` function turns the same scene into drawing strings, a view and
 * sometimes a glow. The play functions take players without checking for them, because their test
 * has already found them, so the two must change together. Positions are worked out afresh from
 * the scene's time, with nothing kept between frames. The table at the end files these pairs under
 * the verbs they can serve.
 */
import { shade } from '../../../../../art/lib/colour';
import { handWith } from '../../hands';
import { handOf, inHand } from '../../insert';
import { disc, fill, line, many, mix, place, rect, shine, times, under } from '../../kit';
import { type Player, playerOf, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import type { Deeds } from '..';
import { isBeast } from '../animals/bodies';
import { says } from './handling';
import { thereIn } from './still';

/** What happens to somebody or something out of the air, the water or the ground. */

const NOTHING = { told: '', noun: '', part: { told: '', noun: '', name: '', wide: 0.2, high: 0.2 } };
/**
 * The order of the spreads matters: the blanks come first, what was found overrides them, and the
 * noun, text and name are set last. The result is undefined when nothing is found for the noun.
 */
const named = (noun: string, qualities: readonly string[] = []): Player | undefined => {
  const found = thingFor(noun, qualities);
  return found && playerOf({ ...NOTHING, ...found, noun, told: `a ${noun}`, name: found.thing.name });
};
/**
 * The Set drops a player who stands in both lists. Those from `thereIn` come first, so a `find` on
 * the result prefers them to the others.
 */
const allIn = (scene: Scene) => [...new Set([...thereIn(scene), ...scene.others])];

/**
 * Anchored at both ends, so the whole name has to match: `plane` passes, but a longer name
 * containing it does not.
 */
const SKYSHIPS = /^(?:ufo|helicopter|hotairballoon|airship|blimp|plane|flat-(?:helicopter|parachute|airplane)|drone)$/;

/** A beam, and whoever stands in it goes up, turning. */
function abducted(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  const all = allIn(scene);
  // `isAbducted` has made sure of a ufo and of a person or beast besides it, so both lookups
  // succeed.
  const ship = all.find(one => one.name === 'ufo')!;
  const prey = all.find(one => one !== ship && (one.isPerson || isBeast(one)))!;
  // The three phases follow each other: the ship arrives by 0.26, the beam is full by 0.36, and
  // the rise begins at 0.4. That gap lets the light stand for a moment before anybody leaves the
  // ground.
  const [come, beam, up] = [from(0, 0.26), from(0.26, 0.36), from(0.4, 0.96)];
  // Brings the ship to a width of 560 whatever its own size; one that is 280 wide is drawn at
  // scale 2.
  const scale = 560 / ship.wide;
  const [x, y] = [mix(900, 0, come), -560 + 14 * Math.sin(now * 2)];
  // Fits the prey into 250 by 330 without ever enlarging it. At 500 tall and 200 wide the limits
  // are 0.5 and 1.65, so it is drawn at 0.5.
  const size = Math.min(1, 250 / prey.tall, 330 / prey.wide);
  // The prey shrinks on its way up to 0.45 of its starting size, and is left out once `up` reaches
  // 0.98.
  const left = 1 - 0.55 * up;
  return {
    drawing:
      under(0, 6, 190 * (1 - up)) +
      (up < 0.98
        ? prey.draw({
            y: mix(0, y + 60, up),
            scale: size * left,
            turn: up > 0 ? 26 * Math.sin(now * 2.4) * Math.min(1, up * 3) : 0,
            isAloft: true,
            pose: {
              face: 'fear',
              arms: [
                [70, 130],
                [-70, -130],
              ],
            },
            as: { gait: up > 0 ? 'run' : 'stand', phase: (now * 1.6) % 1 },
          })
        : '') +
      ship.draw({ x, y: y + ship.tall * scale * 0.5, scale, isAloft: true, turn: 9 * (1 - come) }),
    glow:
      fill(`M${x - 90} ${y + 60}H${x + 90}L250 20H-250Z`, '#9AFFC8', { opacity: 0.4 * beam }) +
      times(5, i => {
        // Five rings of light run the same cycle a fifth apart. A ring climbs from the ground to
        // the ship while narrowing from 240 to 90, which keeps it inside the tapering beam.
        const own = (now * 0.8 + i / 5) % 1;
        return disc(0, mix(0, y + 80, own), mix(240, 90, own), '#DFFFEF', mix(30, 12, own), { opacity: 0.25 * beam });
      }) +
      shine(x, y + 40, 380, '#9AFFC8', 0.5 + 0.3 * beam),
    view: { x: 0, y: -350, zoom: mix(1, 1.06, time), isExact: true },
    isAlone: true,
  };
}

/** By both hands, and the land is far below. */
function hanging(scene: Scene): Shown {
  const { time, seconds, by } = scene;
  const now = time * seconds;
  const one = by.find(each => each.isPerson)!;
  // A beast higher than 0.6 can carry somebody as well. `isHanging` still asks for a sky ship
  // other than a ufo before this is played.
  const ship = allIn(scene).find(each => SKYSHIPS.test(each.name) || (isBeast(each) && each.high > 0.6))!;
  // The smaller ratio wins, so the ship keeps its proportions and stays within 720 by 400.
  const scale = Math.min(720 / ship.wide, 400 / ship.tall);
  const [wide, tall] = [ship.wide * scale, ship.tall * scale];
  // One swing of up to 7 degrees drives everything: the ship tilts by 0.3 of it, the hanging
  // figure turns the opposite way, and the legs trail by twice as much.
  const a = 7 * Math.sin(now * 1.9);
  const y = -430 + 16 * Math.sin(now * 1.3);
  // Evens out people of different heights: from 0.6 upwards, `size * one.high` comes to 0.66, so
  // the figure hangs 330 * 0.66, about 218, below the grip. The floor of 0.6 keeps very small
  // people from being blown up further.
  const size = 0.66 / Math.max(0.6, one.high);
  // The figure is drawn with its hands close to its own origin, and that origin is then placed
  // here. The turn therefore swings the body from the grip and not from the feet.
  const hold = [0, y - 4] as const;
  return {
    drawing:
      many(9, 4, ({ between }) => {
        // Clouds run to the left and wrap round after 2600. One that starts at 0 is at 540 after
        // one second; after 3.5 seconds 2660 wraps to 60 and it is back on the right at 1240.
        const x = 1300 - ((between(0, 2600) + now * 760) % 2600);
        return disc(x, between(-900, 120), between(90, 190), '#FFFFFF', between(20, 44), { opacity: 0.22 });
      }) +
      ship.draw({
        y,
        scale,
        isAloft: true,
        turn: a * 0.3,
      }) +
      place(
        one.draw({
          y: 330 * size * one.high,
          scale: size,
          isAloft: true,
          hands: [
            [14, 8],
            [-14, 8],
          ],
          pose: {
            isAloft: true,
            face: 'fear',
            legs: [
              [20 + a * 2, -20],
              [-14 + a * 2, -30],
            ],
            wind: 0.9,
            wave: now,
            nod: -8,
          },
        }),
        { x: hold[0], y: hold[1], turn: -a },
      ),
    view: { x: wide * 0.02, y: -330 - Math.min(90, tall * 0.1), zoom: mix(0.98, 1.06, time), isExact: true },
    passed: now * 900,
    isAlone: true,
  };
}

/** Into the top of whatever they stand on, and it flies. */
function flagged(scene: Scene): Shown {
  const { time, seconds, from, by } = scene;
  const now = time * seconds;
  const one = by[0]!;
  const down = from(0.16, 0.4);
  // Text that is absent turns into the word "undefined" here, which matches none of the words, so
  // the hill is then drawn as bare earth.
  const isSnow = /\b(?:snow\w*|mountain\w*|summit|peak|ice|top)\b/.test(`${scene.beat.told} ${scene.setting}`);
  // The staff comes down from 250 above its final place. Both hands are set relative to `y`, so
  // they stay on it all the way.
  const [x, y] = [120, mix(-250, 0, down)];
  const cloth = times(7, i => {
    // The wave grows with the distance from the staff: nothing at k = 0, where the cloth is tied,
    // and up to 12 at the free edge. A strip ends on `own(i + 1)`, the very value its neighbour
    // begins with, so the cloth has no steps; the extra unit of width covers the seam.
    const own = (k: number) => 12 * Math.sin(now * 5 - k * 0.8) * (k / 7);
    return fill(
      `M${i * 36} ${own(i)}L${(i + 1) * 36 + 1} ${own(i + 1)}V${146 + own(i + 1)}L${i * 36} ${146 + own(i)}Z`,
      i % 2 ? '#D8403A' : '#C8342E',
    );
  });
  // The hill is drawn first, then the flag, then the person, so that the hands lie over the staff.
  // The puffs at its foot appear only once the staff has landed, and only before 0.6 of the shot;
  // at other times they give empty strings.
  return {
    drawing:
      fill('M-1500 700L-620 190L-260 40Q-60 -26 180 6L520 150L1500 700Z', isSnow ? '#EAF2FB' : '#8A7A5E') +
      fill('M180 6L520 150L1500 700H420L260 220Z', isSnow ? '#C4D6EA' : '#6E6048') +
      place(line('M0 0V-560', '#6A4A34', 13) + place(cloth, { x: 4, y: -552 }) + disc(0, -564, 11, '#E8C05A'), {
        x,
        y,
      }) +
      one.draw({
        x: -60,
        y: 6,
        hands: [
          [x - 4, y - 270],
          [x - 4, y - 210],
        ],
        pose: {
          face: down < 1 ? 'squeeze' : 'laugh',
          lean: 10 * (1 - down),
          wind: 0.6,
          wave: now,
          nod: down < 1 ? 6 : -8,
        },
      }) +
      many(12, 6, ({ between }) =>
        down >= 1 && time < 0.6
          ? disc(x + between(-70, 70), 4 - 60 * between(0, 1) * from(0.4, 0.5), between(4, 12), '#FFFFFF', undefined, {
              opacity: 1 - from(0.4, 0.6),
            })
          : '',
      ),
    view: { x: 40, y: -260, zoom: mix(1.06, 0.94, from(0.4, 1)), isExact: true },
    hasGround: true,
    isAlone: true,
  };
}

/** Larger than the boat, and it doesn't come up. */
function beneath(scene: Scene): Shown {
  const { time, seconds } = scene;
  const now = time * seconds;
  const isIce = says(scene, /\b(?:ice|frozen)\b/) || /\b(?:ice|frozen)\b/.test(scene.setting);
  // Nobody has to be up there: without a person or a boat, the water is shown with the shape
  // alone.
  const someone = allIn(scene).find(one => one.isPerson || /boat|ship|canoe/.test(one.name));
  // It crosses from left to right while its nose points right in the path below. Turning the
  // direction round would make it swim backwards unless the path is flipped too.
  const x = mix(-1150, 1050, time);
  // The tail moves by the full wag, the end of the body by half and the fins by 0.4, while the
  // head stays still, so the movement dies away towards the front.
  const wag = 34 * Math.sin(now * 2.6);
  const shape =
    fill(
      `M520 0C420 -88 180 -120 -60 -96C-250 -76 -380 -30 -470 ${wag * 0.5}L-640 ${-96 + wag}Q-590 ${wag} -640 ${96 + wag}L-470 ${wag * 0.5 + 12}C-380 44 -240 92 -40 100C200 116 430 84 520 0Z`,
      '#04101E',
      { opacity: 0.62 },
    ) +
    fill(`M120 -96L-40 ${-210 - wag * 0.4}L-90 -92ZM120 98L-40 ${210 - wag * 0.4}L-90 98Z`, '#04101E', {
      opacity: 0.5,
    });
  const cracks = isIce
    ? many(15, 5, ({ between }) => {
        // The start is a fixed point and the three strokes after it are relative, so a crack stays
        // in one piece wherever it begins.
        const [cx, cy] = [between(-900, 900), between(-440, 440)];
        return line(
          `M${cx} ${cy}l${between(-120, 120)} ${between(-70, 70)}l${between(-90, 90)} ${between(-60, 60)}l${between(-120, 120)} ${between(-40, 70)}`,
          '#FFFFFF',
          between(2, 6),
          { opacity: 0.6 },
        );
      })
    : times(13, i =>
        line(
          `M-1100 ${-470 + i * 78}${times(12, k => `q48 ${(k % 2 ? 16 : -16) * Math.sin(now * 1.3 + i)} 190 0`)}`,
          '#FFFFFF',
          5,
          { opacity: 0.2 },
        ),
      );
  const breath = isIce
    ? many(30, 7, ({ between }) =>
        disc(between(-950, 950), between(-460, 460), between(5, 22), '#FFFFFF', undefined, { opacity: 0.3 }),
      )
    : '';
  // The order makes the depth: water, then the shape, then a thin sheet at 0.26 over both, and
  // only then cracks, bubbles and whoever is on top. With the sheet drawn earlier, the shape would
  // seem to lie on the surface.
  return {
    drawing: place(
      rect(-1600, -1000, 3200, 2000, isIce ? '#9CC8E0' : '#1E5A7E') +
        place(shape, { x, y: 60 * Math.sin(now * 0.7), turn: 5 * Math.sin(now * 0.9), scale: 1.15 }) +
        rect(-1600, -1000, 3200, 2000, isIce ? '#D4ECF8' : '#2E7AA0', 0, { opacity: 0.26 }) +
        cracks +
        breath +
        (someone
          ? someone.draw({
              x: 60,
              y: someone.isPerson ? 120 : 60,
              scale: Math.min(0.42, 190 / someone.tall),
              pose: { face: 'fear', nod: 10 },
            })
          : ''),
      { y: -360 },
    ),
    view: { x: 0, y: -360, zoom: mix(1, 1.08, time), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}

/** Lanes above lanes, between the towers. */
function skylanes(scene: Scene): Shown {
  const { time, seconds } = scene;
  const now = time * seconds;
  // `areAloft` asks for more than one, so the remainder by `cars.length` below never divides by
  // zero.
  const cars = thereIn(scene);
  // The colours are picked with `(i * 5) % 6`, which gives 0, 5, 4, 3, 2, 1, so six vehicles in a
  // row have six different colours.
  const tones = ['#E8503E', '#4AA0E0', '#F0C04A', '#7AD0A0', '#B88AE8', '#E8ECF4'];
  const lanes = many(13, 5, ({ between }, i) => {
    const lane = i % 4;
    const back = lane % 2 === 1;
    // A lane further down is larger and also faster, so it seems nearer. The remainder by 4 keeps
    // the index within these four sizes.
    const size = [0.42, 0.58, 0.8, 1.15][lane]!;
    const one = cars[i % cars.length]!;
    // Runs from -1400 up to 1400 and starts again at the left, at 260 a second in the top lane and
    // 770 in the lowest. The returning lanes use the negated value and so travel to the left.
    const x = ((between(0, 2800) + i * 430 + now * (260 + lane * 170)) % 2800) - 1400;
    const y = -760 + lane * 190 + 14 * Math.sin(now * 2 + i);
    const scale = (250 * size) / one.wide;
    return place(
      one.draw({ scale, isAloft: true, as: { colour: tones[(i * 5) % 6] }, flip: back }) +
        disc(0, 8, 95 * size, '#8AF0FF', 10 * size, { opacity: 0.75 }) +
        line(`M${(back ? 130 : -130) * size} ${-30 * size}h${(back ? 190 : -190) * size}`, '#FF6A5A', 7 * size, {
          opacity: 0.5,
        }),
      { x: back ? -x : x, y },
    );
  });
  return { drawing: lanes, view: { x: 0, y: -390, zoom: mix(1, 1.06, time), isExact: true }, isAlone: true };
}

/** Branch after branch, and there are blossoms, too. */
function leafing(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  // May stay undefined; the tree then comes into leaf with nobody beside it.
  const one = scene.by.find(each => each.isPerson) ?? scene.others.find(each => each.isPerson);
  const part = from(0.18, 0.9);
  const [bare, green] = [
    propOf({ name: 'baretree' }, 760),
    says(scene, /\b(?:blossom|bloom|flower)/) ? '#F4A8C0' : '#6EBE4A',
  ];
  const leaves = many(150, 9, ({ between }, i) => {
    // The root spreads the leaves evenly over the crown. With the plain number as the radius they
    // would crowd together in the middle.
    const [a, r] = [between(0, 6.283), Math.sqrt(between(0, 1))];
    // The crown fills from the inside out. A leaf at the centre starts at once and is full at a
    // `part` of about 0.53; one at the rim starts at about 0.47 and is full at 1.
    const own = Math.min(1, Math.max(0, part * 1.9 - r * 0.9));
    // Two leaves in three take the main colour; the rest alternate between a lighter and a darker
    // green, also among blossoms.
    return own <= 0
      ? ''
      : disc(
          Math.cos(a) * r * 330,
          -540 + Math.sin(a) * r * 235 + 3 * Math.sin(now * 2 + i),
          between(22, 44) * own,
          i % 3 ? green : i % 2 ? '#8AD05E' : '#4E9E3E',
        );
  });
  // The glow swells and dies within the growth: its radius peaks at a `part` of about 0.42 and is
  // zero from about 0.83 on.
  return {
    drawing:
      under(0, 6, 170) +
      bare +
      leaves +
      (one
        ? one.draw({
            x: -250,
            y: 20,
            hands: [[-40, -250], undefined],
            pose: { face: part > 0.4 ? 'laugh' : 'calm', nod: -8 * part, gaze: 0.8 },
          })
        : ''),
    glow: shine(-20, -260, 300 * Math.sin(Math.PI * Math.min(1, part * 1.2)), '#B8FF9A', 0.8),
    view: { x: -50, y: -385, zoom: mix(1.02, 1.08, time), isExact: true },
    isAlone: true,
  };
}

/** Out of the water or the earth, with what it holds. */
function reaching(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  // The first thing lower than 1.6 that isn't a person is held up. Failing that, a sword that is
  // only spoken of is looked up, and if that finds nothing the hand comes up empty.
  const held =
    allIn(scene).find(one => !one.isPerson && one.high < 1.6) ??
    (says(scene, /\bsword\b/) ? named('sword') : undefined);
  // Water wins over earth: a hand that is told to come out of a lake gets ripples even if the
  // setting mentions sand.
  const isEarth =
    /\b(?:grave\w*|earth|ground|soil|mud|sand)\b/.test(`${scene.beat.told} ${scene.setting}`) &&
    !says(scene, /\b(?:lake|water|sea|river|pond)\b/);
  const part = from(0.12, 0.7);
  const y = mix(560, 0, part);
  const wet = isEarth ? '#4A342A' : '#3E86AC';
  const hand = scene.by.find(one => one.isPerson);
  // With no person among those who act, the arm gets these stock colours for skin and sleeve.
  const arm = hand ? handOf(hand) : { skin: '#E8C4A8', coat: '#DCE8F0' };
  const grip = held
    ? inHand({ look: hand?.look }, held.thing!, { grip: 'fist', size: 0.9, tilt: -90 })
    : handWith(arm, 'flat');
  // The clip ends at y = 10, from -2000 with a height of 2010, so whatever of the arm is still
  // below the surface stays hidden. Without it the arm would be seen sliding up in front of the
  // water or soil.
  return {
    drawing:
      `<clipPath id="risen"><rect x="-1600" y="-2000" width="3200" height="2010"/></clipPath><g clip-path="url(#risen)">${place(place(place(grip, { turn: 90 }), { scale: 0.62 }), { x: -20, y: -250 + y, turn: 2.5 * Math.sin(now * 1.5) })}</g>` +
      (isEarth
        ? fill('M-190 14Q-120 -44 -40 -26Q40 -56 110 -22Q170 -16 200 14Z', wet)
        : times(4, i => {
            // Four ripples a quarter of a cycle apart. They fade to nothing as they reach full
            // width, so the jump back to the small ring isn't seen.
            const own = (now * 0.42 + i / 4) % 1;
            return `<ellipse cx="0" cy="6" rx="${(60 + 330 * own).toFixed(0)}" ry="${(12 + 48 * own).toFixed(0)}" fill="none" stroke="#EAF8FF" stroke-width="6" opacity="${(0.8 * (1 - own)).toFixed(2)}"/>`;
          })) +
      many(26, 8, ({ between }) => {
        // A drop's height is a throw minus a pull that grows with the square. With a factor of 1
        // it tops out at 65 above the surface halfway and is back at 0 in the end; weaker throws
        // fall below it sooner. After the hand is up, the spray goes on faintly.
        const own = (now * 0.9 + between(0, 1)) % 1;
        return disc(
          between(-110, 110),
          -260 * own * between(0.4, 1) + 260 * own * own,
          between(4, 11),
          isEarth ? wet : '#DFF4FF',
          undefined,
          {
            opacity: part < 1 ? 0.9 * (1 - own) : 0.2 * (1 - own),
          },
        );
      }),
    glow: held ? shine(-20, -520 + y, 420 * part, '#DFF0FF', 0.55) : '',
    view: { x: 0, y: -310, zoom: mix(1.06, 1.22, time), isExact: true },
    isAlone: true,
  };
}

/**
 * Allows one word between the article and the vessel, as in "in a red bucket". The vessel is the
 * captured group, which `tubOf` hands back.
 */
const TUBS =
  /\bin (?:an?|the|his|her|its) (?:[\w-]+ )?(bathtub|bath|tub|teacup|cup|box|basket|bucket|suitcase|pram|boot|hat|pot|teapot|wheelbarrow|bowl|barrel|shoe|crate|sink)\b/;
/**
 * Puts "in a" before the setting, so that a setting that is merely "bathtub" matches too. The
 * player's own text comes first and wins over the beat and the setting.
 */
const tubOf = ({ by, players, beat, setting }: Scene) =>
  TUBS.exec(`${(by[0] ?? players[0])?.told} ${beat.told ?? ''} in a ${setting}`)?.[1];
/** Only its head and its paws look out. */
function tucked(scene: Scene): Shown {
  const { time, seconds } = scene;
  const now = time * seconds;
  const word = tubOf(scene)!;
  // Both "bath" and "tub" are looked up as a bathtub; other words are used as they are.
  const tub = named(/^(?:bath|tub)$/.test(word) ? 'bathtub' : word)!;
  // No more than three are drawn, since they share the width of a single vessel.
  const all = thereIn(scene)
    .filter(one => one.isPerson || isBeast(one))
    .slice(0, 3);
  const wide = 620;
  const scale = Math.min(wide / tub.wide, 420 / tub.tall);
  const [w, h] = [tub.wide * scale, tub.tall * scale];
  const isBath = /bath|tub|sink/.test(word);
  const heads = all
    .map((one, i) => {
      // Somebody alone may take 0.86 of the width, several only half each, and nobody is taller
      // than 1.5 times the vessel. In one of 620 by 400, an animal 300 wide and 400 tall gets the
      // smaller of 1.78 and 1.5.
      const size = Math.min((w * (all.length > 1 ? 0.5 : 0.86)) / one.wide, (h * 1.5) / one.tall);
      return one.draw({
        x: (i - (all.length - 1) / 2) * w * 0.3,
        y: -h * 0.78 + one.tall * size * 0.42 + 7 * Math.sin(now * 2.2 + i),
        scale: size,
        isAloft: true,
        turn: 2 * Math.sin(now * 1.4 + i * 2),
        pose: { face: 'glad' },
        as: { gait: 'stand' },
      });
    })
    .join('');
  // The vessel is drawn after the animals and hides their lower parts, which is what makes them
  // sit in it. The bubbles come last, in front of everything.
  return {
    drawing:
      under(0, 4, w * 0.46) +
      heads +
      tub.draw({ scale, isAloft: true }) +
      (isBath
        ? many(16, 7, ({ between }, i) => {
            const own = (now * 0.2 + between(0, 1)) % 1;
            return disc(between(-0.5, 0.5) * w, -h * 0.9 - 330 * own, between(8, 24), '#FFFFFF', undefined, {
              opacity: (i % 2 ? 0.6 : 0.4) * (1 - own),
            });
          })
        : ''),
    view: { x: 0, y: -h * 0.9, zoom: mix(1.35, 1.5, time), isExact: true },
    isAlone: true,
  };
}

/** It runs to the side in somebody's hand, and what is behind it is seen. */
function drawnAside(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  const one = scene.by[0]!;
  const tone = allIn(scene).find(isCurtain)?.thing?.colour ?? '#A83A44';
  const part = from(0.22, 0.7);
  // The left edge stays put while the width goes from 660 to 150, so the curtain gathers on the
  // left.
  const [left, wide, high] = [-330, mix(660, 150, part), 620];
  // The eleven folds share whatever width is left, from 60 each down to about 14, and so bunch up.
  // The hem swings fully only while the curtain is moving.
  const folds = times(11, i => {
    const w = wide / 11;
    const hem = 6 * Math.sin(now * 3 + i) * (part > 0 && part < 1 ? 1 : 0.3);
    return rect(left + i * w, -high, w + 1, high - 26 + hem, i % 2 ? tone : shade(tone, 0.16));
  });
  // The free edge goes from 330 to -180, and the person walks along with it, one hand just inside
  // the cloth.
  const edge = left + wide;
  return {
    drawing:
      rect(-380, -high - 22, 760, 14, '#C8A04A', 7) +
      folds +
      one.draw({
        x: edge + 90,
        y: 24,
        flip: true,
        hands: [[edge - 8, -300 * one.high], undefined],
        pose: { gaze: 0.8, face: part > 0.7 ? 'surprise' : 'calm', lean: 5 },
      }),
    glow: shine(60, -330, 520 * part, '#FFF0C8', 0.4),
    view: { x: 0, y: -330, zoom: mix(1.16, 1.26, time), isExact: true },
    isAlone: true,
  };
}
/**
 * Looks at the noun as well as the name, so a curtain is recognised by either.
 */
const isCurtain = ({ name, noun }: Player) => /curtain|drape/.test(`${name} ${noun}`);

const LOADS = /\b(?:garden|forest|flowers?|village|city|castle|house|island|trees?|mushrooms?|library|books)\b/;
/** "An old turtle with a whole garden on its back" */
const loadOn = ({ by, beat }: Scene) =>
  /\bwith (.{0,90}?) on (?:its|his|her|their) (?:back|shell|head|shoulders)\b/.exec(`${by[0]?.told} ${beat.told}`)?.[1];
/**
 * Plays only after `isLaden`, which has matched the same load phrase with the same pattern; both
 * lookups of the word depend on that.
 */
function laden(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const now = time * seconds;
  const one = by[0]!;
  // Cuts a final s, so "flowers" is looked up as "flower".
  const word = LOADS.exec(loadOn(scene)!)![0].replace(/s$/, '');
  // A garden or a city is made up of five different pieces; a word without an entry here is simply
  // repeated three times.
  const nouns = {
    garden: ['tree', 'flower', 'bush', 'tulip', 'mushroom'],
    forest: ['tree', 'fir', 'tree', 'bush', 'fir'],
    village: ['house', 'cottage', 'tree', 'house', 'church'],
    city: ['skyscraper', 'house', 'skyscraper', 'church', 'house'],
    island: ['palm', 'bush', 'palm', 'flower', 'palm'],
  }[word] ?? [word, word, word];
  const sway = 2 * Math.sin(now * 3);
  // Height counts 1.4 times. An animal 600 wide and 500 tall is measured by 700, so it gets a
  // scale of about 1.29 and a width of about 771.
  const scale = 900 / Math.max(one.wide, one.tall * 1.4);
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  const load = nouns
    .map((noun, i) => {
      const each = named(noun);
      // Places the pieces evenly about the middle: five of them run from -0.4 to 0.4, three from
      // about -0.33 to 0.33.
      const at = (i - (nouns.length - 1) / 2) / nouns.length;
      // The uneven heights are listed for five pieces, so a longer list of nouns needs more
      // numbers here. Flowers, mushrooms and bushes get half the height.
      const high =
        (nouns.length > 3 ? [300, 190, 260, 170, 230][i]! : 280) * (/flower|tulip|mushroom|bush/.test(noun) ? 0.5 : 1);
      // The load follows the curve of the back: the middle piece stands at 0.9 of the animal's
      // height, the outer ones of five at 0.66. A noun for which nothing is found is left out.
      return each
        ? each.draw({
            x: at * wide * 0.5 - wide * 0.1,
            y: -tall * (0.9 - 1.5 * at * at),
            scale: high / each.tall,
            isAloft: true,
          })
        : '';
    })
    .join('');
  // The load goes behind the animal, so its lower ends vanish behind the back. It also sways a
  // little more than its carrier.
  return {
    drawing:
      under(0, 8, wide * 0.42) +
      place(load, { turn: sway * 0.5 }) +
      one.draw({ scale, isAloft: true, turn: sway * 0.4, as: { gait: 'walk', phase: (now * 0.45) % 1 } }),
    passed: now * 90,
    view: { x: 0, y: -330, zoom: mix(1, 1.06, time), isExact: true },
    isAlone: true,
  };
}

const isAbducted = (scene: Scene) => {
  const all = allIn(scene);
  return all.some(one => one.name === 'ufo') && all.some(one => one.name !== 'ufo' && (one.isPerson || isBeast(one)));
};
/**
 * A ufo doesn't count as something to hang from, though the pattern knows it.
 */
const isHanging = (scene: Scene) =>
  scene.by.some(one => one.isPerson) &&
  [...scene.to, ...scene.others].some(one => SKYSHIPS.test(one.name) && one.name !== 'ufo');
/**
 * The comparison with true also settles the case that nobody acts, and `what` may be missing,
 * hence the check before its name is read.
 */
const isFlagged = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  !scene.isIndoors &&
  [scene.what, ...scene.to].some(one => one && /flag/.test(one.name));
/**
 * The words must come in this order: the unknown thing, then "under", then the water or ice. A
 * person among those who act rules it out.
 */
const isBeneath = (scene: Scene) =>
  !scene.by.some(one => one.isPerson) &&
  says(
    scene,
    /\b(?:something|shadow|shape|thing|creature|monster)\b.*\b(?:under|beneath|below)\b.*\b(?:ice|water|boat|surface|sea|lake|waves)\b/,
  );
/**
 * The length has to be checked as well, since `every` is true of an empty list.
 */
const areAloft = (scene: Scene) =>
  !scene.isIndoors &&
  thereIn(scene).length > 1 &&
  thereIn(scene).every(
    one => /\b(?:flying|hover\w*)\b/.test(one.told) && /car|taxi|bus|truck|motorcycle|van/.test(one.name),
  );
/**
 * The words alone aren't enough: a tree must be among the players, or in the setting when leaves
 * or blossoms are told of.
 */
const isLeafing = (scene: Scene) =>
  says(
    scene,
    /\b(?:gets?|grows?|sprouts?|has) (?:\w+ )?(?:leaves|blossoms|green)\b|\b(?:turns?|becomes?) green\b|\bcomes? (?:back )?(?:to life|alive)\b/,
  ) &&
  (allIn(scene).some(one => /tree|oak/.test(one.name)) ||
    (says(scene, /\bleaves|blossoms\b/) && /\btree\b/.test(scene.setting)));
const isReaching = (scene: Scene) =>
  says(
    scene,
    /\b(?:hand|arm)\b.*\b(?:out of|from|through|breaks?|above)\b.*\b(?:lake|water|sea|river|pond|grave|earth|ground|soil|sand|snow)\b/,
  );
/**
 * Only the first one there has to be a beast. Words for getting in or out rule this out, because
 * the drawing shows somebody already settled.
 */
const isTucked = (scene: Scene) => {
  const all = thereIn(scene);
  return (
    tubOf(scene) !== undefined &&
    all.length > 0 &&
    isBeast(all[0]!) &&
    !/\b(?:out of|into|jump\w*)\b/.test(scene.beat.told ?? '')
  );
};
const isLaden = (scene: Scene) => scene.by.length === 1 && isBeast(scene.by[0]!) && LOADS.test(loadOn(scene) ?? '');

const ufo = { when: isAbducted, play: abducted };
const under1 = { when: isBeneath, play: beneath };
const leaves = { when: isLeafing, play: leafing };
const load = { when: isLaden, play: laden };
const flag = { when: isFlagged, play: flagged };
const isAside = (scene: Scene) =>
  scene.by[0]?.isPerson === true &&
  [scene.what, ...scene.to].some(one => one && isCurtain(one)) &&
  says(scene, /\b(?:aside|back|open\w*|draws?|pulls?)\b/);
const aside = { when: isAside, play: drawnAside };
const reach = { when: isReaching, play: reaching };
const tuck = { when: isTucked, play: tucked };
const hang = { when: isHanging, play: hanging };
/**
 * The same pair can stand under several verbs because its test asks about the scene and not about
 * the verb. Under `wield` the flag needs a word for planting as well, since holding a flag isn't
 * yet setting it up.
 */
export const wonders: Deeds = {
  take: [ufo, leaves],
  push: [aside],
  work: [aside],
  haul: [ufo, aside],
  hoist: [ufo],
  catch: [ufo],
  hover: [ufo, { when: areAloft, play: skylanes }],
  arrive: [reach],
  soar: [reach],
  stay: [ufo, reach, tuck, under1, load, { when: areAloft, play: skylanes }],
  go: [under1, load, { when: areAloft, play: skylanes }],
  pass: [under1, load],
  look: [reach, tuck, under1, load],
  grow: [leaves],
  become: [leaves],
  appear: [reach, leaves],
  place: [flag],
  plant: [flag],
  wield: [reach, { when: scene => isFlagged(scene) && says(scene, /\bplant\w*\b/), play: flagged }],
  dangle: [hang],
  climb: [hang],
};
