/*
 * Turns the nested comment sketches of each story into one flat list of records. flatten walks a
 * thread depth first and calls itself for the replies, handing down the finished parent so that a
 * reply can take its id and depth from it. A comment therefore stands directly before its own
 * replies, and the nesting survives only in the parent id and the depth.
 */
import type { UserComment } from '@/types/comment';
import { type CommentSketch, comments } from '../comments';
import { idOf } from '../ids';
import { hoursAgo } from './chance';
import { publicUser, userId } from './people';
import { storylineId } from './storylines';

/**
 * Makes the id certain, because flatten builds the ids of the replies from that of their parent.
 */
type StoredComment = UserComment & { _id: string };

/**
 * The parent is absent only for the top level of a thread; its presence is what makes a record a
 * reply. For a comment with two replies, the first of which has been answered once, the depths
 * come out as 0, 1, 2, 1.
 */
function flatten(slug: string, sketches: CommentSketch[], parent?: StoredComment): StoredComment[] {
  return sketches.flatMap(
    ({ by, says, up, down = 0, ago, replies = [], spoiler = false, pinned = false, edited = false }, i) => {
      // The id is made from the parent's id (or the slug), the position among its siblings and the
      // writer. The position lets one person write twice in the same place, but it also means that
      // a sketch inserted in front shifts the ids of those after it, and of their replies too. New
      // sketches are best added at the end. replyCount covers direct replies only, not the answers
      // to them.
      const comment: StoredComment = {
        _id: idOf('comment', `${parent?._id ?? slug}/${i}/${by}`),
        _storylineId: storylineId(slug),
        _userId: userId(by),
        user: publicUser(by),
        createdAt: hoursAgo(ago),
        content: says,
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
      };
      // The parent has to be complete before this call, since the replies read its id and depth. A
      // comment without replies passes an empty list, which ends the recursion.
      return [comment, ...flatten(slug, replies, comment)];
    },
  );
}

/**
 * The keys of the comments object are story slugs, which become the storyline id on each record,
 * replies included.
 */
export const commentRecords = Object.entries(comments).flatMap(([slug, sketches]) => flatten(slug, sketches));
