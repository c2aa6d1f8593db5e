/*
 * Saves what authors write, and decides whether it changes the record directly or waits as an
 * update beside the public version. A new record is first compared with the author's newest one,
 * so that a repeated call returns that record instead of adding a second. For existing works,
 * visibility and approval choose the path: public works keep their text and store only the
 * differences, while others are overwritten and get a new version. Both paths also work out when
 * the summary was written, which the rules against copying rely on.
 */
import { findChangedFields } from '@/helpers/flow/equivalence';
import type { Character } from '@/types/character';
import type { Visibility } from '@/types/common';
import type { Storyline, StorylineRevision } from '@/types/storyline';
import type { Collection } from '../../kit/collection';
import type { RecordConditions } from '../../kit/recordQuery';
import type { Row } from '../../kit/row';
import type { Store } from '../collections';
import { applyUnpublishedChanges, canReadWork, isApprovedWork } from '../feeds/visibility';
import { requireAccount } from '../users/requireAccount';
import type { User } from '../users/types';
import { type CharacterFieldsWrittenByAuthor, isSameCharacter, pickCharacterFieldsWrittenByAuthor } from './character';
import { requirePublishQuota } from './quota';
import { getOriginalSummary, getSummaryText, isNearlySameText } from './rules';
import { isSameStory, pickStorylineFieldsWrittenByAuthor, type StorylineFieldsWrittenByAuthor } from './storyline';

interface Author {
  store: Store;
  user: User;
}

const LOST_ANSWER_MS = 10 * 60_000;
const NEWEST = { newest: true, limit: 1 };

/** The record that was created with this key before, if the call is repeated after a lost response. */
export const findByDraftKey = <T extends Row & { draftKey?: string }>(
  records: { where(what: { _userId: string; draftKey: string }, options: typeof NEWEST): T[] },
  { _id: _userId }: User,
  draftKey?: string,
) => (draftKey ? records.where({ _userId, draftKey }, NEWEST)[0]?._id : undefined);

/** Reads by id, because the cache finds records only by their ids. */
const newestOf = <T extends Row>(records: Collection<T>, { _id: _userId }: User) =>
  records.ids({ _userId } as unknown as RecordConditions<T>, NEWEST).flatMap(id => records.get(id) ?? []);

/** The newest record, if the call is a repetition after a lost response. */
function repeated<T extends Row>([newest]: T[], isSameRecord: (newest: T) => boolean) {
  // Only a record from the last ten minutes can be the result of a repeated call; an older one
  // with the same text is left alone, and a new one is added.
  if (!newest || Date.now() - Date.parse(newest.createdAt ?? '') > LOST_ANSWER_MS) return undefined;
  return isSameRecord(newest) ? newest : undefined;
}

const now = () => new Date().toISOString();

type Summarized = Parameters<typeof getSummaryText>[0];

/**
 * When the summary was written, to find out who copied whom. Small corrections keep the old date, but many of them
 * together count as a new summary. An unpublished update keeps its date.
 */
function summarized(after: Summarized, before: Summarized, waiting?: Summarized) {
  const summary = getSummaryText(after);
  // Spreading the empty object leaves the stored date and original text as they are.
  if (summary === getSummaryText(before)) return {};
  // Compares with the original texts instead of the latest ones, so small steps add up. A waiting
  // update is considered only if it has a date of its own, which means that it changed the
  // summary.
  const known = [before, ...(waiting?.summarizedAt ? [waiting] : [])].find(one =>
    isNearlySameText(getOriginalSummary(one), summary),
  );
  return known
    ? { summarizedAt: known.summarizedAt, summarizedFrom: getOriginalSummary(known) }
    : { summarizedAt: now(), summarizedFrom: summary };
}

/**
 * `pendingRevision` repeats these three fields of `revision`, so both must be written together.
 */
const partOf = (revision: StorylineRevision) => {
  const { status, targetVersion, revisionVersion } = revision;
  return { status, targetVersion, revisionVersion };
};

