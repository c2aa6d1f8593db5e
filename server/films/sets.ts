import sharp from 'sharp';
import { read } from '../drawing/reading';
import type { Staged } from './cutouts';
import type { Act } from './deeds';
import { inKnownWords } from './synonyms';

/** What films build by themselves, since something is done with it that no picture shows: the artist is not asked for it. */
export interface Built {
  /** A whole place burns, and no single thing. */
  isAblaze?: boolean;
  /** A castle of which nobody would see anything behind the flames. */
  hasKeep?: boolean;
  /** From one side of the picture to the other, so that it can be crossed. */
  hasBridge?: boolean;
  /** Somebody goes in there, or comes out. */
  hasCave?: boolean;
  hasPuddle?: boolean;
  /** Something explodes far behind everybody, again and again. */
  hasBlasts?: boolean;
  /** The name of what burns from the beginning. */
  aflame?: string;
  /** High waves, which toss whatever swims. */
  isRough?: boolean;
  /** What falls behind the window on whose sill all of it stands. */
  outside?: 'snow' | 'rain';
  /** The side of a hill that somebody goes down or up, and what it is covered with. */
  slope?: 'snow' | 'sand' | 'grass' | 'stairs';
  /** It rises to the right. */
  isUphill?: boolean;
  /** Its edge, over which somebody goes; it may be that of a high house. */
  hasCliff?: boolean;
  isHouse?: boolean;
  /** Others look on, and cheer. */
  isCheered?: boolean;
  /** There is water at its foot. */
  isByWater?: boolean;
  /** Whoever sits on it swings. */
  hasSwing?: boolean;
}

const PLACE =
  '(?:city|town|village|castle|forest|woods?|jungle|streets?|fields?|harbou?r|skyline|temple|kingdom|capital|ruins|neighbou?rhood|battlefield|palace|fortress)';
const AFLAME = '(?:on fire|in flames|ablaze|aflame|burning(?: down)?|burns(?: down)?|up in flames)';
const BURNING = new RegExp(`\\b(?:burning|blazing|flaming) ((?:[\\w-]+ )?${PLACE})\\b`, 'gi');
const ON_FIRE = new RegExp(
  `\\b(${PLACE})((?: (?:behind|around|below|near|before) (?:him|her|them|it|us))?) (?:(?:is|are|was|goes|stands|set|slowly|all) ){0,3}${AFLAME}(?= |[,.;]|$)`,
  'gi',
);
const KEEP = /\b(?:castle|palace|fortress)\b/i;
const SWING =
  /,? ?\b(?:(?:is |are )?(?:sitting |swinging |sits |swings |plays |playing )?on (?:an?|the|her|his) (?:[\w-]+ )?swing|swings? back and forth)\b(?! ?set)/gi;
const OUTSIDE =
  /,? ?\b(?:and |with |while |as )?(?:it |the )?(?:heavy |soft |gentle )?(snow|rain)\w*(?: \w+){0,3}? (?:outside|behind|in front of|through|against)(?: of)?(?: (?:the|an?|her|his|my) (?:[\w-]+ )?windows?)?(?=[,.;]|$)/i;
const BRIDGE =
  /,? ?\b(?:on|over|across|along|through|in|and|past) (?:an?|the) (?:[\w-]+ ){0,3}(?:bridges?|viaduct|aqueduct)\b/gi;

/** Takes out of a wish what burns as a whole, and what somebody swings on. */
export function partedFrom(text: string): { text: string; built: Built } {
  const calm = text.replace(BURNING, '$1').replace(ON_FIRE, '$1$2');
  const rest = calm.replace(SWING, '');
  const isAblaze = calm !== text;
  const built = { isAblaze, hasKeep: isAblaze && KEEP.test(text), hasSwing: rest !== calm };
  const [falling = '', what] = OUTSIDE.exec(rest) ?? [];
  const indoors = rest.replace(falling, '');
  // Whoever sits in a room has windows of their own.
  const { people, place } = read(inKnownWords(indoors));
  if (!falling || !indoors.trim() || people.length || (place && place !== 'windowsill')) return { text: rest, built };
  return {
    text: place ? indoors : `${indoors.trim()} on a windowsill`,
    built: { ...built, outside: what!.toLowerCase() as 'snow' | 'rain' },
  };
}

