import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import type { OwnBodies } from '@/store/ui/dialogBody';

/** Says that a mobile order could not be sent, or which of its numbers could not be reserved, and offers another try. */
export const showRetry = (retry: () => void, lines?: OwnBodies['ostraReserveFailed']['dialogParams']) =>
  showDialogDispatch({
    type: 'error',
    title: 'Oh uh!',
    body: { type: 'ostraReserveFailed', dialogParams: lines },
    hasClose: true,
    buttonTitle: 'TRY AGAIN',
    onButtonPress: retry,
  });
