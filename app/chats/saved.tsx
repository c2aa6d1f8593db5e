export { SavedPage as default } from '@/components/feed/saved/SavedPages';
