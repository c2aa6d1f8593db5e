import type { MediaRecord } from '@/types/media';
import type { MediaSnapshot, MessageChoice } from '@/types/message';
import type { Call } from '../kit/area';
import { newId } from '../kit/collection';
import { namedIn } from './moments';
import type { Branch } from './records';

export interface Wish {
  prompt?: string;
  /** The pictures to go by. */
  references?: string[];
}

const WIDTH = 768;
const HEIGHT = 1152;
const LONGEST = 280;

/** A picture of a reply before it is drawn. */
export type Plan = ReturnType<typeof planPicture>;

/** Plans a picture of a reply: its people where the story is, in the weather and the mood that are told of. */
export function planPicture({ play }: Branch, choice: MessageChoice, { prompt: wanted, references }: Wish) {
  const { characterSnapshots = [], media = [], cover } = play.storylineSnapshot ?? {};
  const told = choice.content ?? '';
  const present = characterSnapshots.filter(one => namedIn(told, [one]));
  const place = media.find(({ url, hidden, type }) => url && !hidden && type !== 'video')?.url ?? cover?.url;
  const people = present.flatMap(({ cover }) => cover?.url ?? []);
  const { lightNovelPromptInstructions = '', imageGenPerspective } = play.settings;
  const seen = imageGenPerspective === 'pov' ? 'Through the eyes of the player: ' : '';
  const words = told.replace(/\s+/g, ' ').trim();
  const scene = `${seen}${words.length > LONGEST ? `${words.slice(0, LONGEST)}…` : words}`;
  const prompt = wanted || [scene, lightNovelPromptInstructions].filter(Boolean).join(' ');
  const order = {
    prompt: wanted || `${told} ${lightNovelPromptInstructions}`,
    isTold: !wanted,
    references: references ?? [...(place ? [place] : []), ...people],
    width: WIDTH,
    height: HEIGHT,
  };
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
    referenceImages: references ?? people,
  };
  return { picture, order };
}

/** The picture is kept once it is put into the store together with its price. */
export async function drawPicture(
  { artist, files }: Pick<Call, 'artist' | 'files'>,
  { picture, order }: Plan,
): Promise<MediaSnapshot> {
  return { ...picture, url: await files.save('replies', 'webp', await artist.draw(order)), streaming: false };
}

/** The record of a picture that was made for a reply, by which it can be found, edited and reported. */
export const recordOf = (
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
