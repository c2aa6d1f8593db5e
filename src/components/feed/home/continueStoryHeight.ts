import { useAppSelector } from '@/redux/store';

/** In pixels, including the margin. */
const HEIGHT = 56;

/** Space reserved for the link to the last story, which loads late, so that the content below doesn't move. */
export const useContinueStoryHeight = () =>
  useAppSelector(({ auth, setting }) =>
    setting.hasStoryUnderWay && (auth.user !== null || !auth.signInSettled) ? HEIGHT : 0,
  );
