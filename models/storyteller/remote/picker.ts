/*
 * Lets the model choose pictures and music for a finished reply. The available items become
 * numbered lists, the lists are put into the author's or the default rules, and the marks in the
 * model's answer, such as C2, are turned back into items by their position. Choices made without
 * the model are prepared first: they are returned if there is nothing to ask or the request fails,
 * and they fill in for the half, pictures or music, that the model wasn't asked about.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { MessageChoice } from '@/types/message';
import {
  findCurrentMusic,
  findMusicTracksWithAuthorNotes,
  listAvailablePictures,
  playing,
  selectMusicTrack,
  selectReplyPictures,
  snapshot,
} from '../media';
import { defaultMediaPickerRules } from '../mediaPickerRules';
import type { Turn } from '../turn';
import type { ModelEndpointClient } from './endpoint';
import { askModelAboutStory } from './writing';

type Shown = Pick<MessageChoice, 'mediaSnapshots' | 'musicSnapshot'>;

/** Chooses pictures and music for a reply, by the author's rules or the default ones. */
export async function pick(
  endpoint: ModelEndpointClient,
  turn: Turn,
  replyText: string,
  speaker: string,
): Promise<Shown> {
  const { settings, storyline } = turn;
  const replies = turn.messages.filter(({ role }) => role === 'assistant').length;
  const { mediaPickerPrompt, musicPickerPrompt, illustrationPickerPrompt } = storyline;
  const offered = listAvailablePictures(storyline);
  // The default picture rules alone don't cause a request. The author must have written picture
  // rules or provided at least one illustration.
  const hasRules = mediaPickerPrompt || illustrationPickerPrompt || offered.illustrations.length > 0;
  const asksForPictures = !settings.disableMediaPicker && Boolean(hasRules);
  const tracks = settings.disableStoryMusic ? [] : findMusicTracksWithAuthorNotes(turn);
  // Computed before the request so that the catch block can return it. A disabled kind stays empty
  // here too.
  const usual = {
    mediaSnapshots: settings.disableMediaPicker ? [] : selectReplyPictures(turn, speaker, replyText, replies),
    musicSnapshot: settings.disableStoryMusic ? undefined : selectMusicTrack(turn, replyText, replies),
  };
  if (!asksForPictures && !tracks.length) return usual;

  // The order of these arrays gives the items their numbers, so they must not be sorted or
  // filtered between listing and choosing.
  const lists = {
    character: asksForPictures
      ? offered.figures.flatMap(({ name, figures }) =>
          figures.map(entry => ({ entry, text: [name, entry.description].filter(Boolean).join(': ') })),
        )
      : [],
    background: asksForPictures ? offered.backgrounds.map(entry => ({ entry, text: entry.description ?? '' })) : [],
    illustration: asksForPictures ? offered.illustrations.map(entry => ({ entry, text: entry.description ?? '' })) : [],
  };
  const options = {
    characterOptions: listed(
      'C',
      lists.character.map(({ text }) => text),
    ),
    backgroundOptions: listed(
      'B',
      lists.background.map(({ text }) => text),
    ),
    illustrationOptions: listed(
      'I',
      lists.illustration.map(({ text }) => text),
    ),
    musicOptions: listed(
      'M',
      tracks.map(({ track, note }) => `${track.songTitle ?? 'A track'}: ${note}`),
    ),
  };
  const rules = [
    asksForPictures && (mediaPickerPrompt || defaultMediaPickerRules.pictures),
    lists.illustration.length > 0 && (illustrationPickerPrompt || defaultMediaPickerRules.illustrations),
    tracks.length > 0 && (musicPickerPrompt || defaultMediaPickerRules.music),
  ]
    .filter(Boolean)
    .join('\n\n');
  const now = findCurrentMusic(turn.messages);
  // Empty lists and false entries are dropped, so the model sees no headings or options for things
  // it can't choose.
  const task = [
    filled(rules, options),
    // Options without a placeholder in the author's rules are listed after them.
    ...Object.entries(options).flatMap(([name, text]) => (text && !rules.includes(`{{${name}}}`) ? [text] : [])),
    tracks.length > 0 && now?.action === 'play' && `Playing now: ${now.title ?? 'a track'}.`,
    `The passage:\n${replyText.slice(-4000)}`,
    'Answer with the marks of what you choose and nothing else, such as "C2 B1 M3". "M0" stops the music; "none" changes nothing.',
  ]
    .filter(Boolean)
    .join('\n\n');
  try {
    const { text } = await askModelAboutStory(endpoint, turn, () => task);
    // Takes the first mark of its kind. C2 gives items[1]; a missing mark counts as 0 and gives
    // items[-1], which is undefined, as is a number beyond the end of the list.
    const chosen = <Item>(mark: string, items: readonly Item[]) =>
      items[Number(new RegExp(`\\b${escapeRegExp(mark)}(\\d{1,3})\\b`).exec(text)?.[1] ?? 0) - 1];
    const figure = chosen('C', lists.character)?.entry;
    const background = chosen('B', lists.background)?.entry;
    const illustration = chosen('I', lists.illustration)?.entry;
    const track = chosen('M', tracks)?.track;
    // M0 is checked before the tracks, since it stops the music. A track that is already playing
    // gives no snapshot, so it isn't started again.
    return {
      mediaSnapshots: asksForPictures
        ? [
            ...(background ? [snapshot(turn.storyline, background, 'background')] : []),
            ...(figure ? [snapshot(turn.storyline, figure, 'foreground')] : []),
            ...(illustration ? [snapshot(turn.storyline, illustration, 'illustration')] : []),
          ]
        : usual.mediaSnapshots,
      musicSnapshot: tracks.length
        ? /\bM0\b/.test(text)
          ? { action: 'stop' }
          : track && now?._musicId !== track._id
            ? playing(track)
            : undefined
        : usual.musicSnapshot,
    };
  } catch {
    // An error here must not lose the finished reply.
    return usual;
  }
}

/**
 * Rain and Fog with the mark B become "B1. Rain" and "B2. Fog". No texts give an empty string.
 */
const listed = (mark: string, texts: readonly string[]) =>
  texts.map((text, i) => `${mark}${i + 1}. ${text}`).join('\n');

/**
 * Unknown placeholders stay as they are, and a known one with an empty list disappears. The
 * replacement is a function because a plain string would give a $ in a description a special
 * meaning; hasOwn keeps names such as constructor from matching inherited properties.
 */
const filled = (rules: string, options: Record<string, string>) =>
  rules.replace(/\{\{(\w+)\}\}/g, (gap, name: string) => (Object.hasOwn(options, name) ? options[name]! : gap));
