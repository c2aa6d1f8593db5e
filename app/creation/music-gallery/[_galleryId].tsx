export { MusicFolderScreen as default } from '@/components/gallery/music/MusicFolderScreen';
