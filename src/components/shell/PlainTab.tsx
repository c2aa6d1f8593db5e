import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { MainHeader } from './MainHeader';
import { PlainPage } from './PlainPage';

/** A main screen that is still to come, below the header it will have. */
export function PlainTab() {
  return (
    <ScrollProvider>
      <PlainPage>
        <MainHeader />
      </PlainPage>
    </ScrollProvider>
  );
}
