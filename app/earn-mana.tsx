export { EarnHubScreen as default } from '@/components/earn/hub/EarnHubScreen';
