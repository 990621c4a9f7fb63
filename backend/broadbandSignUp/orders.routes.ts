/*
 * Takes an order for home broadband from its first draft to submission, and the survey after it.
 * The app sends the whole order at each step; `ostraHomeCreateOrder` checks it against the
 * catalogue, the person's draft and the applicant's details, then keeps it as the new draft. Each
 * person has at most one draft, and its `OrderProgress` decides which step may follow. Submitting
 * removes the draft and adds a home order to the activities, where the survey looks it up.
 */
import dayjs from 'dayjs';

import type { HomeOrderData, HomeOrderRequest } from '@/services/types/broadbandSignUp';
import type { SavedInstallationAddress } from '@/utils/addresses';
import { readDate } from '@/utils/dates';
import { birthDateOf } from '@/utils/products/mobileOrder';
import { decryptValue } from '@/utils/secrets/cipher';
import type { Address } from '../accounts/accounts';
import { homeOrder, ownedBy } from '../activity/activities';
import { ok, refuse } from '../core/answers';
import { lineOf } from '../core/codes';
import type { RouteContext, Routes } from '../types';
import { extraNameOf, nameOf, offerWith } from './catalogue';

type Progress = HomeOrderRequest['OrderProgress'];

/** How far a draft has to be for each step. */
const stepsBefore: Record<Exclude<Progress, 'START'>, Progress[]> = {
  'INSTALLATION ADDRESS': ['START', 'INSTALLATION ADDRESS', 'PERSONAL DETAILS', 'ADDONS'],
  'PERSONAL DETAILS': ['START', 'INSTALLATION ADDRESS', 'PERSONAL DETAILS', 'ADDONS'],
  ADDONS: ['PERSONAL DETAILS', 'ADDONS'],
  SUBMITTED: ['ADDONS'],
};

/**
 * With a 'New NRIC' the birth date comes from the encrypted id number itself, so a differing
 * `DateOfBirth` has no effect.
 */
const birthOf = ({ IdType, IdNumber, DateOfBirth }: NonNullable<HomeOrderData['PersonalDetails']>) =>
  IdType === 'New NRIC' ? birthDateOf(decryptValue(IdNumber ?? '')) : readDate(DateOfBirth, 'DD-MM-YYYY');

/** Why this applicant can't order, if so. */
function objectionTo({ MobileNumber, Data }: HomeOrderRequest, { operator, person }: RouteContext) {
  const number = String(MobileNumber);
  if (!Data.PersonalDetails?.FullName || !Data.InstallationAddress) return 'Applicant and address are needed';
  // The person's own number needs no code. Both sides go through `lineOf`, so '+60 12-345 6789'
  // and '0123456789' count as one line.
  const isOwn = lineOf(number) === lineOf(person.claims.phone_number ?? '');
  if (!number || !(isOwn || operator.homeSignUps.hasProven(person, number))) return 'The number is not verified';
  if (birthOf(Data.PersonalDetails)?.isAfter(dayjs().subtract(18, 'year'))) return 'Your age is less than 18 years...!';
  return undefined;
}

const extraIds = ({ Addons }: HomeOrderData) =>
  [
    Addons?.VoicePlan?.InternationalPlan?.ProductID,
    ...(Addons?.Devices?.SmartDevices ?? []).map(({ DeviceId }) => DeviceId),
    Addons?.EntertainmentPlan?.ProductID,
  ].filter((id) => id !== undefined);

function toAddress(house: SavedInstallationAddress): Address {
  const streetType = house.StreetType ?? '';
  const street = house.Street ?? '';
  return {
    unit: house.Unit ?? '',
    floor: house.Floor ?? undefined,
    building: house.Building ?? undefined,
    streetType,
    // The name of a premise's street comes with its type in front.
    street: street.toUpperCase().startsWith(`${streetType} `) ? street.slice(streetType.length + 1) : street,
    section: house.Section ?? undefined,
    postcode: house.PostCode ?? '',
    city: house.City ?? '',
    state: house.State ?? '',
  };
}

const submittedBy = ({ operator, person }: RouteContext, orderId: unknown) =>
  ownedBy(person, operator.activities.homeOrders).find(({ reference }) => reference === orderId);

