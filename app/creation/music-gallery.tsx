export { MusicGalleryScreen as default } from '@/components/gallery/music/MusicGalleryScreen';
