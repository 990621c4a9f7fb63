import type { ReactNode } from 'react';
import { Text } from '@/components/base/Text';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { PullToRefresh } from '@/components/page/PullToRefresh';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { useAppSelector } from '@/store/store';

interface Props {
  title?: string;
  onReload: () => void;
  isRefreshing?: boolean;
  /** Without it there is no way on yet. */
  onNext?: () => void;
  isChecking?: boolean;
  children: ReactNode;
}

/** The apps that an order begins with, over the way on; or the error page when they could not be had. */
export function CatalogueBody({ title, onReload, isRefreshing = false, onNext, isChecking, children }: Props) {
  const hasError = useAppSelector((state) => state.tvApps.hasError);
  if (hasError) return <CommonPage type="Layout" onPressCallApiAgain={onReload} />;
  return (
    <>
      <ScrollView
        contentContainerStyle={{ flexGrow: 1, padding: 20 }}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onReload} />}
      >
        {title && (
          <Text role="heading" isBold type={{ textSize: 'Header', textColor: 'orange' }} style={{ marginBottom: 6 }}>
            {title}
          </Text>
        )}
        {children}
      </ScrollView>
      <BottomLoadingButton label="NEXT" loading={isChecking} disabled={!onNext || isChecking} onPress={onNext} />
    </>
  );
}
