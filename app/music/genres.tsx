export { MusicGenresScreen as default } from '@/components/music/MusicGenresScreen';
