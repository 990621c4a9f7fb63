import { ScrollView, StyleSheet } from 'react-native';
import { Illustration } from '@/components/base/pictures/Illustration';
import { Text } from '@/components/base/Text';
import { useReflow } from '@/components/base/useReflow';
import { useTheme } from '@/components/base/useTheme';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import { type ElementProps, pageElements } from '@/components/page/states/commonPageElements';
import { type CommonPageType, commonPages, type PageElement } from '@/config/commonPages';
import { pagePictures } from '@/config/look/assets';
import { dense } from '@/platform/appMetrics';
import { useAppSelector } from '@/store/store';
import { fill } from '@/utils/text';

const usual: readonly PageElement[] = ['loginNow', 'tryAgain'];

interface Props extends ElementProps {
  /** Without it something has gone wrong, if only the connection. */
  pageType?: CommonPageType;
  /** The bottom tabs show below it. */
  hasTab?: boolean;
  type?: 'Layout';
  /** Stands in a card, in the place of a part of it. */
  isInset?: boolean;
  /** A text that some pages name. */
  param?: string;
  /** Loads again what there was nothing of, when a customer pulls the page down. */
  onRefresh?: () => void;
}

/** Stands in for what a screen or list has nothing to show of, and leads out of the situation. */
export function CommonPage({ pageType, onPressCallApiAgain, hasTab, type, isInset, param = '', onRefresh }: Props) {
  const { colors } = useTheme();
  const reflow = useReflow();
  const { token, isCustomer } = useAppSelector((state) => state.persist.profile);
  const failure = useAppSelector((state) => (state.network.isConnected ? 'error' : 'isNoInternetConnection'));
  const row = commonPages[pageType ?? failure];
  const { picture, title, body = '', customerBody, signedOutBody, elements = usual } = row;
  const isWhole = Boolean(token || row.isForGuests);
  const text = (token ? isCustomer && customerBody : signedOutBody) || body;
  return (
    <ScrollView
      refreshControl={token && onRefresh ? <PullToRefresh refreshing={false} onRefresh={onRefresh} /> : undefined}
      style={!isInset && { backgroundColor: type === 'Layout' ? colors.backgroundColor2 : colors.backgroundColor1 }}
      contentContainerStyle={[
        styles.page,
        isInset
          ? styles.inset
          : { paddingTop: isWhole ? 100 : 130, paddingBottom: hasTab ? dense(20, 50) : dense(40, 60) },
      ]}
    >
      {isWhole && (
        <>
          <Illustration name={pagePictures[picture]} size={isInset ? 90 : dense(180, 200)} />
          <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
            {reflow(fill(title, { param }))}
          </Text>
        </>
      )}
      {text !== '' && (
        <Text
          isBold={!isWhole}
          type={{ textSize: 'Heading', textColor: isWhole ? 'grey' : undefined }}
          style={styles.text}
        >
          {reflow(fill(text, { param }))}
        </Text>
      )}
      {elements.map((name) => {
        const Element = pageElements[name];
        return <Element key={name} onPressCallApiAgain={onPressCallApiAgain} />;
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: 16, paddingHorizontal: 20 },
  inset: { gap: 8, paddingHorizontal: 0, paddingVertical: 12 },
  centred: { textAlign: 'center' },
  text: { lineHeight: 20, textAlign: 'center' },
});
