export { ChatBranchTrashScreen as default } from '@/components/chatList/trash/ChatBranchTrashScreen';
