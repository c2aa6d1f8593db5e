export { TrashScreen as default } from '@/components/chatList/trash/TrashScreen';
