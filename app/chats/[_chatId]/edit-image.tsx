export { EditPictureScreen as default } from '@/components/persona/inChat/EditPictureScreen';
