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

/** The pictures of replies are upright, and the application keeps such a place for them. */
function uprightOf({ play }: Branch) {
  const { media = [], cover } = play.storylineSnapshot ?? {};
  const scenes = media.filter(
    ({ url, hidden, type, width = 0, height = 0 }) => url && !hidden && type !== 'video' && width <= height,
  );
  return scenes.length ? scenes : [{ ...cover, width: undefined, height: undefined }];
}

/** A picture of the same story for one that is to look otherwise. */
export function otherPicture(branch: Branch | undefined, url?: string) {
  const pictures = branch ? uprightOf(branch) : [];
  return pictures[(pictures.findIndex(one => one.url === url) + 1) % pictures.length];
}

/** Draws a reply: the story's own pictures serve, for there is nobody here who could paint a new one. */
export function drawPicture(store: Store, branch: Branch, choice: MessageChoice, wish: Wish): MediaSnapshot {
  const { play, _userId } = branch;
  const { characterSnapshots = [] } = play.storylineSnapshot ?? {};
  const pictures = uprightOf(branch);
  const fresh = pictures.filter(({ url }) => url !== wish.not);
  const told = choice.content ?? '';
  const { url, width, height } = (fresh.length ? fresh : pictures)[told.length % (fresh.length || pictures.length)]!;
  const present = characterSnapshots.filter(({ name }) => name && told.includes(name.split(' ')[0]!));
  const { lightNovelPromptInstructions = '', imageGenPerspective } = play.settings;
  const seen = imageGenPerspective === 'pov' ? 'Through the eyes of the player: ' : '';
  const scene = `${seen}${told.replace(/\s+/g, ' ').slice(0, 280)}…`;
  const prompt = wish.prompt || [scene, lightNovelPromptInstructions].filter(Boolean).join(' ');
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
