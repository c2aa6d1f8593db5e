export { PlainDetail as default } from '@/components/shell/PlainDetail';
