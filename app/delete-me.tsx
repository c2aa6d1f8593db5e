export { DeleteMe as default } from '@/components/document/DeleteMe';
