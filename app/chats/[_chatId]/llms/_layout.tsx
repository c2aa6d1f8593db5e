export { LLMPickerStackLayout as default } from '@/components/models/LLMPickerStackLayout';
