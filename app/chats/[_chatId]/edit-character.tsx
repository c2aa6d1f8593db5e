export { EditCharacterScreen as default } from '@/components/persona/inChat/EditCharacterScreen';
