/*
 * Holds two songs whose themes change key, so one digit stands for different notes in different
 * themes. Tune digits count scale degrees from the theme's own key, or from the song's key where
 * the theme names none: in the-ferry, 3 is Eb in A (C dorian) but G in B (Eb major). Chord
 * numerals count from the same key, so a line moved to another theme has to be renumbered to keep
 * its notes. The form strings then set the order of the themes and name the players for each pass.
 */
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type SongScore,
} from '../score';

export const roadSongScores: Record<string, SongScore> = {
  'the-ferry': {
    tempo: 72,
    beats: 3,
    key: 'C dorian',
    themes: {
      A: {
        chords: 'i | IV | i | VII | III | IV | v | i',
        tune: "1-3-5- | 6--54- | 5---3- | 4-2-7,- | 3-5-7- | 6-1'-6- | 5-4-2- | 1-----",
        second: '3----- | 4----- | 3----- | 2----- | 5----- | 4----- | 2----- | 1-----',
      },
      B: {
        key: 'Eb major',
        chords: 'I | V | ii | vi | IV | I | ii | V',
        tune: "3'--2'1'- | 7-5--- | 6-1'-2'- | 1'----- | 6--54- | 3-5--- | 4-3-2- | 2-----",
        second: '5----- | 2----- | 4----- | 3----- | 1----- | 1----- | 6,----- | 7,-----',
      },
    },
    players: {
      oars: createChordMusician('nylonGuitar', '1.3.2.|1.4.3.', { volume: 0.9 }),
      whistle: createMelodyMusician('flute', { octave: 0, volume: 0.85, room: 0.5 }),
      squeeze: createSecondVoiceMusician('accordion', { octave: -1, volume: 0.5, room: 0.4 }),
      bass: createBassMusician('uprightBass', '1-----', { volume: 0.9 }),
      water: beat({ frameDrum: 'x...o.', shaker: '..o.o.' }, undefined, { volume: 0.7 }),
    },
    form: [
      'A soft: oars',
      'A: oars bass whistle',
      'B: oars bass whistle squeeze water',
      'A: oars bass whistle squeeze water',
    ],
    room: 1.3,
  },

  'saffron-road': {
    tempo: 96,
    key: 'D phrygian',
    themes: {
      A: {
        chords: 'I | I | II | I | I | vii | II | I',
        tune: "1.12#3-4- | 5-4#3-2-1 | 2.234-6- | 5-4-#3--- | 5.567-1'- | 7-6-5-4- | 6-5-4-2- | 1---..1-",
      },
      B: {
        key: 'G minor',
        chords: 'i | iv | VII | III | iv | i | V | V',
        tune: "5-1'-7-1'- | 6-5-4--- | 4-7-6-7- | 5-4-3--- | 6-1'-6-4- | 5-3-1--- | 2-4-3-2- | #7,---2---",
      },
    },
    players: {
      lute: createMelodyMusician('lute', { volume: 1.1 }),
      reed: createMelodyMusician('clarinet', { octave: 0, volume: 0.6, pan: -0.4, room: 0.5 }),
      strum: createChordMusician('guitar', 'x.xxx.x.', { volume: 0.5 }),
      drone: createBassMusician('bagpipe', '1-------', { octave: -1, volume: 0.25, room: 0.3 }),
      drums: beat(
        { frameDrum: 'X..x..x.|X..x.xx.', tambourine: '..x...x.', conga: '.o..oo.o' },
        { frameDrum: 'X.xxX.xx' },
      ),
      bass: createBassMusician('uprightBass', '1--1--3-', { volume: 0.8 }),
    },
    form: [
      'A soft: lute drone',
      'A: lute drone drums strum',
      'B: reed strum bass drums',
      'A loud: lute reed strum drone bass drums',
    ],
    end: 'I',
    room: 0.9,
  },
};
