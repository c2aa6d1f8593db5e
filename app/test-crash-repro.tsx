export { CrashReproRoute as default } from '@/components/developer/registry';
