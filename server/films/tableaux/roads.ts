/*
 * Draws two moving pictures of vehicles as SVG markup: a road that runs towards the viewer, and a
 * car that stays just ahead of a burning, collapsing bridge. Each is a function of a time and a
 * stage, and the words in stage.told choose land, weather, light and paint. Both turn the time
 * into positions, build strings of shapes and join them from back to front, because later SVG
 * shapes cover earlier ones. This code keeps nothing between frames, so a frame depends on its
 * arguments alone. The exported table pairs each drawing function with the word patterns that go
 * with it.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  disc,
  done,
  edges,
  fill,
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
  stormclouds,
  sway,
  type Tableau,
  times,
} from './kit';

/** Whatever drives, seen from behind it, and a bridge that is gone as soon as it has been crossed. */

const PAINTS: readonly (readonly [string, readonly [string, string]])[] = [
  ['red', ['#C8342E', '#8E1E22']],
  ['yellow', ['#F2BE2E', '#B8861A']],
  ['blue', ['#3A6EC0', '#244A8A']],
  ['green', ['#3E8A5A', '#24603C']],
  ['white', ['#EEF0F2', '#B0B8C0']],
  ['black', ['#2A2C36', '#14161E']],
  ['grey', ['#8A929C', '#5A626C']],
  ['gray', ['#8A929C', '#5A626C']],
  ['silver', ['#B8C0C8', '#7A828C']],
  ['orange', ['#EE7E2E', '#B0541A']],
  ['pink', ['#F08AB0', '#B85A82']],
];
/**
 * A fragment of pattern source, put behind each colour word below. "sports car" and "race car"
 * need their own entries because only one free word may stand between colour and vehicle: in "red
 * old sports car" that word is already spent on "old".
 */
const VEHICLE = '(?:car|truck|pickup|van|taxi|cab|sports car|race car|jeep|convertible|limousine|camper)';
/**
 * Built once at load instead of per frame. One free word of 2 to 10 characters may follow the
 * colour, so "red vintage car" matches and "red and very old car" doesn't.
 */
const PAINTED = PAINTS.map(
  ([word, paint]) => [new RegExp(`\\b${word} (?:[\\w-]{2,10} )?${VEHICLE}\\b`), paint] as const,
);
/**
 * The order of PAINTS decides, not the order in the text: "a blue car behind a red car" gives red,
 * because red is tested first. Without a painted vehicle in the text the caller's usual pair comes
 * back.
 */
const paintOf = (told: string, usual: readonly [string, string]) =>
  PAINTED.find(([word]) => word.test(told))?.[1] ?? usual;

