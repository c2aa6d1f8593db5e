export { InsightsScreen as default } from '@/components/storyline/insights/InsightsScreen';
