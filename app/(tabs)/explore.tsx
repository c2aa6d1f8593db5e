export { ExploreScreen as default } from '@/components/feed/explore/ExploreScreen';
