import { colourDifference, parseHexColour } from '../../art/lib/colour';
import { dice, type LightCanvas, lightToPixel, type PixelMask, pixelToLight } from '../../art/lib/light';
import type { TimeOfDayName } from '../../art/places/scenes/sceneSky';

/** Each palette goes from dark to light. */
const INKS: Record<TimeOfDayName | 'room', readonly string[]> = {
  day: [
    '#0E2E4A #1F7688 #56B8B0 #B8E2C8 #FFF6DC',
    '#1A2464 #3468C4 #74B4E6 #C8E6E8 #FFF8E6',
    '#0F3A4E #2E8E86 #7ACAB8 #C2E6DC #FFF8E0',
    '#123A5A #2490B0 #74CCD4 #C4EAD8 #FFF4D0',
  ],
  dawn: ['#2A1E50 #7A4A8C #E08A9A #FAC8A4 #FFF2DC', '#1E2A5E #6A64A8 #D488A4 #FBBC9C #FFF0D8'],
  dusk: [
    '#1C1040 #64245E #CE4458 #F8924A #FFE2A0',
    '#161A46 #46388A #AE5898 #F89678 #FFE6C0',
    '#0E2A3E #2A5A6E #B8605A #F6A45A #FFEAB8',
  ],
  night: [
    '#070A20 #142254 #2C4E92 #7CA6D4 #FFECB8',
    '#0C0920 #2A1850 #58388E #C07AA6 #FFE6B4',
    '#03141C #0A3642 #1E6A6C #7ABE9E #FFF2BC',
  ],
  grey: ['#121826 #32445A #6A8296 #B6C2C0 #F4ECDA', '#1C1A28 #464A60 #80889A #C4C2BC #F6EEDC'],
  room: [
    '#241018 #6A2A2E #C2623C #F0B468 #FFF2D4',
    '#122230 #2C5868 #B88658 #F2CE92 #FFF6E4',
    '#1E1232 #56306A #B85A72 #F2A87A #FFEED0',
    '#122A26 #2E6050 #A89A5A #F0D48C #FFF8E2',
  ],
};

const BRIGHTNESS_LEVELS = 8;
const GRAIN = 0.5;
const DEEP = { room: 1.42, out: 1.14 };
const MIN_AREA_SHARE = 0.002;

const MIN_COLOUR_DIFFERENCE = 0.56;

type Well = readonly (readonly number[])[];

export function chooseInkColours(hour: TimeOfDayName, isRoom: boolean, seed: number, colour?: string): Well {
  const all = INKS[isRoom && hour !== 'night' ? 'room' : hour].map(one => one.split(' '));
  const sorted = [...all.slice(seed % all.length), ...all.slice(0, seed % all.length)];
  const apart = ([, , middle, pale]: string[]) =>
    colour ? colourDifference(middle!, colour) + colourDifference(pale!, colour) : 1;
  const own =
    sorted.find(one => apart(one) > MIN_COLOUR_DIFFERENCE) ?? sorted.reduce((a, b) => (apart(b) > apart(a) ? b : a));
  const inks = own.map(parseHexColour);
  return Array.from({ length: 256 }, (_, value) => {
    const at = (value / 255) * (inks.length - 1);
    const i = Math.min(inks.length - 2, Math.floor(at));
    return [0, 1, 2].map(c => inks[i]![c]! + (inks[i + 1]![c]! - inks[i]![c]!) * (at - i));
  });
}

export function applyInkColours({ data }: LightCanvas, well: Well, pull: number, mask?: PixelMask) {
  for (let i = 0; i < data.length / 3; i++) {
    const by = pull * (mask ? mask[i]! : 1);
    if (by < 0.01) continue;
    const own = [0, 1, 2].map(c => lightToPixel(data[i * 3 + c]!));
    const ink = well[Math.min(255, Math.round(own[0]! * 0.3 + own[1]! * 0.59 + own[2]! * 0.11))]!;
    for (let c = 0; c < 3; c++) data[i * 3 + c] = pixelToLight(Math.min(253, own[c]! + (ink[c]! - own[c]!) * by));
  }
}

export function applyCoverPrintStyle(
  canvas: LightCanvas,
  well: Well,
  isRoom: boolean,
  seed: number,
  pull = isRoom ? 0.58 : 0.5,
) {
  const deep = isRoom ? DEEP.room : DEEP.out;
  const { width, data } = canvas;
  const channels = [0, 1, 2].map(c => {
    const own = new Float32Array(data.length / 3);
    for (let i = 0; i < own.length; i++) own[i] = lightToPixel(data[i * 3 + c]!);
    return canvas.blur(own, MIN_AREA_SHARE);
  });
  const random = dice(seed + 5);
  const grain = Float32Array.from({ length: 1 << 14 }, () => random() + random() - 1);
  for (let i = 0; i < data.length / 3; i++) {
    const grey = (channels[0]![i]! * 0.3 + channels[1]![i]! * 0.59 + channels[2]![i]! * 0.11) / 255;
    if (grey <= 0) continue;
    const speck = grain[(i + Math.floor(i / width) * 7919) & (grain.length - 1)]! * GRAIN;
    const flat = Math.max(0.4, Math.floor(grey ** deep * BRIGHTNESS_LEVELS + speck * 0.5 + 0.5)) / BRIGHTNESS_LEVELS;
    const ink = well[Math.min(255, Math.round(flat * 255))]!;
    for (let c = 0; c < 3; c++) {
      const own = (channels[c]![i]! * flat) / grey;
      data[i * 3 + c] = pixelToLight(Math.max(0, Math.min(253, own + (ink[c]! - own) * pull)));
    }
  }
}