interface Wish {
  draftKey?: string;
  visibility?: Visibility;
  saveAsDraft?: boolean;
  notifyCollectors?: boolean;
}

/** Saves a storyline: directly, or as an unpublished update if it is already published. */
export function saveStoryline(
  { store, user }: Author,
  written: StorylineFieldsWrittenByAuthor,
  before: (Storyline & Row) | undefined,
  request: Wish,
): Storyline & Row {
  // Passing null asks whether the story is readable without being a particular user.
  const isShown = before !== undefined && canReadWork(null, before);
  const wanted = request.visibility ?? before?.visibility ?? 'private';
  // Saving a draft doesn't make a private story visible.
  const visibility = request.saveAsDraft && !isShown ? 'private' : wanted;
  const isPublic = visibility === 'public';
  if (isPublic) requireAccount(user);
  if (!before) {
    const { draftKey } = request;
    // A call with a key isn't compared by content; `findByDraftKey` finds its earlier record.
    const mine = draftKey ? [] : newestOf(store.storylines, user);
    const known = repeated(mine, one => one.visibility === visibility && isSameStory(one, written));
    if (known) return known;
    // Comes after the search for a repetition, so a repeated call gets its record back even if the
    // first one used up the quota.
    if (isPublic) requirePublishQuota({ store, user });
    // A new story gets no `summarizedAt`; the check for copies uses `createdAt` instead.
    return store.storylines.add({
      ...written,
      _userId: user._id,
      creatorUsername: user.username,
      version: 1,
      editedAt: now(),
      visibility,
      ...(draftKey && { draftKey }),
      ...(isPublic && { status: 'reviewing' }),
    });
  }
  // The approved text stays public while the update waits for its review.
  if (isPublic && isApprovedWork(before)) return keepUpdate(store, written, before, request);
  // A draft of a story that others can read must not replace what they see, so it is kept as an
  // update too.
  if (request.saveAsDraft && isShown && visibility !== 'private') {
    const kept = keepUpdate(store, written, before, request);
    // Readers with the link still see the old version.
    return before.visibility === 'public' ? store.storylines.change(kept._id, { visibility, status: undefined }) : kept;
  }

  const isChanged = !isSameStory(before, written);
  const wasPublic = before.visibility === 'public';
  // The author has returned to the stored text, so a waiting update has nothing left to change and
  // is dropped.
  if (!isChanged && visibility === before.visibility)
    return before.revision ? store.storylines.change(before._id, FIELDS_CLEARING_PENDING_UPDATE) : before;
  // Only a first publication counts; a story with `publishedAt` can become public again without
  // this check.
  if (isPublic && !before.publishedAt) requirePublishQuota({ store, user }, before);
  // A changed text raises the version, for example from 3 to 4; a change of visibility alone keeps
  // it at 3. The reasons of an earlier rejection or appeal go away with the old state.
  return store.storylines.change(before._id, {
    ...written,
    ...summarized(written, before),
    visibility,
    version: (before.version ?? 0) + Number(isChanged),
    editedAt: now(),
    // Unpublishing ends a review; changes start a new one.
    status: isPublic ? (isChanged || !wasPublic ? 'reviewing' : before.status) : undefined,
    reason: undefined,
    appealReason: undefined,
    ...FIELDS_CLEARING_PENDING_UPDATE,
  });
}

/**
 * These three fields describe one waiting update. Clearing only some of them would leave a record
 * that still announces an update without having it.
 */
export const FIELDS_CLEARING_PENDING_UPDATE = { revision: undefined, pendingRevision: undefined, draft: undefined };

