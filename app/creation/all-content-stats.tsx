export { AllContentStatsScreen as default } from '@/components/creator/stats/AllContentStatsScreen';
