export { SearchPage as default } from '@/components/chatList/search/SearchPage';
