/*
 * Derives the rules, the purpose and a way to return the picked records from the route parameters,
 * for a gallery that was opened to pick from.
 */
import { useState } from 'react';
import { useReturnPick } from '@/components/kit/useReturnPick';
import { useRouteParams } from '@/components/kit/useRouteParams';
import type { MediaRecord } from '@/types/media';
import { type PickParams, pickedRecord, pickRules, purposeOf } from './picking';

/** Options and actions while another screen picks items from a gallery; null otherwise. */
export function usePicker() {
  const asked = useRouteParams() as PickParams;
  const { mode, multiSelect, maxSelect, requireLoop, maxDurationSec, confirmBeforeSelect } = asked;
  const purpose = purposeOf(asked);
  // `purpose` is spread last, so its values win where names coincide.
  const params = { mode, multiSelect, maxSelect, requireLoop, maxDurationSec, confirmBeforeSelect, ...purpose };
  const handBack = useReturnPick<MediaRecord[]>();
  // State without a setter: the answer of the first render holds while the screen stays mounted,
  // even if the parameters change.
  const [isPicking] = useState(mode === 'select' && handBack !== null);
  if (!isPicking || !handBack) return null;
  return {
    rules: pickRules(params),
    handBack: (items: readonly MediaRecord[]) => handBack(items.map(pickedRecord)),
    purpose,
    /** Parameters for opening a folder in the same mode. */
    params: Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined)),
  };
}

export type Picker = NonNullable<ReturnType<typeof usePicker>>;
