/*
 * Holds one palette for each hour and derives from it the colours for autumn, snow and grey
 * weather. tonesOf applies these in that order, so the greying works on leaves and grass that are
 * already changed. Its mixing is done by blend, which the painters of the lands use too.
 */
import type { Hour, Weather } from '../../../sets/set';
import { mix } from '../../kit';

/** In which colours a land is painted, by its hour, its weather and its season. */

export interface Tones {
  /**
   * Four colours, and their places matter: snow and greying pick them by index, and far things are
   * blended towards the third.
   */
  sky: readonly string[];
  /** Hills from far to near. */
  hills: readonly [string, string, string];
  rock: readonly [string, string];
  cap: string;
  grass: readonly [string, string];
  water: readonly [string, string, string];
  leaf: readonly [string, string];
  wood: string;
  cloud: string;
  /** What the sun or the moon sends down. */
  light: string;
  /** Lit windows. */
  lamp: string;
  /** Whatever is right before us. */
  dark: string;
}

/**
 * In clear weather without snow or autumn, tonesOf hands out these very objects, so a painter that
 * wants other colours must copy them, as sea does.
 */
const HOURS: Readonly<Record<Hour, Tones>> = {
  dawn: {
    sky: ['#5C74C4', '#C79AC8', '#FFB9A0', '#FFE3B0'],
    hills: ['#C7A6C8', '#8E86BC', '#5E6AA0'],
    rock: ['#D8A8B8', '#8A7CB4'],
    cap: '#FFF1EC',
    grass: ['#8FB08A', '#4E7A78'],
    water: ['#FFD0B4', '#9AA4D4', '#4A629E'],
    leaf: ['#7FA585', '#55827A'],
    wood: '#5A4A62',
    cloud: '#FFE4E0',
    light: '#FFF0C4',
    lamp: '#FFD27A',
    dark: '#2E3A62',
  },
  day: {
    sky: ['#2F86D8', '#6FBCEE', '#C4E9F4', '#F2F8EC'],
    hills: ['#A4CBDC', '#74AFA6', '#4E9468'],
    rock: ['#9FB4CC', '#6A86A8'],
    cap: '#FFFFFF',
    grass: ['#8CCB62', '#4C9A54'],
    water: ['#A8E4EA', '#3FA4CC', '#1C6AA4'],
    leaf: ['#6CB85A', '#3E8E50'],
    wood: '#7A5640',
    cloud: '#FFFFFF',
    light: '#FFF6C8',
    lamp: '#FFE08A',
    dark: '#1E5A4A',
  },
  dusk: {
    sky: ['#35276E', '#9A3F86', '#F06A5E', '#FFC46A'],
    hills: ['#B45A80', '#74407E', '#452C64'],
    rock: ['#C8607A', '#5E3A78'],
    cap: '#FFD0B8',
    grass: ['#7A5A6E', '#3C2E56'],
    water: ['#FFB06A', '#B8507E', '#3E2A66'],
    leaf: ['#6A4468', '#472E58'],
    wood: '#3A2248',
    cloud: '#FF9E86',
    light: '#FFE49A',
    lamp: '#FFCB6A',
    dark: '#1F143C',
  },
  night: {
    sky: ['#060A28', '#122052', '#28427E', '#4A6AA4'],
    hills: ['#2E4A82', '#1E3264', '#132248'],
    rock: ['#48649C', '#223668'],
    cap: '#C4D6F2',
    grass: ['#24466A', '#122A4A'],
    water: ['#5A80BC', '#1E3A74', '#0A1838'],
    leaf: ['#1E4460', '#143048'],
    wood: '#16203E',
    cloud: '#4A629A',
    light: '#F4F0D4',
    lamp: '#FFC85A',
    dark: '#060C22',
  },
};
/**
 * Four steps each, to pair with the four sky colours of an hour.
 */
const GREY = { day: ['#43566E', '#728AA0', '#A4B6C0', '#C8D2D2'], night: ['#0A1024', '#1C2A4A', '#34486C', '#50668A'] };

/** A colour between two. */
export function blend(a: string, b: string, part: number) {
  // Reads two digits per channel, so only the six-digit form works: #FFF would give NaN for blue.
  const at = (text: string, i: number) => Number.parseInt(text.slice(1 + 2 * i, 3 + 2 * i), 16);
  // A channel below 16 has one hex digit; without the padding, 10 would become "a" and shorten the
  // colour.
  return `#${[0, 1, 2]
    .map(i =>
      Math.round(mix(at(a, i), at(b, i), part))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

export function tonesOf(hour: Hour, weather: Weather | undefined, isSnowy: boolean, isAutumn: boolean): Tones {
  const tones = HOURS[hour];
  const isGrey = weather === 'rain' || weather === 'storm' || weather === 'fog';
  // By night the leaves keep their dark tones even in autumn.
  const own = isAutumn && hour !== 'night' ? { ...tones, leaf: ['#F09A3A', '#C8562E'] as const } : tones;
  const white = isSnowy
    ? { ...own, grass: [blend('#FFFFFF', tones.sky[2]!, 0.12), blend('#C4D4EE', tones.sky[1]!, 0.3)] as const }
    : own;
  if (!isGrey) return white;
  // By day a trace of the hour stays in the grey, 0.4 in fog and 0.16 in rain or storm. Night has
  // its own grey, unmixed.
  const sky =
    hour === 'night' ? GREY.night : GREY.day.map((one, i) => blend(one, tones.sky[i]!, weather === 'fog' ? 0.4 : 0.16));
  // Pulls a colour towards the second grey of the sky. Hills get 0.66, 0.5 and 0.34 from far to
  // near, so distance fades most. Lamp, light and dark stay as they were, which lets windows stand
  // out.
  const dull = (one: string, part = 0.45) => blend(one, sky[1]!, part);
  return {
    ...white,
    sky,
    hills: white.hills.map((one, i) => dull(one, 0.66 - i * 0.16)) as unknown as Tones['hills'],
    rock: [dull(white.rock[0]), dull(white.rock[1])],
    cap: dull(white.cap, 0.25),
    grass: [dull(white.grass[0], 0.4), dull(white.grass[1], 0.36)],
    water: [dull(white.water[0], 0.6), dull(white.water[1], 0.55), dull(white.water[2], 0.4)],
    cloud: hour === 'night' ? '#2C3C5E' : '#5E7288',
  };
}
