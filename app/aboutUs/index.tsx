export { AboutUs as default } from '@/components/document/AboutUs';
