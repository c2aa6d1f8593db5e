export { MusicTrackScreen as default } from '@/components/music/MusicTrackScreen';
