export { StorylineLlmPicker as default } from '@/components/models/picker/Llms';
