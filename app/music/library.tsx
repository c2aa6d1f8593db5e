export { MusicLibraryPage as default } from '@/components/music/MusicLibraryScreen';
