export { ReferralScreen as default } from '@/components/creator/referral/ReferralScreen';
