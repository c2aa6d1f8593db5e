export { HomeScreen as default } from '@/components/feed/home/HomeScreen';
