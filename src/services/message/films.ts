import { api } from '@/helpers/net/api';
import { isSameId } from '@/services/chat/messages';
import type { VideoScene, VideoSceneBeat } from '@/types/message';
import type { Place } from './regenerate';

const SCENE_POLL_INTERVAL_MS = 5000;

/** One that stands in while the server is still being asked for it. */
export const isPlaceholder = ({ _id }: VideoScene) => String(_id).startsWith('temp-');
export const isFinished = ({ status }: VideoScene) => status === 'completed' || status === 'failed';
export const isRendering = (scene: VideoScene) => !isFinished(scene) && !isPlaceholder(scene);

export const sceneUsages = ({ llmUsages = [], videoGenUsages = [] }: VideoScene) => [...llmUsages, ...videoGenUsages];

/** The clip that is seen of a beat. While it is rendered again, or when that failed, there is none. */
export const clipOf = ({ status, mediaSnapshot }: VideoSceneBeat) =>
  mediaSnapshot?.url && !['queued', 'streaming', 'failed'].includes(status ?? '') ? mediaSnapshot : undefined;

/** The scene a reply opens with: the one that was chosen last, else the newest. */
export const firstShown = (scenes: readonly VideoScene[]) => {
  const selected = scenes.findLastIndex(scene => scene.selected);
  return selected < 0 ? Math.max(0, scenes.length - 1) : selected;
};

const changeScenes = ({ chat, messageId, choiceId }: Place, make: (scene: VideoScene) => VideoScene) =>
  chat.updateChoice(messageId, choiceId, ({ videoScenes = [] }) => ({ videoScenes: videoScenes.map(make) }));

/** Puts what the server has in the place of what is shown, wherever the reply stands by now. */
const keepScene = (place: Place, news: VideoScene) =>
  changeScenes(place, scene => (isSameId(scene._id, news._id) ? { ...news, selected: scene.selected } : scene));

/** Asks for a scene until it is finished or nobody looks at it any more. */
export function followScene(place: Place, sceneId: string) {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(ask, SCENE_POLL_INTERVAL_MS);
  };
  async function ask() {
    const scene = await readScene(place, sceneId).catch(() => null);
    if (isOver) return;
    if (scene) keepScene(place, scene);
    if (!scene || !isFinished(scene)) wait();
  }
  wait();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

async function readScene({ chat }: Place, sceneId: string) {
  const answer = await api.get<VideoScene | undefined>(`chats/${chat.chatId}/video-scenes/${sceneId}`);
  return sceneIn(answer);
}

function sceneIn(answer: { data?: VideoScene }) {
  const scene = answer.data ?? (answer as unknown as VideoScene);
  return scene._id ? scene : null;
}

/** Has the reply open with this scene from now on, here and elsewhere. */
export function selectScene(place: Place, scene: VideoScene) {
  if (isPlaceholder(scene)) return;
  const { chat, messageId, choiceId } = place;
  changeScenes(place, one => ({ ...one, selected: one._id === scene._id }));
  api
    .put(`chats/${chat.chatId}/messages/${messageId}/choices/${choiceId}/select-video-scene`, {
      _videoSceneId: scene._id,
    })
    // It is shown all the same; only the next visit opens with another.
    .catch(() => {});
}
