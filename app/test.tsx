export { TestHubRoute as default } from '@/components/developer/registry';
