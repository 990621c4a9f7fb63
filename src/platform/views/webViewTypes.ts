import type { ReactElement, Ref } from 'react';

export type WebSource =
  /** `referrer` is for a service that asks who embeds it. No other page is told where the customer comes from. */
  | { address: string; referrer?: string }
  /** The first load posts these fields, in their order. */
  | { address: string; form: Record<string, string | number> }
  /** `base` is where the relative addresses of the page begin. */
  | { html: string; base?: string };

export interface ShownPage {
  address: string;
  title: string;
}

export interface WebHistory {
  /** One page back, if there is one. */
  goBack(): void;
}

/** What the web view of a phone and the frame of a browser both do. */
export interface WebViewProps {
  source: WebSource;
  /** For a screen that lets the customer leaf back, on iOS by a swipe. Stays empty in a browser, whose own button does it. */
  ref?: Ref<WebHistory>;
  /**
   * For the operator's own pages and its partners': they may dial and lead into other apps, and a browser tells where
   * they are, as long as that is the origin of the app. Any other page runs in a sandbox, of which a browser tells
   * nothing but that it has loaded: address and title are empty there.
   */
  isTrusted?: boolean;
  /** No cache is used, and no cookie outlives the page. */
  isPrivate?: boolean;
  /**
   * For a payment, whose page is mostly a bank's by then: its links open other apps, such as a wallet. This hears of one
   * that the phone has no app for. Without it a page opens no app but those that the operator names.
   */
  onAppMissing?: () => void;
  scrollEnabled?: boolean;
  /** Runs in each page once it has loaded. */
  script?: string;
  /** Stands in the place of a page that did not load. Without it the system says so in its own way. */
  failed?: ReactElement;
  /** Where the view is, or is about to be. The same address may be told again and again. */
  onAddress: (address: string) => void;
  /** A page is there; the error page of a server is one too. Android says so also just before it tells a failure. */
  onLoad: (page: ShownPage) => void;
  onFailure: (page: ShownPage) => void;
  /** A phone has ended the process that drew the page, mostly for its memory. The view stays blank for good. */
  onGone: () => void;
  /** What the page hands to `window.ReactNativeWebView.postMessage`. Without a listener it has no such function. */
  onMessage?: (text: string, origin: string) => void;
}
