export { PlainPage as default } from '@/components/shell/PlainPage';
