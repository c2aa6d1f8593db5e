import { BodyContainer } from '@/components/kit/BodyContainer';
import { FollowersPanel } from './FollowersPanel';

/** Whom the reader follows. */
export const FollowingsScreen = () => (
  <BodyContainer>
    <FollowersPanel mode="following" />
  </BodyContainer>
);
