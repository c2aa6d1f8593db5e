import { MainHeader } from './MainHeader';
import { PlainPage } from './PlainPage';
import { ScrollProvider } from './ScrollProvider';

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
