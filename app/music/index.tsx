export { MusicHubScreen as default } from '@/components/music/hub/MusicHubScreen';
