/*
 * Decides whether submitted stories and characters get published, and carries out what follows
 * from that decision. A review is either scheduled after a delay or picked up again at startup,
 * and both routes end in the same two decision functions, which read the record afresh and do
 * nothing if it no longer waits. A refusal marks the submission with a reason, while an approval
 * merges the changes into the record. Approved stories also publish their cast, refresh the
 * author's story count and may announce themselves to readers. Taking a story down reverses the
 * cast step, using the old visibilities that were saved in `publishedCast`.
 */
import { removeMarkdown } from '@/helpers/text/markdownToPlainText';
import type { Visibility } from '@/types/common';
import type { Storyline } from '@/types/storyline';
import type { Call } from '../../kit/area';
import { runAfterPromise, runEachWithPauses } from '../../kit/background';
import { RateLimiter } from '../../kit/rateLimiter';
import type { Row } from '../../kit/row';
import type { Store } from '../collections';
import type { Documents } from '../documents/documents';
import { applyUnpublishedChanges } from '../feeds/visibility';
import { notify } from '../notifications/notify';
import { canStorylineEarnMoney, reviewCharacter, reviewStoryline } from './rules';
import { changeRevisionStatus, FIELDS_CLEARING_PENDING_UPDATE } from './saveWorks';
import { makePublishedCastSecret, makeUnlistedCastSecret } from './secretCharacters';
import type { StoredReviewDecision } from './types';

const REVIEW_MS = 20_000;
const WAITING = ['pending', 'reviewing', 'appealing'] as const;
/**
 * The cast widens the tuple so that a missing status can be tested too; it simply counts as not
 * waiting.
 */
const isWaiting = (status?: string) => (WAITING as readonly (string | undefined)[]).includes(status);

interface Services {
  store: Store;
  documents: Documents;
}

/** Set by tests to override the result of the rules. */
export interface ReviewVerdict {
  isAccepted?: boolean;
  /**
   * Replaces the reason found by the rules, but doesn't reject anything by itself: without
   * `isAccepted: false`, a story that passes the rules is still approved.
   */
  reason?: string;
  monetized?: boolean;
}

type Reviewing = Pick<Call, 'store' | 'documents' | 'pace'>;

/**
 * Only the id is kept during the wait, so the decision is about the record as it is afterwards. A
 * story deleted or already decided in the meantime is skipped.
 */
export function startReview({ store, documents, pace }: Reviewing, kind: 'storylines' | 'characters', id: string) {
  // If the database was closed, the review is done at the next start.
  runAfterPromise(
    pace.wait(REVIEW_MS),
    () => store.database.isOpen && store.together(() => DECIDE[kind]({ store, documents }, id)),
  );
}

/** Completes the reviews that were waiting when the server stopped. */
export async function finishInterruptedReviews(services: Services) {
  const { storylines, characters, database, together } = services.store;
  // An id can be listed twice when both the story and its revision are waiting. Each pass reads
  // the story again, so the second one stops early if nothing is left to decide.
  const waiting = WAITING.flatMap(status => [
    ...storylines.ids({ status }),
    ...storylines.ids({ 'revision.status': status }),
  ]);
  const inTurn = (ids: string[], decide: (services: Services, id: string) => void) =>
    runEachWithPauses(
      ids,
      () => database.isOpen,
      id => together(() => decide(services, id)),
    );
  await inTurn(waiting, completeStorylineReview);
  // These ids are looked up only after the stories are done.
  await inTurn(characters.ids({ 'draft.status': 'reviewing' }), decideCharacter);
}

