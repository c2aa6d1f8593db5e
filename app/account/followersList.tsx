export { FollowersList as default } from '@/components/profile/followers/FollowersList';
