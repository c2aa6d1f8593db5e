/*
 * Chooses the pictures, the music and the portraits of new characters that go with a reply. For
 * pictures, the last speaker is found in the text, then their portrait, an illustration and a
 * background are matched against the words, and the results become snapshots stored with the
 * message. Those snapshots are read back on later turns to keep the background, to leave out
 * pictures that may appear once, and to let a track play on. Matching compares meaningful words of
 * the text with the descriptions and notes, so those decide what can be found.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { MediaEntry } from '@/types/media';
import type { MediaSnapshot, Message } from '@/types/message';
import type { MusicTrack } from '@/types/music';
import type { StorylineSnapshot } from '@/types/storyline';
import { createMediaRef } from '../../kit/mediaRef';
import { removeSecretPictureDescription } from '../../kit/secretMode';
import type { MusicSnapshot } from '../../src/types/snapshots';
import { getLocationPictureOfScene } from '../../world/locations';
import { findSampleStory } from '../../world/sampleStories';
import type { SampleCharacter } from '../../world/story';
import { splitReplyIntoPassages } from '../passages/moments';
import { findLastSpokenLine } from './lastSpokenLine';
import { narrationNameOf } from './names';
import { isRelatedWord, isUnspecificWord, meaningfulWordsOf } from './reading';
import type { Turn } from './turn';

/**
 * Only an explicit `false` takes a picture out of the choice; a missing setting leaves it in.
 */
const offered = ({ selectByAI, url }: MediaEntry) => selectByAI !== false && Boolean(url);

/**
 * The id is `mediaId` where there is one, and `isSpent` compares with the same id, so both have to
 * change together. The caller's composition type is stored, not that of the entry.
 */
export const snapshot = (
  story: Pick<StorylineSnapshot, 'secretMode'>,
  { _id, mediaId, url, type, width, height, description, hidden }: MediaEntry,
  compositionType: string,
): MediaSnapshot =>
  removeSecretPictureDescription(story, {
    _id: mediaId ?? _id,
    url,
    type: type ?? 'image',
    compositionType,
    width,
    height,
    description,
    ...(hidden && { hidden }),
  });

/**
 * Moods of speaker portraits, and the words that show them. They are verbs: words such as "warm" would also match a
 * lamp.
 */
const moods: [RegExp, string][] = [
  [/\b(laugh|grins|grinning|giggl)/i, 'laugh'],
  [/\b(cries|crying|tears|weep|sob|howl|sadly|sighs)/i, 'sorrow'],
  [/\b(furious|angry|angrily|shout|roar|glare|hiss)/i, 'anger'],
  [/\b(stares|gasp|astonish|startled|surprised|blinks)/i, 'surprise'],
  [/\b(afraid|frightened|trembl|shaking|nervous|(?:goes|gone|went|turns|turned) (?:\w+ )?(?:white|pale)\b)/i, 'worry'],
  [/\b(smile|smiling|kindly|warmly|gently|delighted)/i, 'smile'],
  [/\b(thinks|thinking|considers|frown|pause)/i, 'thinking'],
  [/\bwink/i, 'wink'],
  [/\b(smirk|slyly|dryly|amused|teas(?:es|ing)\b|eyebrow)/i, 'smirk'],
  [/\b(nods|calmly|quietly|softly|politely|patient)/i, 'calm'],
];

/** Portraits with a mood, such as "Ilse, laugh", are not illustrations: her name alone would match. */
const showsMood = ({ description = '' }: MediaEntry) => moods.some(([, mood]) => description.endsWith(`, ${mood}`));

/**
 * The first matching row wins, so the order of the moods matters: "She smiles and sighs" gives
 * sorrow, because that row stands before the one for smiles.
 */
export const findMoodInText = (text: string) => moods.find(([words]) => words.test(text))?.[1];

/** If no portrait shows the mood, the neutral one is returned. Hidden portraits appear when the mood matches. */
export function findPortraitByMood(figures: MediaEntry[], text: string): MediaEntry | undefined {
  // Without a mood the first search matches nothing, and the first portrait that isn't hidden is
  // taken. The neutral portrait therefore has to stand before other open ones. The result is
  // undefined if only hidden ones are left.
  const mood = findMoodInText(text);
  return (
    figures.find(({ description = '' }) => mood && description.endsWith(`, ${mood}`)) ??
    figures.find(({ hidden }) => !hidden)
  );
}

const isOf = (type: string) => (entry: MediaEntry) => entry.compositionType === type && offered(entry);

/**
 * Backgrounds come only from the story's own media, while illustrations may also belong to
 * characters. A character's picture of any other type, or of none, counts as a figure.
 */
export function listAvailablePictures({ media = [], characterSnapshots = [] }: StorylineSnapshot) {
  const all = [...media, ...characterSnapshots.flatMap(({ media = [] }) => media)];
  return {
    backgrounds: media.filter(isOf('background')),
    illustrations: all.filter(isOf('illustration')),
    figures: characterSnapshots.map(({ name = '', media = [] }) => ({
      name,
      figures: media.filter(
        entry => offered(entry) && !['background', 'illustration', 'appearance'].includes(entry.compositionType ?? ''),
      ),
    })),
  };
}

