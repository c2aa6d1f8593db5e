/*
 * Runs the composer from prompt to finished score and checks musical properties, not stored
 * scores. Instrumental cases call composeSong directly and sung cases go through
 * prepareScoreAndVocals, which also returns the sung lines and the singer's sound clips. Each case
 * spreads one shared request and overrides what it tests, so the seed stays fixed unless a case
 * sets its own. Many cases compose take 0 and take 1 from the same request, because two versions
 * of a song must differ while both still obey the prompt.
 */
import { MUSIC_GENRES } from '@/constants/musicGenres';
import {
  createScoreTimeCalculator,
  getScoreDurationSeconds,
  listPartsOfScore,
  parseNotationNotes,
  type SongScore,
  splitIntoBars,
} from '../../world/songs/score';
import { composeSong } from './compose';
import { findGenreSettings } from './genres';
import { parseLyricSections } from './lyricSheet';
import { isInstrumentalRequested, parseMusicPrompt } from './musicPrompt';
import { prepareScoreAndVocals } from './recording';
import { MUSIC_SAMPLE_RATE } from './studio/sound/tone';

/**
 * There is no genre here, so each test has to add genres, and its own values must come after the
 * spread to win. Lyric tests also have to switch isInstrumental off, because composeSong ignores
 * stanzas while it is on.
 */
const wish = { prompt: '', isInstrumental: true, seed: 5, take: 0 };
/**
 * Lists the instruments that are really heard. The names after the colon of each form line are
 * collected, so a player that no passage seats is left out. With 'A: squeeze drums', an accordion
 * player and a kit with kick and snare rows give accordion, kick and snare. An instrument played
 * by two seated players appears twice.
 */
const heardIn = ({ players, form }: SongScore) => {
  const seats = new Set(form.flatMap(line => line.split(':')[1]!.trim().split(' ')));
  return Object.entries(players).flatMap(([name, player]) =>
    !seats.has(name) ? [] : 'rows' in player ? Object.keys(player.rows) : [player.plays as string],
  );
};

describe.each(MUSIC_GENRES.map(({ slug }) => slug))('music genre %s', slug => {
  it('composes two different instrumental versions of the usual tempo and length', () => {
    // Both takes share the seed, so every difference checked below comes from the take number
    // alone.
    const takes = [0, 1].map(take => composeSong({ ...wish, genres: [slug], take }).score);
    const [slow, , fast] = findGenreSettings(slug).tempo;
    for (const score of takes) {
      // The second take moves about 10 percent away from the usual tempo and is clamped to the
      // limits. With a pace of 122, 128 and 150, a step down would stop at 122, only 6 away, so
      // composeSong goes up to 141 instead.
      expect(score.tempo).toBeGreaterThanOrEqual(slow);
      expect(score.tempo).toBeLessThanOrEqual(fast);
      // The usual length is 100 seconds, but fitToLength adds and removes whole passages and can't
      // hit it exactly. Hence the wide range.
      expect(getScoreDurationSeconds(score)).toBeGreaterThan(75);
      expect(getScoreDurationSeconds(score)).toBeLessThan(135);
      expect(listPartsOfScore(score).length).toBeGreaterThan(1);
      // Melody and second voice must fill as many bars as their chords, or the parts of a theme
      // would drift apart.
      for (const { chords, tune, second } of Object.values(score.themes))
        for (const line of [tune, second]) expect(splitIntoBars(line!)).toHaveLength(splitIntoBars(chords).length);
      expect(heardIn(score)).not.toContain('voice');
    }
    // The take is part of the seed for the melody: seed 5 gives 7924 for take 0 and 15843 for take
    // 1.
    expect(takes[0]!.themes.A!.tune).not.toBe(takes[1]!.themes.A!.tune);
    // The tonic moves three places through a list of seven for the second take, so it can't land
    // on the same one. If the first take is in C, the second is in G. The mode comes from the
    // shared random source and stays the same.
    expect(takes[0]!.key).not.toBe(takes[1]!.key);
  });
});

