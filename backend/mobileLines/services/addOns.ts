import type { AddOnOffer } from '@/services/types/mobileLines';
import { ROAMING } from '../../accounts/services';
import { plainAmount } from '../../core/money';

interface LineAddOn {
  id: string;
  name: string;
  description: string;
  cents: number;
  category: 'Data' | 'SMS' | 'Roaming';
  /** The kind of balance that it adds to, and how much. */
  adds: [type: string, amount: string];
  /** For all lines of a group together. */
  isShared?: boolean;
  /** The code of a service that has to be switched on for the line, and what the customer is told while it is not. */
  needs?: [code: string, refusal: string];
}

/** What a mobile line can buy for the rest of the month. */
export const lineAddOns: LineAddOn[] = [
  {
    id: 'AO1010',
    name: '10GB Add-On',
    description: '10GB of 5G and 4G data, until the end of the month',
    cents: 10_00,
    category: 'Data',
    adds: ['Data Plan', '10.0 GB'],
  },
  {
    id: 'AO1030',
    name: '30GB Add-On',
    description: '30GB of 5G and 4G data, until the end of the month',
    cents: 25_00,
    category: 'Data',
    adds: ['Data Plan', '30.0 GB'],
  },
  {
    id: 'AO1105',
    name: '5GB Hotspot',
    description: 'Share 5GB more with your laptop or tablet',
    cents: 8_00,
    category: 'Data',
    adds: ['LTE Hotspot', '5.0 GB'],
  },
  {
    id: 'AO1220',
    name: '20GB Family Data',
    description: '20GB for all lines of your group together',
    cents: 20_00,
    category: 'Data',
    adds: ['Data Plan', '20.0 GB'],
    isShared: true,
  },
  {
    id: 'AO2050',
    name: '50 SMS Pack',
    description: '50 SMS to all networks in Malaysia',
    cents: 2_50,
    category: 'SMS',
    adds: ['SMS', '50 SMS'],
  },
  {
    id: 'AO3001',
    name: 'Roaming Day Pass',
    description: '2GB of data for a day abroad',
    cents: 38_00,
    category: 'Roaming',
    adds: ['Data Plan', '2.0 GB'],
    needs: [ROAMING, 'Please switch on International Roaming for this line first.'],
  },
];

export const toAddOnOffer = ({ id, name, description, cents, category }: LineAddOn): AddOnOffer => ({
  AcctResCode: `RC${id.slice(2)}`,
  PlanName: name,
  PlanDescription: description,
  PlanPrice: plainAmount(cents),
  PlanCategory: category,
  OfferingId: id,
});
