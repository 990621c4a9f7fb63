import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { useWayOut } from '@/routes/wayOut';
import { NothingToShow } from '@/screens/entertainment/parts/StreamingPage';
import { RECEIVED } from '@/screens/entertainment/parts/texts';
import { backToEntertainment } from '@/screens/entertainment/parts/waysOut';
import { resetOrderRefNo } from '@/store/entertainment/tvApps';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Tells by which number the change of the plan is known. */
export function TvappNetflixChangePlanStatus() {
  const dispatch = useAppDispatch();
  const { refNo } = useAppSelector((state) => state.tvApps.order);
  const forget = () => dispatch(resetOrderRefNo());
  const leave = () => {
    backToEntertainment();
    forget();
  };
  useBackKey(leave);
  useWayOut({ leave: forget });

  return (
    <Container>
      <Header caption="Request Submitted" hideIcon />
      {refNo === null ? (
        <NothingToShow />
      ) : (
        <RequestSubmitted texts={[RECEIVED]}>
          <ReferenceCard refId={refNo} />
        </RequestSubmitted>
      )}
      <BottomGradientButton title="BACK TO ENTERTAINMENT" onPress={leave} />
    </Container>
  );
}
