import { View } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { toOptions } from '@/config/options';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { useAppSelector } from '@/store/store';
import { sensitiveData } from '@/utils/secrets/masks';

const salutations = toOptions(['Mr.', 'Mrs.', 'Ms.']);

interface Props {
  selection: ServiceSelection;
  salutation: string;
  onSalutation: (salutation: string) => void;
}

/** Who asks the staff for another plan, and for which address. */
export function Requester({ selection: { serviceObj: service, acctObj: account }, salutation, onSalutation }: Props) {
  const { idType, idValue } = useAppSelector((state) => state.persist.profile);
  return (
    <>
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <View style={{ flex: 1 }}>
          <LabelValue label="Salutation">
            <PickerComponent
              aria-label="Salutation"
              data={salutations}
              selectedValue={salutation}
              onValueChange={onSalutation}
            />
          </LabelValue>
        </View>
        <View style={{ flex: 2 }}>
          <LabelValue label="Name">{account.billingName}</LabelValue>
        </View>
      </View>
      <LabelValue label="ID Type">
        {idType === 'Company without BRN' ? 'Business Registration Number' : idType}
      </LabelValue>
      <LabelValue label="ID Number">{sensitiveData(idValue, idType === 'New NRIC' ? 'nric' : 'not_nric')}</LabelValue>
      <LabelValue label="Service Address">{sensitiveData(service, 'address')}</LabelValue>
    </>
  );
}
