import { rowOf } from '@/screens/entertainment/overview/entitlementRow';
import { globalImageOf, listedPictureOf } from '@/screens/entertainment/overview/packPicture';
import { promotionsFor } from '@/screens/entertainment/overview/sections';
import type { TvPackItem } from '@/services/types/addOns';
import type { StreamingAppEntitlement } from '@/utils/products/streamingApps';

type Fields = Partial<StreamingAppEntitlement>;

const app = (fields: Fields): StreamingAppEntitlement => ({
  ottMerchantId: 35,
  ottName: 'Arenix',
  ottPlanId: 'P1',
  ottProductId: 'P1-ARENIX',
  ottActivateStatus: 'Watch',
  ottStatus: 'Active',
  ottUserId: 'fan@example.com',
  ottStartDate: '03/04/2024 10:30:00 AM',
  ottExpiryDate: '05/06/2026 11:59:59 PM',
  ...fields,
});

const context = { netflixName: 'Netflix Basic', accountId: 'a@zelvo', accountType: 'Broadband', activatedOtt: null };
const switchable = { swapAvailable: 'yes', swapMode: 'Re-Switch' };

test.each<[Fields, object]>([
  [{}, { description: 'Login ID:  fan@example.com', description2: 'Start Date: 04 March 2024\nEnd Date: 06 May 2026' }],
  [
    { ottUserId: undefined, ottStartDate: null },
    { description: ' ', description2: 'End Date: 06 May 2026' },
  ],
  [
    { ottActivateStatus: 'Activate', ottVerificationInstruction: 'Wait for a code' },
    { description: ' ', description2: 'Wait for a code', labelButton: 'Activate' },
  ],
  [
    { ottActivateStatus: 'Swapped', ottStatus: 'Swapped' },
    { description2: 'Start Date: 04 March 2024', labelButton: undefined },
  ],
  [
    { ottStatus: 'Swap_Retry', ...switchable },
    { hide: false, description2: 'End Date: 04 March 2024', labelButton: undefined, labelSecondButton: 'Re-Switch' },
  ],
  [{ ottStatus: 'Swap_Fail', swapMode: '' }, { hide: true }],
  [{ ottStatus: 'Inactive', ...switchable }, { hide: true }],
  [
    { ottMerchantId: 14, ...switchable },
    { title: 'Netflix Basic', description: 'Start Date:  04 March 2024', labelSecondButton: undefined },
  ],
  [{ ottMerchantId: 14, ottName: 'Netflix', ottActivateStatus: 'Activate' }, { title: 'Netflix' }],
  [
    { ottName: 'Disney+', ottUserId: 'N/A' },
    { description: ' ', description3: 'Change mobile no' },
  ],
])('the row of %j', (fields, row) => expect(rowOf(app(fields), context)).toMatchObject(row));

const inactive = { ottStatus: 'Inactive' };

test.each<[Record<string, Fields>, string | undefined, string[]]>([
  [{ P4: inactive }, 'Divuvove Duv Eder', ['netflix']],
  [{ P4: inactive }, 'Vuv Ezureduz Edav', []],
  [{ P4: inactive, P7: { ...inactive, ottMerchantId: 14 } }, 'Ultimate Plus', []],
  [{ P4: { ottStatus: 'Swap_Retry', ...switchable } }, 'Ultimate Plus', []],
  [{ P1: inactive }, 'Ultimate Plus', []],
  [{ P1: {}, P7: {} }, undefined, ['disney']],
  [{ P1: {}, P2: {} }, 'Family Pack', []],
  [{ P1: {} }, 'Staff Max Pack', []],
])('the plans %j with the pack %s promote %j', (plans, pack, promoted) => {
  const planSubscribed = Object.entries(plans).map(([ottPlanId, fields]) => ({
    ottPlanId,
    ottPlanType: 'Bundle',
    ottSubscribed: [app(fields)],
  }));
  const shown = Object.entries(promotionsFor(planSubscribed, pack)).filter(([, isShown]) => isShown);
  expect(shown.map(([name]) => name)).toEqual(promoted);
});

test.each([
  ['Kalumo Plus Pack (Promo)', undefined, 'Kalumo Plus Pack.png'],
  ['Kids and Sports', undefined, 'Kids Pack.png'],
  ['Olzen Sports', undefined, undefined],
  ['Vuzeduva Vazu Razo', 'ultimate-plus', undefined],
  ['Vuv Ezureduz Edav (Promo)', 'ultimate', undefined],
  ['Vodizava Rozo', 'ultimate', undefined],
  ['Staff Max Pack', 'staff-max', undefined],
])('the picture of %s', (pack, id, listed) => {
  const list = ['Sports Pack', 'Kids Pack', 'Kalumo Plus Pack'].map(
    (deviceName) => ({ deviceName, deviceImage: `${deviceName}.png` }) as TvPackItem,
  );
  expect([globalImageOf(pack), listedPictureOf(pack, list)]).toEqual([id, listed]);
});