/** Some 420 wide, with its wheels at 0: a pickup has its bed towards us. */
export function rear(
  [paint, shade]: readonly [string, string],
  { isTruck, hasTree, lit }: { isTruck: boolean; hasTree: boolean; lit: number },
) {
  // The tyre stands from -74 to 0, so the point given to place() is where the rubber meets the
  // road. The second strip marks its lowest 20 units.
  const wheel = (x: number) => rect(x - 36, -74, 72, 74, '#14141A', 14) + rect(x - 36, -20, 72, 20, '#23232C', 8);
  // The lamps glow even when lit is 0: the strength goes from 0.3 to 0.7 as lit goes from 0 to 1.
  const lamps = [-178, 178]
    .map(x => rect(x - 26, -186, 52, 36, '#FF4A3A', 8) + shine(x, -168, 150, '#FF3A2A', 0.3 + 0.4 * lit))
    .join('');
  // A tree lying on the load, seen from its cut end. It is used in the truck branch alone, and is
  // painted before the bed there, so that the bed hides whatever hangs below -262. For a car,
  // hasTree changes nothing.
  const tree = hasTree
    ? place(
        fill(
          'M-40 30L-230 -30L-150 -44L-250 -110L-150 -112L-220 -180L-110 -168L-130 -240L0 -170L130 -240L110 -168L220 -180L150 -112L250 -110L150 -44L230 -30L40 30Z',
          '#2E6A44',
        ) +
          fill(
            'M-20 20L-130 -26L-70 -40L-140 -96L-50 -100L-90 -150L0 -120L90 -150L50 -100L140 -96L70 -40L130 -26L20 20Z',
            '#3E8A58',
          ) +
          rect(-24, -20, 48, 60, '#7A4E2E', 8) +
          disc(0, 10, 24, '#C8986A') +
          disc(0, 10, 13, '#8A5E3A') +
          line('M-190 -30Q0 -90 190 -30', '#D8B47A', 8),
        { y: -262, scale: 0.86 },
      )
    : '';
  return (
    disc(0, 2, 260, '#05060C', 26, { opacity: 0.5 }) +
    wheel(-150) +
    wheel(150) +
    (isTruck
      ? fill('M-160 -250L-130 -400H130L160 -250Z', shade) +
        fill('M-136 -262L-114 -378H114L136 -262Z', '#24344A') +
        fill('M-136 -262L-114 -378H-30L-70 -262Z', '#3E5876') +
        tree +
        rect(-212, -262, 424, 190, paint, 18) +
        rect(-212, -120, 424, 48, shade, 14) +
        rect(-130, -240, 260, 100, shade, 8, { opacity: 0.5 })
      : fill('M-206 -190Q-190 -216 -160 -220L-112 -330Q0 -352 112 -330L160 -220Q190 -216 206 -190V-70H-206Z', paint) +
        fill('M-140 -222L-98 -316Q0 -332 98 -316L140 -222Z', '#24344A') +
        fill('M-140 -222L-98 -316Q-50 -324 -20 -326L-60 -222Z', '#3E5876') +
        rect(-206, -118, 412, 48, shade, 14)) +
    lamps +
    rect(-58, -122, 116, 36, '#F4F0E0', 5) +
    times(4, i => rect(-40 + i * 22, -112, 13, 17, '#2A2A34'))
  );
}

/**
 * GROUNDS is a Record over this type, so a new land doesn't compile until it has its two ground
 * colours. roadside() has no such check: a land it doesn't name gets the trees of its last branch.
 */
type Land = 'desert' | 'snow' | 'forest' | 'city' | 'coast' | 'fields';
/**
 * The first match wins, so the order is a ranking: "a snowy forest road" is snow and "a city by
 * the sea" is city. Text without any of these words falls through to fields.
 */
const landOf = (told: string): Land =>
  /\bdesert|\bcanyon|\broute 66/.test(told)
    ? 'desert'
    : /\bsnow|\bwinter|\bchristmas|\bice|\bicy/.test(told)
      ? 'snow'
      : /\bcity|\bneon|\bdowntown|\bstreet/.test(told)
        ? 'city'
        : /\bcoast|\bsea\b|\bocean|\bbeach/.test(told)
          ? 'coast'
          : /\bforest|\bwood|\btrees/.test(told)
            ? 'forest'
            : 'fields';

/**
 * Each pair is near first, then far. road() fills the whole ground with the far colour and lays
 * the near one over it from 150 below the horizon, at 0.8 opacity.
 */
const GROUNDS: Record<Land, readonly [string, string]> = {
  desert: ['#D89A5E', '#B8743E'],
  snow: ['#E8EEF6', '#C0CEE0'],
  city: ['#2A2C3C', '#1E2030'],
  coast: ['#7AA05A', '#5E8446'],
  forest: ['#3E5E3E', '#2A442E'],
  fields: ['#8AA84E', '#6A8A3E'],
};

