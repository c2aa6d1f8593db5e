import { audienceParam } from '@/helpers/flow/audience';
import { useAppSelector } from '@/redux/store';

/** The audiences that the user chose, as a search is asked for them; undefined for everybody's. */
export const useTargetAudienceParam = () => useAppSelector(state => audienceParam(state.setting.targetAudienceFilter));