const STORMY =
  /\b(?:storm\w*|thunderstorm|hurricane|typhoon|tempest|rough (?:sea|water|ocean)s?|(?:huge|giant|high|big|massive|monster|enormous) waves?)\b/i;
const WATER = /\b(?:ship|boat|sea|ocean|sails?|sailing|waves?|raft|yacht|sailor|pirates?)\b/i;
export const isRough = (text: string) => STORMY.test(text) && WATER.test(text);

const DOWNHILL =
  /\b(?:down|off|up) (?:an?|the|his|her|some) (?:[\w-]+ ){0,3}?(?:hills?|hillside|slopes?|mountains?|mountainside|dunes?|piste|stairs|staircase|stairway|steps)\b/i;
const COVERS = [
  [/\b(?:stairs|staircase|stairway|steps)\b/i, 'stairs', ' in a hall'],
  [/\b(?:snow\w*|ic[ey]|ski\w*|sleds?|sledg\w*|penguins?|winter|piste)\b/i, 'snow', ' in the snow'],
  [/\b(?:dunes?|sand\w*|desert)\b/i, 'sand', ' in the desert'],
  [/./, 'grass', ''],
] as const;

/** Whoever goes down a hill is seen on its side, from top to bottom. */
export function slopeIn(text: string) {
  if (!DOWNHILL.test(text)) return undefined;
  const [, slope, where] = COVERS.find(([words]) => words.test(text))!;
  const without = (seen: string) =>
    seen.replace(
      /,? ?\b(?:down|off|up|on|in|and|along) (?:an?|the|his|her|some) (?:(?!down |off |on )[\w-]+ ){0,3}?(?:hills?|hillside|slopes?|mountains?|mountainside|dunes?|piste|stairs|staircase|stairway|steps)\b/i,
      () => where,
    );
  return {
    slope,
    without,
    isUphill: /\bup (?:an?|the|his|her|some) /i.test(text),
    isByWater: /\binto (?:an?|the) (?:[\w-]+ )?(?:water|sea|lake|river|pond|ocean|pool)\b/i.test(text),
  };
}

/** What is crossed or entered, and the picture without it. */
export function passedIn(seen: string, acts: readonly Act[]): { seen: string; built: Built } {
  const rest = acts.some(({ deed }) => deed !== 'away' && deed !== 'collapse') ? seen.replace(BRIDGE, '') : seen;
  return {
    seen: rest,
    built: {
      hasBridge: rest !== seen,
      hasCave: acts.some(({ deed, thing }) => (deed === 'enter' || deed === 'exit') && !thing),
      hasPuddle: acts.some(({ deed }) => deed === 'stomp'),
    },
  };
}

const INK = '#1A1020';
const pictured = (wide: number, high: number, inner: string) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${high}"><g stroke="${INK}" stroke-width="7" stroke-linejoin="round">${inner}</g></svg>`,
    ),
  )
    .png()
    .toBuffer();

/** Where the way into something is, for everybody: its middle and its floor, by parts of the picture. */
export const GATE = { x: 0.74, y: 0.72, high: 0.4 };
/** Where the way over a bridge is, and how wide each of its arches. */
export const DECK = 0.62;
export const ARCH = 0.25;

const still = { isFree: false, isAfloat: false, isLoose: true };

