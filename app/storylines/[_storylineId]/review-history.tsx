export { ReviewHistoryScreen as default } from '@/components/storylineEditor/ReviewHistoryScreen';
