export { TestDeviceMediaRoute as default } from '@/components/developer/registry';