/** Existing playthroughs keep their version of the story. */
export function completeStorylineReview(services: Services, id: string, verdict: ReviewVerdict = {}) {
  const { store } = services;
  const storyline = store.storylines.get(id);
  if (!storyline) return;
  const { revision } = storyline;
  // A waiting revision goes before the story's own status. An approved story with a pending
  // revision is reviewed as an update, and a pending story without a revision as a new one.
  const isUpdate = isWaiting(revision?.status);
  const status = isUpdate ? revision?.status : storyline.status;
  if (!isWaiting(status)) return;
  // From here on, `read` is the text under review and `storyline` the state before the decision.
  // The later steps compare the two, so they can't be swapped.
  const read = isUpdate ? applyUnpublishedChanges(storyline) : storyline;
  const found = reviewStoryline(read, store, {
    isAppeal: status === 'appealing',
    published: isUpdate ? storyline : undefined,
  });
  // A verdict overrides the rules field by field. If the rules find a problem but the verdict has
  // `isAccepted: true`, `reason` stays undefined and the story is approved. With `isAccepted:
  // false` and no reason from either side, the general sentence is used. Monetization, once
  // granted, stays unless the verdict says otherwise.
  const { isAccepted = !found, monetized = storyline.monetized || canStorylineEarnMoney(read) } = verdict;
  const reason = isAccepted ? undefined : (verdict.reason ?? found ?? 'It doesn’t follow the content guidelines.');
  const note = (type: StoredReviewDecision['type']) =>
    store.decisions.add({ _userId: storyline._userId ?? '', _storylineId: id, type, message: reason });

  if (reason) {
    note('rejected');
    // A refused update touches only the revision, so the published story keeps its status and
    // text.
    store.storylines.change(
      id,
      revision && isUpdate
        ? changeRevisionStatus(revision, { status: 'rejected', reason })
        : { status: 'rejected', reason },
    );
  } else {
    note('approved');
    // `notifyCollectors` is an instruction for this one update, so it's taken out before the rest
    // is stored.
    const { notifyCollectors, ...published } = read;
    const isFirst = !storyline.publishedAt;
    const time = new Date().toISOString();
    // The order of the spreads matters: the merged update comes first, so that the status, dates
    // and cleared fields after it win over what it carries along. An existing `publishedAt` is
    // kept, which is why only the first approval reaches the followers.
    store.storylines.change(id, {
      ...(isUpdate && { ...published, version: revision?.targetVersion, editedAt: time }),
      publishedAt: storyline.publishedAt ?? time,
      status: 'approved',
      reason: undefined,
      appealReason: undefined,
      monetized,
      ...FIELDS_CLEARING_PENDING_UPDATE,
    });
    publishCast(store, read, isUpdate && storyline.secretMode);
    // The story is read again because the approval and `publishCast` have both changed it since
    // `storyline` was fetched.
    makeUnlistedCastSecret(store, store.storylines.need(id), storyline);
    updatePublishedStoryCount(store, storyline._userId);
    if (isFirst) tellFollowers(services, read);
    else if (notifyCollectors) tellCollectors(services, read);
  }
  tellAuthor(services, read, isUpdate ? 'storyline-update' : 'storyline-edit', reason);
}

function decideCharacter(services: Services, id: string) {
  const { store } = services;
  const character = store.characters.get(id);
  const { draft } = character ?? {};
  if (!character || draft?.status !== 'reviewing') return;
  // Draft fields cover the current ones, and the undefined `draft` removes the draft when this
  // object is stored on approval. After a refusal only the draft changes, so the character stays
  // as it was.
  const written = { ...character, ...draft.body, draft: undefined };
  const reason = reviewCharacter(written, store, character);
  const version = (character.version ?? 0) + 1;
  store.characters.change(
    id,
    reason
      ? { draft: { ...draft, status: 'rejected', reason } }
      : { ...written, version, editedAt: new Date().toISOString() },
  );
  tellAuthor(services, written, 'character-edit', reason);
}

/**
 * Called with two arguments, so scheduled reviews always use the empty verdict and leave the
 * decision to the rules.
 */
const DECIDE = { storylines: completeStorylineReview, characters: decideCharacter };

/** Users with published stories are shown as authors and can be found in the search. */
export function updatePublishedStoryCount(store: Store, userId = '') {
  const storylineCount = store.overview.storylines().filter(one => one._userId === userId && one.isOpen).length;
  const author = store.users.get(userId);
  // A missing count equals 0, so users without open stories cause no write.
  if (author && (author.storylineCount ?? 0) !== storylineCount) store.users.change(userId, { storylineCount });
}

/**
 * Publishes the characters of a story with the visibility that the author has chosen. Characters that were public
 * before don't change, and those that break the rules on their own stay unpublished. The characters of a secret story
 * become secret too.
 */
function publishCast(store: Store, storyline: Storyline, wasSecret = false) {
  const { _userId, characterSnapshots = [], defaultCharacterVisibility } = storyline;
  const time = new Date().toISOString();
  const publishedCast = { ...storyline.publishedCast };
  // With `a` already in `publishedCast` and `b` newly added, a story that was secret before passes
  // on only `b`, and one that wasn't passes on both.
  const before = wasSecret ? new Set(Object.keys(publishedCast)) : new Set<string>();
  for (const { _id } of characterSnapshots) {
    const character = store.characters.get(_id);
    if (!character || character._userId !== _userId || character.publishedAt) continue;
    if (reviewCharacter(character, store)) continue;
    // Only `hidden` characters follow the story's default; a private one becomes public.
    const visibility = character.visibility === 'hidden' ? (defaultCharacterVisibility ?? 'public') : 'public';
    // Must be noted before the change below overwrites it, since `restoreCastVisibility` relies on
    // this value.
    publishedCast[_id] = character.visibility ?? 'private';
    store.characters.change(_id, { visibility, status: 'approved', publishedAt: time });
  }
  store.storylines.change(storyline._id, { publishedCast });
  // Only the new characters become secret, because the author may have made the others public on purpose.
  makePublishedCastSecret(
    store,
    storyline,
    Object.keys(publishedCast).filter(id => !before.has(id)),
  );
}

/**
 * When a story is unpublished, the characters that were published with it get their old visibility back, unless another
 * public story uses them.
 */
