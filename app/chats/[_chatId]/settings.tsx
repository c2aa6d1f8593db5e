export { ChatSettingsModal as default } from '@/components/chatSettings/host/ChatSettingsModal';