/** What stands beside the road, some 300 high. */
const roadside = (land: Land, i: number, isNight: boolean) =>
  land === 'desert'
    ? i % 3
      ? line('M0 0V-190M0 -80H-50V-140M0 -60H46V-120', '#3E6A44', 34)
      : fill('M-90 0L-50 -90L10 -110L70 -60L100 0Z', '#9A5A34')
    : land === 'city'
      ? rect(-110, -720 - (i % 3) * 160, 220, 900, i % 2 ? '#1C2038' : '#242848') +
        times(24, j =>
          (i * 7 + j * 5) % 4
            ? rect(-92 + (j % 4) * 48, -690 + Math.floor(j / 4) * 96, 28, 44, j % 3 ? '#FFD070' : '#7AC8FF')
            : '',
        ) +
        (i % 2 ? rect(-100, -160, 60, 130, ['#FF4AA0', '#4AE0FF', '#FFB04A'][i % 3]!, 8) : '')
      : land === 'fields' && i % 2
        ? rect(-6, -250, 12, 250, '#6A5242') + rect(-54, -236, 108, 9, '#6A5242')
        : rect(-12, -60, 24, 60, '#5A3E2E') +
          times(
            3,
            j =>
              fill(
                `M${-90 + j * 20} ${-50 - j * 90}L0 ${-190 - j * 90}L${90 - j * 20} ${-50 - j * 90}Z`,
                isNight ? '#17342E' : land === 'snow' ? '#2E5E54' : '#2E6A44',
              ) +
              (land === 'snow'
                ? fill(
                    `M${-44 + j * 8} ${-120 - j * 90}L0 ${-190 - j * 90}L${44 - j * 8} ${-120 - j * 90}L16 ${-136 - j * 90}L-10 ${-118 - j * 90}Z`,
                    '#F4F8FF',
                  )
                : ''),
          );

