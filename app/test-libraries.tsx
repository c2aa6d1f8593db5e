export { TestLibrariesRoute as default } from '@/components/developer/registry';
