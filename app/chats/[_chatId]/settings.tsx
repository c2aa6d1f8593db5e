export { ChatSettingsScreen as default } from '@/components/chatSettings/ChatSettingsScreen';
