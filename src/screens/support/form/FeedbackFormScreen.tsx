/*
 * Holds the support form together. `useSender` tells what is already known of the writer,
 * `useForm` keeps and checks the texts, and the picked files live in a state of their own. On
 * submit, `toSend` joins the texts with the sender, the files are added, and one request carries
 * everything. The choices made so far decide which types of enquiry are offered and whether the
 * technical part is shown.
 */
import { useState } from 'react';

import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow } from '@/components/forms/FormField';
import { FormBoundPicker } from '@/components/forms/pickers/FormBoundPicker';
import { useForm } from '@/components/forms/useForm';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import type { PickedFile } from '@/platform/files/documentPicker';
import { Attachments } from '@/screens/support/form/Attachments';
import { SenderFields, useSender } from '@/screens/support/form/SenderFields';
import {
  emptyForm,
  enquiryDetails,
  enquiryTypes,
  isTechnical,
  missingOf,
  productTypes,
  toSend,
} from '@/screens/support/form/supportFields';
import { TechnicalReport } from '@/screens/support/form/TechnicalReport';
import { useAppDispatch } from '@/store/store';
import { submitFormAndUploadFeedbackFiles } from '@/store/support/feedback.requests';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

/** An enquiry, a wish or a complaint of a guest or a customer, with files. */
export function FeedbackFormScreen() {
  const dispatch = useAppDispatch();
  const sender = useSender();
  // The check needs the sender, because what is missing depends on who writes: a guest has to fill
  // in what the app knows of a customer. 'onlyVisited' keeps text fields from complaining before
  // the customer has been in them.
  const form = useForm(emptyForm, (values) => missingOf(values, sender), 'onlyVisited');
  // The setter goes to `Attachments` as it is, since a React state setter accepts a function from
  // the old list to the new one.
  const [uploadedFiles, setFiles] = useState<readonly PickedFile[]>([]);
  // The promise is not awaited here, so the screen itself does not react to how the request ends.
  const submit = form.handleSubmit((values) => {
    void dispatch(submitFormAndUploadFeedbackFiles({ ...toSend(values, sender), uploadedFiles }));
  });

  // The types of enquiry get the product only once that field has been touched; until then they
  // receive undefined, so a starting value does not pass for a choice. `as const` keeps each
  // `fieldName` a literal, which the picker needs to tie it to a field of the form.
  const pickers = [
    { fieldName: 'productType', label: 'Product of Interest', placeholder: 'Select Product Type', data: productTypes },
    {
      fieldName: 'enquiryType',
      label: 'Enquiry Type',
      placeholder: 'Select Enquiry Type',
      data: enquiryTypes(form.touched.productType ? form.values.productType : undefined),
    },
    {
      fieldName: 'enquiryDetails',
      label: 'Enquiry Details',
      placeholder: 'Select Enquiry Details',
      data: enquiryDetails,
    },
  ] as const;

  // The technical part is removed when the enquiry is no longer technical, but its values live in
  // `form`, so an address typed there is still present after a change of type. `submit` is handed
  // to the connection check as a callback and not called directly.
  return (
    <Container>
      <Header isSolid caption="Support Form" />
      <PageBody>
        <SenderFields form={form} sender={sender} />
        {pickers.map((picker) => (
          <FieldRow key={picker.fieldName}>
            <FormBoundPicker form={form} isRequired {...picker} />
          </FieldRow>
        ))}
        {isTechnical(form.values) && <TechnicalReport form={form} />}
        <FieldRow>
          <FormBoundTextBox form={form} fieldName="description" label="Description" isRequired multiline height={110} />
        </FieldRow>
        <Attachments files={uploadedFiles} onChange={setFiles} />
      </PageBody>
      <BottomGradientButton
        title="Submit"
        type={Object.keys(form.errors).length > 0 ? 'Disabled' : 'Solid'}
        onPress={() => void internetConnectionCheck(submit)}
      />
    </Container>
  );
}
