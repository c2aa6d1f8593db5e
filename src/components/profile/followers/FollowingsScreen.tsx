/*
 * Shows the followers panel in its following mode inside the standard body container.
 */
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FollowersPanel } from './FollowersPanel';

export const FollowingsScreen = () => (
  <BodyContainer>
    <FollowersPanel mode="following" />
  </BodyContainer>
);
