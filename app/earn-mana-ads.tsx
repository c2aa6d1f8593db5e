export { EarnAdsScreen as default } from '@/components/earn/ads/EarnAdsScreen';