export function restoreCastVisibility(store: Store, storyline: Storyline & Row) {
  const { _id, _userId = '', publishedCast = {} } = storyline;
  const isKept = store.storylines.has(_id);
  const takeBack = ([id, visibility]: [string, Visibility]) => {
    const character = store.characters.get(id);
    if (!character?.publishedAt || character._userId !== _userId) return;
    const other = store.overview
      .storylines()
      .find(one => one._id !== _id && one._userId === _userId && one.isOpen && one.cast.includes(id));
    if (other) {
      // The old visibility moves to the other story, so that the character can still get it back
      // when that story is unpublished in turn.
      store.storylines.change(other._id, ({ publishedCast }) => ({
        publishedCast: { ...publishedCast, [id]: visibility },
      }));
      return;
    }
    // Characters that existed only in a deleted story become private, so that their author can still find them.
    const before = visibility === 'hidden' && !isKept ? 'private' : visibility;
    // Unpublished edits become the character's content here, because the draft is dropped. The
    // fields after the spread win over the draft's. A character that is private now stays private,
    // whatever was recorded.
    store.characters.change(id, {
      ...character.draft?.body,
      visibility: character.visibility === 'private' ? 'private' : before,
      publishedAt: undefined,
      status: undefined,
      reason: undefined,
      draft: undefined,
    });
  };
  // This list is taken before `publishedCast` is cleared below, so the paused run, which isn't
  // awaited, can go on after this function has returned.
  const all = Object.entries(publishedCast);
  // Large characters are changed one by one, so that other work can run in between.
  if (store.characters.sumOf(Object.keys(publishedCast)) > store.storylines.longest)
    void runEachWithPauses(all, () => store.database.isOpen, takeBack);
  else for (const one of all) takeBack(one);
  if (isKept) store.storylines.change(_id, { publishedCast: undefined });
}

interface Subject {
  _id: string;
  _userId?: string;
  title?: string;
  name?: string;
  cover?: { url?: string };
}

const linkOf = ({ _id }: Subject, kind = 'storylines') => `/${kind}/${_id}`;
const pictureOf = ({ cover }: Subject) => cover?.url && { richContent: { image: cover.url } };

/**
 * The presence of `reason` selects the whole outcome. A refused story update gives
 * `storyline-update-rejected`, `updateRefused` and a link ending in `/edit`; an approved character
 * gives `character-edit-approved`, `workPublished` and the plain link.
 */
function tellAuthor(
  services: Services,
  subject: Subject,
  what: 'storyline-edit' | 'storyline-update' | 'character-edit',
  reason?: string,
) {
  const author = services.store.users.get(subject._userId);
  if (!author) return;
  const link = linkOf(subject, what === 'character-edit' ? 'characters' : 'storylines');
  notify(services, author, {
    category: `${what}-${reason ? 'rejected' : 'approved'}`,
    type: 'creation',
    // The result comes first, because phones cut off long titles.
    says: `${what === 'storyline-update' ? 'update' : 'work'}${reason ? 'Refused' : 'Published'}`,
    values: { name: subject.title ?? subject.name ?? '' },
    body: reason && removeMarkdown(reason),
    isImportant: Boolean(reason),
    data: { link: reason ? `${link}/edit` : link },
    ...pictureOf(subject),
  });
}

function tellFollowers(services: Services, storyline: Storyline) {
  const { store } = services;
  notifyReaders(services, store.follows.gently({ _targetUserId: storyline._userId ?? '' }), 'newStoryline', storyline);
}

function tellCollectors(services: Services, storyline: Storyline) {
  const { store } = services;
  const readers = store.activities.gently({ type: 'collects', _storylineId: storyline._id });
  notifyReaders(services, readers, 'storylineUpdated', storyline);
}

/** Daily limit for notices about one author, who could otherwise publish and change stories all the time. */
const notices = new RateLimiter(10, 24 * 3600_000);

function notifyReaders(
  services: Services,
  readers: AsyncIterable<{ _userId: string }>,
  category: 'newStoryline' | 'storylineUpdated',
  storyline: Storyline,
) {
  const { store } = services;
  const { _userId: author = '' } = storyline;
  // Taken once per announcement, not per reader, and new stories and updates draw on the same
  // allowance.
  if (!notices.take(author)) return;
  const about = { data: { link: linkOf(storyline) }, _storylineId: storyline._id };
  const notice = { category, type: 'creation', says: category, ...about, by: author } as const;
  // The resolved promise puts the loop off until the current synchronous work, including the rest
  // of the review, has finished.
  runAfterPromise(Promise.resolve(), async () => {
    for await (const { _userId } of readers) {
      // Skips authors who follow or collect their own work, and readers whose account is gone.
      const reader = _userId !== author && store.users.get(_userId);
      if (reader) store.together(() => notify(services, reader, notice));
    }
  });
}
