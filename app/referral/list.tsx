export { ReferralListScreen as default } from '@/components/creator/referral/ReferralListScreen';
