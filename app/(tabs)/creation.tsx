export { PlainTab as default } from '@/components/shell/PlainTab';
