import { router } from 'expo-router';
import { useReturnPick } from '@/components/kit/useReturnPick';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { type Asker, askerOf, mediaPageOf } from '@/helpers/story/editorPlaces';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import type { MediaRecord } from '@/types/media';

/** The character or story that media is created for, from the address. */
export interface Purpose {
  type: string;
  name: string;
}

interface Params extends Asker {
  entityType?: string;
  contextName?: string;
  compositionType?: string;
  forVideoCover?: string;
}

/**
 * Context in which a studio was opened. A screen that needs a picture opens the studio with `pick<MediaRecord[]>`, like
 * a gallery, and receives the picture even if the user continues in another studio.
 */
export function usePurpose() {
  const params = useRouteParams<Params>();
  const { returnType: type = params.entityType, contextName: name = '', compositionType, recordId } = params;
  const answer = useReturnPick<MediaRecord[]>();
  const asker = askerOf(params);
  const isForPage = asker !== null && compositionType !== undefined && params.forVideoCover !== 'true';
  /** After a reload no screen waits for the picture, so it is added to the record that the address names. */
  const join = ([picture]: MediaRecord[]) =>
    router.replace(mediaPageOf(asker!.kind, asker!.id, compositionType!, picture?._id));
  const handBack = answer ?? (isForPage ? join : null);
  const purpose: Purpose | null = handBack && type ? { type, name } : null;
  const drafts = store.getState().edit.drafts;
  const record = asker?.kind === 'character' ? drafts[`character/${asker.id}`]?.record : undefined;
  return {
    purpose,
    /** Description of the character whose picture is needed. */
    description: compositionType === 'background' ? undefined : (record as Partial<Character> | undefined)?.description,
    handBack,
    /** Parameters for opening another studio in the same context. */
    params: type ? { returnType: type, contextName: name, recordId, compositionType } : {},
  };
}
