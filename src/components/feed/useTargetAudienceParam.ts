import { audienceQueryParam } from '@/helpers/flow/audience';
import { useAppSelector } from '@/redux/store';

/** Returns undefined if no audience is selected. */
export const useTargetAudienceParam = () =>
  useAppSelector(state => audienceQueryParam(state.setting.targetAudienceFilter));
