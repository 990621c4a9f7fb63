import { useEffect } from 'react';
import { View } from 'react-native';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow } from '@/components/forms/FormField';
import { FormBoundPicker } from '@/components/forms/pickers/FormBoundPicker';
import type { FormState } from '@/components/forms/useForm';
import { FailedPart } from '@/components/page/states/FailedPart';
import { toOptions } from '@/config/options';
import type { ListedValue } from '@/services/api/serviceApi';
import { getPropertyType, getStateType, getstreetType } from '@/store/addOns/lovAddon.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { type Address, HIGH_RISE } from '@/utils/addresses';

const choices = (list: ListedValue[]) => toOptions(list.map(({ value }) => value));

const loadLists: AppThunk = (dispatch) => {
  for (const load of [getPropertyType, getStateType, getstreetType]) void dispatch(load());
};

/** Without one of its lists a form could not be sent: this offers to load them again. */
export function MissingLists() {
  const dispatch = useAppDispatch();
  const lists = useAppSelector((state) => state.addon.lovAddon);
  const isMissing = (['propertyType', 'streetType', 'stateType'] as const).some(
    (name) => lists[`${name}Error`] && lists[name].length === 0,
  );
  return isMissing && <FailedPart onRetry={() => dispatch(loadLists)} />;
}

/** What the pickers of an address offer. The lists are loaded anew for each form. */
export function useAddressLists() {
  const dispatch = useAppDispatch();
  const { propertyType, streetType, stateType } = useAppSelector((state) => state.addon.lovAddon);
  useEffect(() => void dispatch(loadLists), [dispatch]);

  return {
    propertyType: choices(propertyType),
    // Nobody lives in one.
    buildingType: choices(propertyType.filter(({ value }) => value !== 'P.O.Box')),
    streetType: choices(streetType),
    stateType: choices(stateType),
  };
}

type Values<Name extends string> = Record<Name, string>;

interface AddressField<Name extends string> {
  fieldName: Name;
  label: string;
  placeholder: string;
  isRequired?: boolean;
  /** What it says when it is empty, where that is not what the others say. */
  missing?: string;
  keyboardType?: 'number-pad';
  /** Makes it a picker. */
  list?: keyof ReturnType<typeof useAddressLists>;
  waitsForSubmit?: boolean;
  /** For a field that only some types of building have. */
  showsIf?: (values: Values<Name>) => boolean;
}

/** The fields of a form, row by row. */
export type AddressRows<Name extends string = keyof Address> = readonly (readonly AddressField<Name>[])[];

export const isHighRise = ({ propertyType }: Pick<Address, 'propertyType'>) => propertyType === HIGH_RISE;

/** The fields as most forms have them. */
export const addressFields = {
  buildingName: { fieldName: 'buildingName', label: 'BUILDING NAME', placeholder: 'eg: Apartment Sastria' },
  propertyType: {
    fieldName: 'propertyType',
    label: 'BUILDING TYPE',
    placeholder: 'Select Building Type',
    isRequired: true,
    list: 'buildingType',
  },
  houseNo: { fieldName: 'houseNo', label: 'UNIT NO', placeholder: 'eg: B-11-02', isRequired: true },
  floor: {
    fieldName: 'floor',
    label: 'FLOOR NUMBER',
    placeholder: 'eg: 21',
    keyboardType: 'number-pad',
    showsIf: isHighRise,
  },
  section: { fieldName: 'section', label: 'SECTION', placeholder: 'eg: Seksyen 13', showsIf: isHighRise },
  street: { fieldName: 'street', label: 'STREET', placeholder: 'eg: jalan', isRequired: true },
  streetType: {
    fieldName: 'streetType',
    label: 'STREET TYPE',
    placeholder: 'Select Street',
    isRequired: true,
    list: 'streetType',
  },
  postcode: {
    fieldName: 'postcode',
    label: 'POSTCODE',
    placeholder: 'eg: 00000',
    isRequired: true,
    keyboardType: 'number-pad',
  },
  city: { fieldName: 'city', label: 'CITY', placeholder: 'eg: City', isRequired: true },
  state: { fieldName: 'state', label: 'STATE', placeholder: 'Select State', isRequired: true, list: 'stateType' },
} as const satisfies Record<keyof Address, AddressField<keyof Address>>;

const shows = <Name extends string>({ showsIf }: AddressField<Name>, values: Values<Name>) => showsIf?.(values) ?? true;

/** The check of such a form: whatever is required and shows has to be filled. */
export const missingIn =
  <Name extends string>(rows: AddressRows<Name>, message: string) =>
  (values: Values<Name>) => {
    const empty = rows.flat().filter((field) => field.isRequired && shows(field, values) && !values[field.fieldName]);
    return Object.fromEntries(empty.map(({ fieldName, missing = message }) => [fieldName, missing])) as Partial<
      Values<Name>
    >;
  };

/** The address as it goes out. The form keeps what was typed for another type of building, but that is no part of it. */
export function withoutHidden<Name extends string, Typed extends Values<Name>>(
  values: Typed,
  rows: AddressRows<Name>,
): Typed {
  const hidden = rows.flat().filter((field) => !shows(field, values));
  return { ...values, ...Object.fromEntries(hidden.map(({ fieldName }) => [fieldName, ''])) };
}

interface Props<Name extends string> {
  form: FormState<NoInfer<Name>>;
  rows: AddressRows<Name>;
}

/** The fields of an address in the country, with the operator's lists to choose from. */
export function AddressFields<Name extends string>({ form, rows }: Props<Name>) {
  const lists = useAddressLists();
  return (
    <View style={{ gap: 16 }}>
      <MissingLists />
      {rows.map((row) => {
        const shown = row.filter((field) => shows(field, form.values));
        if (shown.length === 0) return null;
        return (
          <FieldRow key={row[0]?.fieldName}>
            {shown.map(({ fieldName, label, placeholder, isRequired, keyboardType, list, waitsForSubmit }) => {
              const field = { form, fieldName, label, placeholder, isRequired };
              return list ? (
                <FormBoundPicker key={fieldName} {...field} data={lists[list]} waitsForSubmit={waitsForSubmit} />
              ) : (
                <FormBoundTextBox key={fieldName} {...field} keyboardType={keyboardType} />
              );
            })}
          </FieldRow>
        );
      })}
    </View>
  );
}
