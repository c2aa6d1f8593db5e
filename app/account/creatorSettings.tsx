export { CreatorSettings as default } from '@/components/account/CreatorSettings';
