import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { CommonPage } from '@/components/page/states/CommonPage';
import { FailedPart } from '@/components/page/states/FailedPart';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { Loaded, useLoaded } from '@/components/page/states/useLoaded';
import { useParams } from '@/routes/navigate';
import { BackToHome } from '@/screens/addOns/BackToHome';
import { BoxOrder } from '@/screens/addOns/tvPacks/orderBlocks';
import { PackReview } from '@/screens/addOns/tvPacks/PackReview';
import { packOfLink } from '@/screens/addOns/tvPacks/packRules';
import type { CustomerInfoEntry } from '@/services/api/campaignApi';
import type { AddonDevice, TvPackItem } from '@/services/types/addOns';
import { getFreeBox, getPersonalInfo, getTvPackList, requestCreateOrderTvPack } from '@/store/addOns/tvPacks.requests';
import type { Load } from '@/store/request';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface Delivery {
  customer: CustomerInfoEntry;
  box: AddonDevice;
}

const loadDelivery = (): Load<Delivery> => async (dispatch, getState) => {
  const [customer, box] = await Promise.all([
    getState().tvPacks.personalInfo ?? dispatch(getPersonalInfo({ orFirst: true })),
    dispatch(getFreeBox()),
  ]);
  return customer && box && { customer, box };
};

const loadOffer = (): Load<Delivery & { packs: TvPackItem[] }> => async (dispatch) => {
  const [delivery, packs] = await Promise.all([dispatch(loadDelivery()), dispatch(getTvPackList('All'))]);
  return delivery && packs && { ...delivery, packs };
};

const boxConsents = [
  'Zelvo TV Box will be delivered to the Zelvo service address within seven (7) working days (free delivery)',
];

/** Where a link leads that offers a TV pack with the free box. A guest is asked to sign in. */
export function TvPackFreeZpbReviewOrder() {
  const dispatch = useAppDispatch();
  const name = useParams('TvPackFreeZpbReviewOrder')?.tvpack;
  const customerId = useAppSelector(({ persist: { profile } }) => (profile.token && profile.id) || undefined);
  const offer = useLoaded(customerId, loadOffer);
  return (
    <Container>
      <Header caption="Review Order" />
      {customerId ? (
        <Loaded {...offer}>
          {({ customer, box, packs }) => {
            const pack = packOfLink(packs, name);
            return (
              <PackReview
                boxConsents={boxConsents}
                terms="vevedoredez/TnC-zelvo_tv_packs.pdf"
                onSubmit={pack && (() => void dispatch(requestCreateOrderTvPack(customer, pack, true)))}
              >
                <BoxOrder box={box} customer={customer} />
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

/** Tells by which number that order is known at once, and the rest when it is there. */
export function TvPackFreeZpbStatus() {
  const reference = useAppSelector((state) => state.tvPacks.createOrderResponse?.OrderNo);
  const { isLoading, value: delivery, retry } = useLoaded(reference, loadDelivery);
  return (
    <Container>
      <Header hideIcon caption="Order Submitted" />
      {reference ? (
        <RequestSubmitted heading="Order Submitted" texts={[THANKS]}>
          <ReferenceCard label="REFERENCE NO." refId={reference} />
          {isLoading && <LoadingActivityIndicator />}
          {!isLoading && !delivery && <FailedPart onRetry={retry} />}
          {delivery && <BoxOrder {...delivery} />}
        </RequestSubmitted>
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
      <BackToHome />
    </Container>
  );
}
