/*
 * Suggests music for a passage of a story. It counts the typical words of each kind of scene in
 * the text, takes the kind with the most hits, and builds the prompt, the genres and a title from
 * it. A text without such words gets a neutral default.
 */
import { capitalizeLine } from './lyricist/lines';

interface Sound {
  words: RegExp;
  mood: string;
  genres: string[];
  /** Description of the genres and instruments, as a part of the prompt. */
  manner: string;
}

const SCENES: readonly Sound[] = [
  {
    words: /\b(?:battle|swords?|fight\w*|army|soldiers?|charge[sd]?|blades?|arrows?|shields?|siege|war)\b/gi,
    mood: 'Driving, dark',
    genres: ['epic', 'orchestral'],
    manner: 'war drums, horns and strings',
  },
  {
    words: /\b(?:ghosts?|blood|scream\w*|corpses?|haunted|creak\w*|cellar|dread|whisper\w*|shadows?|dead)\b/gi,
    mood: 'Slow, eerie',
    genres: ['horror', 'ambient'],
    manner: 'a music box and low strings',
  },
  {
    words: /\b(?:neon|sirens?|cars?|motor\w*|engines?|traffic|police|rooftops?|phones?|screens?)\b/gi,
    mood: 'Fast, dark',
    genres: ['synthwave', 'electronic'],
    manner: 'synths and a steady beat',
  },
  {
    words: /\b(?:taverns?|inns?|market|feast|bard|minstrel|ale|castle|knights?|village)\b/gi,
    mood: 'Playful, warm',
    genres: ['medieval', 'folk'],
    manner: 'lute, flute and frame drum',
  },
  {
    words: /\b(?:sea|ships?|harbou?r|boats?|sails?|waves?|tide|captain|deck|ferry)\b/gi,
    mood: 'Wistful',
    genres: ['folk', 'celtic'],
    manner: 'accordion, fiddle and guitar',
  },
  {
    words: /\b(?:kiss\w*|heart|tears?|embrace[sd]?|hands?|smile[sd]?|love[sd]?|letters?)\b/gi,
    mood: 'Quiet, tender',
    genres: ['soundtrack', 'classical'],
    manner: 'piano and cello',
  },
  {
    words: /\b(?:stars?|orbit|space|stations?|hull|airlock|planets?|console|deep)\b/gi,
    mood: 'Slow, calm',
    genres: ['ambient', 'electronic'],
    manner: 'pads and glass',
  },
  {
    words: /\b(?:forest|woods?|trees?|rivers?|mountains?|meadow|path|birds?|wind|snow)\b/gi,
    mood: 'Gentle, calm',
    genres: ['folk', 'ambient'],
    manner: 'flute, harp and guitar',
  },
];
const ELSEWHERE = { mood: 'Thoughtful, slow', genres: ['soundtrack'], manner: 'piano and strings' };

export function describeSceneMusic(text: string, wishes = '') {
  // With the "g" flag, match() returns every occurrence, so a repeated word counts each time.
  const found = SCENES.map(sound => ({ ...sound, heard: text.match(sound.words) ?? [] }));
  // Sorting is stable, so in a tie the earlier scene wins: one "sword" and one "ship" give the
  // battle music.
  const best = found.sort((a, b) => b.heard.length - a.heard.length)[0]!;
  const { mood, genres, manner } = best.heard.length ? best : ELSEWHERE;
  // The title uses the first word found that does not end in "ed" or "ing": "whispering ghosts"
  // yields "ghosts". If no word is left, the title is "Untitled".
  const thing = best.heard.find(word => !/(?:ed|ing)$/i.test(word))?.toLowerCase();
  return {
    musicPrompt: [`${mood} ${genres[0]} music with ${manner}.`, wishes.trim()].filter(Boolean).join(' '),
    genres,
    songTitle: thing ? `The ${capitalizeLine(thing)}` : 'Untitled',
  };
}