const cave = () =>
  pictured(
    700,
    520,
    `<path d="M6 514C40 380 60 300 130 250C150 150 230 60 330 40C420 -10 560 60 590 180C660 240 680 400 694 514Z" fill="#6E6878"/><path d="M130 250C170 230 200 236 230 210M590 180C560 200 540 200 520 230M90 400L150 380M610 380L650 400" fill="none" stroke="#4A4456"/><path d="M210 514C190 380 230 210 350 196C470 210 510 380 490 514Z" fill="#0C0814"/><path d="M250 514C240 420 270 270 350 256C430 270 460 420 450 514Z" fill="#000" stroke="none"/>`,
  );

const EDGE_OF =
  /,? ?\b(?:off|from|over) (?:of )?(?:the (?:edge|top) of )?(?:an?|the) (?:[\w-]+ )?(?:cliffs?|precipice|ledge|canyon|abyss|skyscraper|building|roof|rooftop|tower|balcony)\b/i;
/** Whoever flies is held by no ground. */
const ALOFT =
  /\b(?:fl(?:y|ies|ying)|soar(?:s|ing)?|glid(?:es?|ing)|hover(?:s|ing)?|float(?:s|ing)?)\b[^.;]{0,40} over\b/i;
/** Whoever goes over an edge is seen before it, and below it. */
export const cliffIn = (text: string) =>
  EDGE_OF.test(text) && !ALOFT.test(text)
    ? (seen: string) =>
        seen
          .replace(EDGE_OF, '')
          .replace(
            /,? ?\b(?:in|on|and) (?:an?|the) (?:[\w-]+ )?(?:cliffs?|precipice|ledge|canyon|abyss|skyscraper|building|roof|rooftop|tower|balcony)\b/i,
            '',
          )
    : undefined;

const keep = () => {
  const tower = (x: number, y: number, wide: number) =>
    `<path d="M${x} 516V${y}h${wide}V516Z" fill="#5A5068"/><path d="M${x - 12} ${y}L${x + wide / 2} ${y - 90}L${x + wide + 12} ${y}Z" fill="#7A2E3A"/><path d="M${x + wide / 2 - 9} ${y + 66}v-26a9 9 0 0 1 18 0v26Z" fill="#FFD070"/>`;
  return pictured(
    820,
    520,
    `<path d="M120 516V300h50v-26h44v26h44v-26h44v26h44v-26h44v26h44v-26h44v26h44v-26h44v26h70V516Z" fill="#4C4258"/>${tower(50, 210, 110)}${tower(660, 210, 110)}${tower(340, 130, 140)}<path d="M366 516V420a44 50 0 0 1 88 0V516Z" fill="#1A1020"/>`,
  );
};

/** Where the edge is, and how high the ground before it. */
export const CLIFF = { x: 0.52, y: 0.46 };
const cliff = () =>
  pictured(
    1000,
    540,
    `<path d="M-20 6H${CLIFF.x * 1000}C${CLIFF.x * 1000 + 26} 90 ${CLIFF.x * 1000 - 30} 200 ${CLIFF.x * 1000 + 12} 330S${CLIFF.x * 1000 - 20} 470 ${CLIFF.x * 1000} 560H-20Z" fill="#8E7F78"/><path d="M-20 6H${CLIFF.x * 1000 + 4}V44H-20Z" fill="#7CB85E"/><path d="M120 130l70 40M320 200l80 -20M200 330l90 30M380 400l60 -30" stroke="#5E524E"/>`,
  );

