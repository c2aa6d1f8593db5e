export { NotificationSettings as default } from '@/components/notification/NotificationSettings';
