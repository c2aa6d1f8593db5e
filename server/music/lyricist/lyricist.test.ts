import { chance } from '../../../assets/src/lib/random';
import { writeLyrics } from './lyricist';

it.each([
  ['Slow sad ballad about my grandfather’s fishing boat', "My Grandfather's Fishing Boat", ['boat', 'He |His ']],
  ['Fast punk song about missing the last bus home', 'Missing the Last Bus Home', ['driver', 'Hey']],
  [
    'Happy birthday song for my sister Nora who turns 30 and loves cheese',
    'Happy Birthday, Nora',
    ['30', 'Nora', 'cheddar|cheese|brie'],
  ],
  ["A shanty about a cook who can't cook, with an accordion", "The Cook Who Can't Cook", ['soup', 'Heave away']],
  ['Lost umbrella song', 'Lost Umbrella', ['One umbrella|wrong way out|hat']],
  ['A song about (a+)+b and $& {it}', expect.any(String), []],
])('%s', (prompt, title, heard) => {
  for (const seed of [1, 2, 3]) {
    const { songTitle, lyrics } = writeLyrics({ prompt }, chance(seed));
    expect(songTitle).toEqual(title);
    for (const words of heard) expect(lyrics).toMatch(new RegExp(words));
    expect(lyrics).not.toMatch(/undefined|\{(?:whom|name|doing|town|age)\}/);
    const verses = lyrics.split('\n\n').filter(part => part.startsWith('[Verse]'));
    expect(verses[0]).not.toBe(verses[1]);
  }
});
