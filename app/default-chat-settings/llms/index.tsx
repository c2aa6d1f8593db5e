export { DefaultChatSettingsLlms as default } from '@/components/models/picker/Llms';
