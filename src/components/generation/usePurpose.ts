import { useHandBack } from '@/components/kit/useHandBack';
import { useRouteParams } from '@/components/kit/useRouteParams';
import type { MediaRecord } from '@/types/media';

/** Whom something is made for, as the screen that asked has put it into the address. */
export interface Purpose {
  type: string;
  name: string;
}

/**
 * What a studio was opened for. Whoever wants a picture opens it with `pick<MediaRecord[]>`, as they open a gallery, and
 * gets the picture from whichever studio it was made in.
 */
export function usePurpose() {
  const params = useRouteParams<{ returnType?: string; entityType?: string; contextName?: string }>();
  const handBack = useHandBack<MediaRecord[]>();
  const { returnType: type = params.entityType, contextName: name = '' } = params;
  const purpose: Purpose | null = handBack && type ? { type, name } : null;
  return {
    purpose,
    handBack,
    /** For the address of another studio that works for the same. */
    params: type ? { returnType: type, contextName: name } : {},
  };
}
