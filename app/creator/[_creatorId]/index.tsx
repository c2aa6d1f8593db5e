export { UserProfileScreen as default } from '@/components/profile/page/UserProfileScreen';
