import type { Message } from '@/types/message';
import { area } from '../../kit/area';
import { notFound } from '../../kit/errors';
import { line, list, number, optional, text, wish } from '../../kit/shape';
import { stream } from '../../kit/stream';
import { drawManga, editPage, redrawPage, revertPage } from '../comics/comics';
import { select } from '../comics/scenes';
import { editBeat, revertBeat, video, videoAgain } from '../comics/videos';
import { stage } from '../novels/staging';
import { findLastMessage, openChat } from './records';
import { type Caller, placeForNew, placeOf } from './workshop';

const pictures = { prompt: optional(text), images: optional(list(line, 100)) };
const clips = {
  prompt: optional(text),
  referenceVideoIds: optional(list(line, 100)),
  referenceImageUrls: optional(list(line, 100)),
};

/** Turns replies into comics, videos and visual novels. */
export const chatScenes = area(({ get, post, put }) => {
  const reply = 'chats/:chatId/messages/:messageId/choices/:choiceId';

  post(
    `${reply}/generate-manga`,
    { once: 'meanwhile', body: { instruction: optional(wish) } },
    ({ params, body, ...call }) => {
      const place = placeForNew(call, params);
      return stream(out => drawManga(call, place, out, body.instruction));
    },
  );

  post(
    `${reply}/generate-video-scene`,
    { once: 'moment', body: { instruction: optional(wish) } },
    ({ params, body, ...call }) => video(call, placeForNew(call, params), body.instruction),
  );

  const beat = `${reply}/video-scenes/:sceneId/beats/:beatNumber`;
  post(`${beat}/regenerate`, { once: 'moment', body: clips }, ({ params, body, ...call }) =>
    videoAgain(call, placeForNew(call, params), params, body),
  );
  post(`${beat}/edit`, { once: 'moment', body: clips }, ({ params, body, ...call }) =>
    editBeat(call, placeForNew(call, params), params, body),
  );
  post(`${beat}/revert`, { body: { historyIndex: number } }, ({ params, body, ...call }) =>
    revertBeat(placeOf(call, params), params, body.historyIndex),
  );

  post(`${reply}/stream/visual`, { once: 'meanwhile' }, ({ params, ...call }) => {
    const place = placeForNew(call, params);
    return stream(out => stage(call, place, out));
  });

  get('chats/:chatId/manga-scenes/:sceneId', ({ params, ...call }) =>
    sceneOf(call, params.chatId, 'mangaScenes', params.sceneId),
  );
  get('chats/:chatId/video-scenes/:sceneId', ({ params, ...call }) =>
    sceneOf(call, params.chatId, 'videoScenes', params.sceneId),
  );
  put(`${reply}/select-manga-scene`, { body: { _mangaSceneId: line } }, ({ params, body, ...call }) =>
    placeOf(call, params).change(({ mangaScenes }) => ({ mangaScenes: select(mangaScenes, body._mangaSceneId) })),
  );
  const page = `${reply}/manga-scenes/:sceneId/pages/:pageNumber`;
  post(`${page}/regenerate`, { once: 'meanwhile', body: pictures }, ({ params, body, ...call }) =>
    redrawPage(call, placeForNew(call, params), params, body),
  );
  post(`${page}/edit`, { once: 'meanwhile', body: pictures }, ({ params, body, ...call }) =>
    editPage(call, placeForNew(call, params), params, body),
  );
  post(`${page}/revert`, { body: { historyIndex: number } }, ({ params, body, ...call }) =>
    revertPage(placeOf(call, params), params, body.historyIndex),
  );
  put(`${reply}/select-video-scene`, { body: { _videoSceneId: line } }, ({ params, body, ...call }) =>
    placeOf(call, params).change(({ videoScenes }) => ({ videoScenes: select(videoScenes, body._videoSceneId) })),
  );
});

function sceneOf(call: Caller, chatId: string, key: 'mangaScenes' | 'videoScenes', id: string) {
  const { branch } = openChat(call, chatId);
  const scenesOf = ({ choices }: Message) => choices.flatMap((choice): { _id: string }[] => choice[key] ?? []);
  const isHere = (message: Message) => scenesOf(message).some(({ _id }) => _id === id);
  const message = findLastMessage(call.store, branch, isHere, id);
  if (!message) throw notFound('This scene');
  return scenesOf(message).find(({ _id }) => _id === id);
}
