export { SearchCharacter as default } from '@/components/character/SearchCharacter';