// The columns are the prompt, the genre the user selected, the expected part of the brief,
// instruments that must be heard and instruments that must not. Several rows select pop and expect
// the prompt to override it. Others check that a topic isn't taken for a sound: rain is heard in
// 'lo-fi with soft rain' but not in jazz 'about the rain'.
test.each<[string, string, object, string[], string[]]>([
  [
    'a dreamy lo-fi beat with soft piano and warm vinyl crackle, 75 bpm',
    'lofi',
    { tempo: 75, mode: 'major' },
    ['piano', 'crackle'],
    [],
  ],
  [
    'heroic battle music with taiko drums and horns, no choir',
    'epic',
    { mode: 'minor' },
    ['taiko', 'horns'],
    ['choir'],
  ],
  [
    'playful waltz with clarinet, not too fast, no saxophone',
    'jazz',
    { beats: 3, mode: 'major' },
    ['clarinet'],
    ['saxophone'],
  ],
  [
    'solo piano in D minor, two minutes',
    'classical',
    { tonic: 'D', mode: 'minor', seconds: 120 },
    ['piano'],
    ['violin', 'cello'],
  ],
  ['ambient without drums, but with singing bowls', 'ambient', { hasDrums: false }, ['bowl'], ['heart', 'kick']],
  ['metal with double bass drumming and a violin', 'metal', {}, ['violin', 'kick'], ['uprightBass']],
  ['jazz in 5/4 about the rain, with brushes', 'jazz', { beats: 5 }, ['brush'], ['rain']],
  ['lo-fi with soft rain', 'lofi', {}, ['rain'], []],
  ['heavy metal about doing the laundry', 'pop', { genres: ['metal'] }, ['palmMute'], ['flute', 'celesta', 'piano']],
  ['very soft lullaby, music box and harp', 'pop', { genres: ['lullaby'] }, ['musicBox'], ['synthLead', 'kick']],
  [
    "sea shanty, men's choir, stomping, no drums",
    'pop',
    { genres: ['shanty'], singer: 'male' },
    ['choir', 'softKick'],
    ['flute', 'celesta'],
  ],
  ['jazz about a heavy metal door', 'jazz', { genres: ['jazz'] }, ['uprightBass'], ['palmMute']],
  ['just a harp', 'folk', { isAlone: true }, ['harp'], ['guitar', 'frameDrum']],
  ['slow rock', 'rock', {}, ['kick'], []],
  [
    'una salsa alegre, con trompetas',
    'pop',
    { genres: ['salsa'], mode: 'major', wanted: ['trumpet'] },
    ['trumpet'],
    ['powerChord'],
  ],
  [
    'slow song for our wedding dance, piano and strings, man and woman sing together',
    'pop',
    { genres: ['ballad'], company: 'duet' },
    ['piano', 'strings'],
    ['kick', 'synthLead'],
  ],
  [
    'heavy metal, screaming in the verses but normal singing in the chorus',
    'pop',
    { genres: ['metal'], screams: 'verse' },
    ['kick'],
    ['piano'],
  ],
  [
    'creepy music box melody that slowly gets out of tune, for a horror scene',
    'pop',
    { genres: ['horror'], wilts: true },
    ['musicBox'],
    ['kick', 'guitar'],
  ],
])('a song follows the tempo, key and instruments of its prompt: %s', (prompt, genre, brief, there, away) => {
  // Only the listed fields are compared, so a row with an empty object makes no demand on the
  // brief.
  expect(parseMusicPrompt(prompt, [genre])).toMatchObject(brief);
  for (const take of [0, 1]) {
    const { score } = composeSong({ ...wish, prompt, genres: [genre], take });
    const heard = heardIn(score);
    expect(heard).toEqual(expect.arrayContaining(there));
    // Comparing the filtered list with an empty one shows the unwanted instruments by name when
    // the test fails.
    expect(heard.filter(one => away.includes(one))).toEqual([]);
    const { tempo, tonic, seconds } = brief as { tempo?: number; tonic?: string; seconds?: number };
    // A tempo from the prompt must hold for both takes, so composeSong skips its 10 percent
    // difference in that case.
    if (tempo) expect(score.tempo).toBe(tempo);
    // Just one row sets a tonic, the one in D minor, which is why the key is written out here.
    // Another row with a tonic would need its own expected key.
    if (tonic) expect(score.key).toBe('D minor');
    // Two minutes may be missed by less than 24 seconds, since the form changes by whole passages.
    if (seconds) expect(Math.abs(getScoreDurationSeconds(score) - seconds)).toBeLessThan(seconds / 5);
  }
});