/** Whether a picture that may appear only once has been shown. */
const isSpent = ({ showOnce, _id, mediaId }: MediaEntry, messages: readonly Message[]) =>
  showOnce === true &&
  messages.some(({ choices }) =>
    choices.some(({ mediaSnapshots = [] }) => mediaSnapshots.some(one => one._id === (mediaId ?? _id))),
  );

/**
 * Also used for backgrounds and hidden pictures. At least two words of the description must appear
 * in the text, and they must make up 60 percent of it: two of three pass, two of four don't, and a
 * description of one word never does. On a tie the earlier entry wins.
 */
function findBestIllustration(illustrations: readonly MediaEntry[], text: string): MediaEntry | undefined {
  const textWords = [...meaningfulWordsOf(text.replaceAll('’', "'"))];
  const [best] = illustrations
    .map(entry => {
      const shown = [...meaningfulWordsOf((entry.description ?? '').replaceAll('’', "'"))].filter(
        word => !isUnspecificWord(word),
      );
      const seen = shown.filter(word => textWords.some(other => isRelatedWord(word, other))).length;
      // The lower bound of 1 avoids dividing by zero when a description has no specific words.
      return { entry, seen, share: seen / Math.max(1, shown.length) };
    })
    .filter(({ seen, share }) => seen > 1 && share >= 0.6)
    .sort((a, b) => b.share - a.share);
  return best?.entry;
}

/** Number of replies after which the background changes, in stories whose scenes have no known places. */
const SHOWN_REPLIES = 4;

/**
 * Only the chosen version of each message counts; pictures of the other choices are passed over.
 */
const lastPlace = (messages: readonly Message[]) =>
  messages
    .flatMap(({ choices, choiceIndex = 0 }) => choices[choiceIndex]?.mediaSnapshots ?? [])
    .findLast(({ compositionType }) => compositionType === 'background');

function chooseBackground(
  { storylineId, messages }: Shown,
  places: MediaEntry[],
  text: string,
  replies: number,
  scene?: string,
) {
  const own = findSampleStory(storylineId);
  // With three places, replies 0 to 3 show the first, 4 to 7 the second and 12 the first again. An
  // empty list gives the index NaN and so no background.
  if (!own) return places[Math.floor(replies / SHOWN_REPLIES) % places.length];
  const showing = (url?: string) => places.find(place => place.url === url);
  // The scene decides first, then the words of the reply, then the place already showing, and at
  // last the first place. A scene whose picture isn't among `places` falls through to the next
  // step.
  return (
    (scene ? showing(createMediaRef(getLocationPictureOfScene(own.slug, scene))) : undefined) ??
    findBestIllustration(places, text) ??
    showing(lastPlace(messages)?.url) ??
    places[0]
  );
}

const findHiddenPicture = (entries: readonly MediaEntry[], text: string) =>
  findBestIllustration(
    entries.filter(({ hidden }) => hidden),
    text,
  );

/** A story with two openings may begin in two places, so each opening has its own background. */
export const getOpeningBackgroundName = (index = 0) => (index === 1 ? 'second' : 'first');

type Shown = Pick<Turn, 'storylineId' | 'storyline' | 'messages' | 'newcomers'>;

/**
 * Newcomers are part of the cast here, so that a line of theirs isn't credited to somebody else.
 */
const heardIn = ({ storyline, newcomers = [] }: Shown, text: string) =>
  findLastSpokenLine([...(storyline.characterSnapshots ?? []), ...newcomers], text);

export function selectReplyPictures(
  turn: Shown,
  about: string,
  text: string,
  replies: number,
  scene?: string,
): MediaSnapshot[] {
  const { storyline, messages } = turn;
  const { backgrounds, illustrations, figures } = listAvailablePictures(storyline);
  const spokenPassage = heardIn(turn, text);
  const seen = (spokenPassage?.speaker.name ?? about).toLowerCase();
  // Figures are listed only for characters of the story. If a newcomer who isn't among them speaks
  // last, the list is empty and no portrait is shown, rather than that of `about`.
  const theirs = figures.find(({ name }) => name.toLowerCase() === seen)?.figures ?? [];
  // Mood portraits are left out here, since `findPortraitByMood` handles them even when they are
  // hidden.
  const found = findHiddenPicture(
    theirs.filter(one => !showsMood(one)),
    text,
  );
  // The mood is read from the speaker's own passage, so that somebody else's anger earlier in the
  // reply doesn't colour their face.
  const figure = found ?? findPortraitByMood(theirs, spokenPassage?.text ?? text);
  const illustration = findBestIllustration(
    illustrations.filter(one => !isSpent(one, messages)),
    text,
  );
  const open = backgrounds.filter(({ hidden }) => !hidden);
  // A hidden background that the text describes goes before the usual choice, which sees only the
  // open ones.
  const place = findHiddenPicture(backgrounds, text) ?? chooseBackground(turn, open, text, replies, scene);
  return [
    ...(place ? [snapshot(storyline, place, 'background')] : []),
    ...(figure ? [snapshot(storyline, figure, 'foreground')] : []),
    ...(illustration ? [snapshot(storyline, illustration, 'illustration')] : []),
  ];
}

