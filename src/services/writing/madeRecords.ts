import { hasArrived } from '@/helpers/flow/arrived';
import { api } from '@/helpers/net/api';
import type { EditedKind } from '@/helpers/story/editorPlaces';
import { store } from '@/redux/store';
import type { UnconfirmedChanges } from '@/services/keptDraft';
import type { Saving } from '@/services/recordDrafts';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';

export interface Written {
  storyline: Storyline;
  character: Character;
}

/** By which a new record is known again. */
const WORDS = {
  storyline: ['title', 'plotSummary', 'plot', 'promptPlot', 'firstMessages'],
  character: ['name', 'descriptionSummary', 'description', 'promptDescription', 'exampleDialogue'],
} as const;

/** A record may have been made a little before, by the clock of this device. */
const CLOCKS_DIFFER_MS = 3_600_000;
const PAGE = 20;

const userId = () => store.getState().auth.user?._id;
const timeOf = ({ createdAt = '' }: { createdAt?: string }) => Date.parse(createdAt) || 0;

async function newest<K extends EditedKind>(kind: K, pageSize: number) {
  const params = {
    type: kind,
    _userId: userId(),
    sortType: 'createdAt',
    sortOrder: 'desc',
    nsfw: true,
    page: 1,
    pageSize,
  };
  return (await api.get<{ data: Written[K][] }>('search', { params })).data.data;
}

/** What is to be remembered of a new record before it is sent: should the answer be lost, it is found by that. */
export async function markOf(
  kind: EditedKind,
  record: object,
  { draftKey, sent: earlier }: Saving,
): Promise<UnconfirmedChanges> {
  // An earlier try may still arrive.
  const after = earlier?.after ?? Math.max(0, ...(await newest(kind, 1)).map(timeOf));
  return { at: Date.now(), draftKey, after, record };
}

/**
 * A new record whose answer was lost: it may be there, and another try must not make a second one. What was there before
 * is another one, whatever it is called; where the server keeps its key, nothing else is taken for it.
 */
export async function findMade<K extends EditedKind>(
  kind: K,
  sent: UnconfirmedChanges | undefined,
): Promise<Written[K] | undefined> {
  if (!sent) return undefined;
  const { after = sent.at - CLOCKS_DIFFER_MS } = sent;
  const words = sent.record as Record<string, unknown>;
  const since = (await newest(kind, PAGE)).filter(one => timeOf(one) > after);
  for (const { _id } of since) {
    const { data: record } = await api.get<Written[K]>(`${kind}s/${_id}`);
    const hasWords = () => WORDS[kind].every(name => hasArrived(words[name], record[name as keyof typeof record]));
    if (record.draftKey ? record.draftKey === sent.draftKey : hasWords()) return record;
  }
  return undefined;
}

/** So long may somebody wait for an empty page, on a bad line. */
const TIMEOUT_MS = 5000;

/** Whether a new record that had no answer is there, so that nobody finds its words in the next new one. */
export async function wasMade(kind: EditedKind, sent: UnconfirmedChanges) {
  const late = new Promise<undefined>(resolve => setTimeout(resolve, TIMEOUT_MS));
  const made = await Promise.race([findMade(kind, sent).catch(() => undefined), late]);
  return made !== undefined;
}
