export { AllContentScreen as default } from '@/components/creator/stats/AllContentScreen';
