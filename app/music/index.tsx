export { MusicHubScreen as default } from '@/components/music/MusicHubScreen';
