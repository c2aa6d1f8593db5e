export { NotificationSenderRoute as default } from '@/components/developer/registry';