export const homeOrderRoutes: Routes = {
  ostraHomeCreateOrder(context) {
    const { operator, person } = context;
    const { drafts } = operator.homeSignUps;
    const sent: HomeOrderRequest = context.body;
    const { OrderProgress: step, Data } = sent;
    // A repeated submission gets the same answer as the first. This has to come before the draft
    // is looked up, because the first one deleted it.
    if (step === 'SUBMITTED' && submittedBy(context, sent.OrderId)) return ok({ OrderId: sent.OrderId });

    // Names and prices are the catalogue's, whatever the app says.
    const plan = offerWith(Data?.ProductDetails?.PlanID);
    // `orderable` is set just on plans that can't be ordered, so either of its values refuses.
    if (!plan || plan.orderable) return refuse(400, 'This plan is not for sale');
    // An extra that the plan isn't sold with drops out here, which makes the list shorter than the
    // ids: three ids with two names found are refused.
    const addOns = extraIds(Data).flatMap((id) => extraNameOf(plan, id) ?? []);
    if (addOns.length < extraIds(Data).length) return refuse(400, 'This plan is not sold with that add-on');
    const keep = (OrderId: string) => {
      const ProductDetails = { ...Data.ProductDetails, PlanName: nameOf(plan), PlanFee: plan.ringgit };
      // The sent fields come first so that the id, date, plan name and fee set here overwrite
      // them. `OrderProgress` stays as sent and becomes the step that the next request is measured
      // by.
      drafts.set(person.id, {
        ...sent,
        OrderId,
        UpdatedDate: dayjs().toISOString(),
        Data: { ...Data, ProductDetails },
      });
      return ok({ OrderId });
    };
    // Starting needs no earlier draft and replaces one that is there.
    if (step === 'START') return keep(operator.newReference('HO'));

    const draft = drafts.get(person.id);
    if (!draft || draft.OrderId !== sent.OrderId) return refuse(404, 'No Data Found');
    // `step` is text from the request, so the own-key test comes first: an unknown step has no
    // list to search. Going back is allowed, skipping ahead isn't: a draft at 'INSTALLATION
    // ADDRESS' can't go on to 'ADDONS'.
    if (!Object.hasOwn(stepsBefore, step) || !stepsBefore[step].includes(draft.OrderProgress)) {
      return refuse(409, 'The order is not at this step');
    }
    // The address comes before the applicant is known. Later steps are all checked again, since
    // each brings its data anew.
    const objection = step !== 'INSTALLATION ADDRESS' && objectionTo(sent, context);
    if (objection) return refuse(400, objection);
    if (step !== 'SUBMITTED') return keep(draft.OrderId);

    drafts.delete(person.id);
    const address = toAddress(Data.InstallationAddress ?? {});
    const { EntertainmentPlan, VoicePlan } = Data.Addons ?? {};
    const [entertainment, voice] = [EntertainmentPlan, VoicePlan?.InternationalPlan].map(
      (extra) => extra?.ProductID && extraNameOf(plan, extra.ProductID),
    );
    // What remains are the devices: of 'Voice IDD World', 'Orbel TV 43"' and 'Olzen Plus Pack'
    // just the television stays, so nothing is listed twice.
    const extras = { entertainment, voice, addOns: addOns.filter((name) => name !== entertainment && name !== voice) };
    operator.activities.homeOrders.push(
      homeOrder({ person: person.id, reference: draft.OrderId, plan: nameOf(plan), address, ...extras }),
    );
    return ok({ OrderId: draft.OrderId });
  },

  getDraftOrder({ operator, person }) {
    const draft = operator.homeSignUps.drafts.get(person.id);
    return draft ? ok(draft) : refuse(404, 'No Data Found');
  },

  deleteOstraHomeDraftOrder({ operator: { homeSignUps }, person, body }) {
    const draft = homeSignUps.drafts.get(person.id);
    // The id has to match, so a late request for an older draft can't delete the one that replaced
    // it.
    if (!draft || draft.OrderId !== body.OrderId) return refuse(404, 'No Data Found');
    homeSignUps.drafts.delete(person.id);
    return ok({ OrderId: draft.OrderId });
  },

  beforeSubmitTnpsRating(context) {
    const order = submittedBy(context, context.body.OrderId);
    if (!order) return refuse(404, 'No Data Found');
    context.operator.homeSignUps.surveyed.add(order.reference);
    return ok({ OrderId: order.reference });
  },

  submitTnpsRating({ operator, person, query: { referenceId = '', rating = '', comment = '' } }) {
    // The pattern lets through '0' to '10' and turns away '', '07' and '7.5', so `Number` gets
    // whole numbers alone.
    if (!/^(\d|10)$/.test(rating)) return refuse(400, 'A rating is from 0 to 10');
    operator.homeSignUps.ratings.push({ person: person.id, orderId: referenceId, rating: Number(rating), comment });
    return ok({ ReferenceID: operator.newReference('NES') });
  },
};