// The user selects pop in each row, so any other genre must come from the prompt. It can be
// recognised without its name, as with sitar and tabla. The last two rows are counterexamples: a
// march or a carol inside the topic must not replace the genre that is named first.
test.each([
  ['music like in a tavern, people clapping', 'tavern'],
  ['a football anthem for FC Harrowgate', 'anthem'],
  ['Ein Fußballlied für den SV Krähenwinkel', 'anthem'],
  ["a march for the king's guard, brass and snare", 'march'],
  ['flamenco sobre una mujer que espera', 'flamenco'],
  ['chanson triste sur mon ami Hugo', 'chanson'],
  ['reggaeton about my cat', 'reggaeton'],
  ['theme for a thief, noir jazz', 'noir'],
  ['a song for my sister, i forgot her birthday', 'songwriter'],
  ['something with sitar and tabla', 'bollywood'],
  ['pop song about a march through the rain', 'pop'],
  ['rock song about Carol who sings carols', 'rock'],
])('the prompt "%s" selects the genre %s, and the two takes use different instruments', (prompt, genre) => {
  // composeSong takes its tempo limits, harmony and spoken style from the first genre, so the
  // order of the list matters.
  expect(parseMusicPrompt(prompt, ['pop']).genres[0]).toBe(genre);
  const [first, second] = [0, 1].map(take => composeSong({ ...wish, prompt, genres: ['pop'], take }).score);
  // Sorting removes the order of the players, so two bands with the same instruments in another
  // order would count as equal and fail.
  expect(heardIn(first!).sort()).not.toEqual(heardIn(second!).sort());
});

test('a crescendo begins with few instruments and ends with all, and a lullaby ends softly', () => {
  const formOf = (prompt: string) => composeSong({ ...wish, prompt, genres: ['pop'] }).score.form;
  const seats = formOf('epic orchestra, starts quiet then gets huge').map(line =>
    line.split(':')[1]!.trim().split(' '),
  );
  expect(seats[0]!.length).toBeLessThan(3);
  // The last passage must reach the largest number of players, though earlier ones may have as
  // many.
  expect(seats.at(-1)!.length).toBe(Math.max(...seats.map(({ length }) => length)));
  // A form line starts with a one-letter theme name, then an optional loudness word and a colon,
  // as in 'A soft: box'.
  expect(formOf('very soft lullaby').at(-1)).toMatch(/^\w soft:/);
});

// The number counts the syllables of the verse: har-bour and lan-terns make eight in the first
// row. Each chorus has two. In the French verse the silent e of 'lune' and 'garde' adds no
// syllable, which gives nine.
test.each([
  ['The harbour keeps its lanterns low', 'Hold on', 8],
  ['Der Mond hält Wache vor dem Haus', 'Komm heim', 8],
  ['La luna canta sobre el mar', 'Ven ya', 9],
  ['La lune garde la maison de mon père', 'Reste là', 9],
])('each syllable of "%s" gets its own note, sung at the right time and pitch', (verse, chorus, count) => {
  const lyrics = `[Verse]\n${verse}\n[Chorus]\n${chorus}`;
  const { score, sung, clips } = prepareScoreAndVocals({
    ...wish,
    genres: ['folk'],
    isInstrumental: false,
    lyrics,
    prompt: 'female vocals',
  });
  expect(sung.map(({ notes }) => notes.length)).toEqual([count, 2]);
  const written = Object.values(score.themes).map(({ tune }) => parseNotationNotes(tune!).length);
  // The first theme is skipped; the other two belong to the verse and the chorus.
  expect(written.slice(1)).toEqual([count, 2]);
  // Index 1 is the chorus, both here and in the list of sung lines, so its second note can be
  // compared with the sound.
  const { sound, at } = clips.singer![1]!;
  const bar = (60 / score.tempo) * (score.beats ?? 4);
  const { pitch, at: begins, length } = sung[1]!.notes[1]!;
  // Notes are placed in bars from the start of the song, but the clip starts at its own time in
  // seconds. The position is therefore converted to seconds, moved by the start of the clip and
  // turned into a sample index. The middle of the note is measured, away from the changes of pitch
  // and sound at its edges.
  const from = Math.round(((begins + length / 2) * bar - at) * MUSIC_SAMPLE_RATE);
  const part = sound.subarray(from, from + 4096);
  // Compares the sound with a copy of itself shifted by some samples. The sum is largest when the
  // shift is a whole period of the tone.
  const likeness = (lag: number) => part.reduce((sum, value, i) => sum + value * (part[i + lag] ?? 0), 0);
  const lags = Array.from({ length: 300 }, (_, i) => i + 70);
  // Two or three periods match almost as well as one. A longer shift must be more than 2 percent
  // better to win, which keeps the result from falling an octave.
  const best = lags.reduce((a, b) => (likeness(b) > likeness(a) * 1.02 ? b : a));
  // MIDI note numbers by the first letter of the key. B stands for 58, which is B flat, because B
  // flat is the only tonic with that letter in the composer's list.
  const tonic = { C: 60, D: 62, A: 57, G: 55, E: 64, F: 65, B: 58 }[score.key[0] as 'C'];
  // Turns the period into a MIDI number, where 440 Hz is 69 and 220 Hz is 57. Precision 0 allows a
  // deviation of less than half a semitone.
  expect(12 * Math.log2(MUSIC_SAMPLE_RATE / best / 440) + 69).toBeCloseTo(tonic + pitch, 0);
});

