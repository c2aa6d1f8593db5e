export { EditMusicTrackScreen as default } from '@/components/music/editor/EditMusicTrackScreen';
