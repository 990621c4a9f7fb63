import { createElement, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewMessageEvent, WebViewProps } from 'react-native-webview';

const bridge = `window.ReactNativeWebView = { postMessage: (data) => parent.postMessage(String(data), '*') };`;

type Props = Pick<WebViewProps, 'injectedJavaScript' | 'onMessage' | 'style' | 'allowsFullscreenVideo'> & {
  source: { uri: string };
};

/** A page in a frame. A browser lets a script into it only when the page has the origin of the app. */
export function WebView({ source, injectedJavaScript = '', onMessage, style, allowsFullscreenVideo }: Props) {
  const frame = useRef<HTMLIFrameElement>(null);
  const handle = useRef(onMessage);
  handle.current = onMessage;

  useEffect(() => {
    const listen = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return;
      handle.current?.({ nativeEvent: { url: `${origin}/`, data } } as WebViewMessageEvent);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const inject = () => {
    const page = frame.current?.contentWindow as (Window & { eval: (script: string) => void }) | null | undefined;
    try {
      page?.eval(bridge + injectedJavaScript);
    } catch {
      // Another origin: the page shows all the same.
    }
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      {createElement('iframe', {
        ref: frame,
        src: source.uri,
        title: 'Web page',
        allowFullScreen: allowsFullscreenVideo,
        onLoad: inject,
        style: { border: 0, width: '100%', height: '100%' },
      })}
    </View>
  );
}
