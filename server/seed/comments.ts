/*
 * Turns the nested comment sketches of the sample world into the flat records that the server
 * stores. Every story and every character has its own thread, and replies refer to their parent by
 * id instead of being nested in it. The ids are derived from the place in the thread, so they are
 * the same at every start.
 */
import { detectMessageLanguage } from '../../models/language/detectMessageLanguage';
import type { SampleComment } from '../../world/comments';
import { gifs } from '../../world/gifs';
import { gifts } from '../../world/gifts';
import { createSampleId } from '../../world/ids';
import { stories } from '../../world/stories';
import { listSampleCommentsOn } from '../../world/threads';
import type { StoredComment } from '../comments/types';
import { characterId } from './characters';
import { getPublicSampleUser, userId } from './people';
import { isoTimeHoursAgo } from './sampleValues';
import { storylineId } from './storylines';

/**
 * A comment belongs to a story or to a character. Replies inherit the place of their thread.
 */
type Place = Pick<StoredComment, '_storylineId' | '_characterId'>;

function flatten(about: string, place: Place, sketches: SampleComment[], parent?: StoredComment): StoredComment[] {
  return sketches.flatMap((sketch, i) => {
    const { by, says, up, down = 0, ago, replies = [], spoiler = false, pinned = false, edited = false } = sketch;
    // The id is made from the parent's id, or the thread's name at the top, with position and
    // author. The position keeps two comments of one author apart, but inserting a sketch changes
    // the ids of those after it.
    const comment: StoredComment = {
      ...place,
      _id: createSampleId('comment', `${parent?._id ?? about}/${i}/${by}`),
      _userId: userId(by),
      user: getPublicSampleUser(by),
      createdAt: isoTimeHoursAgo(ago),
      content: says,
      gif: gifNamed(sketch.gif),
      upVoteCount: up,
      downVoteCount: down,
      userVote: [],
      replyCount: replies.length,
      depth: parent ? (parent.depth ?? 0) + 1 : 0,
      ...(parent && { _parentCommentId: parent._id }),
      spoiler,
      spoilerMarkedBy: spoiler ? 'author' : null,
      pinned,
      isEdited: edited,
      mentions: mentionsIn(says),
      detectedLang: sketch.language ?? detectMessageLanguage(says) ?? 'en',
      translated: sketch.also,
      ...(sketch.gifts && { commentType: 'tip', tip: { tips: sketch.gifts.map(giftNamed) } }),
    };
    // Each comment comes directly before its replies, whose depth is one more than its own.
    return [comment, ...flatten(about, place, replies, comment)];
  });
}

function gifNamed(id?: string) {
  const found = gifs.find(gif => gif.id === id);
  if (!found) return null;
  // The search words are only needed to find a GIF and aren't stored with the comment.
  const { words: _, ...gif } = found;
  return gif;
}

const giftNamed = ([key, quantity]: [string, number]) => ({
  _tipId: gifts.find(({ _id }) => _id === createSampleId('gift', key))!,
  quantity,
});

const mentionsIn = (text: string) =>
  Array.from(text.matchAll(/@(\w+)/g), ([, username]) => ({ username: username!, _userId: userId(username!) }));

export const sampleCommentRecords = stories.flatMap(story => [
  ...flatten(story.slug, { _storylineId: storylineId(story.slug) }, listSampleCommentsOn(story.slug)),
  ...story.cast.flatMap(role => {
    // The same key as in the character records, whose comment count would otherwise belong to
    // another thread.
    const about = `${story.slug}/${role.key}`;
    return flatten(about, { _characterId: characterId(story, role) }, listSampleCommentsOn(about));
  }),
]);
