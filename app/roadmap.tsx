export { Roadmap as default } from '@/components/document/Roadmap';
