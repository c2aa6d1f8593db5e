export { CrashTestRoute as default } from '@/components/developer/registry';
