export { LLMReviews as default } from '@/components/models/reviews/LLMReviews';
