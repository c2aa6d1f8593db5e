import type { MediaSnapshot, MessageChoice } from '@/types/message';
import type { Store } from '../collections';
import { newId } from '../kit/collection';
import type { Branch } from './records';

export interface Wish {
  prompt?: string;
  /** The pictures to go by. */
  references?: string[];
  /** A picture that is not wanted again. */
  not?: string;
}

/** Draws a reply: the story's own pictures serve, for there is nobody here who could paint a new one. */
export function drawPicture(store: Store, { play, _userId }: Branch, choice: MessageChoice, wish: Wish): MediaSnapshot {
  const { media = [], cover, characterSnapshots = [] } = play.storylineSnapshot ?? {};
  // The pictures of replies are upright, and the application keeps such a place for them.
  const scenes = media.filter(
    ({ url, hidden, type, width = 0, height = 0 }) => url && !hidden && type !== 'video' && width <= height,
  );
  const pictures = [...(scenes.length ? scenes : [{ ...cover, width: undefined, height: undefined }])];
  const fresh = pictures.filter(({ url }) => url !== wish.not);
  const told = choice.content ?? '';
  const { url, width, height } = (fresh.length ? fresh : pictures)[told.length % (fresh.length || pictures.length)]!;
  const present = characterSnapshots.filter(({ name }) => name && told.includes(name.split(' ')[0]!));
  const prompt = wish.prompt || `${told.replace(/\s+/g, ' ').slice(0, 280)}…`;
  const picture = {
    _id: newId(),
    url,
    type: 'image' as const,
    compositionType: 'full' as const,
    width,
    height,
    description: prompt,
    imagePrompt: prompt,
  };
  store.media.add({ ...picture, _userId, generated: true });
  return {
    ...picture,
    mediaType: 'light-novel',
    streaming: false,
    imageGenUsageSnapshot: { prompt },
    referenceImages: wish.references ?? present.flatMap(({ cover }) => cover?.url ?? []),
  };
}
