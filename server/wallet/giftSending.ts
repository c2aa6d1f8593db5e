/*
 * Sends gifts from a user to the creator of a storyline or character. Once the subject, the
 * creator and the chosen gifts are accepted, the gifts are stored, the sender is charged and the
 * creator is credited with a share. The totals of the day, the creator and the work follow, then
 * an optional comment, and finally the notice, which needs the id of that comment. The ledger
 * entries and the stored gifts are tied together by shared references.
 */
import type { Engagement, ReceivedGift } from '@/types/common';
import type { Tip } from '@/types/tip';
import type { Call } from '../../kit/area';
import { badRequest, forbidden } from '../../kit/errors';
import { detectMessageLanguage } from '../../models/language/detectMessageLanguage';
import { gifts, listReceivedGifts } from '../../world/gifts';
import type { StoredComment } from '../comments/types';
import { type CommentSubjectIds, findCommentSubject, getCommentSubjectIds } from '../comments/visibleComments';
import { changeCommentCount, rejectTooManyConsecutiveComments } from '../comments/writeComment';
import { getBoughtCredit } from '../earning/boughtCredit';
import { addToEarningsOfDay } from '../earning/days';
import { notify } from '../notifications/notify';
import { chargeUser } from '../users/balance';
import { isAnonymityBlocked, requireNoBlocks } from '../users/blocks';
import { credit } from '../users/ledger';
import type { User } from '../users/types';
import { requireRateLimit } from '../users/userRateLimits';

/** The creator's share of a gift, as far as it was paid with bought credit. */
const CREATOR_SHARE = 0.7;

interface Chosen {
  tip: Tip;
  quantity: number;
}

interface Giving {
  about: CommentSubjectIds;
  tips: { _tipId: string; quantity: number }[];
  anonymous: boolean;
  message?: string;
}

type Caller = Pick<Call, 'store' | 'documents' | 'user' | 'language' | 'request'>;

