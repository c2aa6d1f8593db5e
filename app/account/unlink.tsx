export { UnlinkProviders as default } from '@/components/auth/link/UnlinkProviders';
