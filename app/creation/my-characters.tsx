export { MyCharactersScreen as default } from '@/components/creator/own/OwnContent';
