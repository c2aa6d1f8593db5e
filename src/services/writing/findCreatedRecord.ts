import { isSavedByServer } from '@/helpers/flow/savedByServer';
import { api } from '@/helpers/net/api';
import type { EditableRecordKind } from '@/helpers/story/editorRoutes';
import { store } from '@/redux/store';
import type { UnconfirmedChanges } from '@/services/persistedDraft';
import type { DraftSaveTools } from '@/services/recordDrafts';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';

export interface SavedRecordTypesByKind {
  storyline: Storyline;
  character: Character;
}

const COMPARED_FIELDS = {
  storyline: ['title', 'plotSummary', 'plot', 'promptPlot', 'firstMessages'],
  character: ['name', 'descriptionSummary', 'description', 'promptDescription', 'exampleDialogue'],
} as const;

const MAX_CLOCK_DIFFERENCE_MS = 3_600_000;
const PAGE = 20;

const userId = () => store.getState().auth.user?._id;
const timeOf = ({ createdAt = '' }: { createdAt?: string }) => Date.parse(createdAt) || 0;

async function newest<K extends EditableRecordKind>(kind: K, pageSize: number) {
  const params = {
    type: kind,
    _userId: userId(),
    sortType: 'createdAt',
    sortOrder: 'desc',
    nsfw: true,
    page: 1,
    pageSize,
  };
  return (await api.get<{ data: SavedRecordTypesByKind[K][] }>('search', { params })).data.data;
}

export async function createUnconfirmedChanges(
  kind: EditableRecordKind,
  record: object,
  { draftKey, sent: earlier }: DraftSaveTools,
): Promise<UnconfirmedChanges> {
  // If this is a second attempt, the time of the first one is used, because its record may still appear.
  const after = earlier?.after ?? Math.max(0, ...(await newest(kind, 1)).map(timeOf));
  return { at: Date.now(), draftKey, after, record };
}

/** Older records are ignored, even with the same name. If the server stores the draft key, only that is compared. */
export async function findCreatedRecord<K extends EditableRecordKind>(
  kind: K,
  sent: UnconfirmedChanges | undefined,
): Promise<SavedRecordTypesByKind[K] | undefined> {
  if (!sent) return undefined;
  const { after = sent.at - MAX_CLOCK_DIFFERENCE_MS } = sent;
  const words = sent.record as Record<string, unknown>;
  const since = (await newest(kind, PAGE)).filter(one => timeOf(one) > after);
  for (const { _id } of since) {
    const { data: record } = await api.get<SavedRecordTypesByKind[K]>(`${kind}s/${_id}`);
    const hasWords = () =>
      COMPARED_FIELDS[kind].every(name => isSavedByServer(words[name], record[name as keyof typeof record]));
    if (record.draftKey ? record.draftKey === sent.draftKey : hasWords()) return record;
  }
  return undefined;
}

/** Maximum time in milliseconds for this check. On a slow connection, the editor then opens without its result. */
const TIMEOUT_MS = 5000;

/**
 * Whether the server has saved a new record although its response was lost; its text must then not appear in the next
 * new record.
 */
export async function isNewRecordSaved(kind: EditableRecordKind, sent: UnconfirmedChanges) {
  const late = new Promise<undefined>(resolve => setTimeout(resolve, TIMEOUT_MS));
  const made = await Promise.race([findCreatedRecord(kind, sent).catch(() => undefined), late]);
  return made !== undefined;
}