/** A road into the depth, which comes towards us. */
function road(time: number, stage: Stage) {
  // The patterns from here on carry no i flag, so the text has to be in lower case for them to
  // match. Several can be true at once, and the nested choices further down settle which one wins.
  const { told } = stage;
  const land = landOf(told);
  const hasStorm = /\bstorm|\btornado|\bthunder/.test(told);
  const isNight = /\bnight|\bdark|\bmidnight|\bmoon|\bneon/.test(told);
  const isEvening = /\bsunset|\bdusk|\bevening|\bdawn|\bsunrise/.test(told);
  const isTruck = /\b(?:truck|pickup|pick-up)\b/.test(told);
  const isFast = /\b(?:fast|speed\w*|rac\w*|chase\w*)\b/.test(told);
  const hasRain = /\brain/.test(told);
  const hasChase = /\bpolice|\bcops?\b|\bchas\w*|\bfollow\w*/.test(told);
  const horizon = -70;
  // Kept whole on purpose of the stripes: from time 0 to time 1 they move on by this many of their
  // nine places, so that the row looks the same at both ends.
  const rounds = isFast ? 9 : 5;
  const [near, far] = GROUNDS[land];
  /** Where something is that has come so much of the way. */
  const at = (part: number) => ({ depth: part ** 3.2, y: horizon + part ** 3.2 * 760 });
  // Nine marks, spaced evenly in part and not in height, which is what gives the perspective. A
  // mark at part 0.5 has depth 0.11 and reaches from y 13 to 39; one at 0.95 reaches from 576 to
  // 678. The remainder sends a mark that has passed us back to the horizon.
  const stripes = times(9, i => {
    const part = (i / 9 + (time * rounds) / 9) % 1;
    const [a, b] = [at(part), at(Math.min(1.1, part + 0.045))];
    return fill(
      `M${-2 - 15 * a.depth} ${a.y}H${2 + 15 * a.depth}L${2 + 15 * b.depth} ${b.y}H${-2 - 15 * b.depth}Z`,
      isNight ? '#C8B06A' : '#F8E8B0',
    );
  });
  // Sorted from far to near, because what is painted later covers what came before. Without the
  // sort a distant tree could stand in front of a near one once the remainder has wrapped. The
  // number i travels along, so a thing keeps its look and side while its place changes.
  const order = Array.from({ length: 16 }, (_, i) => ({ i, part: (i / 16 + (time * rounds) / 16) % 1 })).sort(
    (a, b) => a.part - b.part,
  );
  const sides = order
    .map(({ i, part }) => {
      const { depth, y } = at(part);
      // Odd numbers stand on the right and even ones on the left. As roadside() gives the odd ones
      // in the fields a pole, the poles line the right side and the trees the left. The distance
      // from the middle, 40 + 1180 * depth at least, stays beyond the road's edge, which is about
      // 14 + 736 * depth.
      const side = i % 2 ? 1 : -1;
      return place(roadside(land, i, isNight), {
        x: side * (40 + 1180 * depth + (i % 3) * 160 * depth),
        y,
        scale: 0.05 + 1.7 * depth,
      });
    })
    .join('');
  const lights = isNight || isEvening || hasStorm;
  // Shared by the car and by the near end of its light beam, so that the two swing together; the
  // far end of the beam stays fixed on the road.
  const drift = 26 * sway(time, 1);
  // In a chase the car is smaller and a little to the left, which leaves the foreground to the two
  // police cars. The absolute sine makes it jolt downwards from 286 to at most 291, and never
  // above its line.
  const car = place(
    rear(paintOf(told, isTruck ? ['#C8342E', '#8E1E22'] : ['#3A6EC0', '#244A8A']), {
      isTruck,
      hasTree: /\btree\b/.test(told) && land === 'snow',
      lit: lights ? 1 : 0,
    }),
    {
      x: drift + (hasChase ? -60 : 0),
      y: 286 + 5 * Math.abs(Math.sin(time * 60)),
      scale: hasChase ? 0.66 : 0.86,
      turn: 0.8 * sway(time, 2),
    },
  );
  // Lightning is on for 0.014 to either side of three moments. The first two are so close that it
  // flickers: lit at 0.31, out at 0.32, lit again at 0.33.
  const flash = hasStorm && [0.3, 0.34, 0.72].some(one => Math.abs(time - one) < 0.014) ? 1 : 0;
  // The sign of one sway drives both lights with opposite strengths, 0.9 against 0.1, so red and
  // blue are never bright together. The cars are joined in after the hero's car and cover it where
  // they overlap.
  const police = hasChase
    ? [-1, 1]
        .map(side =>
          place(
            rear(['#F0F2F6', '#20263A'], { isTruck: false, hasTree: false, lit: 1 }) +
              rect(-70, -366, 64, 26, '#FF3A3A', 8) +
              rect(6, -366, 64, 26, '#3A7AFF', 8) +
              shine(-40, -352, 260, '#FF3A3A', sway(time, 14) > 0 ? 0.9 : 0.1) +
              shine(40, -352, 260, '#3A7AFF', sway(time, 14) > 0 ? 0.1 : 0.9),
            { x: side * 430 + 40 * sway(time, 2, side / 5), y: 470, scale: 0.92 },
          ),
        )
        .join('')
    : '';
  // For the sky, night outranks storm, storm outranks evening, and evening outranks snow. The dark
  // sheet for the night goes over ground, road and stripes but before the roadside, beam and cars,
  // which therefore keep their own brightness.
  const scene =
    sky(
      isNight
        ? ['#070B20', '#141E40', '#2A3560']
        : hasStorm
          ? ['#2A3040', '#4A5262', '#A89A7E']
          : isEvening
            ? ['#4A3A70', '#C8607A', '#FFB06A']
            : land === 'snow'
              ? ['#9AB0CC', '#D0DCEA', '#F0F0F2']
              : ['#4A94D0', '#9ACCE8', '#F0F4E8'],
      -450,
      horizon,
    ) +
    (isNight ? starlight(70, horizon) : '') +
    (isEvening ? shine(0, horizon, 460, '#FFE0A0', 1) + disc(0, horizon + 10, 74, '#FFF0C0') : '') +
    (hasStorm
      ? stormclouds(time) +
        (/\btornado/.test(told)
          ? fill(
              `M${-170 + 20 * sway(time, 4)} -330Q-60 -200 -26 ${horizon + 8}H14Q40 -200 ${190 + 20 * sway(time, 4)} -330Z`,
              '#3A3E48',
            )
          : '') +
        (flash ? line('M180 -330L130 -220L176 -214L120 -80', '#F4F0FF', 9) + shine(150, -210, 420, '#C8C8FF', 0.8) : '')
      : '') +
    fill(
      `M-1300 ${horizon + 4}L-700 ${horizon - 90}L-420 ${horizon - 30}L-160 ${horizon - 110}L140 ${horizon - 26}L420 ${horizon - 96}L760 ${horizon - 30}L1300 ${horizon - 80}V${horizon + 20}H-1300Z`,
      isNight ? '#131A34' : land === 'desert' ? '#A8644A' : '#7A92A8',
    ) +
    rect(-1300, horizon, 2600, 1300, far) +
    rect(-1300, horizon + 150, 2600, 1300, near, 0, { opacity: 0.8 }) +
    fill(`M-14 ${horizon}H14L760 700H-760Z`, isNight ? '#1E2028' : land === 'snow' ? '#9AA4B4' : '#4E4E58') +
    line(`M-12 ${horizon}L-690 700M12 ${horizon}L690 700`, land === 'snow' ? '#F4F8FF' : '#D8D4C4', 6) +
    stripes +
    (isNight ? rect(-1300, horizon, 2600, 1300, '#080C1E', 0, { opacity: 0.45 }) : '') +
    sides +
    (lights
      ? fill(`M${drift - 120} 190L-240 ${horizon + 70}H240L${drift + 120} 190Z`, '#FFF0B8', { opacity: 0.3 }) +
        shine(0, horizon + 80, 260, '#FFF0B8', 0.4)
      : '') +
    car +
    police +
    (land === 'snow' || hasRain
      ? many(land === 'snow' ? 120 : 90, 12, ({ between }) => {
          // Rounding makes the number of falls whole, so with the same draws a flake is at the
          // same height at time 1 as at time 0. With 4 falls and a start of 0.5, time 0.3 gives
          // 1.7, so fall is 0.7 and the height is 202. If the text has both snow and rain, streaks
          // are drawn, in the larger number.
          const fall = (time * Math.round(between(3, 6) * (hasRain ? 3 : 1)) + between(0, 1)) % 1;
          const [px, py] = [between(-900, 900) * (1 + fall * 0.6), -470 + 960 * fall];
          return hasRain
            ? line(`M${px} ${py}l${px * 0.02} 44`, '#C8DCE8', 2.5, { opacity: 0.5 })
            : disc(px, py, between(2, 7), '#FFFFFF', undefined, { opacity: 0.9 });
        })
      : '');
  // The rattle of a fast drive moves the scene but not the edges, which are added outside the
  // moved group.
  return place(seen(scene, 1.03, 0, 10), { y: isFast ? 4 * Math.sin(time * 190) : 0 }) + edges(0.5);
}

