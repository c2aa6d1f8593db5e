export { ChatsScreen as default } from '@/components/chatList/ChatsScreen';
