export { SpeechStudio as default } from '@/components/generation/speech/SpeechStudio';
