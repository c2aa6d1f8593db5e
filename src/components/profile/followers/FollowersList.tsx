/*
 * Shows the followers of the creator named in the route, or of the signed-in user if it names
 * none. The page wrapper gets the route's value without this fallback.
 */
import { ProfilePanelPage } from '@/components/account/ProfilePanelPage';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useAppSelector } from '@/redux/store';
import { FollowersPanel } from './FollowersPanel';

export function FollowersList() {
  const { creatorId } = useRouteParams<{ creatorId?: string }>();
  const ownId = useAppSelector(state => state.auth.user?._id);
  return (
    <ProfilePanelPage panel="followers" userId={creatorId}>
      <BodyContainer>
        <FollowersPanel creatorId={creatorId ?? ownId} />
      </BodyContainer>
    </ProfilePanelPage>
  );
}
