import { useEffect, useState } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { SectionHeading } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { type PinCard, PinList } from '@/components/lists/PinList';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { useBackKey } from '@/routes/backKey';
import { goBack } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';

interface Props<Item> {
  title: string;
  description: string;
  /** How many are pinned: the first ones. */
  pinned: number;
  pinnedTitle: string;
  othersTitle: string;
  /** Nothing when there is no list to be had. */
  load: () => Promise<Item[] | undefined>;
  save: (items: Item[]) => Promise<unknown>;
  toCard: (item: Item) => PinCard;
  /** What to say below the list, or in its place. With neither list nor note, the error page shows. */
  noteOn: (items: Item[] | undefined) => string | undefined;
}

/** Customers put things in their order, and so choose which of them Home shows. What they changed is saved as they leave. */
export function PinPage<Item>(page: Props<Item>) {
  const { colors } = useTheme();
  const [items, setItems] = useState<Item[]>();
  const [isReordered, setReordered] = useState(false);
  const [isBusy, setBusy] = useState(true);
  const scroll = useAnimatedRef<Animated.ScrollView>();

  const load = async () => {
    setBusy(true);
    setItems(await page.load());
    setBusy(false);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once
  useEffect(() => void load(), []);

  const reorder = (reordered: Item[]) => {
    setItems(reordered);
    setReordered(true);
  };
  useBackKey(async () => {
    if (!items || isBusy) return;
    setBusy(true);
    await page.save(items);
    goBack();
  }, isReordered);
  useWayOut({ leave: () => items && page.save(items) }, isReordered);

  const note = page.noteOn(items);
  if (!isBusy && !items && !note) {
    return (
      <Container>
        <Header isSolid />
        <CommonPage onPressCallApiAgain={() => void load()} />
      </Container>
    );
  }
  return (
    <Container backgroundColor={colors.backgroundColor1}>
      <Header isSolid />
      <Animated.ScrollView ref={scroll} contentContainerStyle={{ flexGrow: 1, padding: 20, gap: 12 }}>
        <ContentTitle text={page.title} description={page.description} />
        {isBusy ? (
          <LoadingActivityIndicator />
        ) : (
          <>
            <SectionHeading style={{ marginTop: 12 }}>{page.pinnedTitle}</SectionHeading>
            {items && items.length > 0 && (
              <PinList
                items={items}
                toCard={page.toCard}
                pinned={page.pinned}
                othersTitle={page.othersTitle}
                onReorder={reorder}
                scroll={scroll}
              />
            )}
            {note && (
              <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
                {note}
              </Text>
            )}
          </>
        )}
      </Animated.ScrollView>
    </Container>
  );
}
