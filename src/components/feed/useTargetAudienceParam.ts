import { useAppSelector } from '@/redux/store';
import { audienceParam } from './audience';

/** The audiences that the user chose, as a search is asked for them; undefined for everybody's. */
export const useTargetAudienceParam = () => useAppSelector(state => audienceParam(state.setting.targetAudienceFilter));
