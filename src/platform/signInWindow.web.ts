import { dismissAuthSession } from 'expo-web-browser';

import type { openSignInWindow as openOnPhone } from '@/platform/signInWindow';

const WIDTH = 500;
const HEIGHT = 650;

/**
 * Safari lets the app open a window only during the tap itself: so it opens empty, before anything is asked for, and is
 * led to the provider by its name.
 */
export const openSignInWindow: typeof openOnPhone = () => {
  // The way back from the provider needs what is saved. Where a browser forbids that, this fails before a window opens.
  localStorage.getItem('');
  // Another page of the provider may still be open: this one would not be led anywhere then.
  dismissAuthSession();
  const windowName = crypto.randomUUID();
  const place = `left=${(screen.width - WIDTH) / 2},top=${(screen.height - HEIGHT) / 2}`;
  const page = window.open('', windowName, `popup,width=${WIDTH},height=${HEIGHT},${place}`);
  if (!page) throw new Error('The browser opens no window');

  return {
    options: { windowName },
    async waitFor(answer) {
      let timer: ReturnType<typeof setInterval> | undefined;
      const closed = new Promise<undefined>((resolve) => {
        timer = setInterval(() => page.closed && resolve(undefined), 500);
      });
      try {
        const first = await Promise.race([answer, closed]);
        return page.closed ? undefined : first;
      } catch (reason) {
        page.close();
        throw reason;
      } finally {
        clearInterval(timer);
      }
    },
  };
};
