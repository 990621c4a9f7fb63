import { useState } from 'react';
import { View } from 'react-native';

import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { ChoiceField } from '@/components/mobileLines/checkout/fields';
import { Lines } from '@/components/mobileLines/checkout/review';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { states } from '@/config/states';
import type { BranchInfo } from '@/services/types/mobileCheckout';
import { getBranchList, getQuasorBranchDetails } from '@/store/mobileSignUp/registerProfile.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const PICK_UP_NOTE = 'You can pick-up your item(s) at next business day.';

export function addressOfBranch({ BranchAddress }: BranchInfo) {
  const { Address1, Address2, State, City, Postcode } = BranchAddress ?? {};
  return [Address1, Address2, State, City, Postcode];
}

/** The branch at which the order is picked up. */
export function StoreLocation() {
  const dispatch = useAppDispatch();
  const { storeState, storeList, storeDetails, storeAddress, isLoadingBranchList, isLoadingBranchDetails } =
    useAppSelector(({ ostra }) => ostra.registerProfile);
  const isLoading = isLoadingBranchList || isLoadingBranchDetails;
  const [state, setState] = useState(storeState ?? '');
  // A state without branches leaves those of the state before.
  const [branches, setBranches] = useState(storeList);
  if (storeList.length > 0 && storeList !== branches) setBranches(storeList);

  function chooseState(chosen: string) {
    if (!chosen) return;
    setState(chosen);
    void dispatch(getBranchList(chosen));
  }

  function chooseBranch(index: number) {
    const branch = branches[index];
    if (branch) dispatch(getQuasorBranchDetails(branch));
  }

  return (
    <View style={{ gap: 12 }}>
      <ChoiceField name="State" placeholder="Select state..." options={states} value={state} onChange={chooseState} />
      <PickerComponent
        labelText="STORE"
        placeholder={{ label: 'Select a branch...', value: '' }}
        data={branches.map(({ BranchName, BranchCode }) => ({ label: BranchName, value: BranchCode }))}
        selectedValue={storeAddress?.BranchCode}
        disabled={isLoadingBranchList}
        onValueChange={(_, index) => chooseBranch(index)}
      />
      {isLoading && <LoadingActivityIndicator />}
      {storeDetails && !isLoading && (
        <>
          <Lines label="STORE DETAILS" lines={[storeDetails.BranchName, ...addressOfBranch(storeDetails)]} />
          <Lines label="BUSINESS HOUR" lines={[storeDetails.BranchOpeningHours]} />
          <Lines label="STORE INFORMATION" lines={['Cool, all ordered item(s) are available ', PICK_UP_NOTE]} />
        </>
      )}
    </View>
  );
}
