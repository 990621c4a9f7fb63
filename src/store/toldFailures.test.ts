import { endpoints } from '@/config/backEnd/endpoints';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { requestUpdateQuasorAddOn } from '@/store/accounts/addOnSwitch.requests';
import { requestUpdateBillingAddress } from '@/store/accounts/edit/billingProfile.requests';
import { changeContactNumber, verifyTacChangeNumber } from '@/store/accounts/edit/contactNumber.requests';
import { requestNonOwnerAccountAdd } from '@/store/accounts/edit/nonOwnerAccount.requests';
import { setFavouriteAccountV2 } from '@/store/accounts/favourite.requests';
import { requestTAC } from '@/store/accounts/phoneSettings.requests';
import { setQuickLinks } from '@/store/home/quickLinks.requests';
import { setPrihatinRegister, setPrihatinTermination } from '@/store/mobileLines/subsidy/voltia.requests';
import { type AppThunk, store } from '@/store/store';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import { chooseAccount } from '@/testing/openAccount';
import { freshStore } from '@/testing/openScreen';
import { shownDialog } from '@/testing/shown';

const [HOME, MOBILE] = ['1000100001', '4000400001'];
const line = { billingAccountNo: '205000640', msisdn: '0126655447' };

const address: AppThunk<Promise<void>> = (dispatch, getState) =>
  dispatch(requestUpdateBillingAddress(currentEntry(getState()) as AccountListEntry, {} as never));

const contactNumber: AppThunk<Promise<void>> = async (dispatch, getState) => {
  await dispatch(changeContactNumber(currentEntry(getState()) as AccountListEntry, '0111222333'));
  await dispatch(verifyTacChangeNumber('1234'));
};

const roaming = { BillingAccountNo: MOBILE, SubscriberId: 'S1', OfferingId: '30000784', OfferingName: 'Roaming' };

const empty = { Status: { Code: 200, Type: 'OK' }, Response: {} };
const failed = { Status: { Code: 500 }, Response: { SRNumber: 'SR1' } };
const undecided = { response: { responseFlag: 'RED' } };
const refused = { status: { code: 400, type: 'NOK' } };

// None of these is an HTTP error: each once passed for a success, or was not told at all.
test.each<[string, string, AppThunk<Promise<unknown>>, keyof typeof endpoints, object, string?]>([
  ['a billing address', HOME, address, 'requestUpdateBillingAddress', empty],
  ['a billing address', HOME, address, 'requestUpdateBillingAddress', failed],
  ['a billing address', MOBILE, address, 'requestUpdateBillingProfile', { status: { type: 'OK' } }],
  ['a contact number', HOME, contactNumber, 'requestUpdateBillingContactNumber', empty],
  ['a contact number', HOME, contactNumber, 'requestUpdateBillingContactNumber', failed],
  [
    'roaming',
    MOBILE,
    requestUpdateQuasorAddOn({ offering: roaming, line: line.msisdn, isOn: true }),
    'requestActivateQuasorAddOn',
    failed,
  ],
  ['a code for settings', MOBILE, requestTAC(line.msisdn), 'requestPhoneSettings', failed, 'TAC_ERROR'],
  [
    'a claim of the subsidy',
    MOBILE,
    setPrihatinRegister(line),
    'setQuasorPrihatinRegister',
    undecided,
    'PRIHATIN_REGISTER_FAILED_2',
  ],
  ['a cancellation of the subsidy', MOBILE, setPrihatinTermination(line), 'setQuasorPrihatinTermination', undecided],
  [
    'a linked account',
    HOME,
    requestNonOwnerAccountAdd({ AccountNumber: '1000100012' }),
    'requestNonOwnerAccount',
    { Status: { Type: 'OK' }, Response: { Action: 'PENDING' } },
  ],
  ['a favourite', HOME, setFavouriteAccountV2({} as FavouriteAccountEntry), 'setFavouriteAccount', refused],
  ['the quick links', HOME, setQuickLinks([]), 'quickLinksSettings', refused],
])(
  '%s, for %s: the customer hears that the back end has not taken it (%#)',
  async (_, account, send, endpoint, body, dialog = 'GENERIC_ERROR_DIALOG') => {
    const { gateway } = freshStore({ signedInAs: 'aina' });
    await chooseAccount(account);
    gateway.plan(endpoints[endpoint], { body });
    closeDialogDispatch();
    await store.dispatch(send);
    expect(gateway.requestsTo(endpoints[endpoint])).toHaveLength(1);
    expect(shownDialog()).toBe(dialog);
  },
);
