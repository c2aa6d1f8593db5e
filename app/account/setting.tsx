export { AccountSettings as default } from '@/components/account/AccountSettings';
