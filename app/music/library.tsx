export { MusicLibraryScreen as default } from '@/components/music/MusicLibraryScreen';
