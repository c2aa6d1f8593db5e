export { MusicPickerScreen as default } from '@/components/storylineEditor/music/MusicPickerScreen';
