import { closeGaps } from '@/services/answers';

test('an answer is read without gaps in its lists, and with account numbers as texts', () => {
  const answer = {
    CustomerAccounts: [null, { AccountNo: 88, BillingAccounts: [{ AccountNumber: 1002, Balance: 5, Note: null }] }],
    favoriteAccount: { billingAccountNo: 1002, account_number: '7' },
  };
  closeGaps(answer);
  expect(answer).toEqual({
    CustomerAccounts: [{ AccountNo: '88', BillingAccounts: [{ AccountNumber: '1002', Balance: 5, Note: null }] }],
    favoriteAccount: { billingAccountNo: '1002', account_number: '7' },
  });
});
