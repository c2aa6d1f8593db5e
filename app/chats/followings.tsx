export { FollowingsScreen as default } from '@/components/profile/followers/FollowingsScreen';
