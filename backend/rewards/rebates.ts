import dayjs, { type Dayjs } from 'dayjs';

/** A repair that took longer than a day, and so earns its account a rebate. */
export interface LateRepair {
  ticket: string | number;
  account: string;
  service: string;
  description: string;
  claimUntil?: Dayjs;
  isClaimed?: boolean;
}

export const makeLateRepairs = (): LateRepair[] => [
  {
    ticket: '1-58204417',
    account: '1000100001',
    service: 'aina.rahman@zelvo',
    description: 'RM50 rebate for your internet outage',
    claimUntil: dayjs().add(20, 'day'),
  },
  {
    ticket: 58311902,
    account: '1000100002',
    service: 'aina.penang@zelvo',
    description: 'RM50 rebate \r\nfor the late repair \nof your fibre',
  },
];