/** How high the side of a hill is at the left and at the right, by parts of the picture. */
export const SLOPE = { from: 0.4, to: 0.84 };
const COLOURS = {
  snow: ['#F4F8FF', '#C6D6EE'],
  sand: ['#EBC584', '#C99A58'],
  grass: ['#7CB85E', '#4E8A48'],
  stairs: ['#D8C4A8', '#A88E70'],
};
const STEPS = 14;
const hillside = (cover: keyof typeof COLOURS, isByWater = false, isUphill = false) => {
  const [light, deep] = COLOURS[cover];
  const [top, foot] = [0, ((SLOPE.to - SLOPE.from) / (1 - SLOPE.from)) * 400];
  const steps = Array.from({ length: STEPS }, (_, i) => `H${((i + 1) * 1000) / STEPS}v${foot / STEPS}`).join('');
  const line = cover === 'stairs' ? `M-20 ${top + 6}${steps}H1020` : `M-20 ${top + 6}L1020 ${foot + 6}`;
  return pictured(
    1000,
    400,
    `<g${isUphill ? ' transform="translate(1000 0) scale(-1 1)"' : ''}><path d="${line}V420H-20Z" fill="${light}"/><path d="M-20 ${top + 70}L1020 ${foot + 50}V420H-20Z" fill="${deep}" stroke="none" opacity="0.45"/>${isByWater ? '<path d="M800 262Q850 250 900 262T1020 262V420H760Z" fill="#3E86C4"/><path d="M830 300h60M930 330h70M820 360h70" stroke="#BFE2FA"/>' : ''}</g>`,
  );
};

/** The side of a high house, and its roof. */
const facade = () => {
  const edge = CLIFF.x * 1000;
  const panes = Array.from(
    { length: 24 },
    (_, i) =>
      `<rect x="${edge - 90 - (i % 4) * 120}" y="${80 + Math.floor(i / 4) * 84}" width="64" height="50" fill="#BFE2FA"/>`,
  ).join('');
  return pictured(
    1000,
    540,
    `<path d="M-20 30H${edge}V560H-20Z" fill="#8C93A8"/>${panes}<path d="M-20 6H${edge + 14}V40H-20Z" fill="#C3C8D6"/>`,
  );
};

/** One arch more than there is room for: where the ground passes, another one comes. */
const bridge = () =>
  pictured(
    1500,
    400,
    `<path d="M0 30H1500V394H1474${Array.from({ length: 6 }, (_, i) => `V190A99 110 0 0 0 ${1276 - i * 250} 190V394H${Math.max(0, 1224 - i * 250)}`).join('')}V30Z" fill="#A39A9E"/><path d="M0 8H1500V44H0Z" fill="#C8BEB8"/>${Array.from({ length: 25 }, (_, i) => `<path d="M${i * 60 + 12} ${70 + (i % 2) * 26}h30" stroke="#7C7480"/>`).join('')}`,
  );

/** What is built stands behind everybody. */
export async function builtFor({
  hasBridge,
  hasCave,
  slope,
  isByWater,
  isUphill,
  hasCliff,
  isHouse,
  hasKeep,
}: Built): Promise<Staged[]> {
  const all: Staged[] = [];
  if (hasBridge)
    all.push({
      ...still,
      name: 'span',
      moments: [await bridge()],
      left: 0,
      top: DECK - 0.02,
      width: 1 + ARCH,
      height: 0.4,
      foot: 1,
    });
  if (hasKeep)
    all.push({
      ...still,
      name: 'keep',
      moments: [await keep()],
      left: 0.24,
      top: 0.1,
      width: 0.52,
      height: 0.56,
      foot: 0.66,
    });
  if (hasCliff)
    all.push({
      ...still,
      name: 'ledge',
      moments: [await (isHouse ? facade() : cliff())],
      left: 0,
      top: CLIFF.y,
      width: 1,
      height: 1 - CLIFF.y,
      foot: 1,
    });
  if (slope)
    all.push({
      ...still,
      name: 'slope',
      moments: [await hillside(slope, isByWater, isUphill)],
      left: 0,
      top: SLOPE.from,
      width: 1,
      height: 1 - SLOPE.from,
      foot: 1,
    });
  if (hasCave) {
    const [width, height] = [0.4, 0.56];
    const place = { left: GATE.x - width / 2, top: GATE.y - height, width, height, foot: GATE.y };
    all.push({ ...still, ...place, name: 'cave', moments: [await cave()] });
  }
  return all;
}
