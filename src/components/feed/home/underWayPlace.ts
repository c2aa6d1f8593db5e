import { useAppSelector } from '@/redux/store';

/** The card of a story under way, and some air around it. */
const HEIGHT = 56;

/**
 * What home keeps free above the people for the way back into a story. The card comes late: what stands below it is in its
 * place by then.
 */
export const useUnderWayPlace = () =>
  useAppSelector(({ auth, setting }) =>
    setting.hasStoryUnderWay && (auth.user !== null || !auth.signInSettled) ? HEIGHT : 0,
  );
