import { router } from 'expo-router';
import { useReturnPick } from '@/components/kit/useReturnPick';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { type Asker, askerOf, mediaPageOf } from '@/helpers/story/editorPlaces';
import { store } from '@/redux/store';
import type { Character } from '@/types/character';
import type { MediaRecord } from '@/types/media';

/** Whom something is made for, as the screen that asked has put it into the address. */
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
 * What a studio was opened for. Whoever wants a picture opens it with `pick<MediaRecord[]>`, as they open a gallery, and
 * gets the picture from whichever studio it was made in.
 */
export function usePurpose() {
  const params = useRouteParams<Params>();
  const { returnType: type = params.entityType, contextName: name = '', compositionType, recordId } = params;
  const answer = useReturnPick<MediaRecord[]>();
  const asker = askerOf(params);
  const isForPage = asker !== null && compositionType !== undefined && params.forVideoCover !== 'true';
  /** After a reload nobody waits for the picture any more: it goes to the others of the record that the address names. */
  const join = ([picture]: MediaRecord[]) =>
    router.replace(mediaPageOf(asker!.kind, asker!.id, compositionType!, picture?._id));
  const handBack = answer ?? (isForPage ? join : null);
  const purpose: Purpose | null = handBack && type ? { type, name } : null;
  const drafts = store.getState().edit.drafts;
  const record = asker?.kind === 'character' ? drafts[`character/${asker.id}`]?.record : undefined;
  return {
    purpose,
    /** Of the character that a picture is wanted of. */
    description: compositionType === 'background' ? undefined : (record as Partial<Character> | undefined)?.description,
    handBack,
    /** For the address of another studio that works for the same. */
    params: type ? { returnType: type, contextName: name, recordId, compositionType } : {},
  };
}