// Solos without lyrics fill the missing time. For one minute, composeWithLyrics inserts them while
// the song is shorter than 51 seconds, which is 85 percent of the wish, and while there is a place
// left between the stanzas.
test('a song with short lyrics still reaches the requested length', () => {
  const lyrics = '[Verse]\nThe harbour keeps its lanterns low\n[Chorus]\nHold on';
  const { score } = prepareScoreAndVocals({
    ...wish,
    genres: ['folk'],
    isInstrumental: false,
    lyrics,
    prompt: 'one minute',
  });
  expect(Math.abs(getScoreDurationSeconds(score) - 60)).toBeLessThan(20);
});

// Expected sections with their number of lines. A pre-chorus counts as a verse, round brackets
// work like square ones, and a solo is kept without lines while an empty verse is dropped. Without
// tags, 'c' occurs twice, so its first occurrence is a chorus too.
test.each<[string, string, [string, number][]]>([
  [
    'tags',
    '[Verse 1]\na\nb\n\n[Pre-Chorus]\nc\n\n(Chorus)\nd\n[Guitar Solo]\n',
    [
      ['verse', 2],
      ['verse', 1],
      ['chorus', 1],
      ['solo', 0],
    ],
  ],
  [
    'blank lines, where a repeated section is a chorus',
    'a\nb\n\nc\n\nd\n\nc',
    [
      ['verse', 2],
      ['chorus', 1],
      ['verse', 1],
      ['chorus', 1],
    ],
  ],
  ['tags, and an empty verse is left out', ' \n[Verse]\n\n', []],
])('lyrics are split into sections by %s', (_, lyrics, parts) => {
  expect(parseLyricSections(lyrics).map(({ kind, lines }) => [kind, lines.length])).toEqual(parts);
});

test.each([
  ['an extremely long word', 'a'.repeat(3500)],
  ['an extremely long line', 'la '.repeat(400)],
  ['more than a hundred sections', '[Verse]\nla\n'.repeat(120)],
  ['symbols instead of words', '🎵🎶 ...\n!!!\n[Chorus]\n---'],
  ['numbers and markup', '100% <b>off</b> & 3.14\n"; --voice x `id`'],
])('a song can be made from lyrics with %s', (_, lyrics) => {
  const { score } = prepareScoreAndVocals({ ...wish, genres: ['pop'], isInstrumental: false, lyrics });
  // The limit also holds for 3500 letters or 120 sections, so the length of a song must not simply
  // grow with its lyrics.
  expect(getScoreDurationSeconds(score)).toBeLessThan(500);
  expect(listPartsOfScore(score).length).toBeGreaterThan(1);
});

// The word 'instrumental' alone doesn't decide: an instrumental break in a duet still leaves a
// song with vocals.
it.each([
  ['Techno for a night drive, instrumental', true],
  ['A battle theme, no lyrics', true],
  ['Lofi for studying, calm, no singing', true],
  ['A waltz without drums or vocals', true],
  ['A duet with an instrumental break', false],
  ['A song about a lighthouse', false],
])('recognises whether the prompt asks for an instrumental: "%s"', (prompt, isWordless) => {
  expect(isInstrumentalRequested(prompt)).toBe(isWordless);
});

test('duet singers alternate verses and share the chorus, and a group joins only in the chorus', () => {
  const lyrics = '[Verse]\nThe train was late\n\n[Chorus]\nAnd so were you\n\n[Verse]\nThe coffee cold';
  // Encodes the samples of each clip as text, so that two clips are equal only if their sound is
  // identical.
  const sungBy = (who: string) =>
    prepareScoreAndVocals({
      ...wish,
      isInstrumental: false,
      genres: ['pop'],
      prompt: `pop, ${who}`,
      lyrics,
    }).clips.singer!.map(({ sound }) => Buffer.from(sound.buffer).toString('base64'));
  const alone = sungBy('a woman sings');
  const isSame = (sounds: string[]) => sounds.map((sound, i) => sound === alone[i]);
  // A duet starts with the female singer, so its first verse equals the solo version. The shared
  // chorus and the second verse differ.
  expect(isSame(sungBy('duet'))).toEqual([true, false, false]);
  expect(isSame(sungBy('a group of women singing'))).toEqual([true, false, true]);
});

