export { StorylineEditor as default } from '@/components/storylineEditor/StorylineEditor';
