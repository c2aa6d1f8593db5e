/*
 * Defines two synthesised songs as data, each with a form that begins on few players and then adds
 * or drops them section by section. In the first, the crash sits in a player of its own, so the
 * introduction can run the drums without it. That introduction uses a theme with chords and no
 * tune, which works because engine, arp and drums are given their own patterns.
 */
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type SongScore,
} from '../score';

/**
 * In nine-minutes the crash row is one stroke and seven empty bars, eight bars in all, the length
 * of themes A and B. Theme B ends on #Vdim in C major, G sharp, B and D, which leads back to the A
 * minor chord that opens A; the 7 in the tune and the 2 in second are its B and D. In baps-at-five
 * tune A has sixteen steps to a bar and its second has eight, so the 1 in 3---1--- falls on the
 * ninth step of the tune, together with the 6 of bar 1.
 */
export const electronicSongScores: Record<string, SongScore> = {
  'nine-minutes': {
    tempo: 126,
    key: 'A minor',
    isMachine: true,
    pump: 0.4,
    themes: {
      I: { chords: 'i | i | VI | VII' },
      A: {
        chords: 'i | i | VI | VI | III | III | VII | v',
        tune: "1'-..7-1'- | 3'---2'-1'- | 1'-..7-6- | 5------- | 5-..3-5- | 7---1'-7- | 5-4-2-4- | 5---7---",
      },
      B: {
        key: 'C major',
        chords: 'IV | V | iii | vi | IV | V | I | #Vdim',
        tune: "6-1'-4'--- | 3'-2'-7--- | 5-7-3'--- | 2'-1'-6--- | 4-6-1'-2'- | 3'-2'-7-5- | 1'--- ---- | 7-------",
        second: '1------- | 2------- | 7,------- | 1------- | 1------- | 2------- | 3------- | 2-------',
      },
    },
    players: {
      engine: createBassMusician('synthBass', '1111111111111131', { volume: 0.95 }),
      arp: createChordMusician('synthPluck', '1234543212345654', { octave: 0, volume: 0.5, room: 0.45 }),
      brass: createChordMusician('synthBrass', 'x--x--x-|x-------', { volume: 0.65, isWide: true }),
      lead: createMelodyMusician('synthLead', { volume: 0.95, room: 0.5 }),
      pad: createSecondVoiceMusician('pad', { volume: 0.6, isWide: true }),
      drums: beat(
        { kick: 'X...X...X...X...', snare: '....X.......X...', hat: 'x.xox.xox.xox.xo' },
        { snare: '....X..xX.xxXxXX', crash: '................' },
      ),
      crash: beat({ crash: 'x.......|........|........|........|........|........|........|........' }),
    },
    form: [
      'I soft: engine',
      'I: engine arp drums',
      'A: engine arp lead drums crash',
      'B: engine brass lead pad drums crash',
      'A loud: engine arp brass lead drums crash',
    ],
    room: 1,
  },

  'baps-at-five': {
    tempo: 140,
    key: 'G major',
    isMachine: true,
    themes: {
      A: {
        chords: 'I | IV | I | V | I | IV | V | I',
        tune: "1.3.5.3.6.5.3.1. | 4.4.6.1'.6.4.4--- | 3.5.1'.5.3.2.1--- | 2.2.4.2.7,--.5,--. | 1.3.5.3.6.5.3.1. | 4.6.1'.6.4'-3'.1'--- | 7.2'.7.5.4.2.7,.2. | 1--.5--.1'---....",
        second: '3---1---|1---4---|3---5---|2---7,---|3---1---|1---4---|2---4---|3---1---',
      },
      B: {
        key: 'E minor',
        chords: 'i | i | iv | V | VI | III | iv | V',
        tune: "1'--7--5-|1'---....|6--5--4-|#7,--2--4-|3--4--5-|7--5--3-|1'.6.4.6.|5.5.#7---",
        second: '5---3---|3---1---|4---1---|2---#7,---|1---3---|5---3---|4---6---|2-------',
      },
    },
    players: {
      lead: createMelodyMusician('square', { octave: 0, volume: 0.85, room: 0.08 }),
      echo: createSecondVoiceMusician('pulse', { octave: 0, volume: 0.5, room: 0.08 }),
      blips: createChordMusician('pulse', '1234123412341234', { octave: 1, volume: 0.3, room: 0.05 }),
      bass: createBassMusician('triangle', '1.1.3.1.', { octave: -1, volume: 1.1 }),
      drums: beat({ softKick: 'X...X...', noise: '..x...x.' }, { noise: '..x.xxXx' }),
    },
    form: [
      'A soft: bass echo',
      'A: lead echo bass drums',
      'B: lead echo blips bass drums',
      'A: lead blips bass drums',
      'A+2 loud: lead echo blips bass drums',
    ],
    room: 0.4,
  },
};
