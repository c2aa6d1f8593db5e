export { LinkProviders as default } from '@/components/auth/link/LinkProviders';