/** From the side: what they have just crossed isn't there any more. */
function bridge(time: number, stage: Stage) {
  const { told } = stage;
  // Night is the default here, the other way round from road(): only a word for daylight turns it
  // off.
  const isNight = !/\b(?:day|morning|sunset|noon)\b/.test(told);
  const hasChase = /\bchas\w*|\bpolice/.test(told);
  const [paint, shade] = paintOf(told, ['#F2BE2E', '#B8861A']);
  // The distance driven, from which everything that slides past is derived. The share taken of it
  // sets how near a thing seems: 0.02 for the skyline, 0.9 for the pillars, 1 for the railing and
  // 1.6 for the streaks in front.
  const gone = time * 3600;
  // How far the fire has come, across the picture.
  const front = mix(-980, -150, done(time, 0.12, 0.8));
  // The hub sits one radius, 44, above 0, so the tyre touches the line the car is placed on. From
  // time 0 to 1 the wheel turns 3600 * 1.2 = 4320 degrees, which is twelve full turns.
  const wheel = (x: number) =>
    place(disc(0, 0, 44, '#14141A') + disc(0, 0, 24, '#B8C0C8') + line('M0 -20V20M-20 0H20', '#5A626C', 6), {
      x,
      y: -44,
      turn: (gone * 1.2) % 360,
    });
  // Drawn with its nose to the right and its wheels at 0. Its tail at -256 lands near x = -56
  // after scaling and placing, sway aside, while the front of the fire stops at -150: the car is
  // never caught.
  const car =
    fill(
      'M-250 -60Q-262 -120 -220 -134L-130 -146Q-80 -226 0 -230H60Q120 -228 168 -150L240 -132Q270 -116 262 -60Z',
      paint,
    ) +
    fill('M-250 -60L-254 -84H264L262 -60Z', shade) +
    fill('M-104 -150Q-64 -208 -4 -210V-150ZM14 -210H56Q100 -206 138 -150H14Z', '#24344A') +
    rect(232, -122, 30, 24, '#FFF6C8', 8) +
    rect(-256, -124, 24, 26, '#FF4A3A', 6) +
    wheel(-158) +
    wheel(166) +
    fill('M262 -116L820 -170V10L262 -92Z', '#FFF0B8', { opacity: isNight ? 0.34 : 0.1 });
  const pillars = times(9, i => {
    // The remainder of a negative number is negative in JavaScript, hence the second round of
    // adding and taking it. For i = 0 at time 0.5: -1620 becomes 2160, so x is 660. The length
    // 3780 is nine pillars of 420; change one number and the others must follow, or gaps open.
    const x = ((((i * 420 - gone * 0.9) % 3780) + 3780) % 3780) - 1500;
    // What lies more than 60 behind the front has fallen and is left out. The deck and railing are
    // cut at the same front, so they vanish together.
    if (x < front - 60) return '';
    return (
      rect(x - 18, -330, 36, 600, '#5A3A3E') +
      rect(x - 44, 170, 88, 900, '#3E2E38') +
      line(`M${x} -326Q${x + 210} 60 ${x + 420} -326`, '#7A4E4E', 10) +
      times(6, j => line(`M${x + 40 + j * 60} ${-326 + 380 * (1 - ((j - 2.7) / 3.4) ** 2) * 0.5}V150`, '#6A4448', 4))
    );
  });
  const fire = many(64, 8, ({ between }, i) => {
    // The age of this puff of fire, from 0 up to 1, after which it starts again at the front's
    // present place.
    const own = (time * 6 + between(0, 1)) % 1;
    const [px, py] = [front - between(-40, 620), 150 - between(0, 420) * own - between(0, 80)];
    // Tones go from pale yellow to dark smoke with age, and i % 3 gives each puff a head start.
    // Age 0.5 with i % 3 = 1 gives 2.5, so the third tone; the darkest is reached only by puffs
    // with a head start of 2, from age two thirds on.
    const tone = ['#FFF2B0', '#FFC24A', '#FF8A2E', '#D8481E', '#4A2A2A'][Math.min(4, Math.floor(own * 3 + (i % 3)))]!;
    return time < 0.1
      ? ''
      : disc(px, py, between(40, 130) * (0.5 + 0.7 * own), tone, undefined, { opacity: 1 - own * 0.7 });
  });
  const rubble = many(26, 9, ({ between }, i) => {
    // The piece is thrown up and then drops. At age 0.5 and full throw its height is 170 - 260 +
    // 115 = 25, above the deck at 150; towards age 1 it nears 630, far below it.
    const own = (time * 4 + between(0, 1)) % 1;
    return time < 0.12
      ? ''
      : place(rect(-30, -14, 60 + (i % 3) * 30, 28, i % 2 ? '#5A3A3E' : '#3A3038', 3), {
          x: front - between(-40, 700),
          y: 170 - 260 * own * (1 - own) * 4 * between(0.2, 1) + 460 * own * own,
          turn: 720 * own * between(-1, 1),
        });
  });
  const scene =
    sky(isNight ? ['#080C24', '#18204A', '#3A3A6A'] : ['#5A9AD0', '#A8D0E8', '#F4EAD0']) +
    times(26, i => {
      // Uneven heights from plain arithmetic, so that the skyline is the same in every frame: i =
      // 3 gives 90 + 29 = 119.
      const high = 90 + ((i * 73) % 190);
      const x = -1100 + i * 88 - gone * 0.02;
      return (
        rect(x, 210 - high, 76, high + 60, isNight ? '#141A3A' : '#8A9AB0') +
        times(8, j =>
          (i + j) % 3
            ? rect(x + 12 + (j % 2) * 30, 226 - high + Math.floor(j / 2) * 34, 14, 16, '#FFD070', 0, {
                opacity: isNight ? 0.9 : 0.2,
              })
            : '',
        )
      );
    }) +
    rect(-1300, 250, 2600, 1100, isNight ? '#101C3A' : '#4A84A8') +
    times(12, i => line(`M${-1200 + ((i * 391) % 2400)} ${276 + i * 15}h140`, isNight ? '#2E4272' : '#8AC0D8', 5)) +
    pillars +
    shine(front - 200, 30, 900, '#FF9A3A', time < 0.1 ? 0 : 0.85) +
    rect(front, 150, 2600, 52, '#4A4048') +
    rect(front, 150, 2600, 12, '#7A6A70') +
    times(30, i => {
      // The same double remainder as for the pillars, here over 3600, which is thirty posts of
      // 120.
      const x = ((((i * 120 - gone) % 3600) + 3600) % 3600) - 1400;
      return x > front ? rect(x, 96, 10, 56, '#7A5A5E') : '';
    }) +
    (front < 1300 ? rect(front, 92, 2600, 9, '#8A666A') : '') +
    rubble +
    fire +
    place(car, {
      x: 190 + 60 * sway(time, 1) + 50 * time,
      y: 152 - 5 * Math.abs(Math.sin(time * 80)),
      turn: -1.5 + 1.5 * sway(time, 3),
      scale: 0.96,
    }) +
    (hasChase ? flock(0, 1, 0) : '') +
    times(14, i =>
      line(`M${900 - ((gone * 1.6 + i * 260) % 2000)} ${-260 + ((i * 83) % 360)}h${160}`, '#FFFFFF', 3, {
        opacity: 0.28,
      }),
    );
  // Scene and shake are one group, and the edges are added after it, so the border of the picture
  // holds still while the bridge quakes.
  return (
    place(seen(scene, 1.06, 40, 0), {
      x: 7 * Math.sin(time * 310) * within(time, 0.1, 0.2),
      y: 6 * Math.cos(time * 270) * within(time, 0.1, 0.2),
    }) + edges(0.5)
  );
}

