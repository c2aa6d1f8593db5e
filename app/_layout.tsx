export { RootLayout as default } from '@/components/shell/start/RootLayout';
