/*
 * Takes a new delivery address for the SIM card and stores it for the replacement form. Its fields
 * start from the address saved before, if there is one, so the same page adds and edits. Nothing
 * reaches the store until the whole form is valid and Save is pressed.
 */
import { ServicePage } from '@/components/accounts/ServicePage';
import { ContentTitle } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow } from '@/components/forms/FormField';
import { FormBoundPicker } from '@/components/forms/pickers/FormBoundPicker';
import { PickerRectangle } from '@/components/forms/pickers/PickerComponent';
import { useForm } from '@/components/forms/useForm';
import { PageBody } from '@/components/page/PageBody';
import { toOptions } from '@/config/options';
import { navigate } from '@/routes/navigate';
import { findChosen, toChoices } from '@/screens/mobileLines/simCard/codedChoices';
import { setDeliveryAddress } from '@/store/mobileLines/simCard/simCard';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { textboxValidator } from '@/utils/validators';

/**
 * Not a field of the form: it is shown in a disabled picker and added on saving.
 */
const COUNTRY = 'Malaysia';

/**
 * Spaces alone count as empty. The trimming is for the check only; the value is kept as typed.
 */
const required = (text: string) => (text.trim() ? undefined : 'Please insert this field');

function NewAddress() {
  const dispatch = useAppDispatch();
  const { stateType, deliveryInfo } = useAppSelector((state) => state.accounts.simCard);
  // With no saved address all fields start empty, as text inputs need a string.
  const { addressLine1 = '', addressLine2 = '', postcode = '', city = '', state = '' } = deliveryInfo ?? {};
  // The saved state is a code, while the picker compares texts, hence `String`. The postcode gets
  // one message at a time: an empty one is asked for, and only a filled one is tested for its
  // form, so 3000 is told to be invalid.
  const form = useForm({ addressLine1, addressLine2, postcode, city, state: String(state) }, (values) => ({
    addressLine1: required(values.addressLine1),
    addressLine2: required(values.addressLine2),
    postcode:
      required(values.postcode) ?? (textboxValidator.isValidPostcode(values.postcode) ? undefined : 'Invalid postcode'),
    city: required(values.city),
    state: findChosen(stateType, values.state) ? undefined : 'Please select this field',
  }));

  // Looks the state up again because both its parts are needed: the code for the order and the
  // name for the text that is shown.
  function save(entered: typeof form.values) {
    const chosen = findChosen(stateType, entered.state);
    if (!chosen) return;
    const parts = [entered.addressLine1, entered.addressLine2, entered.postcode, entered.city, chosen.value];
    // `state` has to follow the spread, or the form's text would replace the code. With the values
    // 7 Kinta Court, Jalan Raja, 30000, Ipoh and PERAK, `fullAddress` reads "7 Kinta Court, Jalan
    // Raja, 30000, Ipoh, PERAK" and ends in a space.
    dispatch(
      setDeliveryAddress({ ...entered, state: chosen.valueId, country: COUNTRY, fullAddress: `${parts.join(', ')} ` }),
    );
    // Comes after the dispatch, so the form finds the new address in the store and can show it.
    navigate('SimCardReplacement');
  }

  return (
    <>
      <PageBody>
        <ContentTitle text="Delivery Address" />
        <FieldRow>
          <FormBoundTextBox form={form} fieldName="addressLine1" placeholder="Address Line 1" />
        </FieldRow>
        <FieldRow>
          <FormBoundTextBox form={form} fieldName="addressLine2" placeholder="Address Line 2" />
        </FieldRow>
        <FieldRow>
          <FormBoundTextBox form={form} fieldName="postcode" placeholder="Postcode" keyboardType="number-pad" />
          <FormBoundTextBox form={form} fieldName="city" placeholder="City" />
        </FieldRow>
        <FieldRow>
          <FormBoundPicker
            form={form}
            fieldName="state"
            label="STATE"
            isRequired
            placeholder="Select State"
            data={toChoices(stateType)}
          />
        </FieldRow>
        <PickerRectangle aria-label="Country" data={toOptions([COUNTRY])} disabled onValueChange={() => {}} />
      </PageBody>
      <BottomGradientButton title="Save" onPress={form.handleSubmit(save)} />
    </>
  );
}

/** Takes the address for a SIM card that is not to go where the bills do. */
export const SimCardReplacementAddress = () => <ServicePage>{() => <NewAddress />}</ServicePage>;
