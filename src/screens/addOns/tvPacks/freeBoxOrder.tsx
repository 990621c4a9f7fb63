import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { CommonPage } from '@/components/page/states/CommonPage';
import { FailedPart } from '@/components/page/states/FailedPart';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { Loaded, useLoaded } from '@/components/page/states/useLoaded';
import { useParams } from '@/routes/navigate';
import { BackToHome } from '@/screens/addOns/BackToHome';
import { Box, BoxOrder } from '@/screens/addOns/tvPacks/orderBlocks';
import { PackReview, ReviewHeader } from '@/screens/addOns/tvPacks/PackReview';
import { packOfLink } from '@/screens/addOns/tvPacks/packRules';
import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import type { AddonDevice, TvPackItem } from '@/services/types/addOns';
import { getFreeBox, getPersonalInfo, getTvPackList, requestCreateOrderTvPack } from '@/store/addOns/tvPacks.requests';
import type { Load } from '@/store/request';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface Offer {
  customer: CustomerInfoEntry;
  box: AddonDevice;
  packs: TvPackItem[];
}

const loadOffer = (): Load<Offer> => async (dispatch, getState) => {
  const [customer, box, packs] = await Promise.all([
    getState().tvPacks.personalInfo ?? dispatch(getPersonalInfo({ orFirst: true })),
    dispatch(getFreeBox()),
    dispatch(getTvPackList('All')),
  ]);
  return customer && box && packs && { customer, box, packs };
};

const boxConsents = [
  'Zelvo TV Box will be delivered to the Zelvo service address within seven (7) working days (free delivery)',
];

/** Where a link leads that offers a TV pack with the free box. A guest is asked to sign in. */
export function TvPackFreeZpbReviewOrder() {
  const dispatch = useAppDispatch();
  const name = useParams('TvPackFreeZpbReviewOrder')?.tvpack;
  const customerId = useAppSelector(({ persist: { profile } }) => (profile.token && profile.id) || undefined);
  const lastOrder = useAppSelector((state) => state.tvPacks.createOrderResponse?.OrderNo);
  const offer = useLoaded(customerId, loadOffer);
  return (
    <Container>
      <ReviewHeader />
      {customerId ? (
        <Loaded {...offer}>
          {({ customer, box, packs }) => {
            const pack = packOfLink(packs, name);
            return (
              <PackReview
                // What was agreed to for one order is no consent to that of the next link.
                key={`${pack?.deviceName} ${lastOrder}`}
                boxConsents={boxConsents}
                terms="vevedoredez/TnC-zelvo_tv_packs.pdf"
                onSubmit={pack && (() => void dispatch(requestCreateOrderTvPack(customer, pack, true)))}
              >
                <BoxOrder pack={pack} customer={customer}>
                  <Box box={box} />
                </BoxOrder>
              </PackReview>
            );
          }}
        </Loaded>
      ) : (
        <CommonPage pageType="isNoServicePageAccount" type="Layout" />
      )}
    </Container>
  );
}

const THANKS =
  'Thank you for choosing Zelvo. We have received your order and it is being processed. An email confirmation will be sent to you shortly.';

/** Tells at once by which number that order is known and what was ordered, and of the box when it is there. */
export function TvPackFreeZpbStatus() {
  const { ordered, createOrderResponse: order } = useAppSelector((state) => state.tvPacks);
  const { isLoading, value: box, retry } = useLoaded(order?.OrderNo, getFreeBox);
  return (
    <Container>
      <Header hideIcon caption="Order Submitted" />
      {ordered && order ? (
        <RequestSubmitted heading="Order Submitted" texts={[THANKS]}>
          <ReferenceCard label="REFERENCE NO." refId={order.OrderNo} />
          <BoxOrder {...ordered}>
            {isLoading && <LoadingActivityIndicator />}
            {!isLoading && !box && <FailedPart onRetry={retry} />}
            {box && <Box box={box} />}
          </BoxOrder>
        </RequestSubmitted>
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
      <BackToHome />
    </Container>
  );
}
