export { StorylineChatSettings as default } from '@/components/storylineEditor/StorylineChatSettings';
