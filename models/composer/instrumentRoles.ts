/*
 * Decides which part an instrument can take and what stands in for it. Tables give the bass
 * instruments and the default patterns for accompaniment and drums, while small lookups widen an
 * instrument to its family or swap a voice for instruments that can carry its line. The tables are
 * partial, so a missing entry has a meaning of its own: no pattern, no substitute, or a fallback
 * to a more general list.
 */
import type { Drum, Instrument } from '../../world/songs/instruments';
import type { HarmonyStyleName } from './harmony';

/**
 * None of these has an accompaniment pattern, so test for bass first, or they would count as
 * melody instruments.
 */
export const BASS_INSTRUMENTS: readonly Instrument[] = ['uprightBass', 'electricBass', 'subBass', 'synthBass'];
/** Instruments without a pattern play the melody. */
export const ACCOMPANIMENT_PATTERNS: Partial<Record<Instrument, string>> = {
  piano: 'x.x.x.x.',
  feltPiano: '1.3.2.3.',
  electricPiano: 'x..x..x.',
  harpsichord: '1.3.2.3.',
  guitar: 'x.xxx.xx',
  nylonGuitar: '1.3.x.3.',
  powerChord: '1--11--1',
  ukulele: 'x.xx.xxx',
  banjo: '1234132412341434',
  harp: '1.2.3.4.3.2.1.2.',
  lute: '1.3.2.3.',
  koto: '1.3.2.4.',
  pizzicato: '1.3.2.3.',
  organ: 'x---x---',
  churchOrgan: 'x-------',
  strings: 'x-------',
  choir: 'x-------',
  pad: 'x-------',
  horns: 'x-------',
  synthPluck: '1.3.5.3.1.4.3.2.',
  bowl: '1-------',
};
/**
 * Drums such as kick, snare and crash have no entry, so a lookup can give undefined. A "|" joins
 * two groups of eight steps: waves has one mark in sixteen steps, rain one in eight.
 */
export const DRUM_PATTERNS: Partial<Record<Drum, string>> = {
  softKick: 'X...X...',
  taiko: 'X..x..x.|X..x..xx',
  conga: 'x..x..xx',
  tambourine: '..x...x.',
  shaker: 'xoxoxoxo',
  clap: '..X...X.',
  frameDrum: 'X..x..x.',
  cowbell: 'x.x.x.x.',
  woodblock: 'x..x..x.',
  brush: 'oxoxoxox',
  crackle: 'x.......',
  rain: 'x.......',
  waves: 'x.......|........',
};

/** Groups of similar instruments. A prompt such as "no guitar" excludes the whole group. */
const FAMILIES: readonly (readonly Instrument[])[] = [
  ['guitar', 'nylonGuitar', 'leadGuitar', 'powerChord', 'palmMute'],
  ['piano', 'feltPiano'],
  ['strings', 'violin', 'cello', 'spiccato', 'pizzicato'],
  ['synthLead', 'synthPluck', 'synthBrass', 'supersaw', 'pad'],
  ['trumpet', 'horns', 'synthBrass'],
  ['choir', 'voice', 'robot'],
];
/**
 * Only the first name of a group opens it: "guitar" gives all five guitars, "nylonGuitar" just
 * itself. Keep the general name in front when adding to a group.
 */
export const instrumentFamilyOf = (one: Instrument) => FAMILIES.find(([first]) => first === one) ?? [one];

/**
 * The keys also define what counts as a humming voice, so adding one here changes isHummingVoice.
 */
const HUMMING_SUBSTITUTES: Partial<Record<Instrument, readonly Instrument[]>> = {
  voice: ['clarinet', 'flute', 'violin'],
  robot: ['synthLead', 'celesta'],
  choir: ['strings'],
};
/**
 * Styles left out, such as jazz and folk, use the list of the voice itself.
 */
const HUMMING_SUBSTITUTES_BY_STYLE: Partial<Record<HarmonyStyleName, readonly Instrument[]>> = {
  pop: ['electricPiano', 'guitar'],
  rock: ['leadGuitar'],
  metal: ['leadGuitar'],
  dance: ['synthLead'],
  dark: ['synthLead'],
  soul: ['saxophone', 'electricPiano'],
  funk: ['saxophone'],
  blues: ['harmonica', 'saxophone'],
  country: ['violin', 'harmonica'],
  latin: ['trumpet', 'accordion'],
};
export const isHummingVoice = (one: Instrument) => one in HUMMING_SUBSTITUTES;
/**
 * The style's list wins over the voice's own: a voice in rock gives leadGuitar, in jazz clarinet,
 * flute and violin. A choir skips the style except in metal, so in rock it becomes strings. Other
 * instruments give undefined, meaning nothing to replace.
 */
export const instrumentsReplacingVoice = (one: Instrument, harmony: HarmonyStyleName) =>
  isHummingVoice(one)
    ? ((one === 'choir' && harmony !== 'metal' ? undefined : HUMMING_SUBSTITUTES_BY_STYLE[harmony]) ??
      HUMMING_SUBSTITUTES[one])
    : undefined;

/** Instruments that replace others in the second version of a song, if the genre has only one band. */
export const REPLACEMENT_INSTRUMENTS: Partial<Record<Instrument, Instrument>> = {
  saxophone: 'trumpet',
  trumpet: 'horns',
  flute: 'clarinet',
  clarinet: 'violin',
  violin: 'accordion',
  harmonica: 'violin',
  steelDrum: 'marimba',
  synthLead: 'supersaw',
  supersaw: 'synthLead',
  synthPluck: 'kalimba',
  accordion: 'harmonica',
  celesta: 'vibraphone',
  musicBox: 'celesta',
  square: 'pulse',
  whistle: 'accordion',
  koto: 'harp',
  lute: 'nylonGuitar',
  electricPiano: 'vibraphone',
  piano: 'electricPiano',
  organ: 'piano',
  horns: 'trumpet',
  harpsichord: 'harp',
  clank: 'bells',
  robot: 'synthLead',
};
