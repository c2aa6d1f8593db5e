export { DefaultChatSettings as default } from '@/components/chatSettings/defaults/DefaultChatSettings';
