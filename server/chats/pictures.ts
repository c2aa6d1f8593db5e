/*
 * Plans and draws the illustration of a reply. `planReplyPicture` prepares the snapshot, the order
 * for the artist and the input for the search for further visible details, all without waiting.
 * `generateReplyPicture` then runs that search if needed, draws the picture and saves the file.
 * `createReplyPictureRecord` turns the snapshot into a media record for the caller to store.
 */
import type { Character } from '@/types/character';
import type { MediaRecord } from '@/types/media';
import type { MediaSnapshot, MessageChoice } from '@/types/message';
import type { Call } from '../../kit/area';
import { newId } from '../../kit/collection';
import { hasQuotedSpeech } from '../../models/language/quotes';
import { charactersOfChat } from '../../models/passages/cast';
import { assignSpeakersToPassages, splitReplyIntoPassages } from '../../models/passages/moments';
import { findPeopleInPassages } from '../../models/passages/peopleInPassages';
import type { ReplyContext } from './replyContext';
import { getBackgroundOfReply, replyTextWithoutActions } from './replyPassages';
import type { Branch } from './types';

export interface ReplyPictureRequest {
  /**
   * An empty text counts as no prompt, so the scene of the reply is used.
   */
  prompt?: string;
  /**
   * Replaces the covers of the people found in the text. An empty list is respected and means no
   * covers.
   */
  references?: string[];
}

const WIDTH = 768;
const HEIGHT = 1152;
/**
 * Limits only the words of the reply: 300 characters become 280 and an ellipsis. The instructions
 * from the settings are added afterwards and are not cut.
 */
const MAX_LENGTH = 280;

export type ReplyPicturePlan = ReturnType<typeof planReplyPicture>;

/**
 * The result must depend only on the branch and the reply, because `planReplyPicture` compares
 * prompts with it to recognize the scene.
 */
function getDefaultImagePrompt({ play: { settings } }: Branch, { content = '' }: MessageChoice) {
  const { lightNovelPromptInstructions = '', imageGenPerspective } = settings;
  const seen = imageGenPerspective === 'pov' ? 'Through the eyes of the player: ' : '';
  const words = content.replace(/\s+/g, ' ').trim();
  const scene = `${seen}${words.length > MAX_LENGTH ? `${words.slice(0, MAX_LENGTH)}…` : words}`;
  return [scene, lightNovelPromptInstructions].filter(Boolean).join(' ');
}

export function planReplyPicture(
  branch: Branch,
  choice: MessageChoice,
  { prompt: wanted, references }: ReplyPictureRequest,
) {
  const { play } = branch;
  const scene = getDefaultImagePrompt(branch, choice);
  const prompt = wanted || scene;
  const isScene = prompt === scene;
  // The scene is drawn from the full text of the reply without its suggested options, not from the
  // shortened prompt.
  const text = isScene ? replyTextWithoutActions(choice) : prompt;
  const people = findPeopleInPassages(assignSpeakersToPassages(splitReplyIntoPassages(text), charactersOfChat(play)));
  // People without a cover contribute an empty list, which `flatMap` drops.
  const covers = references ?? people.flatMap(({ cover }) => cover?.url ?? []);
  // Comes before the covers in `references`, as in river, finn.
  const ground = getBackgroundOfReply(branch, choice)?.url;
  const { lightNovelPromptInstructions: manner = '' } = play.settings;
  // Spreading `false` adds nothing, so `isTold` and `hasPlayer` are either true or absent.
  const order = {
    prompt: isScene ? `${text} ${manner}` : prompt,
    // A user's prompt is drawn as it is. Of a passage from the story, only the visible things are drawn.
    ...((isScene || hasQuotedSpeech(prompt)) && { isTold: true }),
    references: [...(ground ? [ground] : []), ...covers],
    ...(isScene && play.settings.imageGenPerspective !== 'pov' && { hasPlayer: true }),
    width: WIDTH,
    height: HEIGHT,
  };
  // Has its id already but no address, which is added once the file is saved.
  const picture: MediaSnapshot = {
    _id: newId(),
    type: 'image',
    compositionType: 'full',
    width: WIDTH,
    height: HEIGHT,
    description: prompt,
    imagePrompt: prompt,
    mediaType: 'light-novel',
    imageGenUsageSnapshot: { prompt },
    referenceImages: covers,
  };
  // What else is visible besides the characters is found in a worker, because that takes too long for the main thread.
  const beside = order.isTold && { about: [text, people.map(withoutMedia), Boolean(ground)] as const, manner };
  return { picture, order, beside };
}

/** The caller saves the record together with the payment. */
export async function generateReplyPicture(
  { artist, files, reading }: Pick<Call, 'artist' | 'files' | 'reading'>,
  { picture, order, beside }: ReplyPicturePlan,
  toldBefore: ReplyContext['toldBefore'],
): Promise<MediaSnapshot> {
  // Earlier replies are read only for a told scene, so a plain prompt doesn't cost that time.
  const before = beside ? await toldBefore() : [];
  const also = beside && (await reading.shown('describeOtherVisibleDetails', ...beside.about, before));
  const shows = beside ? [also, beside.manner].filter(Boolean).join('. ') : undefined;
  const drawn = await artist.draw({ ...order, ...(shows !== undefined && { shows }) });
  return { ...picture, url: await files.save('replies', 'webp', drawn), streaming: false };
}

/**
 * Makes a copy, so the character in the chat keeps its media.
 */
const withoutMedia = ({ media: _, ...person }: Character): Character => person;

/**
 * Keeps the id of the snapshot, so the record and the picture in the reply can be matched.
 */
export const createReplyPictureRecord = (
  { _id, url, width, height, description, imagePrompt, streaming, generationExpiry }: MediaSnapshot,
  _userId: string,
): MediaRecord => ({
  _id,
  _userId,
  type: 'image',
  url,
  width,
  height,
  description,
  imagePrompt,
  compositionType: 'full',
  generated: true,
  streaming,
  generationExpiry,
});
