import { IconList } from '@/screens/entertainment/parts/AppRow';
import { dateLine } from '@/screens/entertainment/parts/texts';
import type { StreamingAppEntitlement } from '@/utils/products/streamingApps';

/** The app that goes, with its last day. */
export const OldApp = ({ app, description }: { app: StreamingAppEntitlement; description: string }) => (
  <IconList
    imagePath={app.ottIconPath}
    title={app.ottName}
    description={description}
    description2={dateLine('End Date: ', app.swapOttExpiryDate)}
  />
);
