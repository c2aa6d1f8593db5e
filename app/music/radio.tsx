export { MusicRadioScreen as default } from '@/components/music/MusicRadioScreen';
