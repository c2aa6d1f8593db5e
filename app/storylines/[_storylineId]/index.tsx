export { StorylineScreen as default } from '@/components/storyline/StorylineScreen';
