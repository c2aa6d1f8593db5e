export { HelpScreen as default } from '@/components/document/help/HelpScreen';
