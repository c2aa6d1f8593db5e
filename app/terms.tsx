/*
 * Opens the shared document page with the key `terms`.
 */
import { DocumentPage } from '@/components/document/DocumentPage';

export default function Page() {
  return <DocumentPage docKey="terms" />;
}
