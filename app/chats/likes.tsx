export { LikesPage as default } from '@/components/feed/saved/SavedPages';
