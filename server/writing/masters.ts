/*
 * Lets users list, change and delete their game masters, and decides which copy of one a story
 * carries. Each change raises the version of the game master, and a story takes over the new state
 * only when its author sends that version. Token counts are added when a game master is read or
 * copied, so reading goes through the counter.
 */
import { countTokens } from '@/helpers/text/tokens';
import type { WritingAnswers } from '@/types/answers/writing';
import type { DmConfig, DmStat } from '@/types/functions';
import type { Storyline } from '@/types/storyline';
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { requireOwner, sortNewestFirst } from '../../kit/lists';
import {
  fields,
  list,
  oneOf,
  optional,
  optionalOrNull,
  shortText,
  storyText,
  text,
  textUpTo,
  title,
} from '../../kit/shape';
import type { Store } from '../collections';
import type { User } from '../users/types';
import { type StorylineRequestBody, sentValueOrPrevious, unavailableContentError } from './shapes';
import type { StoredGameMaster } from './types';

const change = {
  _id: shortText,
  name: title(200),
  systemPrompt: storyText,
  instruction: storyText,
  reminder: optional(text),
  guide: optional(textUpTo(5000)),
  _recommendedLlmId: optionalOrNull(shortText),
  statSchema: list(
    fields<DmStat>({
      name: textUpTo(1000),
      type: optional(oneOf('number', 'text', 'enum', 'boolean')),
      description: text,
      enumValues: optional(list(textUpTo(1000))),
    }),
  ),
};

export const gameMasterRoutes = defineApiArea<WritingAnswers>(({ get, put, delete: remove }) => {
  get('dm-configs', call => {
    const { user, store, counter } = call;
    // Loaded outside the counted work, so a repetition after a slow count only counts again.
    const masters = sortNewestFirst(store.masters.where({ _userId: user._id }));
    return counter.counted(call, haste => ({ dmConfigs: haste(() => masters.map(one => addTokenCount(store, one))) }));
  });

  get('dm-configs/:masterId', ({ params, ...call }) => {
    const { user, store, counter } = call;
    const master = requireOwner(store.masters.need(params.masterId), user);
    return counter.counted(call, haste => ({ dmConfig: haste(() => addTokenCount(store, master)) }));
  });

  put('dm-configs', { body: change }, ({ body, user, store }) => {
    // A missing version counts as 1, so the first change gives 2.
    const { _id, version = 1 } = requireOwner(store.masters.need(body._id), user);
    // The name is tested without its outer spaces, so one made of spaces is refused.
    if (!body.name.trim()) throw badRequest('A game master needs a name.');
    store.masters.change(_id, { ...body, version: version + 1 });
  });

  /** Stories keep their own copy of a deleted game master. */
  remove('dm-configs/:masterId', ({ params, user, store }) => {
    store.masters.remove(requireOwner(store.masters.need(params.masterId), user)._id);
  });
});

/**
 * Only the instruction is counted, not the system prompt or the reminder.
 */
const addTokenCount = (store: Store, master: StoredGameMaster): DmConfig => ({
  ...master,
  estimatedTokens: countTokens(master.instruction),
  recommendedLlmName: store.llms.get(master._recommendedLlmId)?.name,
});

/** The story's copy of a game master stays the same until the author updates it. */
export function getAttachedGameMaster(
  { store, user }: { store: Store; user: User },
  sent: StorylineRequestBody,
  before: Partial<Storyline>,
): Pick<Storyline, '_dmConfigId' | '_dmConfigName' | 'dmConfigSnapshot'> {
  // Without an id, none of the three fields is in the result.
  const id = sentValueOrPrevious(sent._dmConfigId, before._dmConfigId);
  if (!id) return {};
  const { _dmConfigName, dmConfigSnapshot } = before;
  const known = before._dmConfigId === id && dmConfigSnapshot;
  const master = store.masters.get(id);
  const isOwn = master?._userId === user._id;
  // Only the version of the sent copy is used, never its content. With the game master at version
  // 4, sending 3 keeps the stored copy and sending 4 replaces it.
  const isTaken = sent.dmConfigSnapshot?.version === master?.version;
  // This also covers a game master that was deleted or belongs to someone else: a story that
  // already has the copy keeps it.
  if (known && !(isOwn && isTaken)) return { _dmConfigId: id, _dmConfigName, dmConfigSnapshot };
  // Reached by a newly attached game master or an update, both of which need one that exists and
  // belongs to the user.
  if (!master || !isOwn) throw unavailableContentError('This game master');
  return { _dmConfigId: id, _dmConfigName: master.name, dmConfigSnapshot: addTokenCount(store, master) };
}
