export interface InstallationSlot {
  /** Its name, also in the order. */
  dayType: string;
  days: string;
  time: string;
}

const time = 'Between 9:30 am - 7.00 pm';

/** The days on which a customer may wish to have a new line installed. */
export const getPreferredInstallationTime = (): InstallationSlot[] => [
  { dayType: 'Weekday', days: 'Between Monday-Friday', time },
  { dayType: 'Weekend', days: 'Between Saturday or Sunday', time },
  { dayType: 'Anyday', days: 'Between Monday-Sunday', time },
];