function keepUpdate(
  store: Store,
  written: StorylineFieldsWrittenByAuthor,
  before: Storyline & Row,
  { saveAsDraft, notifyCollectors }: Wish,
) {
  if (isSameStory(before, written))
    return before.revision ? store.storylines.change(before._id, FIELDS_CLEARING_PENDING_UPDATE) : before;
  // A null in the differences marks a field that the author removed. With a new plot and a
  // category of null, the plot goes to `body` and "category" to `bodyUnset`.
  const changes = Object.entries(findChangedFields(pickStorylineFieldsWrittenByAuthor(before), written));
  const { revision: last } = before;
  const body: Partial<Storyline> = {
    ...Object.fromEntries(changes.filter(([, value]) => value !== null)),
    ...summarized(written, before, last?.body),
  };
  const bodyUnset = changes.flatMap(([name, value]) => (value === null ? (name as keyof Storyline) : []));
  // Compares with the published text plus the waiting update, which is what the author last saved.
  const isSameText = last !== undefined && isSameStory(applyUnpublishedChanges(before), written);
  const status = saveAsDraft ? 'draft' : 'reviewing';
  // Requesting a review of the same text again doesn't change a rejection.
  if (isSameText && (last.status === status || last.status === 'rejected' || last.status === 'appealing'))
    return before;
  // With version 4 published, every waiting update targets 5. `revisionVersion` counts the edits
  // in between: 2 becomes 3 for a new text, but stays 2 when an unchanged draft is sent to review.
  const revision: StorylineRevision = {
    status,
    body: notifyCollectors ? { ...body, notifyCollectors } : body,
    bodyUnset,
    targetVersion: (before.version ?? 0) + 1,
    revisionVersion: (last?.revisionVersion ?? 0) + Number(!isSameText),
    submittedAt: now(),
  };
  return store.storylines.change(before._id, { revision, pendingRevision: partOf(revision), draft: true });
}

/**
 * Returns both fields for one call of `change`, so that the short copy can't lag behind. The old
 * revision isn't modified.
 */
export const changeRevisionStatus = (revision: StorylineRevision, change: Partial<StorylineRevision>) => {
  const next = { ...revision, ...change };
  return { revision: next, pendingRevision: partOf(next) };
};

/** Characters become public only together with a storyline. */
export function saveCharacter(
  { store, user }: Author,
  written: CharacterFieldsWrittenByAuthor,
  before: (Character & Row) | undefined,
  { visibility: wanted = before?.visibility ?? 'private', draftKey }: Wish,
): Character & Row {
  if (!before) {
    // A new character has no published story yet, so a wish for public is stored as unlisted. The
    // comparison below must use this stored value to recognize a repetition.
    const visibility = wanted === 'public' ? 'unlisted' : wanted;
    const mine = draftKey ? [] : newestOf(store.characters, user);
    const known = repeated(mine, one => one.visibility === visibility && isSameCharacter(one, written));
    if (known) return known;
    return store.characters.add({
      ...written,
      _userId: user._id,
      creatorUsername: user.username,
      version: 1,
      editedAt: now(),
      visibility,
      ...(draftKey && { draftKey }),
    });
  }
  // The character's story may have been published while the author was editing, so the character stays visible.
  const visibility = wanted === 'hidden' ? before.visibility : wanted;
  if (visibility === 'public' && before.visibility === 'public') {
    // Nothing new compared with the public version plus its waiting draft. Without a draft, this
    // also covers unchanged text, so the next check only matters when there is a draft to drop.
    if (isSameCharacter({ ...before, ...before.draft?.body }, written)) return before;
    if (isSameCharacter(before, written)) return store.characters.change(before._id, { draft: undefined });
    const body: Partial<Character> = {
      ...(findChangedFields(pickCharacterFieldsWrittenByAuthor(before), written) as Partial<Character>),
      ...summarized(written, before, before.draft?.body),
    };
    // The public fields stay untouched; only the differences wait in `draft`.
    return store.characters.change(before._id, { draft: { body, status: 'reviewing' } });
  }
  // Reached with public only if the character isn't public yet, so saving alone can't publish it.
  const shown = visibility === 'public' ? 'unlisted' : visibility;
  const isChanged = !isSameCharacter(before, written);
  if (!isChanged && shown === before.visibility) return before;
  // Here the text is written directly, so a waiting draft is out of date and is cleared.
  return store.characters.change(before._id, {
    ...written,
    ...summarized(written, before),
    visibility: shown,
    version: (before.version ?? 0) + Number(isChanged),
    editedAt: now(),
    draft: undefined,
  });
}