export function sendGiftsToCreator(call: Caller, { about, tips, anonymous, message }: Giving) {
  const { store, user } = call;
  const subject = findCommentSubject(call, about);
  const creator = store.users.get(subject._userId);
  if (!creator) throw badRequest('The creator’s account no longer exists.');
  if (creator._id === user._id) throw badRequest('You can’t send gifts to yourself.');
  requireNoBlocks(store, user._id, [creator._id]);
  const isOpen = subject.visibility === 'public' && subject.status === 'approved';
  // Only storylines have to be monetized; a character passes without this condition. Below, a
  // creator who never set receiveGifts counts as accepting gifts.
  const earns = !about._storylineId || store.storylines.need(about._storylineId).monetized;
  if (!isOpen || !earns || creator.receiveGifts === false) throw forbidden('This creator doesn’t accept gifts here.');

  // Blocking anonymity concerns messages only, so an anonymous gift without words still goes
  // through.
  if (message && anonymous && isAnonymityBlocked(store, creator._id, user._id))
    throw forbidden('This user doesn’t accept anonymous messages. Add your name, or send the gift without a message.');

  // One unknown gift stops the whole order, before anything is stored or charged.
  const chosen = tips.map(({ _tipId, quantity }): Chosen => {
    const tip = gifts.find(({ _id }) => _id === _tipId);
    if (!tip) throw badRequest('This gift is no longer available.');
    return { tip, quantity };
  });
  if (!chosen.length) throw badRequest('Choose a gift first.');
  // Two gifts at 50 and one at 200 make an amount of 300 and a count of 3. The amount goes to the
  // ledger, the count to the notice and the engagement of the work.
  const amount = chosen.reduce((sum, { tip, quantity }) => sum + tip.price * quantity, 0);
  const count = chosen.reduce((sum, { quantity }) => sum + quantity, 0);

  requireRateLimit(user, 'gift');
  // Where comments are disabled, the gift is still sent and its message reaches the creator in the
  // notice instead.
  const speaks = Boolean(message) && !subject.commentsDisabled;
  // This has to come before the gifts are stored and paid, or a refused comment would leave a gift
  // behind.
  if (speaks)
    rejectTooManyConsecutiveComments(store, { ...getCommentSubjectIds(about), _parentCommentId: undefined }, user);
  const sent = chosen.map(({ tip, quantity }) =>
    store.gifts.add({ ...about, _userId: user._id, _tipId: tip._id, quantity, anonymous }),
  );
  // All gift ids go into one text, separated by spaces, and both the debit and the credit carry
  // it.
  const references = { ...about, _giftIds: sent.map(({ _id }) => _id).join(' ') };
  // The bought credit is read before the charge, so it is the amount from before this gift. For a
  // gift of 300 with 100 of bought credit, the creator earns 70; with 300 or more, 210.
  const earned = CREATOR_SHARE * Math.min(amount, getBoughtCredit(store, user._id));
  chargeUser(store, user._id, { amount, from: 'paid', purposeType: 'tip-send', references });
  credit(store, creator._id, 'earnings', earned, 'tip-receive', references);

  addToEarningsOfDay(
    store,
    { kind: 'donation', _userId: creator._id, ...about },
    {
      amount: earned,
      gifts: Object.fromEntries(chosen.map(({ tip, quantity }) => [tip._id, quantity])),
    },
  );

  store.users.change(creator._id, ({ giftsReceived }) => ({ giftsReceived: withGifts(giftsReceived, chosen) }));
  // Serves storylines and characters alike, as both keep these two fields. A work without any
  // engagement so far starts from 0.
  const received = ({
    engagement = {},
    giftsReceived,
  }: {
    engagement?: Engagement;
    giftsReceived?: ReceivedGift[];
  }) => ({
    engagement: { ...engagement, totalTipsCount: (engagement.totalTipsCount ?? 0) + count },
    giftsReceived: withGifts(giftsReceived, chosen),
  });
  // Without a storyline id, the subject has to be a character; the assertion below relies on that.
  if (about._storylineId) store.storylines.change(about._storylineId, received);
  else store.characters.change(about._characterId!, received);
  const said = speaks ? addGiftMessageAsComment(call, { about, anonymous, message }, chosen) : undefined;

  const title = ('title' in subject ? subject.title : (subject as { name?: string }).name) ?? '';
  // If the message became a comment, the notice shows the title of the work and refers to the
  // comment. Otherwise it carries the message itself, or the title if there is none. The sender's
  // id is passed on even for an anonymous gift, together with the mark that it is unsigned.
  notify(call, creator as User, {
    type: 'finance',
    category: 'tip',
    says: 'gift',
    values: { count },
    ...(said ? { body: title, _commentId: said._id } : { body: message ?? title }),
    data: { link: about._storylineId ? `/storylines/${about._storylineId}` : `/characters/${about._characterId}` },
    by: user._id,
    isUnsigned: anonymous,
  });
}

function addGiftMessageAsComment({ store, user, language }: Caller, giving: Omit<Giving, 'tips'>, chosen: Chosen[]) {
  const { about, anonymous, message = '' } = giving;
  // An anonymous sender is stored as _senderId and not as _userId, so code that reads the author
  // from _userId finds none. The name and picture of each gift are copied into the comment, which
  // can then be shown without looking the gifts up.
  const said = store.comments.add({
    ...about,
    ...(anonymous ? { _senderId: user._id } : { _userId: user._id }),
    anonymous,
    content: message,
    gif: null,
    depth: 0,
    upVoteCount: 0,
    downVoteCount: 0,
    replyCount: 0,
    mentions: [],
    detectedLang: detectMessageLanguage(message) ?? language,
    commentType: 'tip',
    tip: { tips: chosen.map(({ tip: { name, imageUrl }, quantity }) => ({ _tipId: { name, imageUrl }, quantity })) },
  } as unknown as StoredComment);
  changeCommentCount(store, about, 1);
  return said;
}

/**
 * Adds the chosen quantities to the known counts, gift by gift: a count of 2 and a quantity of 3
 * give 5. A gift that wasn't received before starts from 0.
 */
const withGifts = (known: readonly ReceivedGift[] = [], chosen: readonly Chosen[]) =>
  listReceivedGifts(id => {
    const before = known.find(({ _tipId }) => _tipId === id)?.count ?? 0;
    return chosen.reduce((sum, { tip, quantity }) => sum + (tip._id === id ? quantity : 0), before);
  });
