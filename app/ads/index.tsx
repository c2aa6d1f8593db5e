export { AdsTestRoute as default } from '@/components/developer/registry';
