export { CustomPersonaScreen as default } from '@/components/persona/CustomPersonaScreen';
