/*
 * Runs whole prompts through writeLyrics with seeded chance and looks only at the title and the
 * finished text. The first table checks titles, telling words and unfilled gaps; the second checks
 * that details from the prompt come early; the last test hands one set of heard lines to several
 * songs. The checks lean on the layout of the lyrics: parts are divided by a blank line, each
 * opens with its heading, and the first verse and chorus lead.
 */
import { chance } from '../../../assets/src/lib/random';
import { writeLyrics } from './lyricist';

// Each row holds a prompt, its title and patterns for the lyrics. The patterns become regular
// expressions, so "|" offers a choice and the brackets of a heading need escaping. The row full of
// special signs has no patterns and takes any title: it checks that such text gets through.
it.each([
  ['Slow sad ballad about my grandfather’s fishing boat', "My Grandfather's Fishing Boat", ['boat', 'You |Your ']],
  ['Fast punk song about missing the last bus home', 'Missing the Last Bus Home', ['driver', 'Hey']],
  [
    'Happy birthday song for my sister Nora who turns 30 and loves cheese',
    'Happy Birthday, Nora',
    ['thirty', 'Nora', '[Cc]heese'],
  ],
  ["A shanty about a cook who can't cook, with an accordion", "The Cook Who Can't Cook", ['soup', 'Heave away']],
  ['Lost umbrella song', 'Lost Umbrella', ['One umbrella|wrong way out|hat']],
  ['A song about (a+)+b and $& {it}', expect.any(String), []],
  [
    'happy ukulele song for my daughter Mia who lost her first tooth',
    "Mia's First Tooth",
    ['Mia, you lost your first tooth'],
  ],
  [
    'slow blues about a man whose car wont start, harmonica, deep voice',
    "The Car That Won't Start",
    ["whose car won't start", 'engine|key|tyre'],
  ],
  [
    'Folk ballad about two sisters who write to each other across the sea, female voice, a little sad',
    'Across the Sea',
    ['sisters write', 'letter|page|stamp|mail|joke'],
  ],
  ['country song, my dog Biscuit is better than my ex, funny', 'Better Than My Ex', ['dog Biscuit', 'ex ']],
  ['lullaby for baby Noah, very soft, music box and harp', 'Sleep, Noah', ['Noah, ', 'stars']],
  ['reggae about monday morning and cold coffee, 75 bpm', 'Monday Morning and Cold Coffee', ['cold coffee']],
  ['techno for running, 140 bpm, no vocals', 'Running', ['Running, running']],
  ['Goodbye song for our colleague Peter, he retires after 40 years', 'Our Colleague Peter', ['Peter, you retire']],
  ['lofi rain', 'Rain', ['rain']],
  [
    'Ballad for my grandfather Walter, who was a lighthouse keeper and taught me how to tie knots. He has dementia now, not too gloomy',
    'My Grandfather Walter',
    ['You were a lighthouse keeper', 'tie knots'],
  ],
  [
    "angry punk song about my landlord who won't fix the boiler",
    "My Landlord Won't Fix the Boiler",
    ['rent|pipes|cold'],
  ],
  [
    'i forgot our anniversary and need a sorry song, the chorus should go "I\'m an idiot, but I\'m your idiot, let me make it right"',
    "I'm Your Idiot",
    ["\\[Chorus\\]\nI'm an idiot, but I'm your idiot\nLet me make it right\n"],
  ],
  ['slow piano ballad about a breakup, female voice, she still has his hoodie', 'I Still Have Your Hoodie', ['hoodie']],
  [
    'rock song about my old van that broke down in Portugal, screaming in the verses, two men singing together',
    'My Old Van Broke Down in Portugal',
    ['Portugal'],
  ],
  [
    'Ein fröhliches Lied zur goldenen Hochzeit von Oma Helga und Opa Werner, zum Mitsingen',
    'Grandma Helga and Grandpa Werner',
    ['Helga'],
  ],
])('%s', (prompt, title, heard) => {
  // The title has to be the same for each seed, and the patterns have to hold whichever lines are
  // drawn. No heard set is passed, so the songs don't influence each other.
  for (const seed of [1, 2, 3]) {
    const { songTitle, lyrics } = writeLyrics({ prompt }, chance(seed));
    // toEqual rather than toBe, because one row expects any string.
    expect(songTitle).toEqual(title);
    for (const words of heard) expect(lyrics).toMatch(new RegExp(words));
    // A gap filled without a value reads "undefined". {it} is not in the list, and one of the
    // prompts contains it literally.
    expect(lyrics).not.toMatch(/undefined|\{(?:whom|name|doing|town|age)\}/);
    const verses = lyrics.split('\n\n').filter(part => part.startsWith('[Verse]'));
    // Whole verses are compared, so they may share a line as long as they are not the same
    // throughout.
    expect(verses[0]).not.toBe(verses[1]);
  }
});

// Here the words are plain pieces of text, not patterns, and must be in lower case like the lyrics
// they are sought in. Numbers are given as they are sung: "thirty" for 30.
test.each<[string, string[]]>([
  [
    'birthday song for my friend Jenny, she turns 30, she loves cats and is always late',
    ['thirty', 'cats', 'always late'],
  ],
  ['soul song about my dad who died last year, hopeful, he loved fishing and bad jokes', ['fishing', 'bad jokes']],
  ['lullaby for my daughter Mia, about the moon and a sleepy bear', ['moon', 'sleepy bear']],
  ['love song for my boyfriend Paul, he snores, collects stamps and plays drums', ['snore', 'stamps', 'drums']],
  ['song for our first dance at the wedding, slow, about how we met on a delayed train', ['delayed train']],
])('sings all that was told in the first verse or the chorus: %s', (prompt, told) => {
  for (const seed of [1, 2, 3, 4]) {
    const { lyrics } = writeLyrics({ prompt }, chance(seed));
    const [verse, chorus] = lyrics.toLowerCase().split('\n\n');
    // Either part will do, since one of several details may be moved to the chorus. A detail that
    // waits until the second verse or the bridge fails.
    for (const words of told) expect(`${verse}\n${chorus}`).toContain(words);
  }
});

test('sings at the pace of the song, and nothing twice to whoever has heard it', () => {
  // Shared by all six songs: writeLyrics adds the lines it picks, so the order in which the songs
  // are written matters.
  const heard = new Set<string>();
  const songs = Array.from(
    { length: 6 },
    (_, i) =>
      writeLyrics({ prompt: 'fast happy salsa about my grandma who dances in the kitchen' }, chance(i), heard).lyrics,
  );
  expect(songs.join('\n')).not.toMatch(/\bslow/i);
  // Only the first two songs are compared, as lines may come back once there are no others. The
  // slice drops the "[Verse]" heading, which both would share.
  const verses = songs.slice(0, 2).map(song => song.split('\n\n')[0]!.split('\n').slice(1));
  expect(verses[0]!.filter(line => verses[1]!.includes(line))).toEqual([]);
});
