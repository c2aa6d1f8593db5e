import { router } from 'expo-router';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { type EditorPageParams, findRecordBeingEditedInParams, getMediaPageRoute } from '@/helpers/story/editorRoutes';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import type { MediaRecord } from '@/types/media';

/** The character or story that media is created for, from the URL. */
export interface GenerationPurpose {
  type: string;
  name: string;
}

interface Params extends EditorPageParams {
  entityType?: string;
  contextName?: string;
  compositionType?: string;
  forVideoCover?: string;
}

/**
 * A screen that needs a picture opens the studio with `pick<MediaRecord[]>`, and receives the picture even if the user
 * continues in another studio.
 */
export function useGenerationPurpose() {
  const params = useRouteParams<Params>();
  const { returnType: type = params.entityType, contextName: name = '', compositionType, recordId } = params;
  const answer = useReturnSelectionToOpener<MediaRecord[]>();
  const asker = findRecordBeingEditedInParams(params);
  const isForPage = asker !== null && compositionType !== undefined && params.forVideoCover !== 'true';
  /** After a reload no screen waits for the picture, so it is added to the record that the URL names. */
  const join = ([picture]: MediaRecord[]) =>
    router.replace(getMediaPageRoute(asker!.kind, asker!.id, compositionType!, picture?._id));
  const handBack = answer ?? (isForPage ? join : null);
  const purpose: GenerationPurpose | null = handBack && type ? { type, name } : null;
  const drafts = store.getState().edit.drafts;
  const record = asker?.kind === 'character' ? drafts[`character/${asker.id}`]?.record : undefined;
  return {
    purpose,
    description: compositionType === 'background' ? undefined : (record as Partial<Character> | undefined)?.description,
    handBack,
    params: type ? { returnType: type, contextName: name, recordId, compositionType } : {},
  };
}
