export { CharacterEditor as default } from '@/components/character/editor/CharacterEditor';
