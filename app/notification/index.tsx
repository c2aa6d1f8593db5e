export { NotificationListScreen as default } from '@/components/notification/NotificationListScreen';
