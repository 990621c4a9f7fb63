import { closeActivityModalDispatch, showActivityModalDispatch } from '@/store/ui/app.dispatchers';

let holders = 0;

/** Holds the busy overlay over a piece of work, whatever becomes of it. Inside another one it changes nothing. */
export async function withBusy<T>(work: () => Promise<T>): Promise<T> {
  holders += 1;
  if (holders === 1) showActivityModalDispatch();
  try {
    return await work();
  } finally {
    holders -= 1;
    if (holders === 0) closeActivityModalDispatch();
  }
}
