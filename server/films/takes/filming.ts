import { place, svg } from '../../../assets/src/lib/svg';
import { stagingFor } from './deeds';
import { groundOf } from './grounds';
import { edges, line, many } from './kit';
import { type Scene, type Shown, sceneOf, type View } from './stage';
import type { Take } from './take';

/** A take with the pictures of its place: as it is, and out of focus. */
export interface Filmed extends Take {
  clear: string;
  soft: string;
}

/** Its shorter side, in the units of the stage. */
const SIDE = 900;
/** What needs so much room to each side is seen whole in a narrow picture, too. */
const NEEDED = 620;

/** How a picture of that shape shows the stage. */
function frameOf(width: number, height: number) {
  const scale = SIDE / Math.min(width, height);
  const [wide, high] = [(width * scale) / 2, (height * scale) / 2];
  const size = Math.min(1, wide / NEEDED);
  // In a tall picture the ground isn't at its foot.
  const ground = high * (high > wide ? 0.62 : 0.8);
  return { wide, high, size, ground, side: wide / size, top: (high + ground) / size };
}

/** The land, however far they go: beside its edge it is seen in a mirror. */
function landOf(uri: string, wide: number, high: number, { x, y, zoom }: View, size: number) {
  const middle = {
    x: x * size,
    y: Math.max(-1, Math.min(1, y / (high * (1 - 1 / zoom) || Infinity))) * high * (1 - 1 / zoom),
  };
  const nth = Math.round(middle.x / (2 * wide));
  const image = `<image href="${uri}" x="${-wide - 1}" y="${-high}" width="${2 * wide + 2}" height="${2 * high}" preserveAspectRatio="none"/>`;
  const all = [nth - 1, nth, nth + 1]
    .filter(i => Math.abs(i * 2 * wide - middle.x) < wide + wide / zoom)
    .map(i => place(image, { x: i * 2 * wide, flip: i % 2 !== 0 }))
    .join('');
  return place(place(all, { x: -middle.x, y: -middle.y }), { scale: zoom });
}

/** Small animals and things are seen from nearer by. */
function nearEnough({ by, to, what }: Scene, middle: number) {
  const tallest = Math.max(
    0,
    ...[...by, ...to, ...(what ? [what] : [])].map(one => Math.max(one.tall, one.wide * 0.6)),
  );
  const zoom = tallest ? Math.min(1.8, Math.max(1, 400 / tallest)) : 1;
  return { x: 0, y: middle / zoom, zoom };
}

/** Whatever is larger than the picture is drawn smaller, and stands where it stood. */
const wholly = (view: View, middle: number): View => (view.zoom < 1 ? { ...view, y: middle / view.zoom } : view);

/** Everybody else who is there stands farther away, at the sides. */
function aroundOf({ others, side, before, players }: Scene) {
  // What somebody has had in their hands lies nowhere by itself.
  const handled = new Set(before.map(({ what }) => what));
  const seen = others.filter(
    one =>
      !one.part.isHidden && !one.part.isTool && one.part.heldBy === undefined && !handled.has(players.indexOf(one)),
  );
  return seen
    .map((one, i) => {
      const left = i % 2 === 0;
      const x = (left ? -1 : 1) * (side * 0.74 - Math.floor(i / 2) * 190);
      return one.draw({ x, y: -46, scale: 0.86, flip: !left });
    })
    .join('');
}

const LIGHTS = {
  /** By night one still has to see what a face says. */
  lamp: '0.92 0 0.04 0 0.01 0 0.92 0.05 0 0.01 0.03 0.04 1 0 0.03 0 0 0 1 0',
  night: '0.58 0 0.04 0 0 0 0.62 0.08 0 0 0.06 0.06 0.86 0 0.03 0 0 0 1 0',
  dusk: '0.98 0.04 0 0 0.02 0.02 0.84 0 0 0 0 0.04 0.8 0 0 0 0 0 1 0',
};
/** Whoever is there is in the same light as the place. */
function litAs({ isNight, isIndoors, setting }: Take, drawing: string, isNear = false) {
  const light = isIndoors
    ? undefined
    : isNight
      ? isNear
        ? 'lamp'
        : 'night'
      : /\b(?:dusk|sunset|evening|dawn|sunrise)\b/.test(setting)
        ? 'dusk'
        : undefined;
  return light
    ? `<filter id="${light}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB"><feColorMatrix values="${LIGHTS[light]}"/></filter><g filter="url(#${light})">${drawing}</g>`
    : drawing;
}

const RAIN = /\b(?:rain\w*|storm\w*|thunderstorm|downpour)\b/;
const SNOW = /\b(?:snow\w*|blizzard)\b/;
/** What falls before everybody. */
function weatherOf({ setting, isIndoors }: Take, time: number, seconds: number, wide: number, high: number) {
  if (isIndoors) return '';
  const fallen = time * seconds;
  if (RAIN.test(setting))
    return many(90, 5, ({ between }) => {
      const [x, y] = [between(-wide - 100, wide + 100), between(0, 2 * high + 100)];
      const at = ((y + fallen * 1500) % (2 * high + 100)) - high - 50;
      return line(`M${x - at * 0.12} ${at}l-8 62`, '#DCEBFF', 3, { opacity: 0.42 });
    });
  if (SNOW.test(setting))
    return many(80, 6, ({ between }, i) => {
      const [x, y, r] = [between(-wide, wide), between(0, 2 * high + 40), between(3, 9)];
      const at = ((y + fallen * between(70, 150)) % (2 * high + 40)) - high - 20;
      return `<circle cx="${(x + 24 * Math.sin(fallen + i)).toFixed(1)}" cy="${at.toFixed(1)}" r="${r.toFixed(1)}" fill="#FFFFFF" opacity="0.85"/>`;
    });
  return '';
}

/** All of a take at a time from 0 to 1. */
export function drawingOfTake(take: Filmed, time: number, seconds: number, width: number, height: number) {
  const { wide, high, size, ground, side, top } = frameOf(width, height);
  const scene = sceneOf(take, time, seconds, side, top);
  const played = stagingFor(scene)!.play(scene);
  const shown: Shown = typeof played === 'string' ? { drawing: played } : played;
  const middle = -ground / size;
  const view = wholly(shown.view ?? nearEnough(scene, middle), middle);
  const land =
    view.zoom < 1
      ? { x: view.x + (shown.passed ?? 0), y: 0, zoom: 1 }
      : { x: view.x + (shown.passed ?? 0), y: (view.y - middle) * size, zoom: view.zoom };
  const stood = shown.isWhole || shown.hasGround ? { behind: '' } : groundOf(take, shown.passed ?? 0, time);
  const all =
    stood.behind + (shown.isAlone || shown.isNear ? '' : aroundOf(scene)) + shown.drawing + (stood.front ?? '');
  const stage = place(place(litAs(take, all, shown.isNear), { x: -view.x, y: -view.y }), { scale: size * view.zoom });
  const picture =
    (shown.isWhole ? '' : landOf(shown.isNear ? take.soft : take.clear, wide, high, land, size)) +
    stage +
    weatherOf(take, time, seconds, wide, high) +
    (shown.over ?? '');
  return svg(2 * wide, 2 * high, place(picture + edges(0.18), { x: wide, y: high }));
}
