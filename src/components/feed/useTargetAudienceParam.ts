import { audienceQueryParam } from '@/helpers/flow/audience';
import { useAppSelector } from '@/redux/store';

/** The user's target audience in the format of the API; undefined if nothing is selected. */
export const useTargetAudienceParam = () =>
  useAppSelector(state => audienceQueryParam(state.setting.targetAudienceFilter));