/** Returns the number of characters that are shown before the pictures, which would otherwise reveal what happens. */
export function measureTextLengthBeforePictures(
  turn: Shown,
  roles: readonly SampleCharacter[],
  about: SampleCharacter,
  text: string,
): number {
  const spokenPassage = heardIn(turn, text);
  // A speaker who isn't among `roles` is represented by a bare name, which is enough for the
  // search below.
  const seen = spokenPassage
    ? (roles.find(({ name }) => name === spokenPassage.speaker.name) ?? { name: spokenPassage.speaker.name ?? '' })
    : about;
  // The speaker search runs on text with changed line breaks, so a passage may not be found here
  // word for word. The -1 then leads to the fallback at the end.
  const start = spokenPassage ? text.lastIndexOf(spokenPassage.text) : 0;
  const name = narrationNameOf(seen);
  const named = start < 0 ? -1 : text.indexOf(name, start);
  // The pictures may appear right after the name: if it starts at index 17 and has 4 letters, the
  // result is 21.
  if (named >= 0) return named + name.length;
  // If the name isn't found, the pictures wait until the end of the last passage, or of the whole
  // text when there are no passages.
  const last = splitReplyIntoPassages(text).at(-1) ?? text;
  return text.lastIndexOf(last) + last.length;
}

const playable = (tracks: readonly MusicTrack[] = []) => tracks.filter(({ media }) => media?.url);

export const findMusicTracksWithAuthorNotes = ({ tracks, storyline }: Turn): { track: MusicTrack; note: string }[] =>
  playable(tracks).flatMap(track => {
    // Tracks without a note, or with an empty one, are dropped, so they can't be chosen by their
    // words.
    const note = storyline.musicTrackNotes?.find(({ _musicId }) => _musicId === track._id)?.note;
    return note ? [{ track, note }] : [];
  });

/**
 * The track must have `media`, which `playable` ensures for the callers here. A missing,
 * unreadable or zero duration becomes undefined.
 */
export const playing = (track: MusicTrack): MusicSnapshot => ({
  action: 'play',
  title: track.songTitle,
  _musicId: track._id,
  url: track.media!.url,
  imageUrl: track.imageUrl ?? undefined,
  duration: Number(track.media!.duration) || undefined,
  loop: true,
});

export const findCurrentMusic = (messages: readonly Message[]) =>
  messages
    .map(({ choices, choiceIndex = 0 }) => choices[choiceIndex]?.musicSnapshot)
    .findLast(music => music !== undefined);

/** Without notes by the author, the track changes every few replies. */
export function selectMusicTrack(turn: Turn, text: string, replies: number): MusicSnapshot | undefined {
  // Once the author has written notes, only they decide; there is no fallback to the regular
  // change below.
  if (turn.storyline.musicTrackNotes?.length) {
    const textWords = [...meaningfulWordsOf(text.replaceAll('’', "'"))];
    const [best] = findMusicTracksWithAuthorNotes(turn)
      .map(({ track, note }) => {
        const questionWords = [...meaningfulWordsOf(note.replaceAll('’', "'"))].filter(word => !isUnspecificWord(word));
        // One shared word is enough for a track, unlike the two that a picture needs.
        return { track, fit: questionWords.filter(word => textWords.some(other => isRelatedWord(word, other))).length };
      })
      .filter(({ fit }) => fit > 0)
      .sort((a, b) => b.fit - a.fit);
    // Undefined also means that the best track is already the current one, so it isn't started
    // again.
    return best && findCurrentMusic(turn.messages)?._musicId !== best.track._id ? playing(best.track) : undefined;
  }
  const tracks = playable(turn.tracks);
  // A new track starts at replies 1, 5, 9 and so on. With two tracks these give the first, the
  // second and the first again.
  if (!tracks.length || replies % 4 !== 1) return undefined;
  return playing(tracks[Math.floor(replies / 4) % tracks.length]!);
}

const FACES = 'faces/readers';
/**
 * The folder is read once at import, so a missing folder stops the module from loading. The choice
 * takes the sum of the character codes modulo the number of files: "Al" gives 173, which is index
 * 3 with ten files. Adding or removing a file therefore changes who gets which face.
 */
const faces = readdirSync(join(__dirname, '..', '..', 'world', 'media', FACES)).filter(file => file.endsWith('.webp'));

/** The same name always gets the same portrait. */
const pickPortrait = (name: string) =>
  createMediaRef(`${FACES}/${faces[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % faces.length]}`);

/** Returns undefined if the player or the author has disabled portraits. */
export function findPortraitForNewCharacter({ settings, storyline }: Turn, name: string): string | undefined {
  // The author's switch counts only while the player has chosen no model for new characters. The
  // player's own switch always counts.
  const isOffByStory = storyline.characterManagerImageOff || storyline._characterManagerImageModelId === 'none';
  const isOff = settings.characterManagerImageOff || (!settings._autoCreateCharacterModelId && isOffByStory);
  return isOff ? undefined : pickPortrait(name);
}
