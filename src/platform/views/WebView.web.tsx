import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';

import { isSecure, originOf } from '@/config/backEnd/origins';
import type { WebSource, WebViewProps } from '@/platform/views/webViewTypes';

const bridge = `window.ReactNativeWebView = { postMessage: (data) => parent.postMessage(String(data), '*') };`;

/** A link that a sandbox follows would be a step in the browser's history, which the back button takes first. */
const linksInPlace = `addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (!link || event.defaultPrevented || link.target || link.hasAttribute('download') || !/^https?:/.test(link.href)) return;
  event.preventDefault();
  location.replace(link.href);
});`;

/** Without "allow-same-origin": also a page from the host of the app reaches neither the app nor what it has saved. */
const SANDBOX = 'allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox';

/** A sandbox takes no script from outside: the page has to bring it along. */
function withScript(html: string, script: string, base?: string): string {
  const baseTag = base ? `<base href="${base.replaceAll('"', '%22')}">` : '';
  const text = JSON.stringify(script).replaceAll('<', '\\u003c');
  return `${baseTag}<script>addEventListener('load', () => (0, eval)(${text}))</script>${html}`;
}

async function download(address: string, signal: AbortSignal): Promise<WebSource> {
  const answer = await fetch(address, { signal, credentials: 'omit', referrerPolicy: 'no-referrer' });
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return { html: await answer.text(), base: answer.url };
}

/**
 * Each page that a frame goes on to is a step in the browser's history, whose back button would lead into a payment
 * again, past the screen that holds it. The first page of a frame is none: so each next page gets a frame of its own.
 */
function catchNextPage(page: Window, open: (next: WebSource) => void): void {
  page.navigation?.addEventListener('navigate', (event) => {
    const { navigationType, destination, downloadRequest, formData } = event;
    const address = destination.url;
    if (navigationType !== 'push' || destination.sameDocument || downloadRequest !== null || !isSecure(address)) return;
    event.preventDefault();
    open(formData ? { address, form: Object.fromEntries(formData) as Record<string, string> } : { address });
  });
}

/** A page in a frame. It begins with the source that it was first given. */
export function WebView(props: WebViewProps) {
  const [{ source, number }, setPage] = useState({ source: props.source, number: 0 });
  return (
    <Frame key={number} {...props} source={source} open={(next) => setPage({ source: next, number: number + 1 })} />
  );
}

function Frame(props: WebViewProps & { open: (next: WebSource) => void }) {
  const { source, open, isTrusted, isPrivate, scrollEnabled, failed, onAddress, onLoad, onFailure, onMessage } = props;
  const script = (onMessage ? bridge : '') + (props.script ?? '');
  const name = useId();
  const frame = useRef<HTMLIFrameElement>(null);
  const form = useRef<HTMLFormElement>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const address = 'address' in source ? source.address : '';
  const isDownloading = !!address && !('form' in source) && !isTrusted && !!script;

  function fail() {
    setHasFailed(true);
    onFailure({ address, title: '' });
  }

  const onDownload = useEffectEvent(open);
  const onDownloadFailure = useEffectEvent(fail);
  useEffect(() => {
    if (!isDownloading) return;
    const leaving = new AbortController();
    download(address, leaving.signal).then(onDownload, () => leaving.signal.aborted || onDownloadFailure());
    return () => leaving.abort();
  }, [isDownloading, address]);

  useEffect(() => {
    // A field may be called "submit", and then hides the form's own.
    if (form.current) HTMLFormElement.prototype.submit.call(form.current);
  }, []);

  const listen = useEffectEvent(({ source: sender, origin, data }: MessageEvent) => {
    if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data, originOf(origin));
  });
  useEffect(() => {
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);

  function loaded() {
    // Nothing for a page of another origin, which a sandbox and the browser's own error page are too.
    const page = frame.current?.contentDocument;
    if (!page) {
      const isLost = isTrusted && originOf(address) === location.origin;
      if (isLost || (address && !navigator.onLine)) fail();
      else onLoad({ address: '', title: '' });
    } else if (page.URL !== 'about:blank') {
      if (page.defaultView) catchNextPage(page.defaultView, open);
      if (address && script) page.head.append(Object.assign(page.createElement('script'), { text: script }));
      onAddress(page.URL);
      onLoad({ address: page.URL, title: page.title });
    }
  }

  if (hasFailed && failed) return failed;
  if (isDownloading) return null;
  return (
    <>
      <iframe
        ref={frame}
        name={name}
        title="Web page"
        sandbox={isTrusted ? undefined : SANDBOX}
        {...(isPrivate && { credentialless: 'true' })}
        referrerPolicy={'referrer' in source ? 'origin' : 'no-referrer'}
        src={'form' in source ? undefined : address || undefined}
        srcDoc={'html' in source ? withScript(source.html, linksInPlace + script, source.base) : undefined}
        scrolling={scrollEnabled === false ? 'no' : undefined}
        allowFullScreen
        onLoad={loaded}
        style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
      />
      {'form' in source && (
        <form ref={form} hidden method="post" action={address} target={name}>
          {Object.entries(source.form).map(([field, value]) => (
            <input key={field} type="hidden" name={field} value={value} />
          ))}
        </form>
      )}
    </>
  );
}
