import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { isSecure } from '@/config/backEnd/origins';
import { WebView } from '@/platform/views/WebView';
import type { ShownPage, WebViewProps } from '@/platform/views/webViewTypes';
import { useAppSelector } from '@/store/store';

interface Props extends Pick<WebViewProps, 'source'>, Partial<Omit<WebViewProps, 'source' | 'onGone'>> {
  /** Each new address, before or as its page arrives. */
  onAddress?: (address: string) => void;
  /** A link that the customer pressed. The page follows it all the same. */
  onLink?: (address: string) => void;
}

/** What a message about a pressed link begins with. */
export const PRESSED_LINK = 'pressed link: ';

// Neither Android nor a sandbox tells a pressed link from any other way to a page: only the page itself knows.
const reportLinks = `addEventListener('click', function (event) {
  var link = event.isTrusted && event.target.closest('a[href]');
  if (link) window.ReactNativeWebView.postMessage('${PRESSED_LINK}' + link.href);
}, true);`;

/**
 * Reports to a screen only while it has focus. What happens while something else covers it, such as the end of a
 * payment, is told when the customer is back. What follows a report that has moved the customer on is old news.
 */
function useReport() {
  const navigation = useNavigation();
  const missed = useRef<(() => void)[]>([]);
  const hasMovedOn = useRef(false);

  const report = useCallback(
    (tell: () => void) => {
      if (navigation.isFocused()) {
        tell();
        hasMovedOn.current = !navigation.isFocused();
      } else if (!hasMovedOn.current) {
        missed.current.push(tell);
      }
    },
    [navigation],
  );

  useFocusEffect(
    useCallback(() => {
      hasMovedOn.current = false;
      missed.current.splice(0).forEach(report);
    }, [report]),
  );
  return report;
}

function Page({ script, onAddress, onLoad, onFailure, onLink, onMessage, ...view }: Props) {
  const { source, failed } = view;
  const refused = 'address' in source && !isSecure(source.address) ? source.address : undefined;
  const [isLoading, setIsLoading] = useState(true);
  const [isGone, setIsGone] = useState(false);
  // Whoever is in their bank's app has not finished paying: it is too early to ask how that went.
  const isMissed = useAppSelector((state) => isGone && state.app.appState === 'active');
  const lastAddress = useRef('');
  const report = useReport();

  const ending = (listener?: (page: ShownPage) => void) => (page: ShownPage) => {
    setIsLoading(false);
    report(() => listener?.(page));
  };

  function follow(address: string) {
    if (address === lastAddress.current || !isSecure(address)) return;
    lastAddress.current = address;
    report(() => onAddress?.(address));
  }

  const receive = (text: string, origin: string) =>
    report(() =>
      text.startsWith(PRESSED_LINK) ? onLink?.(text.slice(PRESSED_LINK.length)) : onMessage?.(text, origin),
    );

  const fail = useEffectEvent(ending(onFailure));
  useEffect(() => {
    if (refused !== undefined) fail({ address: refused, title: '' });
  }, [refused]);
  useEffect(() => {
    if (isMissed) fail({ address: lastAddress.current, title: '' });
  }, [isMissed]);

  function beginAgain() {
    lastAddress.current = '';
    setIsLoading(true);
    setIsGone(false);
  }

  // To load a gateway's page again would pay again: a screen that listens for failures leads on in its own way.
  if (isGone) return failed ?? (onFailure ? null : <CommonPage type="Layout" onPressCallApiAgain={beginAgain} />);

  return (
    <View style={styles.page}>
      {refused !== undefined ? (
        failed
      ) : (
        <WebView
          {...view}
          script={onLink ? reportLinks + (script ?? '') : script}
          onAddress={follow}
          onLoad={ending(onLoad)}
          onFailure={ending(onFailure)}
          onGone={() => setIsGone(true)}
          onMessage={onLink || onMessage ? receive : undefined}
        />
      )}
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <LoadingActivityIndicator />
        </View>
      )}
    </View>
  );
}

/**
 * A page of the web that fills its place, behind a spinner until it is first there. An address that is not secure is
 * not loaded, and counts as a failure, as does a page that the phone has ended. Another source is another page, with
 * nothing left of the last one.
 */
export function WebPage(props: Props) {
  return <Page key={JSON.stringify(props.source)} {...props} />;
}

// Pages count on white behind them, in the dark scheme too.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
