export { Llms as default } from '@/components/models/picker/Llms';
