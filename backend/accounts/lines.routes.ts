import type {
  AddOnRequest,
  AddOnResponse,
  PhoneSettingsRequest,
  RoamingEligibilityAnswer,
} from '@/services/types/accountChanges';
import { decryptValue } from '@/utils/secrets/cipher';
import { capitalOk, capitalRefuse, ok, plain } from '../core/answers';
import type { Routes } from '../types';
import type { Account } from './accounts';
import { onOwnAccount } from './onAccount';
import { findAddOn, ROAMING, simOf } from './services';

type PhoneSettings = PhoneSettingsRequest['PhoneSettingsRequest'];

const refuseAddOn = (reason: string) =>
  capitalRefuse(400, reason, {
    CreateVASResponse: { Status: 'FAIL', validateResults: [{ reason }] },
  } satisfies AddOnResponse);

/** Switches what a line, or another line of its group, has besides its plan. */
const switchAddOn = (isOn: boolean) =>
  onOwnAccount(
    ({ body }) => body.BillingAccountNo,
    ({ account }, { body }) => {
      const { SubscriberId, OfferingId }: AddOnRequest = body;
      const addOn = findAddOn(account.services, SubscriberId, OfferingId);
      if (!addOn?.IsActivated) return refuseAddOn('This add-on can not be changed for this line');
      if (isOn && OfferingId === ROAMING && account.needsRoamingDeposit) {
        return refuseAddOn('Roaming needs a deposit first');
      }
      addOn.IsActivated = isOn ? 'enabled' : 'disabled';
      return capitalOk({ CreateVASResponse: { Status: 'SUCCESS' } } satisfies AddOnResponse);
    },
  );

/** The line that a request for settings is about, as the model knows it: without the country's prefix. */
const lineOf = ({ SendActivationCodeRequest, SendAPNSettingRequest }: Partial<PhoneSettings> = {}) =>
  (SendActivationCodeRequest ?? SendAPNSettingRequest)?.MSISDN.replace(/^6/, '');

/** Sends the network's settings to a phone, in two steps: a code to the line, then the settings for that code. */
const sendSettings = onOwnAccount(
  ({ body }) => lineOf(body.PhoneSettingsRequest),
  (_, { body, operator: { codes } }) => {
    const request: PhoneSettings = body.PhoneSettingsRequest;
    const line = lineOf(request) ?? '';
    if (!request.SendAPNSettingRequest) {
      return codes.send(line) ? capitalOk({}) : capitalRefuse(403, 'Too many codes today');
    }
    const isProved = codes.checkByNumber(line, request.SendAPNSettingRequest.ActivationCode) && codes.takeProof(line);
    return isProved ? capitalOk({}) : capitalRefuse(400, 'Wrong code');
  },
);

const roamingDeposit = ({ customer, needsRoamingDeposit }: Account): RoamingEligibilityAnswer => ({
  CheckDepositEligibilityResponse: {
    Status: { Message: 'SUCCESS' },
    Response: {
      CheckDepositResponse: {
        DepositInfo: [{ AccountNumber: customer.number, EligibilityFlag: needsRoamingDeposit ? 'Y' : 'N' }],
      },
    },
  },
});

/** What can be changed and asked about a mobile line. */
export const lineRoutes: Routes = {
  requestActivateQuasorAddOn: switchAddOn(true),
  requestDeactivateQuasorAddOn: switchAddOn(false),
  requestPhoneSettings: sendSettings,
  requestQuasorIREligibility: onOwnAccount(
    ({ body }) => decryptValue(String(body.BillingAccountNumber ?? '')),
    ({ account }) => plain(roamingDeposit(account)),
  ),
  requestQuasorPhoneSettings: onOwnAccount(
    ({ body }) => body.CCID,
    (_, { body }) => ok({ RetrieveSimDetailsResponse: simOf(body.CCID) }),
  ),
};
