import { ServicePage } from '@/components/accounts/ServicePage';
import { Facts } from '@/components/lists/Facts';
import { CommonPage } from '@/components/page/states/CommonPage';
import { Loaded, useLoaded } from '@/components/page/states/useLoaded';
import { useWayHome } from '@/components/page/useWayHome';
import { FREE_BOX } from '@/config/addOns/addonCategories';
import { addressLines, Box, OrderSummary, Pack, PersonalDetails } from '@/screens/addOns/tvPacks/orderBlocks';
import { PackReview, ReviewHeader } from '@/screens/addOns/tvPacks/PackReview';
import type { TvPackItem } from '@/services/types/addOns';
import { getFreeBox, getPersonalInfo, requestCreateOrderTvPack } from '@/store/addOns/tvPacks.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const boxConsents = [
  'Free Zelvo TV Box is for one-time only. Not applicable for TV Pack upgrade',
  'Zelvo Plus Box will be delivered to the Zelvo service address within seven (7) working days (free delivery)',
];

/** Where a customer checks and sends the order for the pack that they chose. */
export function TvpackReviewOrder() {
  const pack = useAppSelector((state) => state.tvPacks.selectedPlan);
  const onHome = useWayHome({ question: 'OSTRA_HOME_CONFIRMATION' });
  return (
    <ServicePage header={<ReviewHeader onHome={onHome} />}>
      {({ acctObj }) =>
        pack ? (
          <Review pack={pack} account={acctObj.billingAccountNumber} />
        ) : (
          <CommonPage pageType="isEmptyPage" type="Layout" />
        )
      }
    </ServicePage>
  );
}

function Review({ pack, account }: { pack: TvPackItem; account: string }) {
  const dispatch = useAppDispatch();
  const hasFreeBox = useAppSelector(({ addon }) =>
    addon.getAddon.subscribedAddon.some(({ category }) => category === FREE_BOX),
  );
  const personalInfo = useLoaded(account, () => getPersonalInfo());
  const box = useLoaded(hasFreeBox ? undefined : account, getFreeBox).value;
  return (
    <Loaded {...personalInfo}>
      {(customer) => (
        <PackReview
          // The ticks are kept by their places.
          key={String(hasFreeBox)}
          boxConsents={hasFreeBox ? [] : boxConsents}
          terms="GENERAL_TERMS_AND_CONDITIONS_FOR_Zelvo_TV_PACKS_SUBSCRIPTION_revised.pdf"
          onSubmit={() => void dispatch(requestCreateOrderTvPack(customer, pack))}
        >
          <OrderSummary>
            <Pack pack={pack} />
            {box && <Box heading="Zelvo Plus Box Device" box={box} />}
          </OrderSummary>
          <PersonalDetails customer={customer} />
          <Facts title="Installation Details" facts={{ ADDRESS: addressLines(customer.deliveryAddress) }} />
        </PackReview>
      )}
    </Loaded>
  );
}
