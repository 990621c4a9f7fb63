/*
 * Lets the customer pick a free number for the cart line being edited and reserve it. A search or
 * refresh clears the choice and requests ten numbers through the store, whose page, loading and
 * error state feed the grid. VERIFY sends the choice through verifyNumber, and onPressVerify runs
 * once that resolves to a truthy value; after a failed attempt the choice stays, so the customer
 * can press again.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { PillButton } from '@/components/buttons/PillButton';
import { type FreeNumber, NUMBER_CATEGORIES, NumberGrid } from '@/components/mobileLines/cart/NumberGrid';
import { type LineEditorProps, verifyNumber } from '@/screens/mobileSignUp/cart/verification';
import { recordsOf } from '@/services/answers';
import type { NumberPage } from '@/services/types/mobileSignUp';
import { retrieveAvailableNumber } from '@/store/mobileSignUp/numbers.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** After the last page comes the first. */
function nextStart({ totalNum, startNum, pageSize }: NumberPage['pageInfo']): number {
  // Number() makes this an addition even when the page info holds text: '10' and '10' give 20, not
  // '1010'.
  const next = Number(startNum) + Number(pageSize);
  // With 30 numbers in pages of 10, starts 0 and 10 lead to 10 and 20, while 20 leads to 30, which
  // is not below the total, so paging wraps to 0.
  return totalNum > 1 && totalNum > next ? next : 0;
}

/** Picks and reserves the number of a new line. */
export function SelectNewNumber({ selectedItemManage: line, onPressVerify }: LineEditorProps) {
  const dispatch = useAppDispatch();
  const {
    availableNumbers: page,
    isLoadingRetrieveNumber: isLoading,
    hasErrorRetrieveNumber: hasError,
  } = useAppSelector((state) => state.ostra.managePlan);
  const [choice, setChoice] = useState<FreeNumber>();

  const load = (numPatterns: string, startNum = 0) => {
    setChoice(undefined);
    void dispatch(retrieveAvailableNumber({ numPatterns, pageSize: 10, startNum, numberCategory: NUMBER_CATEGORIES }));
  };
  // Before it is drawn: the list that is held is that of the line before.
  const loadFirst = useEffectEvent(() => load(''));
  useLayoutEffect(() => loadFirst(), []);

  const verify = async () => {
    if (choice && (await dispatch(verifyNumber(line, choice.number, choice.skuCode)))) onPressVerify();
  };

  return (
    <NumberGrid
      isLoading={isLoading}
      hasError={hasError}
      total={page?.pageInfo.totalNum}
      numbers={recordsOf(page?.number)}
      selected={choice?.number}
      onSelect={setChoice}
      onSearch={load}
      onRefresh={(digits) => load(digits, page && !isLoading && !hasError ? nextStart(page.pageInfo) : 0)}
    >
      <PillButton buttonText="VERIFY" disabled={!choice} onPress={verify} />
    </NumberGrid>
  );
}
