export { StorytellerPromptScreen as default } from '@/components/storylineEditor/prompts/StorytellerPromptScreen';
