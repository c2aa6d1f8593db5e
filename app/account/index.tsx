export { LinkProviders as default } from '@/components/auth/LinkProviders';