const WHERE =
  'road highway motorway street desert snow forest tree mountain city coast sea field country countryside canyon route horizon hill wood neon skyline christmas storm rain thunder lightning tornado cloud star moon headlight tire wheel';

/**
 * The word bridge is in the tells of the first entry and in the unless of the second, which keeps
 * a text about a bridge from suiting both. The satisfies clause checks each entry against Tableau
 * and still keeps the exact keys for whoever imports this.
 */
export const roads = {
  bridge: {
    tells: [
      /\b(?:car|taxi|truck)\b/,
      /\bbridge\b/,
      /\b(?:explo\w*|collaps\w*|blow\w*|burst\w*|fall\w*|crumbl\w*|break\w*)\b/,
    ],
    unless: /\b(?:jumps?|gap|falls? (?:in|off)|train|into the|brak\w*|in front of|just in time|stops?)\b/,
    shows: `${WHERE} car taxi truck bridge explode explosion collapse blow burst fall crumble break drive race speed chase cross fire flame behind make last escape river water police`,
    draw: bridge,
  },
  road: {
    tells: [
      /\b(?:car|pickup|pick-up|truck|van|taxi|convertible|jeep|camper)\b/,
      /\b(?:road|highway|motorway|route|desert|street|city|coast|snow)\b/,
      /\b(?:driv\w*|rac\w*|speed\w*|goes|going|chas\w*|cruis\w*|rides?)\b/,
    ],
    unless:
      /\b(?:bridge|man|woman|girl|boy|he|she|crash\w*|explo\w*|hits?|stops?|jump\w*|flip\w*|mirror|inside|window|dog|family|people|two|alien|ufo|over a|falls?|through the|back seat|towards? us|at us)\b/,
    shows: `${WHERE} car pickup truck van taxi cab convertible jeep camper drive race speed go chase cruise ride police cop follow escape drone bed back carry long`,
    draw: road,
  },
} satisfies Record<string, Tableau>;
