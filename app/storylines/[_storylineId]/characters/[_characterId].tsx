export { CharacterScreen as default } from '@/components/character/CharacterScreen';
