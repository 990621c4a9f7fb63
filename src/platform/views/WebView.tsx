import { useEffect, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import {
  WebView as SystemWebView,
  type WebViewProps as SystemWebViewProps,
  type WebViewMessageEvent,
} from 'react-native-webview';

import { isSecure, originOf } from '@/config/backEnd/origins';
import { openAddress, openWebPage } from '@/platform/openAddress';
import { openApp } from '@/platform/openApp';
import { dropCookies } from '@/platform/views/cookies';
import type { WebSource, WebViewProps } from '@/platform/views/webViewTypes';
import { wellFormed } from '@/platform/wellFormed';

const formBody = (form: Record<string, string | number>) =>
  Object.entries(form)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&')
    .replaceAll('%20', '+');

function systemSource(source: WebSource): SystemWebViewProps['source'] {
  if ('html' in source) return { html: source.html, baseUrl: source.base ?? 'about:blank' };
  const isIos = Platform.OS === 'ios';
  const uri = isIos ? wellFormed(source.address) : source.address;
  if (!('form' in source)) return { uri, ...(source.referrer && { headers: { Referer: source.referrer } }) };
  // Android takes no headers with a form, and names this type by itself.
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  return { uri, method: 'POST', body: formBody(source.form), ...(isIos && { headers }) };
}

const openOutside = ({ nativeEvent }: { nativeEvent: { targetUrl: string } }) =>
  void openWebPage(nativeEvent.targetUrl);

export function WebView(props: WebViewProps) {
  const { source, isTrusted, isPrivate, scrollEnabled, script, failed } = props;
  const { onAddress, onLoad, onFailure, onMessage, onAppMissing } = props;
  const view = useRef<SystemWebView>(null);

  useImperativeHandle(props.ref, () => ({ goBack: () => view.current?.goBack() }), []);
  // A private view of Android drops all cookies as it opens, but leaves its own behind.
  useEffect(() => (isPrivate && Platform.OS === 'android' ? dropCookies : undefined), [isPrivate]);

  const showPage = (address: string) =>
    view.current?.injectJavaScript(`location.assign(${JSON.stringify(address)}); true;`);

  function mayLoad(address: string): boolean {
    if (isSecure(address) || /^(about|blob|data):/i.test(address)) return true;
    if (onAppMissing) void openApp(address, showPage).then((isOpen) => isOpen || onAppMissing());
    else if (isTrusted) void openAddress(address);
    return false;
  }

  // A payment or an order that goes on in a new window has to end in this view, as it does on iOS by itself. (The package
  // warns of this setting for web views of Android from before June 2020.) An embedded player has no room for a page.
  const takesWindows = isTrusted && !('referrer' in source);

  // iOS names the sender by its address, Android by its origin.
  const receive = ({ nativeEvent: { data, url } }: WebViewMessageEvent) => onMessage?.(String(data), originOf(url));

  return (
    <SystemWebView
      ref={view}
      source={systemSource(source)}
      allowsBackForwardNavigationGestures={!!props.ref}
      // What its own list refuses, the package hands unchecked to any app that takes it.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      {...(takesWindows ? { setSupportMultipleWindows: false } : { onOpenWindow: openOutside })}
      mixedContentMode="never"
      // A list: Android fails on the bare text that the types allow.
      dataDetectorTypes={isTrusted ? ['all'] : ['none']}
      incognito={isPrivate}
      cacheEnabled={!isPrivate}
      scrollEnabled={scrollEnabled}
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction
      injectedJavaScript={script}
      renderError={failed && (() => failed)}
      onNavigationStateChange={({ url }) => onAddress(url)}
      onLoad={({ nativeEvent: { url, title } }) => onLoad({ address: url, title: title ?? '' })}
      onError={({ nativeEvent: { url, title } }) => onFailure({ address: url, title: title ?? '' })}
      onContentProcessDidTerminate={props.onGone}
      onRenderProcessGone={props.onGone}
      {...(onMessage && { onMessage: receive })}
    />
  );
}
