export { StartStoryline as default } from '@/components/storyline/StartStoryline';
