import type { ComponentProps } from 'react';

import { ServicePage } from '@/components/accounts/ServicePage';
import { CommonPage } from '@/components/page/states/CommonPage';

/** A page that only a fibre service has use for. With any other it is the empty page. */
export const FibreServicePage = ({ header, children }: ComponentProps<typeof ServicePage>) => (
  <ServicePage header={header}>
    {(selection) =>
      selection.acctObj.SystemName === 'KELVA' ? (
        children(selection)
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )
    }
  </ServicePage>
);
