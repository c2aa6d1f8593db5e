/*
 * Declares the routes that create, rework, choose and read the comics, videos and visual novels
 * belonging to one choice of a chat reply. The handlers hold little logic: they split `params` and
 * `body` from the rest of the call, resolve the reply to a context and hand both on. Routes that
 * generate media take their context from `getReplyContextForNewMedia` and are marked `once`; those
 * that revert or select use `getReplyContext` and have no such mark. The two reading routes go
 * through `sceneOf`, because their paths name a chat and a scene but no message.
 */
import type { Message } from '@/types/message';
import { defineApiArea } from '../../kit/area';
import { notFound } from '../../kit/errors';
import { instructionText, list, number, optional, shortText, text } from '../../kit/shape';
import { stream } from '../../kit/stream';
import { drawManga, editPage, redrawComicPage, restoreComicPageVersion } from '../comics/comics';
import { select } from '../comics/scenes';
import { editBeat, regenerateVideoClip, revertBeat, video } from '../comics/videos';
import { createVisualNovel } from '../novels/visualNovelCreation';
import { findLastMessage, requireUnchangedChat } from './records';
import { getReplyContext, getReplyContextForNewMedia, type ReplyMediaCallContext } from './replyContext';

/**
 * Shared by the regenerate and edit routes of comic pages, so a field added here is accepted by
 * both. `clips` does the same for video beats.
 */
const pictures = { prompt: optional(text), images: optional(list(shortText, 100)) };
const clips = {
  prompt: optional(text),
  referenceVideoIds: optional(list(shortText, 100)),
  referenceImageUrls: optional(list(shortText, 100)),
};

export const chatSceneRoutes = defineApiArea(({ get, post, put }) => {
  const reply = 'chats/:chatId/messages/:messageId/choices/:choiceId';

  post(
    `${reply}/generate-manga`,
    { once: 'meanwhile', body: { instruction: optional(instructionText) } },
    ({ params, body, ...call }) => {
      // Resolved before `stream` is called, so an error here is thrown by the handler itself and
      // not inside the streaming callback.
      const place = getReplyContextForNewMedia(call, params);
      return stream(out => drawManga(call, place, out, body.instruction));
    },
  );

  post(
    `${reply}/generate-video-scene`,
    { once: 'moment', body: { instruction: optional(instructionText) } },
    ({ params, body, ...call }) => video(call, getReplyContextForNewMedia(call, params), body.instruction),
  );

  // The handlers pass `params` on besides the context, since it carries the `sceneId` and
  // `beatNumber` of the clip.
  const beat = `${reply}/video-scenes/:sceneId/beats/:beatNumber`;
  post(`${beat}/regenerate`, { once: 'moment', body: clips }, ({ params, body, ...call }) =>
    regenerateVideoClip(call, getReplyContextForNewMedia(call, params), params, body),
  );
  post(`${beat}/edit`, { once: 'moment', body: clips }, ({ params, body, ...call }) =>
    editBeat(call, getReplyContextForNewMedia(call, params), params, body),
  );
  post(`${beat}/revert`, { body: { historyIndex: number } }, ({ params, body, ...call }) =>
    revertBeat(getReplyContext(call, params), params, body.historyIndex),
  );

  post(`${reply}/stream/visual`, { once: 'meanwhile' }, ({ params, ...call }) => {
    const place = getReplyContextForNewMedia(call, params);
    return stream(out => createVisualNovel(call, place, out));
  });

  get('chats/:chatId/manga-scenes/:sceneId', ({ params, ...call }) =>
    sceneOf(call, params.chatId, 'mangaScenes', params.sceneId),
  );
  get('chats/:chatId/video-scenes/:sceneId', ({ params, ...call }) =>
    sceneOf(call, params.chatId, 'videoScenes', params.sceneId),
  );
  // The choice is made inside `change`, on the scenes that it hands to the callback, and only
  // `mangaScenes` is returned as changed.
  put(`${reply}/select-manga-scene`, { body: { _mangaSceneId: shortText } }, ({ params, body, ...call }) =>
    getReplyContext(call, params).change(({ mangaScenes }) => ({
      mangaScenes: select(mangaScenes, body._mangaSceneId),
    })),
  );
  const page = `${reply}/manga-scenes/:sceneId/pages/:pageNumber`;
  post(`${page}/regenerate`, { once: 'meanwhile', body: pictures }, ({ params, body, ...call }) =>
    redrawComicPage(call, getReplyContextForNewMedia(call, params), params, body),
  );
  post(`${page}/edit`, { once: 'meanwhile', body: pictures }, ({ params, body, ...call }) =>
    editPage(call, getReplyContextForNewMedia(call, params), params, body),
  );
  post(`${page}/revert`, { body: { historyIndex: number } }, ({ params, body, ...call }) =>
    restoreComicPageVersion(getReplyContext(call, params), params, body.historyIndex),
  );
  put(`${reply}/select-video-scene`, { body: { _videoSceneId: shortText } }, ({ params, body, ...call }) =>
    getReplyContext(call, params).change(({ videoScenes }) => ({
      videoScenes: select(videoScenes, body._videoSceneId),
    })),
  );
});

function sceneOf(call: ReplyMediaCallContext, chatId: string, key: 'mangaScenes' | 'videoScenes', id: string) {
  const { branch } = requireUnchangedChat(call, chatId);
  // Covers all choices of a message, not just the one on display. A choice without scenes of this
  // kind counts as an empty list.
  const scenesOf = ({ choices }: Message) => choices.flatMap((choice): { _id: string }[] => choice[key] ?? []);
  const isHere = (message: Message) => scenesOf(message).some(({ _id }) => _id === id);
  const message = findLastMessage(call.store, branch, isHere, id);
  if (!message) throw notFound('This scene');
  // Searches once more, because `findLastMessage` returns the message and not the scene that
  // matched.
  return scenesOf(message).find(({ _id }) => _id === id);
}
