/*
 * Reads from the route parameters what the opening screen wants picked, and bundles the rules, the
 * way back and the parameters for folders in between.
 */
import { useState } from 'react';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import type { MediaRecord } from '@/types/media';
import {
  createPickedMedia,
  createStudioParamsForPicker,
  type MediaPickParams,
  parseMediaPickRules,
} from './mediaPicking';

/** Returns null unless another screen picks items from the gallery. */
export function useMediaPicker() {
  const asked = useRouteParams() as MediaPickParams;
  const { mode, multiSelect, maxSelect, requireLoop, maxDurationSec, confirmBeforeSelect } = asked;
  const purpose = createStudioParamsForPicker(asked);
  // Absent parameters are still undefined here and are dropped from the returned `params`, where
  // `false` and 0 stay.
  const params = { mode, multiSelect, maxSelect, requireLoop, maxDurationSec, confirmBeforeSelect, ...purpose };
  const handBack = useReturnSelectionToOpener<MediaRecord[]>();
  // Decided at the first render and then kept, so a later change of `mode` doesn't turn picking
  // on. A missing `handBack` still ends it.
  const [isPicking] = useState(mode === 'select' && handBack !== null);
  if (!isPicking || !handBack) return null;
  return {
    rules: parseMediaPickRules(params),
    handBack: (items: readonly MediaRecord[]) => handBack(items.map(createPickedMedia)),
    purpose,
    /** Route parameters for opening a folder. They let the user pick items there too. */
    params: Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined)),
  };
}

export type MediaPicker = NonNullable<ReturnType<typeof useMediaPicker>>;
