import { act, screen } from '@testing-library/react-native';

import { PRESSED_LINK, WebPage } from '@/components/page/WebPage';

/**
 * Waits for the web page of the screen in front, and plays the phone's web view for it:
 *
 *   const page = await findWebPage();
 *   expect(page.source).toEqual({ address: 'https://gateway.example/pay?AMOUNT=12.50' });
 *   await page.open('https://gateway.example/done', 'Thank you');
 */
export async function findWebPage() {
  const view = await screen.findByTestId('web view');
  let owner = view;
  while (owner.parent && owner.type !== WebPage) owner = owner.parent;
  const { source, script, isTrusted, isPrivate } = owner.props as Parameters<typeof WebPage>[0];
  let url = 'address' in source ? source.address : 'about:blank';

  // A screen that has closed takes its view along.
  const listeners = () => (screen.queryAllByTestId('web view', { hidden: true }).includes(view) ? view.props : {});
  const tell = (listener: string, event: object) =>
    act(async () => listeners()[listener]?.({ ...event, nativeEvent: event }));

  const say = (data: string, sender = url) => tell('onMessage', { data, url: sender });

  async function open(address: string, title = '') {
    if (!listeners().onShouldStartLoadWithRequest?.({ url: address })) return;
    url = address;
    // A phone tells the address when the page begins, and again when it is there.
    await tell('onNavigationStateChange', { url });
    await tell('onLoad', { url, title });
    await tell('onNavigationStateChange', { url });
  }

  return {
    source,
    script,
    isTrusted,
    isPrivate,
    /** What the phone's web view itself is given. */
    system: view.props,
    /** The view goes to an address, and the page loads. */
    open,
    fail: (title = '') => tell('onError', { url, title }),
    /** The page posts a message. */
    say,
    async pressLink(address: string) {
      await say(PRESSED_LINK + address);
      await open(address);
    },
  };
}
