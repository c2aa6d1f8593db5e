export { DocumentsScreen as default } from '@/components/document/DocumentsScreen';
