/** What sets off the models of an offer and the prizes of a campaign, in both schemes. */
export const darkBand = { bgColor: '#1C2237', fontColor: 'white' };
