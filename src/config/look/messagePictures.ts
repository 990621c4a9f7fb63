const pictures = {
  BILLING: 'ionic:receipt-outline',
  MARKETING: 'ionic:pricetags-outline',
  CAMPAIGN: 'ionic:pricetags-outline',
  ASSURANCE: 'ionic:shield-checkmark-outline',
} as const;

const announcement = 'ionic:megaphone-outline';

/** The picture of a message, told by its title. All that name no subject are announcements. */
export function messagePicture(title: string) {
  const subject = title.toUpperCase();
  return Object.hasOwn(pictures, subject) ? pictures[subject as keyof typeof pictures] : announcement;
}
