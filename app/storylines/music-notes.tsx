export { MusicNotesScreen as default } from '@/components/storylineEditor/music/MusicNotesScreen';
