export { MediaPickerPromptScreen as default } from '@/components/storylineEditor/prompts/MediaPickerPromptScreen';