test('the requested instruments play during the vocals, and songs have different arrangements', () => {
  const lyrics =
    '[Verse]\nThe train was late\n\n[Chorus]\nAnd so were you\n\n[Verse]\nThe coffee cold\n\n[Chorus]\nAnd so were you';
  // Describes who plays in the passages with the singer. The rhythm pattern is included, so the
  // same instruments with another rhythm count as another arrangement.
  const seatsOf = (prompt: string, seed: number) => {
    const { score } = prepareScoreAndVocals({ ...wish, isInstrumental: false, genres: ['pop'], prompt, lyrics, seed });
    const sung = score.form.filter(line => line.includes('singer')).join(' ');
    return Object.entries(score.players).flatMap(([name, player]) =>
      sung.includes(name)
        ? ['plays' in player ? `${player.plays} ${player.pattern ?? ''}` : JSON.stringify(player.rows)]
        : [],
    );
  };
  expect(seatsOf('a sorry song, ukulele', 3).join()).toContain('ukulele');
  // Instruments that carry the melody normally pause during the vocals. A requested one must still
  // be found here, which withAnswers achieves with an extra second voice.
  expect(seatsOf('slow jazz with a saxophone', 3).join()).toContain('saxophone');
  const arrangements = [1, 2, 3, 4, 5, 6].map(seed => seatsOf('happy pop song', seed).join());
  expect(new Set(arrangements).size).toBe(6);
});

test('the singer named above a part sings it, and the second version has another intro and band', () => {
  const lyrics = '[Verse: She]\nThe train was late\n\n[Chorus]\nAnd so were you\n\n[Verse: He]\nThe coffee cold';
  const takes = [0, 1].map(take =>
    prepareScoreAndVocals({ ...wish, isInstrumental: false, genres: ['jazz'], prompt: 'jazz', lyrics, take }),
  );
  for (const { sung } of takes) expect(sung.map(({ by }) => by)).toEqual(['female', undefined, 'male']);
  const [one, other] = takes.map(({ score, singer }) => ({
    singer,
    key: score.key,
    opening: score.form[0],
    band: Object.values(score.players)
      .map(player => ('plays' in player ? player.plays : 'drums'))
      .join(),
  }));
  // A jazz prompt names no singer, so the parity of a shared random number plus the take decides.
  // It flips between the takes, and one is female and the other male.
  for (const what of ['singer', 'key', 'opening', 'band'] as const) expect(one![what]).not.toBe(other![what]);
});

test.each([
  ['drum and bass at 174 bpm', 174],
  ['a slow song, only piano', undefined],
])('the two takes of "%s" differ in length and keep the requested tempo', (prompt, tempo) => {
  const lyrics =
    '[Verse]\nThe train was late\n\n[Chorus]\nAnd so were you\n\n[Verse]\nThe coffee cold\n\n[Chorus]\nAnd so were you';
  const [one, other] = [0, 1].map(
    take => prepareScoreAndVocals({ ...wish, isInstrumental: false, genres: ['pop'], prompt, lyrics, take }).score,
  );
  // With a fixed tempo or fixed instruments, the takes can't differ much in speed. One of them
  // gets an additional solo, which makes the difference in length.
  expect(Math.abs(getScoreDurationSeconds(one!) - getScoreDurationSeconds(other!))).toBeGreaterThan(4);
  for (const score of [one!, other!]) {
    // 80 is the lowest tempo in the genre table for pop, and a slow song must not exceed it in
    // either take.
    if (tempo) expect(score.tempo).toBe(tempo);
    else expect(score.tempo).toBeLessThanOrEqual(80);
  }
});

test('a song speeds up on request and still has the usual length', () => {
  const { score } = composeSong({ ...wish, genres: ['pop'], prompt: 'spooky, starts slow and gets faster and faster' });
  const timeOf = createScoreTimeCalculator(score);
  const last = listPartsOfScore(score).reduce((sum, { bars }) => sum + bars, 0);
  // The tempo grows to 2.2 times its first value, so the last bar should take a little less than
  // half as long as the first. The test accepts anything below 70 percent.
  expect(timeOf(last) - timeOf(last - 1)).toBeLessThan((timeOf(1) - timeOf(0)) * 0.7);
  // composeInstrumental plans with the average bar of the accelerating song, about 0.66 of the
  // first bar (ln 2.2 / 1.2). Without that factor the song would end much too early.
  expect(Math.abs(getScoreDurationSeconds(score) - 100)).toBeLessThan(30);
});
