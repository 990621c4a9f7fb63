import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { PickerRectangle } from '@/components/forms/pickers/PickerComponent';
import { CartPage } from '@/components/mobileLines/cart/CartPage';
import { LineCard, NumberRow, PlanName, useOpenLine } from '@/components/mobileLines/cart/LineCard';
import { LineSummaries } from '@/components/mobileLines/cart/LineSummaries';
import { NUMBER_CATEGORIES, NumberGrid } from '@/components/mobileLines/cart/NumberGrid';
import { useWayHome } from '@/components/page/useWayHome';
import { toOptions } from '@/config/options';
import { goBack } from '@/routes/navigate';
import { VerdoAddSuppFooter } from '@/screens/mobileLines/supplementary/VerdoAddSuppFooter';
import { recordsOf } from '@/services/answers';
import { removeSelectedCartItem } from '@/store/mobileLines/cart/addedLines';
import { addedLines, resetCartReservePage } from '@/store/mobileLines/cart/managePlan';
import { setUserSelectedNumber, setUserSelectedSKUCode } from '@/store/mobileLines/supplementary/addSupplementaryLines';
import { retrieveAvailableNumber } from '@/store/mobileLines/supplementary/addSupplementaryLines.requests';
import { abandonLines, confirmNumber } from '@/store/mobileLines/supplementary/orderSteps';
import { type AppThunk, type RootState, useAppDispatch, useAppSelector } from '@/store/store';
import type { CartLine } from '@/utils/products/mobileCart';

const everyNumber = { SearchString: '%', NumberQuantity: '10', NumberCategory: NUMBER_CATEGORIES };

/** Without a number it clears the choice. */
const choose =
  (number = '', skuCode: string | null = ''): AppThunk =>
  (dispatch) => {
    dispatch(setUserSelectedNumber(number));
    dispatch(setUserSelectedSKUCode(skuCode ?? ''));
  };

/** The line that is being given a number, as the cart has it now. */
const servedLine = (state: RootState) =>
  addedLines(state).find(({ id }) => id === state.verdo.managePlan.cartForReservePage[0]?.id);

function ReserveSuppSelectNewNumber() {
  const dispatch = useAppDispatch();
  const {
    availableNumbers: held,
    isLoadingRetrieveNumber: isLoading,
    hasErrorRetrieveNumber: hasError,
    userSelectedNumber,
  } = useAppSelector((state) => state.accounts.addSupplementaryLines);
  // Page 0 came with the screen.
  const nextPage = useRef(1);

  const search = (NumPatterns: string) => {
    dispatch(choose());
    void dispatch(retrieveAvailableNumber({ ...everyNumber, NumPatterns, startNum: nextPage.current }));
  };
  const refresh = (digits: string) => {
    search(digits);
    if (held && !isLoading && !hasError && held.TotalNumbers > 1) nextPage.current += 1;
  };

  return (
    <NumberGrid
      isLoading={isLoading}
      hasError={hasError}
      total={held?.TotalNumbers}
      numbers={recordsOf(held?.AvailableNumbers).map((free) => ({ number: free.Number, skuCode: free.SkuCode }))}
      selected={userSelectedNumber}
      onSelect={({ number, skuCode }) => dispatch(choose(number, skuCode))}
      onSearch={search}
      onRefresh={refresh}
    />
  );
}

/** Lists the plans for supplementary lines. The line keeps its own, whichever is chosen. */
function PlanField({ line }: { line: CartLine }) {
  const products = useAppSelector((state) => state.verdo.verdo.listOfProduct?.DisplayProduct);
  const names = recordsOf(products).flatMap(({ Category, DisplayName }) => (Category === '5G_SUPP' ? DisplayName : []));
  return (
    <PickerRectangle
      aria-label="Plan"
      data={toOptions([...new Set([...names, line.planName])])}
      selectedValue={line.planName}
      onValueChange={() => undefined}
    />
  );
}

/** Picks and reserves the new number of one supplementary line. */
export function ReserveSupplementaryNumber() {
  const dispatch = useAppDispatch();
  const line = useAppSelector(servedLine);
  const lines = line ? [line] : [];
  const hasChoice = useAppSelector((state) => state.accounts.addSupplementaryLines.userSelectedNumber !== '');
  const isExempt = useAppSelector(
    (state) => state.accounts.postpaidCOP.verdoCustInfoSupp?.bypassUpfrontPayment === true,
  );
  const hasDeposit = useAppSelector((state) => state.persist.profile.idType === 'Passport');
  const mayDelete = useAppSelector((state) => state.verdo.verdo.planType !== 'Device Plan');
  const cards = useOpenLine(lines);

  const loadFirst = useEffectEvent(() => {
    if (line) void dispatch(retrieveAvailableNumber({ ...everyNumber, startNum: 0 }));
  });
  useLayoutEffect(() => loadFirst(), []);
  useEffect(() => () => dispatch(choose()), [dispatch]);

  const finish = () => {
    dispatch(resetCartReservePage());
    goBack();
  };
  const confirm = async () => {
    if (line && (await dispatch(confirmNumber(line)))) finish();
  };
  const remove = ({ id }: CartLine) => {
    dispatch(removeSelectedCartItem(id));
    finish();
  };

  const leave = () => dispatch(abandonLines('reservePageHome'));
  const onHome = useWayHome({ question: 'VERDO_HOME_CONFIRMATION', leave });

  return (
    <CartPage
      isRunning={(state) => servedLine(state) !== undefined}
      caption="Add Supplementary Number"
      onBack={goBack}
      onHome={onHome}
      bar={<VerdoAddSuppFooter buttonText="CONFIRM" disabled={!hasChoice} onPress={confirm} />}
      summary={
        <LineSummaries
          lines={lines}
          chargesOf={({ planUpfrontPayment }) => ({ upfront: isExempt ? 0 : planUpfrontPayment, hasDeposit })}
          onDelete={mayDelete ? remove : undefined}
        />
      }
    >
      {line && (
        <LineCard line={line} isOpen={cards.isOpen(line)}>
          {cards.isOpen(line) ? <PlanField line={line} /> : <PlanName line={line} />}
          <NumberRow line={line} isOpen={cards.isOpen(line)} onToggle={() => cards.toggle(line)} />
          {cards.isOpen(line) && line.type === 'New Number' && <ReserveSuppSelectNewNumber />}
        </LineCard>
      )}
    </CartPage>
  );
}
