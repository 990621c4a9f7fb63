import { useState } from 'react';

import { Text } from '@/components/base/Text';
import { mainActionOf, type RowContext, rowOf } from '@/screens/entertainment/overview/entitlementRow';
import { IconButtonList } from '@/screens/entertainment/parts/IconButtonList';
import { useAppDispatch } from '@/store/store';
import { keyOf, type StreamingAppEntitlement } from '@/utils/products/streamingApps';

function Entitlement({ app, ...context }: RowContext & { app: StreamingAppEntitlement }) {
  const dispatch = useAppDispatch();
  // Partners change their logos under the same address: each loaded list fetches them afresh.
  const [loadedAt] = useState(() => new Date().toISOString());
  return (
    <>
      {app.swappedOttTxnId ? (
        <Text isBold type={{ textSize: 'Description2', textColor: 'grey' }} style={{ marginTop: 12 }}>
          Switching in progress ...
        </Text>
      ) : null}
      <IconButtonList
        {...rowOf(app, context)}
        imagePath={app.ottIconPath && `${app.ottIconPath}?${loadedAt}`}
        onClickButton={() => dispatch(mainActionOf(app, context))}
      />
    </>
  );
}

/** The streaming apps of a service, each with what can be done about it. */
export const EntertainmentDetails = ({
  ottSubscribed,
  ...context
}: RowContext & { ottSubscribed: StreamingAppEntitlement[] }) =>
  ottSubscribed.map((app) => <Entitlement key={`${keyOf(app)} ${app.ottTxnId}`} app={app} {...context} />);
